using Game.Framework;

namespace Productions;

/// <summary>One cold, one hot: there is a tap for both opinions, and he turns it on for everybody.</summary>
public class ch5016_command1 : CommandProduction
{
    const int Room = 10;

    static readonly Color cold = C(0.45f, 0.72f, 1), hot = C(1, 0.5f, 0.36f);

    readonly ObjectListID ef_tap_0 = EFFECT, ef_gush_0 = EFFECT + 1, ef_ice_0 = EFFECT + 10, ef_fire_0 = EFFECT + 20, ef_fall_hit_0 = EFFECT + 30, par_steam_0 = PARTICLE,
        oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(1003, 1006, 1009, 3014, 3023, 4001, 4002, 4005);

    protected override IEnumerator Action()
    {
        var load = Preload("E001_0014", "E003_0004", "E013_0004", "E091_0035", "E091_0036");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 7, F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(5));
        yield return WaitFrame(16);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 1.3f, 0), F(20), Down30);
        CreateEffect(ef_tap_0, oth_target_center, "E091_0035", V(0, 6, -0.2f), scale: Readable(0.5f), isBillboard: true);
        SetEffectSortingOrder(ef_tap_0, 2);
        MoveToRelativePos(ef_tap_0, oth_target_center, V(0, 2.1f, -0.2f), F(20), Down30);
        yield return WaitFrame(24);

        yield return Turn(-1);

        PlaySE(4001);
        PlaySE(4005);
        Pour(cold);
        BlowTargetAll();
        ShowDamageTargetAll(50);
        SetSkelColorTargetAll(C(0.35f, 0.5f, 1), F(4));
        foreach (var i in PresentTargets())
        {
            var ice = At(ef_ice_0, i, Room);
            CreateEffect(ice, target + i, "E003_0004", V(0, -0.05f, 0.4f), scale: S(0.6f), startColor: C(1, 1, 1, 0.6f), startTime: F(23), speed: 0, isBillboard: true);
            SetEffectZOffset(ice, 3);
        }
        yield return WaitFrame(28);

        SetEffectColorA(ef_gush_0, 0, F(6));
        yield return Turn(1);

        PlaySE(3014);
        PlaySE(4002);
        PlaySE(4005, pitch: 0.8f);
        Pour(hot);
        CameraShake(0, 0.3f, F(24), F(1), ShakeLimitedDown);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        SetSkelColorTargetAll(C(1, 0.5f, 0.4f), F(4));
        foreach (var i in PresentTargets())
        {
            SetEffectColorA(At(ef_ice_0, i, Room), 0, F(10));
            CreateEffect(At(ef_fire_0, i, Room), target + i, "E001_0014", V(0, 0.5f, 0.3f), V(0, 0, 60), S(0.7f), speed: 2, isBillboard: true);
            CreateParticle(par_steam_0 + i, target + i, "ch5016/morveX_smoke", V(0, 0.5f, 0.3f), scale: S(0.5f), isParent: true);
            Move(target + i, V(0, 0, 0), F(24), isJump: true, jumpHeight: 1.2f);
        }
        yield return WaitFrame(24);

        PlaySE(1009, 0.6f);
        foreach (var i in PresentTargets())
        {
            EndEmission(par_steam_0 + i);
            CreateEffect(At(ef_fall_hit_0, i, Room), target + i, "E013_0004", scale: S(0.2f), speed: 2);
        }
        SetEffectColorA(ef_gush_0, 0, F(8));
        yield return WaitFrame(10);

        Move(ef_tap_0, V(0, 5, 0), F(24), Up30);
        yield return WaitFrame(14);

        yield return Finish();
    }

    /// <summary>A handle needs some force.</summary>
    IEnumerator Turn(int side)
    {
        PlaySE(1006, 0.5f, 1.4f);
        RotateAdd(ef_tap_0, V(0, 0, 9 * side), F(5), Down30);
        yield return WaitFrame(6);

        RotateAdd(ef_tap_0, V(0, 0, -9 * side), F(4));
        yield return WaitFrame(4);
    }

    void Pour(Color water)
    {
        CreateEffect(ef_gush_0, oth_target_center, "E091_0036", V(-0.12f, 0, 0.1f), scale: V(0.8f, 0.64f, 1), startColor: water with { A = 0.9f }, isBillboard: true);
        SetEffectSortingOrder(ef_gush_0, SortingOrderList.SKEL_CHARA - 1);
    }
}
