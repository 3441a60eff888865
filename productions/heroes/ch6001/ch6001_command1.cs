/*
 * Plays one sword attack as a coroutine: Action walks up, freezes the pose while the blade lights
 * up, slows time at the cut, then calls Strike on the targets in reverse order and finally moves
 * them back to their places. The waves on the blade and the burst under a struck target come from
 * RiverSword, which also owns the id of the object at the weapon bone. Action has to create that
 * object before LightUpSword hangs anything on it. Strike starts a river under a target's index,
 * and Action ends it by the same index.
 */
namespace Productions;

/// <summary>One stroke through the whole row. Time waits with the blade in the middle; then the river parts, and with it everybody.</summary>
public class ch6001_command1 : RiverSword
{
    /// <summary>
    /// These ranges must not run into each other. LightUpSword takes three ids from
    /// ef_sword_aura_0, EFFECT + 1 to EFFECT + 3, and OTHER itself already belongs to
    /// oth_weapon_group.
    /// </summary>
    readonly ObjectListID ef_light_0 = EFFECT, ef_sword_aura_0 = EFFECT + 1, ef_cut_0 = EFFECT + 6, ef_slash_0 = EFFECT + 7,
        ef_hit_0 = EFFECT + 10, ef_element_hit_0 = EFFECT + 20, par_river_0 = PARTICLE, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(1031, 2001, 2017, 4002, 7027);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0012", "E014_0016", "E013_0003", "E011_0015", "E011_0013");
        CreateEmptyObject(oth_weapon_group, "oth_weapon_group");
        SetFollowBone(oth_weapon_group, attacker, "weapon-front");
        PutAnchorAmongTargets(oth_target_center, V(0, 0.5f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 40, 7, F(18), Down30);
        yield return WaitFrame(9);

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 0);
        PlaySE(7027, pitch: 1.25f);
        CreateEffect(ef_light_0, oth_weapon_group, "E012_0012", V(0.1f, 0, 0), V(0, 0, 45), S(0.5f), isBillboard: true);
        SetEffectZOffset(ef_light_0, 5);
        SetEffectSortingOrder(ef_light_0, 1);
        RotateAdd(ef_light_0, V(0, 0, -180), F(20));
        LightUpSword(ef_sword_aura_0);
        yield return WaitFrame(30);

        CameraMove(V(0, 0, 0.5f), F(10), Up30);
        SetSkelPlaySpeed(attacker, 1);
        yield return WaitFrame(10);

        PlaySE(2001);
        PlaySE(2017);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.3f, 0, 0), F(3));
        SetSkelPlaySpeed(attacker, 3);
        CreateEffect(ef_slash_0, oth_target_center, "E011_0015", V(2.1f, 0, 0), scale: S(0.5f), startColor: C(1, 1, 1, 0.7f), startTime: F(8), speed: 2,
            isBillboard: true);
        SetEffectZOffset(ef_slash_0, 5);
        Move(ef_slash_0, V(-1.2f, 0, 0), F(4));
        yield return WaitFrame(4);

        SetMapColor(C(0.12f, 0.16f, 0.24f));
        SetEffectAnimeSpeed(ef_slash_0, 0);
        CreateEffect(ef_cut_0, oth_target_center, "E011_0013", V(2.5f, 0, 0), scale: V(1.5f, 0.4f, 1), speed: 0.5f, isBillboard: true);
        // The wait that follows counts unscaled frames, so the pause stays 36 frames long while
        // the scene runs at a tenth of its speed. The scale must return to 1 afterwards, or the
        // strikes would crawl too.
        SetTimeScale(0.1f);
        yield return WaitFrame(36, unscale: true);

        SetTimeScale(1);
        DestroyObject(ef_cut_0);
        SetMapColor(gray, F(10));
        SetEffectAnimeSpeed(ef_slash_0, 2);
        Move(ef_slash_0, V(-3, 0, 0), F(15));
        PlaySE(1031, pitch: 1.5f);
        PlaySE(4002);
        CameraShake(0, 0.4f, F(30), F(2), ShakeLimitedDown);
        foreach (var i in PresentTargets().Reverse())
        {
            Strike(i);
            yield return WaitFrame(2);
        }
        // The looping waves hang on this object through isParent, and no other line here ends
        // them.
        DestroyObject(oth_weapon_group);
        yield return WaitFrame(12);

        foreach (var i in PresentTargets())
            EndEmission(par_river_0 + i);
        yield return WaitFrame(33);

        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        yield return Finish(20);
    }

    void Strike(int index)
    {
        var (ef_hit, ef_element_hit, struck) = (At(ef_hit_0, index, 10), At(ef_element_hit_0, index, 10), target + index);
        CreateEffect(ef_hit, struck, "E013_0003", V(0, 0.5f, 0), V(90, 0, 0), S(0.6f), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_hit, 5);
        SetEffectSortingOrder(ef_hit, 1);
        CreateEffect(ef_element_hit, struck, "E012_0012", V(0, 0.5f, 0), V(0, 0, 45), S(0.7f), speed: 3, isBillboard: true);
        SetEffectZOffset(ef_element_hit, 5);
        SetEffectSortingOrder(ef_element_hit, 1);
        LetRiverRise(par_river_0 + index, struck);
        ShowDamage(index, 100);
        BlowTarget(index);
        // Rounding leaves the middle of the row a lane of its own: a Z of 1.2 rounds to 1 and
        // moves by +0.5, -1.2 moves by -0.5, and 0.3 rounds to 0 and is pushed straight back.
        var side = GetToTargetRelativePos(oth_target_center, struck).Z;
        Move(struck, V(-0.2f, 0, 0.5f * MathF.Sign(MathF.Round(side))), F(12), Down30);
    }
}
