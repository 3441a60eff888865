/*
 * Plays a two-cut attack that ends in a burst of water and one damage display for the targets.
 * Action is a coroutine whose order is the timeline: it approaches, leaps away, charges at the
 * weapon, cuts twice and leaps back, with WaitFrame holding the beats apart. The effects hang on
 * anchors made at the start, among the targets, on the attacker and at the weapon bone, so those
 * have to exist before the first CreateEffect.
 */
namespace Productions;

/// <summary>A cut as wide as the field, and a stain that is soaked until it is gone.</summary>
public class ch3009_command1 : CommandProduction
{
    readonly ObjectListID ef_slash_0 = EFFECT, ef_slash_1 = EFFECT + 1, ef_impact_0 = EFFECT + 2, ef_impact_1 = EFFECT + 3, ef_water_0 = EFFECT + 4,
        ef_star_0 = EFFECT + 6, par_brake_0 = PARTICLE, par_water_0 = PARTICLE + 2, oth_target_center = OTHER + 1, oth_slash_center = OTHER + 2,
        oth_sword_follower = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(27, 30, 35, 2003, 2021, 4005);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0015", "E013_0005", "E004_0001", "E012_0005");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorOn(oth_slash_center, attacker, V(0, 1, 0));
        CreateEmptyObject(oth_sword_follower, "oht_sword_follower");
        SetFollowBone(oth_sword_follower, attacker, "weapon-back");
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return LeapAway(3, par_brake_0);

        // Loading runs alongside the approach and the leap; waiting here keeps the first
        // CreateEffect from coming before its asset.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(5));
        yield return WaitFrame(8);

        PlaySE(35);
        CreateEffect(ef_star_0, oth_sword_follower, "E012_0005", V(0, 1, 0), scale: S(0.25f), speed: 2, isBillboard: true);
        DestroyChildren(
            ef_star_0, "E012_0005en", "E012_0005hado_1", "E012_0005hado_2", "E012_0005sen00_1", "E012_0005sen00_2", "E012_0005sen01", "E012_0005sen02",
            "E012_0005tubu");
        RotateAdd(ef_star_0, V(0, 0, -360), F(20));
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique21", speed: 1.25f, mixDuration: F(5));
        yield return WaitFrame(15);

        SetSkelPlaySpeed(attacker, 3);
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        PlaySE(2003);
        CreateEffect(ef_slash_0, oth_slash_center, "E011_0015", rotDeg: V(35, 0, 0), scale: V(0.4f, 0.3f, 0.3f), speed: 2, isParent: true);
        yield return WaitFrame(10);

        // Ten frames at speed 2 bring the slash to about frame 20; setting that time pins it there
        // exactly, and speed 0 holds the picture. The second slash is created in that same state.
        SetEffectAnimeTime(ef_slash_0, F(20));
        SetEffectAnimeSpeed(ef_slash_0, 0);
        yield return WaitFrame(4);

        PlaySkelAnime(attacker, "attack-unique22", speed: 1.5f, mixDuration: F(5));
        yield return WaitFrame(15);

        CameraShake(0, 0.2f, F(5), F(1), ShakeLimitedDown);
        SetSkelPlaySpeed(attacker, 3);
        PlaySE(2021, pitch: 0.8f);
        CreateEffect(ef_slash_1, oth_slash_center, "E011_0015", rotDeg: V(95, 0, 0), scale: V(0.4f, 0.3f, 0.3f), startTime: F(20), speed: 0, isParent: true);
        // Both slashes are children of this anchor, so one move and one scale carry them together.
        Move(oth_slash_center, V(-10, 0, 0), F(60), Down50);
        ScaleAbs(oth_slash_center, S(3), F(60), Down50);
        CameraMovePivotAndCamera(V(-3.5f, 0, 0), F(5), Down30);
        CameraSetDistance(9, F(5), Down30);
        yield return WaitFrame(2);

        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
        CreateParticle(par_water_0, oth_target_center, "ch3009/ch3009_1_water", V(0, 0.7f, 0));
        CreateEffect(ef_water_0, oth_target_center, "E004_0001", V(0, 0.7f, 0));
        SetEffectZOffset(ef_water_0, 3);
        // The two impacts hang on ef_water_0, so the water has to be created first.
        CreateEffect(ef_impact_0, ef_water_0, "E013_0005", rotDeg: V(0, 0, 30), scale: S(0.5f), duration: F(150), startTime: F(10), speed: 0.8f);
        CreateEffect(ef_impact_1, ef_water_0, "E013_0005", rotDeg: V(0, 0, -30), scale: S(0.5f), duration: F(150), startTime: F(10), speed: 0.8f);
        yield return WaitFrame(8);

        PlaySE(4005);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        // At speed 0 the slashes do not play to their end, so fading their alpha is what takes
        // them out of sight.
        SetEffectColorA(ef_slash_0, 0, F(20));
        SetEffectColorA(ef_slash_1, 0, F(20));
        SetEffectColorA(ef_water_0, 0.5f, F(20));
        // With the 2 and 8 frames before, this makes up the 60 of the slash anchor's move, so
        // LeapBack begins when that is over.
        yield return WaitFrame(50);

        yield return LeapBack();
    }
}
