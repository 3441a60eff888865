/*
 * Plays an attack in which five fireballs are lit one after another over the attacker, drift as he
 * draws back and meet at the targets in one explosion. Action holds the whole timeline, OpenRing
 * is its helper for the blast rings, and the table Balls gives each ball its path. Every ball is
 * an anchor with its effects and particles as children, so Action moves, scales and destroys the
 * anchors alone. The anchors are built on one another, a frame apart, before anything is shown.
 */
namespace Productions;

public class ch5001_command1 : CommandProduction
{
    /// <summary>
    /// The five balls need IDs in a row and fill their gaps exactly: rings take effect offsets 4 to
    /// 8, particles 2 to 6. A sixth ball would land on ef_explosionA_0 and par_explosion_0.
    /// </summary>
    readonly ObjectListID ef_charge_light_0 = EFFECT, ef_splash_ring_0 = EFFECT + 1, ef_splash_ring_1 = EFFECT + 2, ef_splash_circle_0 = EFFECT + 3,
        ef_devilball_ring_0 = EFFECT + 4, ef_explosionA_0 = EFFECT + 9, ef_explosionB_0 = EFFECT + 10, ef_explosion_ring_0 = EFFECT + 11,
        ef_explosion_ring_1 = EFFECT + 12, ef_explosion_ring_2 = EFFECT + 13, ef_explosion_aura_0 = EFFECT + 14, ef_explosion_aura_1 = EFFECT + 15,
        ef_explosion_light_0 = EFFECT + 16, par_charge_0 = PARTICLE, par_splash_fire_0 = PARTICLE + 1, par_debilball_0 = PARTICLE + 2,
        par_explosion_0 = PARTICLE + 7, dmy_center = OTHER, dmy_target_center = OTHER + 1, dmy_charge = OTHER + 2, dmy_devilball_0 = OTHER + 3;

    /// <summary>Where the five balls hang over who acts, how they drift as he draws back, and how each flies in the end.</summary>
    static readonly (Vector3 Place, Vector3 Drift, Ease Flight)[] Balls =
    [
        (V(-1.9f, 1.2f, 0), V(0.5f, 0.2f, 0), Up40),
        (V(-1.2f, 2.7f, 0), V(0.5f, 0.3f, 0), Up50),
        (V(0, 3.4f, 0), V(0.5f, 0.4f, 0), Up75),
        (V(1.2f, 2.7f, 0), V(0.5f, 0.3f, 0), Up50),
        (V(1.9f, 1.2f, 0), V(0.4f, 0.2f, 0), Up40),
    ];

    protected override void Preparation_Se() => LoadSE(1004, 3001, 3006, 3016, 6001, 7018, 7022, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0008_red", "E013_0005", "E013_0001", "E002_0004", "E002_0001");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        // The charge point sits 2.7 above the attacker, and the balls begin there before they
        // spread to their places.
        PutAnchor(dmy_charge, dmy_center, V(0, 2.7f, 0));
        yield return WaitFrame(1);

        for (var k = 0; k < 5; k++)
        {
            PutAnchor(dmy_devilball_0 + k, dmy_charge, name: $"dmy_devilball_{k}");
            ScaleAbs(dmy_devilball_0 + k, S(0.6f));
        }
        yield return WaitFrame(1);

        yield return load;

        SetVolumeSEFade(PlaySE(7022, pitch: 0.9f), 0, F(60));
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(12));
        // Speed 0 with a start time holds one moment of the effect as a still picture, which the
        // code then animates by scale and alpha. The rings and lights of the balls are done the
        // same way.
        CreateEffect(ef_charge_light_0, dmy_charge, "E021_0008_red", scale: S(0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_charge_light_0, 0.1f);
        ScaleAbs(ef_charge_light_0, S(0.75f), F(24), Up30);
        CreateParticle(par_charge_0, dmy_charge, "ch5001/voskar2_charge", duration: 1.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0.1f), 55, 7.88f, F(28), Down30);
        yield return WaitFrame(28);

        ScaleAbs(ef_charge_light_0, S(0), F(12), Up50);
        yield return WaitFrame(20);

        PlaySE(7018, 0.9f);
        PlaySE(7031, 0.9f, 1.5f);
        CameraShake(0, 0.04f, F(32), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_charge_light_0, 0, F(30));
        // The delay equals the fade above it, so the light is gone from view before it is
        // destroyed.
        DestroyObject(ef_charge_light_0, F(30));
        CreateEffect(ef_splash_ring_0, dmy_charge, "E013_0005", rotDeg: V(30, 0, 0), scale: V(1.5f, 0, 1.5f), speed: 2);
        SetEffectZOffset(ef_splash_ring_0, 0.1f);
        CreateEffect(ef_splash_ring_1, dmy_charge, "E013_0005", rotDeg: V(30, 0, 0), scale: V(1.1f, 0, 1.1f), speed: 2);
        SetEffectZOffset(ef_splash_ring_1, 0.1f);
        CreateEffect(ef_splash_circle_0, dmy_charge, "E013_0001", rotDeg: V(45, 0, 0), scale: V(1.1f, 0, 1.1f), isBillboard: true);
        SetEffectZOffset(ef_splash_circle_0, 0.1f);
        CreateParticle(par_splash_fire_0, dmy_charge, "ch5001/voskar2_splash_fire", duration: 1.2f);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, -2), F(16), Down30);
        SetEffectColorA(ef_splash_ring_0, 0, F(20));
        SetEffectColorA(ef_splash_ring_1, 0, F(20));
        yield return WaitFrame(20);

        // Rings and lights are made for all five balls at once but with alpha 0, so none shows
        // until the next loop reaches its ball.
        for (var i = 0; i < 5; i++)
        {
            CreateEffect(ef_devilball_ring_0 + i, dmy_devilball_0 + i, "E013_0001", scale: S(0.5f), startColor: C(1, 0.6f, 0.3f, 0), startTime: F(12), speed: 0,
                isBillboard: true, isParent: true);
            SetEffectZOffset(ef_devilball_ring_0 + i, 0.1f);
            CreateEffect(ef_explosion_light_0 + i, dmy_devilball_0 + i, "E021_0008_red", startColor: C(1, 1, 1, 0), startTime: F(16), speed: 0,
                isBillboard: true, isParent: true);
            SetEffectZOffset(ef_explosion_light_0 + i, 0.1f);
        }

        for (var i = 0; i < 5; i++)
        {
            PlaySE(3001, 0.9f, 0.6f);
            SetEffectColorA(ef_devilball_ring_0 + i, 1, F(30));
            SetEffectColorA(ef_explosion_light_0 + i, 0.2f, F(30));
            CreateParticle(par_debilball_0 + i, dmy_devilball_0 + i, "ch5001/voskar2_devilball", isParent: true);
            // A ball starts every 5 frames and takes 20 to arrive. The last starts at 20 and
            // arrives at 40, and the drift begins at 25 + 18 = 43, when they are all in place.
            MoveToRelativePos(dmy_devilball_0 + i, dmy_center, Balls[i].Place, F(20), Down50);
            yield return WaitFrame(5);
        }
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack-unique22", speed: 2.5f);
        for (var i = 0; i < 5; i++)
            MoveToRelativePos(dmy_devilball_0 + i, dmy_devilball_0 + i, Balls[i].Drift, F(28), Down30);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, -0.2f), F(24), Down30);
        yield return WaitFrame(10);

        // Freezes the drawn-back pose for 14 frames, until the throwing animation replaces it.
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(14);

        PlaySE(6001, pitch: 0.4f);
        PlaySkelAnime(attacker, "attack-unique21", mixDuration: 0.2f);
        for (var i = 0; i < 5; i++)
            MoveToRelativePos(dmy_devilball_0 + i, dmy_target_center, V(0, 0.5f, 0), F(12), Balls[i].Flight);
        yield return WaitFrame(2);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(-0.4f, 0.5f, 0.1f), F(10), Up50);
        CameraMove(V(0, 0, 1), F(16), Up50);
        yield return WaitFrame(10);

        SetMapColor(black, F(4));
        for (var j = 0; j < 2; j++)
        {
            CreateEffect(ef_explosion_aura_0 + j, dmy_target_center, "E021_0008_red", V(0, 0.5f, 0), scale: S(2), startTime: F(16), speed: 0, isBillboard: true);
            SetEffectZOffset(ef_explosion_aura_0 + j, 0.1f);
        }
        // Two equal glows of size 2 are pulled into a cross: one goes to width 0 and height 4, the
        // other to width 10 and height 0.
        ScaleMul(ef_explosion_aura_0, V(0, 2, 1), F(6), Down50);
        ScaleMul(ef_explosion_aura_1, V(5, 0, 1), F(6), Down50);
        yield return WaitFrame(6);

        FadeStart(glare, noGlare, F(8));
        // Changed at once, just as the flash starts from full glare, so the step from black to
        // gray is not seen.
        SetMapColor(gray);
        yield return WaitFrame(1);

        // Keeps its strength for 40 frames, which the waits 1 + 1 + 38 use up. The next shake
        // starts at the same 0.2 and dies away.
        CameraShake(0, 0.2f, F(40), F(1), NO_CURVE);
        ShowDamageTargetAll(100);
        BlowTargetAll();
        SetVolumeSEFade(PlaySE(1004, pitch: 0.9f), 0, F(60));
        PlaySE(3001, 0.6f, 0.7f);
        PlaySE(3016, pitch: 0.8f);
        PlaySE(3006, pitch: 0.8f);
        CreateEffect(ef_explosionA_0, dmy_target_center, "E002_0004", scale: S(2), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_explosionA_0, 0.1f);
        CreateEffect(ef_explosionB_0, dmy_target_center, "E002_0001", scale: S(2), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_explosionB_0, 0.1f);
        yield return WaitFrame(1);

        OpenRing(ef_explosion_ring_0, 3, 1.5f);
        OpenRing(ef_explosion_ring_1, 4, 2);
        OpenRing(ef_explosion_ring_2, 4, 3);
        yield return WaitFrame(1);

        CreateParticle(par_explosion_0, dmy_target_center, "ch5001/voskar2_explosion");
        for (var i = 0; i < 5; i++)
            DestroyObject(dmy_devilball_0 + i);
        yield return WaitFrame(38);

        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        yield return WaitFrame(20);

        // Sets the camera back from all the moves above, over 30 frames that the waits of 10 and
        // 20 cover before End.
        CameraMoveInitializePos(F(30), Down20);
        CameraRotateReset(F(30), Down20);
        FadeEffects(F(20));
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(20));
        SetMapColor(white, F(20), Down20);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        yield return WaitFrame(20);

        End();
    }

    /// <summary>
    /// Relies on dmy_target_center being in place. Callers vary only size and speed, so the three
    /// rings open from one point at different rates.
    /// </summary>
    void OpenRing(ObjectListID ring, float size, float speed)
    {
        CreateEffect(ring, dmy_target_center, "E013_0001", rotDeg: V(135, 0, 0), scale: S(size), speed: speed);
        SetEffectZOffset(ring, 0.1f);
    }
}
