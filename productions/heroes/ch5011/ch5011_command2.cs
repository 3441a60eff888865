/*
 * Plays an attack in three scenes, written as one coroutine that yields a number of frames between
 * its steps. Action first shows the attacker gathering power, then takes her and the target group
 * to another dimension where the pets land, and last moves the group back to the center, where
 * ef_pebbet_0 comes down on it and fires from both eyes. FireBeam sets up one beam with its
 * sparks, and ExplodeAlong runs beside Action while the beams sweep. Parenting, dimension,
 * attacker alpha and target scale are changed on the way and put back behind or after the glare.
 */
namespace Productions;

/// <summary>Good boy, sit. It sits down, on everybody.</summary>
public class ch5011_command2 : CommandProduction
{
    /// <summary>
    /// Several of these are bases for a run of IDs, so the gaps matter. The second light is
    /// ef_light_0 + 20, or EFFECT + 27, because + 8 and + 9 are the beams; the sparks take + 10 to
    /// + 12 and + 15 to + 17, the side explosions + 30 to + 37 and + 40 to + 47.
    /// </summary>
    readonly ObjectListID ef_red_aura_0 = EFFECT, ef_focus_0 = EFFECT + 1, ef_pebbet_appear_0 = EFFECT + 2, ef_pebbet_0 = EFFECT + 5,
        ef_ground_0 = EFFECT + 6, ef_light_0 = EFFECT + 7, ef_beam_0 = EFFECT + 8, ef_beam_impact_0 = EFFECT + 10, ef_explosion_side_0 = EFFECT + 30,
        ef_foot_stamp_0 = EFFECT + 50, ef_foot_stamp_impact_0 = EFFECT + 52, par_after_effect_0 = PARTICLE, par_smoke_0 = PARTICLE + 1,
        oth_target_center = OTHER, oth_enemy_group = OTHER + 1, oth_beam_target_0 = OTHER + 2;

    /// <summary>Where her pets land around her. Of the third there is only room for the feet.</summary>
    static readonly Vector3[] Pets = [V(-1.1f, 0, 0), V(1.1f, 0, 0), V(2, 0, 2)];

    /// <summary>What is sat on becomes as flat as this.</summary>
    static readonly Vector3 Flat = V(1.4f, 0.3f, 1);

    static readonly Color Ember = C(1, 0.3f, 0.1f);

    protected override void Preparation_Se() => LoadSE(1004, 1006, 3002, 3008, 3015, 6008, 7023, 7031, 9028, 9102);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0002", "E021_0003", "E091_0010_01", "E091_0010_02", "E091_0010_03", "E091_0011", "E051_0024", "E021_0008_red", "E014_0007",
            "E021_0015", "E002_0001", "E051_0006", "E013_0004");
        // The center anchor has to exist first, since the group and both beam anchors are placed
        // on it.
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, oth_target_center);
        PutAnchor(oth_beam_target_0, oth_target_center, name: "oth_beam_target_0");
        PutAnchor(oth_beam_target_0 + 1, oth_target_center, name: "oth_beam_target_1");
        Approach(V(0, 0.5f, 0), 25, 7, F(24), Down30);
        yield return WaitFrame(12);

        yield return load;

        CameraSetDistance(5, F(30), Up30);
        PlaySkelAnime(attacker, "emo-enjoy", speed: 0.3f, mixDuration: F(5));
        yield return WaitFrame(30);

        PlaySE(7023);
        CameraSetDistance(7, F(10), Down50);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        CreateEffect(ef_red_aura_0, attacker, "E013_0002", V(0, 0.7f, 0), startColor: C(1, 0.13f, 0, 0.7f), startTime: F(1), speed: 0, isBillboard: true,
            isParent: true);
        CreateEffect(ef_focus_0, attacker, "E021_0003", V(0, 0.7f, 0), startColor: C(1, 0.5f, 0.5f), speed: 4, isBillboard: true, isParent: true);
        PutBehind(3, ef_red_aura_0, ef_focus_0);
        yield return WaitFrame(25);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(16);

        DeleteAllEffects();
        // The targets are hung on the group before it moves, so that one Move takes them 30 units
        // aside and later calls on oth_enemy_group carry them along.
        SetParentTargetAll(oth_enemy_group);
        Move(oth_enemy_group, V(-30, 0, 0));
        ToDifferentDimension(attacker, oth_enemy_group);
        CreateEffect(ef_ground_0, attacker, "E051_0024", scale: S(3), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 1, 0));
        CameraSetRotatePivot(V(10, 0, 0));
        CameraSetDistance(6);
        PlaySkelAnime(attacker, "emo-happy", loop: true);
        FadeStartFromCurrent(clear, F(15));
        yield return WaitFrame(15);

        foreach (var (k, place) in Pets.Index())
        {
            // The name is built from k, so k = 0 gives E091_0010_01, and a fourth pet would need a
            // fourth name in Preload. Three rounds of 30 frames, then 25 and 10, make about 125
            // frames until these are destroyed, well inside the duration of 300.
            CreateEffect(ef_pebbet_appear_0 + k, attacker, $"E091_0010_0{k + 1}", place, duration: F(300), isBillboard: true);
            yield return WaitFrame(16);

            PlaySE(k < 2 ? 28 : 1004, pitch: k < 2 ? 1.3f - 0.2f * k : 0.8f);
            CameraShake(0, k < 2 ? 0.05f : 0.6f, F(20), F(1), ShakeLimitedDown);
            yield return WaitFrame(14);
        }
        yield return WaitFrame(25);

        FadeStart(clear, curtain, F(8));
        yield return WaitFrame(10);

        for (var k = 0; k < Pets.Length; k++)
            DestroyObject(ef_pebbet_appear_0 + k);
        // The curtain is still closed here, so nobody sees the group come back from 30 units
        // aside, the ground follow it and the attacker turn transparent.
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(0, 0, 0));
        MoveToRelativePos(ef_ground_0, oth_target_center, V(0, 0, 0));
        SetSkelColorA(attacker, 0);
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 2.4f, 0));
        CameraSetRotatePivot(V(15, 0, 0));
        CameraSetDistance(12);
        FadeStartFromCurrent(clear, F(8));
        yield return WaitFrame(15);

        PlaySE(6008);
        CreateEffect(ef_pebbet_0, oth_enemy_group, "E091_0011", V(0, 14, 0), scale: S(1.8f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_pebbet_0, -1);
        // It starts at height 14 and falls 13.8, ending 0.2 above the group; the wait of the same
        // 12 frames puts the flattening on the moment of impact.
        Move(ef_pebbet_0, V(0, -13.8f, 0), F(12), Up30);
        yield return WaitFrame(12);

        PlaySE(1004, pitch: 0.7f);
        PlaySE(9102);
        BlowTargetAll();
        ShowDamageTargetAll(60);
        foreach (var i in PresentTargets())
            ScaleMul(target + i, Flat, F(3));
        CameraShake(0, 0.8f, F(50), F(2), ShakeLimitedDown);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_foot_stamp_0 + k, ef_pebbet_0, "E051_0006", V(-1.3f + 2.6f * k, 0, -0.5f), V(0, -15 - 85 * k, 0), startTime: F(10));
            SetEffectZOffset(ef_foot_stamp_0 + k, -3);
        }
        CreateEffect(ef_foot_stamp_impact_0, ef_pebbet_0, "E013_0004", scale: V(1.5f, 1, 1.5f), speed: 2);
        SetEffectSortingOrder(ef_foot_stamp_impact_0, -1);
        CreateParticle(par_smoke_0, ef_pebbet_0, "ch5011/ch5011_2_smoke");
        yield return WaitFrame(60);

        PlaySE(9028);
        PlaySE(7031, 0.8f);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_light_0 + 20 * k, ef_pebbet_0, "E021_0008_red", Eye(k), scale: S(0.1f), startTime: F(10), speed: 0, isBillboard: true);
            ScaleAbs(ef_light_0 + 20 * k, S(1.2f), F(30));
        }
        yield return WaitFrame(30);

        PlaySE(3015);
        PlaySE(3008, 0.7f);
        CameraShake(0, 0.3f, F(60), F(2), NO_CURVE);
        for (var k = 0; k < 2; k++)
        {
            var side = k == 0 ? -1 : 1;
            FireBeam(k);
            // The beam turns toward the place its anchor will reach, 7 units to its side. Offset,
            // time and curve must match those of the Move below, or the beam parts from the sparks
            // that ride on the anchor.
            RotateToPosition(ef_beam_0 + k, oth_beam_target_0 + k, V(7 * side, 0, 0), F(35), UpToDown);
            Move(oth_beam_target_0 + k, V(7 * side, 0, 0), F(35), UpToDown);
            StartSubCoroutine(ExplodeAlong(ef_explosion_side_0 + 10 * k, side));
        }
        yield return WaitFrame(35);

        FadeStart(noGlare, glare, F(25));
        yield return WaitFrame(27);

        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        SetSkelColorA(attacker, 1);
        // Multiplies by the inverse of Flat, so 1.4 is followed by 1 / 1.4 and 0.3 by 1 / 0.3, and
        // a target gets back the scale it had. Flat must therefore have no zero component.
        foreach (var i in PresentTargets())
            ScaleMul(target + i, Vector3.One / Flat, F(40), Down50);
        CameraMoveReset();
        CameraRotateReset();
        LookAt(oth_target_center, 45, 9);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        PlaySkelAnime(attacker, "base-idling-magic", loop: true);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(10);

        PlaySE(1006);
        PlaySE(3002);
        CreateParticle(par_after_effect_0, oth_target_center, "ch5011/ch5011_2_after_effect", V(0, 3, -2));
        CameraShake(0, 0.8f, F(40), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        yield return Finish();
    }

    /// <summary>Where the great one's left (0) or right eye is.</summary>
    static Vector3 Eye(int k) => V(-1.75f + 1.2f * k, 4.5f, -0.2f);

    /// <summary>One beam for each eye, with sparks where it strikes.</summary>
    void FireBeam(int k)
    {
        CreateEffect(ef_beam_0 + k, ef_pebbet_0, "E014_0007", Eye(k), scale: V(-0.3f, 0.3f, 0.3f), startColor: Ember, loop: true);
        SetEffectGrayScale(ef_beam_0 + k);
        SetEffectZOffset(ef_beam_0 + k, 1);
        RotateToPosition(ef_beam_0 + k, oth_beam_target_0 + k, V(0, 0, 0));
        for (var i = 0; i < 3; i++)
        {
            // Five IDs are set apart per eye and three are used: k = 1, i = 2 gives
            // ef_beam_impact_0 + 7. The start times of 0, 5 and 10 frames keep the three from
            // looking alike.
            var impact = ef_beam_impact_0 + 5 * k + i;
            CreateEffect(impact, oth_beam_target_0 + k, "E021_0015", V(0, -0.5f, 0), startColor: Ember, startTime: F(5 * i), speed: 10, loop: true,
                isBillboard: true, isParent: true);
            SetEffectGrayScale(impact);
        }
    }

    /// <summary>
    /// Sets off eight explosions outward from the center, at 1 to 6.6 units for i = 0 to 7, with
    /// side as the sign. At 4 frames each they take 32 frames and so keep pace with the 35 frames
    /// in which the beams sweep 7 units. The IDs run from first to first + 7.
    /// </summary>
    IEnumerator ExplodeAlong(ObjectListID first, int side)
    {
        for (var i = 0; i < 8; i++)
        {
            PlaySE(3002, 0.3f, 1 + 0.05f * i);
            CreateEffect(first + i, oth_target_center, "E002_0001", V(side * (1 + 0.8f * i), 0, -0.5f), scale: S(1.2f), isBillboard: true);
            SetEffectZOffset(first + i, 2);
            yield return WaitFrame(4);
        }
    }
}
