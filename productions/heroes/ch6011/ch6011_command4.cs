/*
 * Plays a two-part attack: a charge while isPreparing is set, and the fiery release otherwise.
 * Action does the common opening and then runs either BreatheIn or BreatheOut. BreatheOut goes
 * through FlyUp, ChangeBack and Burn in that order: the first two play in another scene, and Burn
 * returns to the field. ChangeBack hides the attacker and puts the effect ef_dragon_0 in his
 * place, and Burn shows him again at its end. Each change of scene takes place behind a closed
 * curtain.
 */
namespace Productions;

/// <summary>He takes a deep breath. A turn later he is a dragon again, and lets it out.</summary>
public class ch6011_command4 : CommandProduction
{
    readonly ObjectListID ef_smoke_0 = EFFECT, ef_ring_0 = EFFECT + 1, ef_electric_0 = EFFECT + 2,
        ef_explosion_0 = EFFECT + 3, ef_dragon_0 = EFFECT + 4, ef_charge_impact_0 = EFFECT + 80, par_charge_0 = PARTICLE,
        par_cloud_0 = PARTICLE + 1, par_wind_0 = PARTICLE + 2, par_fire_0 = PARTICLE + 3, par_after_effect_0 = PARTICLE + 5, par_space_0 = PARTICLE + 6,
        oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(28, 3001, 3003, 3007, 5007, 6004, 6008, 7022, 9002, 9028, 9044, 9069);

    protected override IEnumerator Action()
    {
        // Each part loads just the effects it plays, so an effect added to BreatheIn or BreatheOut
        // has to be added to the matching list.
        var load = Preload(isPreparing ? ["E013_0004"] : ["E041_0003", "E006_0002", "E013_0005", "E002_0001", "E091_0024"]);
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 1, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        yield return StartSubCoroutine(isPreparing ? BreatheIn() : BreatheOut());
        yield return Finish();
    }

    /// <summary>
    /// Draws in 15 impact effects, one every 5 frames. Each lasts 15 frames, so about three are
    /// seen at a time, and the wait of 30 at the end gives the last one time to finish.
    /// </summary>
    IEnumerator BreatheIn()
    {
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(10));
        yield return WaitFrame(8);

        PlaySE(5007, pitch: 0.8f);
        PlaySE(7022, pitch: 1.5f);
        PlaySE(9069);
        CameraShake(0, 0.1f, F(90), F(1), NO_CURVE);
        CreateParticle(par_charge_0, attacker, "ch6011/ch6011_4_charge", V(0, 1.7f, 0), isParent: true);
        for (var i = 0; i < 15; i++)
        {
            // Speed -5 plays the effect backwards from frame 90, and in its 15 frames it gets back
            // to frame 15, so the burst closes in. The angle goes on by 60 degrees and repeats
            // from the seventh on.
            CreateEffect(ef_charge_impact_0 + i, attacker, "E013_0004", V(0, 1, 0), V(0, 60 * i, 0), V(1, 0.1f, 1), duration: F(15), startTime: F(90), speed: -5);
            // Multiplies (1, 0.1, 1) by (0.1, 1, 0.1), so the flat disc shrinks to 0.1 in width
            // and depth and keeps its height.
            ScaleMul(ef_charge_impact_0 + i, V(0.1f, 1, 0.1f), F(15), Up30);
            SetEffectZOffset(ef_charge_impact_0 + i, 1);
            yield return WaitFrame(5);
        }
        EndEmission(par_charge_0);
        yield return WaitFrame(30);
    }

    /// <summary>
    /// Undoes at its end what the three stages left behind: Burn leaves the attacker 10 units up
    /// and the targets darkened, and the camera is away from its first position and angle.
    /// </summary>
    IEnumerator BreatheOut()
    {
        PlaySE(9028);
        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(10));
        yield return WaitFrame(20);

        yield return FlyUp();

        yield return ChangeBack();

        yield return Burn();

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down30, isDefaultPos: true);
        SetSkelColorTargetAll(white, F(20));
        CameraMoveInitializePos(F(30), Down20);
        CameraRotateReset(F(30), Down20);
        yield return WaitFrame(30);

        PlaySE(28, 0.6f);
        PlaySkelAnime(attacker, "base-jump", startTime: F(35), speed: 1.5f, mixDuration: F(10));
        CreateEffect(ef_smoke_0, attacker, "E041_0003", speed: 2, isBillboard: true);
        yield return WaitFrame(10);
    }

    /// <summary>Up through the clouds, to where the stars are.</summary>
    IEnumerator FlyUp()
    {
        PlaySkelAnime(attacker, "base-step-out", mixDuration: F(5));
        PlaySE(6008, 0.3f, 1.5f);
        PlaySE(9044);
        Move(attacker, V(20, 20, 0), F(30));
        CameraMovePivotAndCamera(V(20, 20, 0), F(45), Up50);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", isBillboard: true);
        // Put where the 30-frame flight ends, 20 units across and up, and later taken into the
        // other scene together with the attacker.
        CreateParticle(par_cloud_0, attacker, "ch6011/ch6011_4_cloud", V(20, 20, 0));
        yield return WaitFrame(20);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);

        FadeStartFromCurrent(clear, F(10));
        // The curtain closed in 12 of the 14 frames waited. The fade that opens it was started
        // just above, but no frame passes before the scene, sky and camera are set.
        ToDifferentDimension(attacker, par_cloud_0);
        PaintSky(0.3f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(0, 0, 0));
        SetVolumeSEFade(PlaySE(6004), 0, F(80));
        PlaySkelAnime(attacker, "base-run", loop: true, mixDuration: F(5));
        Move(attacker, V(40, 40, 0), F(50), UpToDown);
        // Attacker, camera and wind all move by (40, 40) in 50 frames on the same curve, so he
        // stays in the middle of the picture and the clouds and stars seem to pass him.
        CameraMovePivotAndCamera(V(40, 40, 0), F(50), UpToDown);
        CameraSetDistance(6, F(40), Down30);
        CreateParticle(par_wind_0, attacker, "ch6011/ch6011_4_wind", V(0, 1, 0));
        SetParticleReverse(par_wind_0);
        Move(par_wind_0, V(40, 40, 0), F(50), UpToDown);
        CreateParticle(par_space_0, par_cloud_0, "ch6011/ch6011_4_space", V(40, 30, 30));
        yield return WaitFrame(50);
    }

    /// <summary>Nine hundred years are a long time to forget how it goes, and it takes him a moment.</summary>
    IEnumerator ChangeBack()
    {
        PlaySE(9069);
        CameraShake(0, 0.1f, F(40), F(2), ShakeLimitedUp);
        PlaySkelAnime(attacker, "attack-unique50", loop: true, mixDuration: F(10));
        CreateEffect(ef_electric_0, attacker, "E006_0002", V(0.2f, 0.5f, 0), scale: S(1.2f), duration: F(40), speed: 2, loop: true, isParent: true);
        Dye(ef_electric_0);
        yield return WaitFrame(36);

        PlaySE(9028, pitch: 0.6f);
        PlaySE(3003);
        FadeFlash(elementColor with { A = 0.5f }, F(4), F(2), F(8));
        CameraShake(0, 0.4f, F(60), F(1), ShakeLimitedDown);
        CameraSetDistance(11, F(12), Down30);
        // Hides him under the flash as the dragon appears. He stays hidden until Reappear at the
        // end of Burn, so his own return to the field goes unseen.
        Vanish(4);
        CreateEffect(ef_ring_0, attacker, "E013_0005", V(0, 0.6f, 0), V(90, 0, 0), S(1.2f), speed: 2, isBillboard: true);
        CreateEffect(ef_dragon_0, attacker, "E091_0024", V(0, 0.6f, 0), scale: S(1.5f), isBillboard: true);
        yield return WaitFrame(55);

        PlaySE(6008);
        // The way out takes 24 frames, the sum of the two waits of 12 below, and the curtain is
        // closed just before it ends.
        Move(ef_dragon_0, V(-14, -14, 0), F(24), Up50);
        yield return WaitFrame(12);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);
    }

    /// <summary>Down on the field a head as large as a house looks in from the side, and breathes out.</summary>
    IEnumerator Burn()
    {
        // Clears the sky scene while the curtain is still shut. It also frees ef_dragon_0, which
        // is created anew below, this time beside the targets.
        DeleteAllEffects();
        ToOriginalWorld(attacker);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        SetMapColor(C(0.3f, 0.34f, 0.42f));
        LookAt(oth_target_center, 32, 10);
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(8));
        CreateEffect(ef_dragon_0, oth_target_center, "E091_0024", V(9, 6.5f, 0.5f), V(0, 0, 25), S(1.3f), isBillboard: true);
        SetEffectZOffset(ef_dragon_0, 3);
        // From (9, 6.5) the head comes in to (2.5, 2.4) from the middle of the targets. It stands
        // still after 26 of the 34 frames waited, before the fire is placed by it.
        Move(ef_dragon_0, V(-6.5f, -4.1f, 0), F(26), Down50);
        PlaySE(9002);
        CameraShake(0, 0.1f, F(30), F(2), ShakeLimitedUp);
        yield return WaitFrame(34);

        PlaySE(9028, pitch: 0.7f);
        PlaySE(3003, pitch: 0.8f);
        CameraShake(0, 0.5f, F(90), F(1), ShakeLimitedDown);
        CreateParticle(par_fire_0, ef_dragon_0, $"ch6011/ch6011_4_fire_{hueName}", V(-1.6f, -0.3f, -0.2f), V(0, 0, 52), S(0.1f));
        // Swings the fire from 52 to 40 degrees in 60 frames, which the waits of 12 and 48 add up
        // to, so the emission ends when the swing does.
        RotateAdd(par_fire_0, V(0, 0, -12), F(60), UpToDown);
        yield return WaitFrame(12);

        PlaySE(3007);
        PlaySE(3001);
        BlowTargetAll();
        // The dark tint stays on the targets until BreatheOut fades them back to white.
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f), F(6));
        ShowDamageTargetAll(100);
        CreateEffect(ef_explosion_0, oth_target_center, "E002_0001", V(0, 0.4f, 0), scale: S(1.4f), speed: 0.8f, isBillboard: true);
        Dye(ef_explosion_0);
        CreateParticle(par_after_effect_0, oth_target_center, $"ch6011/ch6011_4_after_effect_{hueName}", V(0, 2, 0));
        yield return WaitFrame(48);

        EndEmission(par_fire_0);
        EndEmission(par_after_effect_0);
        Move(ef_dragon_0, V(7, 5, 0), F(30), Up50);
        yield return WaitFrame(30);

        yield return Reappear(2);
    }
}
