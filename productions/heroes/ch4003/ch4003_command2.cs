/*
 * Plays an attack in which lightning charges the attacker, who then dashes at the targets and
 * throws them into the sky. Action first builds the charge on an anchor that follows one of his
 * bones, then strikes and starts TossTargets beside itself. From there the two run in parallel and
 * share the time scale, so the slow motion in Action also holds up the toss. The strike shows 50
 * at once, and each target another 50 after landing.
 */
namespace Productions;

/// <summary>First lightning strikes him; then he hands it on, and everybody flies.</summary>
public class ch4003_command2 : CommandProduction
{
    /// <summary>
    /// The last two effects are counted up per target: impacts from + 10 and sparks from + 50,
    /// which leaves 40 IDs before they would meet.
    /// </summary>
    readonly ObjectListID ef_thunder_0 = EFFECT + 1, ef_thunder_1 = EFFECT + 2, ef_thunder_2 = EFFECT + 3, ef_magic_light_0 = EFFECT + 5,
        ef_impact_0 = EFFECT + 6, ef_impact_1 = EFFECT + 7, ef_impact_2 = EFFECT + 8, ef_damage_impact_0 = EFFECT + 10, ef_damage_spark_0 = EFFECT + 50,
        par_thunder_0 = PARTICLE, par_thunder_1 = PARTICLE + 1, oth_target_center = OTHER, oth_charge_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(28, 1009, 3006, 5001, 5007, 5012, 5016);

    protected override IEnumerator Action()
    {
        var load = Preload("E006_0014", "E006_0003", "E006_0010", "E021_0008_red", "E012_0001", "E006_0009", "E013_0003", "E013_0004", "E006_0002");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_charge_center, attacker);
        SetParent(oth_charge_center, attacker);
        // The charge effects hang on this anchor and not on the attacker himself, so they go along
        // with the bone through the animation and can be removed together.
        SetFollowBone(oth_charge_center, attacker, "ear-back1");
        yield return WaitFrame(0);

        PlaySkelAnime(attacker, "attack3", speed: 0.2f);
        CameraMovePivotAndCamera(V(0, 1, 0), F(44), Down30);
        CameraSetDistance(4, F(44), Down30);
        SetupWorldScale(F(44), Down30);
        SetMapColor(gray, F(44), Down30);
        // Started at volume 0 and faded up to 0.8, so the crackling creeps in.
        SetVolumeSEFade(PlaySE(5007, 0, 0.8f), 0.8f, F(30));
        yield return WaitFrame(44);

        // The slow wind-up covers the loading. An effect created below belongs in the Preload list
        // above.
        yield return load;

        // One animation played at changing speed: 44 frames at 0.2 make about 9, 10 at double
        // speed make 20, the 30 after the lightning at 0.1 make 3, and the last 20 make 40.
        SetSkelPlaySpeed(attacker, 2);
        yield return WaitFrame(10);

        CameraMove(V(0, 0, -2), F(5), Down50);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        PlaySE(5001, pitch: 1.5f);
        CreateEffect(ef_thunder_0, attacker, "E006_0014", V(-0.31f, 1, 1.154f), startColor: C(0.75f, 0.75f, 0.75f), isBillboard: true, isParent: true);
        SetEffectHue(ef_thunder_0, elementColor);
        SetEffectZOffset(ef_thunder_0, 1);
        SetSkelPlaySpeed(attacker, 0.1f);
        yield return WaitFrame(10);

        PlaySE(5007, 0.5f, 0.8f);
        CreateEffect(ef_thunder_1, oth_charge_center, "E006_0003", rotDeg: V(0, 0, -30), scale: V(0.1f, 0.3f, 0.3f), startColor: C(0.75f, 0.75f, 0.75f),
            loop: true, isParent: true);
        SetEffectHue(ef_thunder_1, elementColor);
        CreateEffect(ef_thunder_2, oth_charge_center, "E006_0010", rotDeg: V(0, 0, 90), scale: S(0.5f), startColor: C(0.75f, 0.75f, 0.75f), speed: 2,
            loop: true, isParent: true);
        SetEffectHue(ef_thunder_2, elementColor);
        CreateEffect(ef_magic_light_0, oth_charge_center, "E021_0008_red", scale: S(2), startColor: C(1, 1, 1, 0.1f), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectHue(ef_magic_light_0, elementColor);
        SetEffectZOffset(ef_magic_light_0, 1);
        SetEffectSortingOrder(ef_magic_light_0, 1);
        CreateParticle(par_thunder_0, oth_charge_center, $"ch4003/ch4003_2_thunder_{elementName}", rotDeg: V(0, 0, -120), isParent: true);
        SetEffectZOffset(ef_thunder_1, -5);
        SetEffectZOffset(ef_thunder_2, -5);
        SetEffectZOffset(par_thunder_0, -2);
        yield return WaitFrame(20);

        SetSkelPlaySpeed(attacker, 2);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: 0.2f);
        CameraMove(V(0, 0, 1), F(20), Up30);
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(-0.5f, 0.3f, 0), F(10), Down50);
        CameraMove(V(0, 0, -5), F(10), Down50);
        CameraShake(0, 0.2f, F(30), F(2), ShakeLimitedDown);
        ResetWorldScale(F(10), Down50);
        // Measured from his default position and not from where he stands, so the dash ends in the
        // same place whatever moved him before.
        MoveToRelativePos(attacker, attacker, V(-3.4f, 0, 0), F(50), Down50, isDefaultPos: true);
        CreateEffect(ef_impact_2, attacker, "E013_0003", V(-2, 0.6f, 0), V(0, 0, -90), speed: 2);
        RotateAbs(attacker, V(0, 0, 15), F(5), Down30);
        PlaySkelAnime(attacker, "attack-unique30");
        yield return WaitFrame(4);

        PlaySE(3006);
        PlaySE(5016);
        BlowTargetAll();
        // Not waited for. With three targets it takes 3 + 26 + 10 + 12 = 51 frames without the
        // zero waits, about what Action needs from here to LeapBack; each further target adds 4.
        StartSubCoroutine(TossTargets());
        CreateEffect(ef_impact_0, oth_target_center, "E012_0001", V(0, 0.7f, 0), scale: S(2.5f), startTime: F(10), speed: 2, isBillboard: true);
        CreateEffect(ef_impact_1, oth_target_center, "E006_0009", V(0, 0.7f, 0), V(-90, 0, 0), S(0.7f), startTime: F(10), speed: 2, isBillboard: true);
        // Written in degrees and divided into parts of a full turn: 180 becomes 0.5 and -72
        // becomes -0.2.
        SetEffectHueOffset(ef_impact_1, ByElement(-72, 180, 120, 0, -140, 0) / 360f);
        CreateParticle(par_thunder_1, oth_target_center, $"ch4003/ch4003_2_thunder_2_{elementName}", V(0, 0.7f, 0));
        yield return WaitFrame(4);

        // Comes one frame after the first target leaves the ground, so the throw seems to hang.
        // The 30 unscaled frames move the scene on by only 1.5.
        SetTimeScale(0.05f);
        yield return WaitFrame(30, unscale: true);

        SetTimeScale(1);
        yield return WaitFrame(16);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.3f);
        RotateAbs(attacker, V(0, 0, 0), F(10));
        // New particles stop first; the 20 frames that follow let the old ones die away before
        // their anchor goes.
        EndEmission(par_thunder_0);
        yield return WaitFrame(20);

        // The two looping thunder effects are children of this anchor and nothing else in Action
        // ends them, so they are taken away here.
        DestroyObject(oth_charge_center);
        yield return WaitFrame(10);

        yield return LeapBack(2);
    }

    /// <summary>The blow sends everybody into the sky; they come down one after another, the last one first, and crackle.</summary>
    IEnumerator TossTargets()
    {
        ShowDamageTargetAll(50);
        yield return WaitFrame(3);

        foreach (var i in PresentTargets().Reverse())
        {
            Move(target + i, V(0, 20, 0), F(30));
            yield return WaitFrame(0);
        }
        // With the frames spent on launching, this sees the 30-frame rise through before anybody
        // is called back.
        yield return WaitFrame(26);

        foreach (var i in PresentTargets().Reverse())
        {
            // A zero offset from the default position brings the target home from 20 up. Without
            // isDefaultPos it would be measured from where the target hangs now.
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(10), isDefaultPos: true);
            yield return WaitFrame(2);
        }
        // The last to fall has had 2 of its 10 frames, so everybody is down when the ground
        // shakes.
        yield return WaitFrame(10);

        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        foreach (var i in PresentTargets().Reverse())
        {
            PlaySE(1009, 0.3f);
            PlaySE(5012, 0.3f, 1.5f);
            CreateEffect(ef_damage_impact_0 + i, target + i, "E013_0004", rotDeg: V(30, 0, 0), scale: S(0.25f), speed: 2);
            // A random turn about the upright axis keeps the sparks from looking alike on
            // neighbouring targets.
            CreateEffect(ef_damage_spark_0 + i, target + i, "E006_0002", V(0, 0.6f, 0), V(0, Random.Shared.Next(360), 0), duration: F(60), speed: 2, loop: true);
            SetEffectHue(ef_damage_spark_0 + i, elementColor);
            SetEffectColorA(ef_damage_spark_0 + i, 0, F(60));
            ShowDamage(i, 50);
            yield return WaitFrame(2);
        }
    }
}
