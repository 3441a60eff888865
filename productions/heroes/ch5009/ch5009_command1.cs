/*
 * Plays an attack in which a butterfly leaves a light beside the attacker, and copies of it then
 * settle on the targets one by one before the blow lands. Action is a coroutine whose waits set
 * the rhythm: load, spin, launch, arrival, and at last Freeze for the present targets within one
 * frame. The steps share their objects through the ObjectListID fields, so an id must have been
 * created before a later step attaches something to it or moves it.
 */
namespace Productions;

/// <summary>A cold compress: one butterfly of frost flies off, and one settles on everybody.</summary>
public class ch5009_command1 : CommandProduction
{
    /// <summary>
    /// Room is the block of ids kept for a per-target effect, and the bases below are spaced by it:
    /// the four streaks start at EFFECT + 10, 15, 20 and 25 and end before EFFECT + 30. A larger
    /// Room needs those bases moved apart as well.
    /// </summary>
    const int Flips = 12, Room = 5;

    readonly ObjectListID ef_butterfly_0 = EFFECT, ef_impact_0 = EFFECT + 1, ef_butterfly_hit_0 = EFFECT + 5, ef_streaks_0 = EFFECT + 10,
        ef_hit_impact_0 = EFFECT + 30, ef_hit_cold_0 = EFFECT + 35, par_light_0 = PARTICLE, par_cold_0 = PARTICLE + 1, oth_light_rot = OTHER + 2;

    /// <summary>The streaks of a hit: how each is turned, and how broad it is.</summary>
    static readonly (float Angle, float Width)[] Streaks = [(45, 0.25f), (135, 0.25f), (-45, 0.12f), (-135, 0.12f)];

    protected override void Preparation_Se() => LoadSE(2012, 4001, 4002, 7001, 7012, 9009);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0005", "E012_0010", "E011_0005", "E013_0005", "E003_0003");
        PutAnchorOn(oth_light_rot, attacker, V(0.3f, 0.5f, 0));
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        // Loading was started before the approach so that the two overlap; waiting here makes sure
        // the assets are there before the first effect is created.
        yield return load;

        PlaySE(2012);
        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(2));
        CreateParticle(par_light_0, oth_light_rot, "ch5009/ch5009_1_light", V(-0.8f, 0, 0), scale: S(0.3f), isParent: true);
        RotateAdd(oth_light_rot, V(0, -360, 0), F(30), Down10);
        Move(oth_light_rot, V(0, 0.2f, 0), F(30), Down10);
        Move(attacker, V(1, 0, 0), F(30), Down10);
        // Twelve flips at 2 frames take 24 frames, and the even count leaves the attacker facing
        // as before. The F(30) moves above run on for 6 frames after the loop.
        for (var i = 0; i < Flips; i++)
        {
            FlipObjectX(attacker);
            yield return WaitFrame(2);
        }

        PlaySE(4001);
        PlaySE(7001, 0.6f, 1.4f);
        PlaySkelAnime(attacker, "attack-unique21", mixDuration: F(2));
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_butterfly_0, par_light_0, "E091_0005", rotDeg: V(0, 60, 0), duration: F(300));
        Dye(ef_butterfly_0);
        // Made a child of the butterfly, so the cold trail flies along when the butterfly is
        // moved.
        CreateParticle(par_cold_0, ef_butterfly_0, "ch5009/ch5009_1_cold", isParent: true);
        yield return WaitFrame(40);

        PlaySE(9009);
        PlaySkelAnime(attacker, "attack-unique22", speed: 2, mixDuration: F(2));
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CameraMovePivotAndCameraToPoint(GetTargetsCenterPos() + V(0, 0.5f, 0), F(12), Down30);
        CreateEffect(ef_impact_0, par_light_0, "E012_0010", rotDeg: V(0, 60, 0), speed: 2);
        EndEmission(par_light_0);
        Move(ef_butterfly_0, V(-10, 0, 0), F(12));
        yield return WaitFrame(12);

        foreach (var i in PresentTargets())
        {
            PlaySE(7001, 0.3f, 1.4f + 0.1f * i);
            // With five targets the first copy is 5 * 3 + 25 = 40 frames old when the blow lands,
            // so F(60) keeps it visible through the hit.
            CreateEffect(At(ef_butterfly_hit_0, i, Room), target + i, "E091_0005", V(0, 1.1f, 0), duration: F(60), isBillboard: true);
            Dye(At(ef_butterfly_hit_0, i, Room));
            yield return WaitFrame(3);
        }
        yield return WaitFrame(25);

        PlaySE(4002);
        PlaySE(7012, 0.6f);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        SetSkelColorTargetAll(C(0.5f, 0.7f, 1));
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedDown);
        foreach (var i in PresentTargets())
            Freeze(i);
        yield return WaitFrame(50);

        yield return LeapBack(0.25f);
    }

    void Freeze(int i)
    {
        foreach (var (k, (angle, width)) in Streaks.Index())
        {
            // Each streak k takes its own block of Room ids, so the streaks of one target do not
            // replace one another.
            CreateEffect(At(ef_streaks_0 + Room * k, i, Room), target + i, "E011_0005", V(0, 0.6f, 0), V(0, 0, angle), V(width, 0.8f, width), speed: 1.5f,
                isBillboard: true);
        }
        CreateEffect(At(ef_hit_impact_0, i, Room), target + i, "E013_0005", scale: S(0.5f), speed: 1.6f);
        CreateEffect(At(ef_hit_cold_0, i, Room), target + i, "E003_0003", rotDeg: V(90, 0, 0), scale: S(0.6f), speed: 1.5f);
    }
}
