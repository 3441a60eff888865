/// <summary>One stroke through the whole row. Time waits until it has gone through.</summary>
public class ch6001_command1 : RiverSword
{
    readonly ObjectListID ef_light_0 = EFFECT, ef_sword_aura_0 = EFFECT + 1, ef_slash_0 = EFFECT + 7, ef_locus_0 = EFFECT + 8, ef_hit_0 = EFFECT + 10,
        ef_element_hit_0 = EFFECT + 20;

    float hueOffsetSlash => ByElement(-10, 216, 45, 10, -60, 0) / 360f;

    protected override void Preparation_Se() => LoadSE(1031, 2001, 2017, 7027);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0012", "E014_0016", "E013_0003", "E011_0001", "E011_0012");
        CreateEmptyObject(oth_weapon_group, "oth_weapon_group");
        SetFollowBone(oth_weapon_group, attacker, "weapon-front");
        yield return load;

        Approach(V(0, 0.5f, 0), 40, 7, F(18), Down30);
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 0);
        PlaySE(7027, pitch: 1.25f);
        CreateEffect(ef_light_0, oth_weapon_group, "E012_0012", V(0.1f, 0, 0), V(0, 0, 45), S(0.5f), isBillboard: true);
        SetEffectGrayScale(ef_light_0);
        SetEffectZOffset(ef_light_0, 5);
        SetEffectSortingOrder(ef_light_0, 1);
        RotateAdd(ef_light_0, V(0, 0, -180), F(20));
        LightUpSword(ef_sword_aura_0, 0.5f);
        yield return WaitFrame(30);

        CameraMove(V(0, 0, 0.5f), F(10), Up30);
        SetSkelPlaySpeed(attacker, 1);
        yield return WaitFrame(10);

        PlaySE(2001);
        PlaySE(2017);
        PlaySE(1031, pitch: 1.5f);
        CameraMovePivotAndCamera(V(-1.5f, 0, 0), F(3));
        CameraMove(V(0, 0, -2.5f), F(3));
        SetSkelPlaySpeed(attacker, 3);
        CreateEffect(ef_locus_0, attacker, "E011_0012", V(0, 1, 0), V(0, 0, 30), V(-1.75f, 1.75f, 1.75f), speed: 3.5f, isBillboard: true);
        CreateEffect(ef_slash_0, attacker, "E011_0001", V(-1.5f, 0.6f, 0), scale: S(1.6f), speed: 3.5f);
        SetEffectHueOffset(ef_slash_0, hueOffsetSlash);
        Move(ef_slash_0, V(-2, 0, 0), F(15), Up50);
        ScaleMul(ef_slash_0, V(0.5f, 1, 1), F(15), Up50);
        yield return WaitFrame(3);

        SetTimeScale(0.1f);
        CameraShake(0, 0.5f, F(30), F(2), ShakeLimitedDown);
        StartSubCoroutine(StrikeRow());
        yield return WaitFrame(5, unscale: true);

        SetTimeScale(1);
        DestroyObject(oth_weapon_group);
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(20));
        yield return Close(20);
    }

    IEnumerator StrikeRow()
    {
        foreach (var i in PresentTargets().Reverse())
        {
            Strike(i);
            yield return WaitFrame(1);
        }
    }

    void Strike(int index)
    {
        var (ef_hit, ef_element_hit) = (At(ef_hit_0, index, 10), At(ef_element_hit_0, index, 10));
        CreateEffect(ef_hit, target + index, "E013_0003", V(0, 0.5f, 0), V(90, 0, 0), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_hit, 5);
        SetEffectSortingOrder(ef_hit, 1);
        CreateEffect(ef_element_hit, target + index, "E012_0012", V(0, 0.5f, 0), V(0, 0, 45), S(1.4f), speed: 3, isBillboard: true);
        SetEffectHueOffset(ef_element_hit, hueOffsetSlash - 0.5f);
        SetEffectZOffset(ef_element_hit, 5);
        SetEffectSortingOrder(ef_element_hit, 1);
        ShowDamage(index, 100);
        BlowTarget(index);
    }
}
