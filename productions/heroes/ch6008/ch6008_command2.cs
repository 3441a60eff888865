/*
 * Hides the attacker in smoke, sets three clones of him around the target, runs them together and
 * spins blades there until he throws the target up and jumps home. Action plays Surround and then
 * Roll to their ends, and the order matters: Surround creates the clones and Roll destroys them.
 * He stands unseen in the middle from the first smoke until the end of Roll, which makes him
 * visible again. The smoke that Action starts is likewise ended by Roll, through EndRollingEffect.
 */
namespace Productions;

/// <summary>He vanishes into his own smoke. Out of it come three of him.</summary>
public class ch6008_command2 : CommandProduction
{
    /// <summary>
    /// At 2 frames a blow, 50 blows take 100 frames. Blows must stay even, because each one mirrors
    /// the target and only an even count leaves it facing as before.
    /// </summary>
    const int Blows = 50, BlowsPerShare = 10, Doubles = 3;

    readonly ObjectListID ef_ground_0 = EFFECT, ef_ground_1 = EFFECT + 1, ef_smoke_0 = EFFECT + 2, ef_smoke_1 = EFFECT + 3, ef_impact_0 = EFFECT + 4,
        ef_spark_0 = EFFECT + 5, ef_spark_1 = EFFECT + 6, ef_flash_hit_0 = EFFECT + 7, ef_roll_slash_0 = EFFECT + 10, par_smoke_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_effect_rot = OTHER + 2, oth_double_0 = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(28, 1003, 1009, 1029, 3016, 9008, 9102);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0007", "E041_0003", "E051_0006", "E021_0014", "E013_0004", "E001_0004", "E011_0002", "E011_0009");
        PutAnchorAmongTargets(oth_target_center);
        // Placed by the first anchor, so it must come second. It is a separate one because it gets
        // rotated, and the other anchor also serves the camera and the clones.
        PutAnchor(oth_effect_rot, oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        PlaySE(9008);
        yield return WaitFrame(6);

        PlaySE(3016, pitch: 1.5f);
        CreateEffect(ef_ground_0, attacker, "E051_0007", scale: S(0.5f), speed: 2);
        CreateEffect(ef_smoke_0, attacker, "E041_0003");
        yield return WaitFrame(6);

        Vanish(0);
        // Moved in one step while invisible. He is the model for the clones and later leaps out of
        // this very spot.
        MoveToRelativePos(attacker, oth_target_center, V(0, 0, 0));
        yield return WaitFrame(15);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.7f, 0), F(30), Down30);
        CreateParticle(par_smoke_0, oth_target_center, "ch6008/ch6008_2_smoke", scale: S(1.3f));
        yield return WaitFrame(25);

        yield return Surround();

        yield return Roll();

        PlaySE(28, 0.6f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(5));
        // Roll left the target in the air. It needs 10 frames to come down, and the wait of 10
        // puts the last hit on the landing.
        MoveToRelativePos(target, target, V(0, 0, 0), F(10), Up20, isDefaultPos: true);
        yield return WaitFrame(10);

        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        PlaySE(1009, 0.7f);
        CreateEffect(ef_impact_0, target, "E013_0004", scale: S(0.3f), speed: 3);
        yield return WaitFrame(40);

        yield return Close();
    }

    /// <summary>Three of him step out of the smoke around the guest, and nobody knows which one sells.</summary>
    IEnumerator Surround()
    {
        for (var k = 0; k < Doubles; k++)
        {
            // A third of a turn apart, shifted by 0.6 radians. For k = 0, 1, 2 the x values are
            // about 0.91, -0.99 and 0.08, so only k = 1 stands clearly on the negative side and is
            // mirrored to face the middle.
            var (angle, isLeft) = (MathF.Tau * k / Doubles + 0.6f, k == 1);
            // He is made visible just long enough to be cloned, so that the copy is visible too.
            // No wait may come between here and the alpha of 0, or he would show in the middle for
            // a frame.
            SetSkelColorA(attacker, 1);
            PlaySkelAnime(attacker, "attack-unique31");
            CloneSkelObject(attacker, oth_double_0 + k);
            SetSkelColorA(attacker, 0);
            MoveToRelativePos(oth_double_0 + k, oth_target_center, V(1.1f * MathF.Cos(angle), 0, 0.9f * MathF.Sin(angle)));
            if (isLeft)
                FlipObjectX(oth_double_0 + k);
            PlaySkelAnime(oth_double_0 + k, "attack-unique31", speed: 0.7f);
            PlaySE(9008, 0.7f, 0.9f + 0.15f * k);
            yield return WaitFrame(10);
        }
        yield return WaitFrame(25);

        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        for (var k = 0; k < Doubles; k++)
        {
            PlaySkelAnime(oth_double_0 + k, "attack1", loop: true, speed: 2);
            // The run takes 60 frames, but only 10 are waited for here; the rest happens during
            // Roll.
            MoveToRelativePos(oth_double_0 + k, oth_target_center, V(0, 0, 0), F(60), Up30);
        }
        PlaySE(3016);
        PlaySE(9102);
        BlowTargetAll();
        ShowDamageTargetAll(10);
        Move(target, V(0, 0.7f, 0), F(10), Down30);
        CreateEffect(ef_ground_1, oth_target_center, "E051_0006", scale: S(0.5f), speed: 2);
        CreateEffect(ef_smoke_1, oth_target_center, "E021_0014", scale: S(0.4f), startColor: C(0.8f, 0.8f, 0.6f), speed: 2);
        SetEffectGrayScale(ef_smoke_1);
        yield return WaitFrame(10);
    }

    /// <summary>They run into one, and that one turns faster than smoke.</summary>
    IEnumerator Roll()
    {
        StartRollingEffect();
        CameraShake(0, 0.08f, F(110), F(1), NO_CURVE);
        CreateEffect(ef_spark_0, oth_target_center, "E001_0004", V(0, 0.7f, 0), scale: S(0.5f), speed: 5, loop: true, isBillboard: true);
        CreateEffect(ef_spark_1, oth_target_center, "E001_0004", V(0, 0.7f, 0), scale: V(-0.5f, 0.5f, 0.5f), startTime: F(12), speed: 5, loop: true,
            isBillboard: true);
        Dye(ef_spark_0, ef_spark_1);
        for (var n = 0; n < Blows; n++)
        {
            if (n % 2 == 0)
                PlaySE(1003, 0.6f, Between(0.8f, 1.2f));
            // Fires at n = 0, 10, 20, 30 and 40, so five hits of 10 are spread over the spin.
            if (n % BlowsPerShare == 0)
                ShowDamageTargetAll(10);
            // 30 blows are 60 frames, and 10 more passed in Surround, so the clones' 60-frame run
            // to the middle is over when they are removed.
            if (n == 30)
                for (var k = 0; k < Doubles; k++)
                    DestroyObject(oth_double_0 + k);
            FlipObjectX(target);
            yield return WaitFrame(2);
        }

        EndRollingEffect();
        // Alpha and shadow are both restored by hand, before the jump that must be seen.
        SetSkelColorA(attacker, 1);
        SetCharacterShasowVisible(attacker, true);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique35");
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), DownToUp, isDefaultPos: true, isJump: true, jumpHeight: 1.5f);
        Move(target, V(0, 1, 0), F(15), Down30);
        PlaySE(1029);
        ShowDamageTargetAll(10);
        CreateEffect(ef_flash_hit_0, oth_target_center, "E011_0002", V(0, 0.7f, 0), V(0, 0, -90), S(0.6f), speed: 0.8f);
        yield return WaitFrame(40);
    }

    /// <summary>Three pairs of blades turn around the guest, the higher the wider.</summary>
    void StartRollingEffect()
    {
        for (var i = 0; i < 6; i++)
        {
            // Sizes run 0.5, -0.5, 0.7, -0.7, 0.9, -0.9. The integer division i / 2 gives a pair
            // one height and one width, and the minus sign turns its second blade to the opposite
            // side.
            var size = (i % 2 == 0 ? 1 : -1) * (0.5f + 0.2f * (i / 2));
            CreateEffect(ef_roll_slash_0 + i, oth_effect_rot, "E011_0009", V(0, 0.3f * (1 + i / 2), 0), V(-90, 0, 0), S(size), elementColor.WithAlpha(0),
                startTime: F(5), speed: 0, isParent: true);
            SetEffectColorA(ef_roll_slash_0 + i, 0.6f, F(5));
        }
        // Twelve turns in 200 frames, longer than the 100 of the spin plus the 30 of the fade, so
        // the blades never stop while they can be seen.
        RotateAdd(oth_effect_rot, V(0, -4320, 0), F(200));
    }

    void EndRollingEffect()
    {
        for (var i = 0; i < 6; i++)
        {
            // The blades were held on one frame at speed 0; now they play on while they grow by
            // half and fade.
            SetEffectAnimeSpeed(ef_roll_slash_0 + i, 1);
            ScaleMul(ef_roll_slash_0 + i, S(1.5f), F(30));
            SetEffectColorA(ef_roll_slash_0 + i, 0, F(30));
        }
        EndEmission(par_smoke_0);
        DestroyObject(ef_spark_0);
        DestroyObject(ef_spark_1);
    }
}
