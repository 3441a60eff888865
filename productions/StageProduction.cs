namespace Productions;

/// <summary>Commands whose masters leap back behind a curtain, take aim on a stage of their own, and strike from far away.</summary>
public abstract class StageProduction : CommandProduction
{
    protected readonly ObjectListID ef_fade_0 = EFFECT, ef_smoke_0 = EFFECT + 3, ef_light_0 = EFFECT + 5, ef_ground_0 = EFFECT + 90,
        oth_center = OTHER, oth_world_center = OTHER + 1, oth_target_center = OTHER + 2;

    protected void PutStage()
    {
        PutAnchor(oth_center, attacker);
        CreateEmptyObject(oth_world_center, nameof(oth_world_center));
        PutAnchorAmongTargets(oth_target_center);
    }

    /// <summary>Off to the back, and a curtain follows. Then nothing else is to be seen, and who acts waits behind the scenes.</summary>
    protected IEnumerator LeaveField()
    {
        Approach(V(0, 0.5f, 0), 20, 5, F(18), Down30);
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        PlaySE(27, pitch: 1.5f);
        MoveToRelativePos(attacker, oth_center, V(5, 0, 0), F(20), isJump: true, jumpHeight: 1);
        yield return DrawCurtain(ef_fade_0, oth_center);

        MoveToRelativePos(attacker, oth_center, V(-2.3f, 0, 0));
        yield return WaitFrame(0);
    }

    /// <summary>The curtain opens on a stage in the element's light, and who acts comes flying in.</summary>
    /// <param name="company">Who is taken along.</param>
    protected void LeapOntoStage(params ObjectListID[] company)
    {
        ToDifferentDimension([attacker, .. company]);
        CameraSetPivotPoisition(V(0, 0.3f, 0));
        LayFloor();
        MoveToRelativePos(attacker, oth_world_center, V(-0.5f, 0, 0), F(20), isJump: true, jumpHeight: 1);
        OpenCurtain(ef_fade_0, oth_center);
    }

    protected virtual void LayFloor() => CreateEffect(ef_ground_0, oth_world_center, "E051_0024", scale: V(0.5f, 0.5f, 0.25f), speed: 0);

    protected virtual void SkidToHalt()
    {
        PlaySE(30, 0.5f, 0.8f);
        StirDust(1.5f);
        Move(ef_smoke_0, V(1, 0, 0), F(60), Up20);
        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
    }

    protected void StirDust(float speed) => CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.5f), speed: speed, isBillboard: true);

    /// <summary>Back on the field, near those who are going to be struck. Who acts is still out of the picture.</summary>
    protected void LeaveStage(params ObjectListID[] company)
    {
        DeleteAllEffects();
        ToOriginalWorld([attacker, .. company]);
        LookAt(oth_target_center, 45, 7.5f);
        MoveToRelativePos(attacker, oth_center, V(5, 0, 0));
    }

    /// <summary>On the field again, a light at its edge says from where the shot will come.</summary>
    protected IEnumerator AnnounceShot()
    {
        FadeStartFromCurrent(clear, F(10));
        PlaySE(7004, 0.1f, 0.8f);
        CreateEffect(ef_light_0, oth_target_center, "E021_0008", V(4.5f, 2, 0), scale: S(6), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        Dye(ef_light_0);
        yield return WaitFrame(10);

        SetEffectColorA(ef_light_0, 0.7f, F(25));
        ScaleMul(ef_light_0, S(2), F(25), Up30);
    }
}
