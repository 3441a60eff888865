/*
 * Plays one attack as a coroutine: Action takes the attacker and the targets to a stage outside
 * the normal scene, charges him with lightning high above it and drops ten bolts on the targets.
 * While they are away the targets hang on oth_enemy_group, so that one call moves or turns them
 * together; oth_target_center is left where it was and serves as the mark for the ground and for
 * the last camera shot. Both changes of place happen behind a closed curtain. The waits between
 * the steps keep sound, camera and animation in time with each other.
 */
namespace Productions;

/// <summary>A standing ovation: the enemies sit in the stalls, and what moves them is electricity.</summary>
public class ch5006_command2 : CommandProduction
{
    /// <summary>
    /// The charge takes six ids from ef_charge_thunder_0 and the strike ten from ef_thunder_0. The
    /// first series has room for ten before it would run into the second.
    /// </summary>
    readonly ObjectListID ef_stage_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_electric_0 = EFFECT + 2, ef_impact_0 = EFFECT + 3,
        ef_charge_thunder_0 = EFFECT + 10, ef_thunder_0 = EFFECT + 20, par_charge_0 = PARTICLE, oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2;

    /// <summary>Where the bolts strike the stalls, in the order in which they fall.</summary>
    static readonly float[] Bolts = [-1, 3, 1, -4, -2, 2, 4, 0, -2, 1];

    /// <summary>While the eye is close to him, nobody may stand before it.</summary>
    static readonly Vector3 Aside = V(0, -10, 0);

    protected override void Preparation_Se() => LoadSE(27, 1004, 5001, 5002, 5003, 5009, 7004);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0025", "E051_0024", "E006_0002", "E013_0004", "E006_0008", "E006_0014");
        PutAnchorAmongTargets(oth_target_center);
        // Loading has been under way since the first line, beside the placing of the anchor; no
        // effect is created before it has ended.
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(18), Down30);
        yield return WaitFrame(9);

        PlaySE(7004);
        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        yield return WaitFrame(20);

        // The curtain needs 12 frames and the wait is 14, so it is shut before anybody is moved.
        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);

        PutAnchorAmongTargets(oth_enemy_group);
        // Parented before the group changes its place, so that the targets go along with it.
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", scale: S(3), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        CreateEffect(ef_stage_0, attacker, "E051_0025", scale: S(0.7f), loop: true);
        MoveToRelativePos(oth_enemy_group, ef_stage_0, V(0, 0.2f, -3.6f));
        RotateAbs(oth_enemy_group, V(0, -90, 0));
        PlaySkelAnime(attacker, "attack-unique31");
        CameraSetRotatePivot(V(12, 0, 0));
        CameraMovePivotAndCamera(V(0, 0.4f, 0));
        CameraSetDistance(3);
        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "emo-happy", loop: true);
        yield return WaitFrame(0);

        PlaySE(5003);
        FadeStartFromCurrent(clear, F(12));
        CameraSetDistance(9, F(40), Down50);
        yield return WaitFrame(40);

        PlaySE(5009);
        PlaySkelAnime(attacker, "attack-unique32", loop: true, mixDuration: F(5));
        CameraSetRotatePivot(V(30, 50, 0), F(48), UpToDown);
        CameraSetDistance(11, F(48), UpToDown);
        yield return WaitFrame(48);

        PlaySE(5009);
        CameraSetRotatePivot(V(-5, -40, 0));
        CameraSetDistance(4);
        yield return WaitFrame(0);

        CameraSetRotatePivot(V(30, -50, 0), F(48), UpToDown);
        CameraSetDistance(8, F(48), UpToDown);
        yield return WaitFrame(48);

        // The handle is kept so that this one sound can be faded out later, at the moment when
        // 5003 is played a second time.
        var crackling = PlaySE(5003, pitch: 0.7f);
        Move(oth_enemy_group, Aside);
        PlaySkelAnime(attacker, "attack-unique33");
        CameraSetRotatePivot(V(-5, 0, 0));
        CameraSetDistance(3);
        yield return WaitFrame(0);

        CameraSetRotatePivot(V(-10, 0, 0), F(40));
        CameraSetDistance(2.5f, F(40));
        yield return WaitFrame(45);

        SetVolumeSEFade(crackling, 0, F(10));
        PlaySE(27);
        PlaySE(5003);
        // Camera and attacker rise by the same 10 units with the same easing, so he keeps his
        // place in the picture. Both come down by 10 again within 5 frames before the strike.
        CameraMovePivotAndCamera(V(0, 10, 0), F(40), Down50);
        CameraSetRotatePivot(V(-10, 0, 0), F(40), Down50);
        CameraSetDistance(6, F(40), Down50);
        Move(attacker, V(0, 10, 0), F(40), Down50);
        PlaySkelAnime(attacker, "attack-unique34", loop: true);
        CreateParticle(par_charge_0, attacker, "ch5006/ch5006_2_charge_wind", V(0.5f, 0.8f, 0), isParent: true);
        yield return WaitFrame(20);

        CameraShake(0, 0.1f, F(50), F(1), ShakeLimitedUpToDown);
        CreateEffect(ef_electric_0, attacker, "E006_0002", loop: true, isBillboard: true, isParent: true);
        Dye(ef_electric_0);
        // Six bolts stand 60 degrees apart, from 0 to 300, and one appears every 3 frames. The
        // last starts at frame 15 and lasts 25, so it is gone by frame 40, before loop and wait
        // end at 43.
        for (var i = 0; i < 6; i++)
        {
            CreateEffect(ef_charge_thunder_0 + i, attacker, "E006_0008", V(0.5f, 0.8f, 0), V(0, 0, 60 * i), duration: F(25), isBillboard: true,
                isParent: true);
            Dye(ef_charge_thunder_0 + i);
            yield return WaitFrame(3);
        }
        yield return WaitFrame(25);

        DestroyObject(ef_electric_0);
        EndEmission(par_charge_0);
        // Takes back the earlier move by Aside, so that the stalls are full again when the bolts
        // fall.
        Move(oth_enemy_group, -Aside);
        CameraMovePivotAndCamera(V(0, -10, 0), F(5));
        CameraSetRotatePivot(V(15, 0, 0), F(5));
        PlaySkelAnime(attacker, "attack-unique35", startTime: F(10), mixDuration: F(2));
        Move(attacker, V(0, -10, 0), F(5));
        yield return WaitFrame(5);

        PlaySE(1004);
        PlaySE(5001);
        PlaySE(5002, 0.8f);
        CameraSetDistance(13, F(10), Down50);
        CameraShake(0, 0.5f, F(80), F(1), ShakeLimitedDown);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        CreateEffect(ef_impact_0, attacker, "E013_0004", scale: S(1.5f));
        foreach (var (i, aside) in Bolts.Index())
        {
            // A negative start time holds a bolt back: the first falls at once, the second after 5
            // frames, the tenth after 45, still within the wait of 60.
            CreateEffect(ef_thunder_0 + i, oth_enemy_group, "E006_0014", startTime: F(-5 * i));
            Dye(ef_thunder_0 + i);
            SetEffectZOffset(ef_thunder_0 + i, 3);
            Move(ef_thunder_0 + i, V(aside, 0, 0));
        }
        yield return WaitFrame(60);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);

        DeleteAllEffects();
        // The group returns and loses its turn of -90 degrees while the targets are still its
        // children. Released earlier, they would miss both corrections; afterwards each is set on
        // its default place.
        ToOriginalWorld(attacker, oth_enemy_group);
        RotateAbs(oth_enemy_group, V(0, 0, 0));
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        CameraRotateReset();
        LookAt(oth_target_center, 45, 8);
        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(12);

        yield return Finish();
    }
}
