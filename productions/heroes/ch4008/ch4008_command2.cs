/// <summary>The whole fleet comes alongside, and all guns of its starboard side fire, one after another. It is a small fleet.</summary>
public class ch4008_command2 : CommandProduction
{
    const int Guns = 3;

    readonly ObjectListID ef_boat_0 = EFFECT, ef_smoke_0 = EFFECT + 10, ef_ball_0 = EFFECT + 20, ef_explosion_0 = EFFECT + 30, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(1009, 3020, 4005, 7006, 9070);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0013", "E041_0003", "E091_0009", "E091_0059");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 6, F(20), Down30);
        PlaySkelAnime(attacker, "emo-enjoy", loop: true, mixDuration: F(5));
        yield return WaitFrame(10);

        yield return load;

        PlaySE(7006, 0.6f);
        PlaySE(4005, 0.8f);
        CreateEffect(ef_boat_0, attacker, "E091_0059", V(5, 0.1f, -0.1f), scale: S(0.6f), isBillboard: true);
        SetEffectSortingOrder(ef_boat_0, 1);
        MoveToRelativePos(ef_boat_0, attacker, V(0, 0.1f, -0.1f), F(34), Down50);
        yield return WaitFrame(30);

        PlaySE(1009, 0.5f);
        Move(attacker, V(0, 0.25f, 0), F(8), isJump: true, jumpHeight: 0.3f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.8f, 0.7f, 0), F(24), Down30);
        CameraSetDistance(9.2f, F(24), Down30);
        yield return WaitFrame(26);

        PlaySkelAnime(attacker, "attack-unique21", speed: 2, mixDuration: F(3));
        for (var i = 0; i < Guns; i++)
        {
            StartSubCoroutine(Fire(i));
            yield return WaitFrame(16);
        }
        yield return WaitFrame(50);

        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(5));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: 0.3f);
        Move(ef_boat_0, V(7, 0, 0), F(40), Up30);
        yield return WaitFrame(24);

        yield return Finish();
    }

    /// <summary>Each gun has somebody of its own, if there are enough of them.</summary>
    IEnumerator Fire(int gun)
    {
        var (ball, muzzle) = (ef_ball_0 + gun, V(-0.8f + 0.43f * gun, 0.55f, -0.2f));
        PlaySE(9070, 0.7f, 1.2f + 0.1f * gun);
        CameraShake(0, 0.1f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_smoke_0 + gun, ef_boat_0, "E041_0003", muzzle, scale: S(0.5f), speed: 2, isBillboard: true);
        Move(ef_boat_0, V(0.12f, 0, 0), F(6), Down50);
        Move(attacker, V(0.12f, 0, 0), F(6), Down50);
        var struck = StruckBy(gun, Guns);
        var aim = struck.Length > 0 ? target + struck[0] : oth_target_center;
        CreateEffect(ball, ef_boat_0, "E091_0009", muzzle, scale: S(0.35f), loop: true, isBillboard: true);
        MoveToRelativePos(ball, aim, V(0, 0.3f, 0), F(20), isJump: true, jumpHeight: 1.6f);
        yield return WaitFrame(20);

        DestroyObject(ball);
        PlaySE(3020, 0.8f, 1.25f);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_explosion_0 + gun, aim, "E002_0013", V(0, 0.5f, 0), V(0, 0, 120 * gun), S(0.3f), speed: 2, isBillboard: true);
        SetEffectHue(ef_explosion_0 + gun, elementColor);
        StrikeInTurn(gun, Guns);
    }
}
