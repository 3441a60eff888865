namespace Productions;

/// <summary>The two of you suit each other: a glint in her eyes, hearts for everybody, and a red thread between each two.</summary>
public class ch5014_command1 : CommandProduction
{
    readonly ObjectListID ef_eye_light_0 = EFFECT, ef_eye_charge_0 = EFFECT + 2, ef_heart_beam_0 = EFFECT + 3, ef_heart_beam_1 = EFFECT + 4,
        ef_heart_0 = EFFECT + 10, ef_thread_0 = EFFECT + 60;

    protected override void Preparation_Se() => LoadSE(7001, 7007, 7039, 7046);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0012", "E013_0001", "E032_0002", "E091_0052");
        Approach(V(0, 0.5f, 0), 35, 4, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(3));
        yield return WaitFrame(20);

        PlaySE(7046, pitch: 1.2f);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_eye_light_0 + k, attacker, "E012_0012", V(-0.1f + 0.22f * k, 1.05f, 0), scale: S(0.14f), isBillboard: true);
            RotateAdd(ef_eye_light_0 + k, V(0, 0, -180), F(30));
        }
        yield return WaitFrame(30);

        PlaySE(7007, 0.7f, 1.5f);
        CreateEffect(ef_eye_charge_0, attacker, "E013_0001", V(0, 1.2f, 0), scale: S(0.5f), startTime: F(60), speed: -4, isBillboard: true);
        yield return WaitFrame(15);

        CameraMovePivotAndCameraToRelativePos(base_point, V(0, 0.5f, 0), F(10), Down30);
        CameraSetDistance(8, F(10), Down30);
        yield return WaitFrame(5);

        PlaySE(7039);
        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        Send(ef_heart_beam_0, 1);
        yield return WaitFrame(4);

        Send(ef_heart_beam_1, 0.5f);
        foreach (var i in PresentTargets())
        {
            CreateEffect(ef_heart_0 + i, target + i, "E032_0002", V(0, 0.5f, 0), scale: S(0.75f), startTime: F(20), speed: 2, isBillboard: true);
            SetEffectSortingOrder(ef_heart_0 + i, 1);
            SetEffectZOffset(ef_heart_0 + i, 3);
        }
        yield return WaitFrame(25);

        var couples = PresentTargets().Chunk(2).Where(two => two.Length == 2)
            .Select(two => WayBetween(two[0], two[1]).X < 0 ? (two[1], two[0]) : (two[0], two[1])).ToArray();
        foreach (var (one, other) in couples)
            Tie(one, other);
        yield return WaitFrame(55);

        foreach (var (_, other) in couples)
            FlipObjectX(target + other);
        yield return Finish();
    }

    /// <summary>A heart flies to the front and grows.</summary>
    void Send(ObjectListID heart, float alpha)
    {
        CreateEffect(heart, attacker, "E032_0002", V(0, 0.7f, 0), scale: S(0.1f), startColor: C(1, 1, 1, alpha), startTime: F(60), speed: 0);
        Move(heart, V(-10, 0, 0), F(10));
        ScaleAbs(heart, S(2), F(10));
    }

    Vector3 WayBetween(int one, int other) => GetToTargetRelativePos(target + one, target + other);

    /// <summary>They turn to each other, and can't think of anything else. Both have looked at her, so it is the one nearer to her who turns round.</summary>
    void Tie(int one, int other)
    {
        var way = WayBetween(one, other);
        // Seen from above, who stands further back stands higher.
        var seen = new Vector2(way.X, 0.6f * way.Z);
        var thread = At(ef_thread_0, one, 30);
        PlaySE(7001, 0.7f, 1.2f + 0.1f * one);
        FlipObjectX(target + other);
        CreateEffect(thread, target + one, "E091_0052", way / 2 + V(0, 0.5f, 0), V(0, 0, float.RadiansToDegrees(MathF.Atan2(seen.Y, seen.X))),
            V(seen.Length() / 1.2f, 0.8f, 1), loop: true, isBillboard: true);
        SetEffectZOffset(thread, 4);
    }
}
