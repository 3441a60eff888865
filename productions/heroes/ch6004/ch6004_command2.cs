/*
 * Catches the targets in up to three cages, takes them to another stage, juggles them and shoots
 * through the row. Action drives it all: CloseCage parents the targets to the oth_cage_0 anchors,
 * and from then on moving an anchor moves whoever hangs from it. Juggle and Hit rely on that
 * parenting. It is undone only after the return to the original world, when everybody is set above
 * their own place to come down. Charge comes before both shots and needs 50 frames, which its
 * callers wait out.
 */
using Game.Framework;

namespace Productions;

/// <summary>Caught alive, put into cages, and juggled with before the evening sun, which she has hit before. The shot that goes through all of them goes on.</summary>
public class ch6004_command2 : CommandProduction
{
    /// <summary>
    /// Three is built into more than this constant: ef_impact_0 has room for three ids before
    /// ef_impact_afterglow_0 begins at 16, and the final row in Juggle is centred with 1 - k.
    /// </summary>
    const int Cages = 3;

    readonly ObjectListID ef_charge_0 = EFFECT, ef_charge_finish_0 = EFFECT + 2, ef_charge_core_0 = EFFECT + 4, ef_charge_finish_core_0 = EFFECT + 5,
        ef_cage_0 = EFFECT + 6, ef_laser_0 = EFFECT + 11, ef_laser_impact_0 = EFFECT + 12, ef_impact_0 = EFFECT + 13, ef_impact_afterglow_0 = EFFECT + 16,
        ef_jump_0 = EFFECT + 20, ef_smoke_0 = EFFECT + 26, ef_fall_hit_0 = EFFECT + 30, ef_sun_0 = EFFECT + 45, par_after_effect_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_gun_charge_center = OTHER + 2, oth_cage_center = OTHER + 3, oth_cage_0 = OTHER + 4;

    protected override void Preparation_Se() =>
        LoadSE(28, 106, 1009, 1010, 3002, 3008, 3016, 5001, 7005, 7006, 7012, 7021, 7023, 7024, 7026, 7042, 9007, 9011, 9044, 9061);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E022_0004", "E021_0008_red", "E022_0005", "E032_0005", "E013_0004", "E012_0008", "E014_0007", "E011_0005", "E013_0001",
            "E041_0003", "E091_0043", "E091_0044");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorOn(oth_gun_charge_center, attacker, V(-0.67f, 0.65f, 0.11f));
        // All three anchors are created even for fewer targets, since CageAnchors hands the full
        // set to both world changes.
        for (var k = 0; k < Cages; k++)
            CreateEmptyObject(oth_cage_0 + k, "oth_cage");
        yield return load;

        Approach(V(0, 0.5f, 0), 30, 7, F(24), Down30);
        PlaySkelAnime(attacker, "attack-unique20");
        yield return WaitFrame(28);

        PlaySE(7026);
        PlaySE(7023, pitch: 0.5f);
        PlaySE(7024, pitch: 0.5f);
        Charge(ef_charge_0, "E022_0006", F(30), 1.5f, ef_charge_core_0, "E021_0008_red", 1);
        yield return WaitFrame(50);

        PlaySE(7012, pitch: 0.9f);
        Move(attacker, V(0.25f, 0, 0), F(10), Down30);
        PlaySkelAnime(attacker, "attack-unique21");
        CameraShake(0, 0.2f, F(10), F(1), NO_CURVE);
        BlowTargetAll();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.8f, 0), F(5), Down30);
        CameraSetRotatePivot(V(40, 0, 0), F(5), Down30);
        CameraSetDistance(8, F(5), Down30);
        yield return WaitFrame(4);

        foreach (var i in PresentTargets())
        {
            StartSubCoroutine(CloseCage(i));
            yield return WaitFrame(5);
        }
        // The last of five targets starts at frame 20 and lifts its cage from 25 to 40. Waiting
        // until frame 50 lets that end before the cages shoot up.
        yield return WaitFrame(25);

        for (var k = 0; k < Cages; k++)
            Move(oth_cage_0 + k, V(0, 10, 0), F(20), Up30);
        yield return WaitFrame(10);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(10), Down30);
        yield return LeapAway(ef_jump_0, V(0, 20, 0));

        // The targets aren't in the list, as they hang from the cage anchors. ToOriginalWorld gets
        // the same list later.
        ToDifferentDimension([attacker, .. CageAnchors]);
        PaintSky(0.8f);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        CameraRotateReset();
        yield return WaitFrame(0);

        SetSun("E091_0043");
        yield return Juggle();

        yield return Hit();

        // Hit has just faded to glare, so the world change and the camera cuts, made without a
        // duration, come before the fade back begins.
        ToOriginalWorld([attacker, .. CageAnchors]);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.8f, 0));
        CameraSetRotatePivot(V(40, 0, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(15), Down30);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        // Has to come before the targets are placed: as children of the cages they would still
        // follow the anchors.
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-jump", startTime: F(40));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySE(28);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 4, isBillboard: true);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(20));
        yield return DropTargets(ef_fall_hit_0);
        yield return WaitFrame(40);

        yield return Close();
    }

    /// <summary>
    /// How many cages to animate: 2 present targets give 2, 5 give 3. Counted afresh on each use.
    /// </summary>
    int Closed => Math.Min(Cages, PresentTargets().Count());

    IEnumerable<ObjectListID> CageAnchors => Enumerable.Range(0, Cages).Select(k => oth_cage_0 + k);

    /// <summary>Two rings and a core shrink into the barrel.</summary>
    void Charge(ObjectListID rings, string ring, float start, float speed, ObjectListID core, string coreEffect, float coreSpeed)
    {
        // Takes two ids from rings on, for two rings crossed at 90 degrees. They and the core
        // shrink over 50 frames; if that changes, so must the waits after both calls.
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(rings + k, oth_gun_charge_center, ring, rotDeg: V(0, 90 * k, 0), scale: S(0.8f), startColor: elementColor, startTime: start,
                speed: speed, isParent: true);
            ScaleAbs(rings + k, S(0.01f), F(50), Up100);
        }
        CreateEffect(core, oth_gun_charge_center, coreEffect, startColor: elementColor, startTime: F(15), speed: coreSpeed, isBillboard: true, isParent: true);
        ScaleAbs(core, S(0.01f), F(50), Up10);
        foreach (var part in new[] { rings, rings + 1, core })
        {
            SetEffectZOffset(part, 1);
            SetEffectGrayScale(part);
        }
    }

    /// <summary>A cage snaps shut around somebody and lifts them. Whoever finds all taken shares one.</summary>
    IEnumerator CloseCage(int index)
    {
        // Wraps around, so target 3 shares cage 0 and target 4 cage 1. Hit picks whom to hurt by
        // the same remainder.
        var cage = oth_cage_0 + index % Cages;
        PlaySE(7021, pitch: 1 + 0.15f * index);
        // Only the first three place and draw a cage. A later target is parented from where they
        // stand to one already closed.
        if (index < Cages)
        {
            MoveToRelativePos(cage, target + index, V(0, 0, 0));
            // Speed 0 holds the effect at its frame 20 as a still picture, which then grows to
            // full size in 5 frames, before the lift starts.
            CreateEffect(ef_cage_0 + index, cage, "E032_0005", V(0, 0.45f, 0), scale: S(0.01f), startColor: elementColor, startTime: F(20), speed: 0,
                isBillboard: true, isParent: true);
            SetEffectGrayScale(ef_cage_0 + index);
            SetEffectZOffset(ef_cage_0 + index, 3);
            ScaleAbs(ef_cage_0 + index, S(1), F(5), Down30);
        }
        SetParent(target + index, cage);
        yield return WaitFrame(5);

        // Runs for each target, so a shared cage rises twice: target 3 begins the second lift at
        // frame 20, just as the first, begun at 5, ends.
        Move(cage, V(0, 0.6f, 0), F(15), Down30);
    }

    /// <summary>The cages fly around above her barrel, each where the next has just been, and come to rest in a row.</summary>
    IEnumerator Juggle()
    {
        CreateEmptyObject(oth_cage_center, "oth_cage_center");
        MoveToRelativePos(oth_cage_center, attacker, V(-2.2f, 1.6f, 0));
        // Corners of a triangle, 1.3 from the centre and 120 degrees apart: about (0, 1.3),
        // (-1.13, -0.65) and (1.13, -0.65). They are offsets from oth_cage_center, so the cages
        // are parented to it before they are placed.
        var places = Enumerable.Range(0, Cages)
            .Select(k => Vector3.Transform(V(0, 1.3f, 0), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, k * MathF.Tau / Cages))).ToArray();
        for (var k = 0; k < Closed; k++)
        {
            SetParent(oth_cage_0 + k, oth_cage_center);
            SetPosition(oth_cage_0 + k, places[k]);
            CreateParticle(par_after_effect_0 + k, oth_cage_0 + k, "ch6004/ch6004_2_after_effect", V(0, 0.4f, 0), scale: S(0.4f), isParent: true);
        }
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1.7f, 1.5f, 0));
        CameraSetRotatePivot(V(10, 0, 0));
        CameraSetDistance(9);
        FadeStartFromCurrent(clear, F(12));
        // With each turn cage k heads for the corner after its own; cage 0 goes to 1, 2, 0 and 1.
        // The remainder uses Cages, not Closed, so two cages still travel round all three corners.
        for (var turn = 1; turn <= 4; turn++)
        {
            PlaySE(7006, 0.7f, 1 + 0.05f * turn);
            for (var k = 0; k < Closed; k++)
                MoveToPosition(oth_cage_0 + k, places[(k + turn) % Cages], F(18), UpToDown, isJump: true, jumpHeight: 0.8f);
            yield return WaitFrame(18);
        }

        PlaySE(7005, pitch: 1.5f);
        Charge(ef_charge_finish_0, "E022_0004", 0, 1, ef_charge_finish_core_0, "E022_0005", 1.5f);
        for (var k = 0; k < Closed; k++)
        {
            EndEmission(par_after_effect_0 + k);
            // Cage 0 comes to rest one tile toward plus x, cage 1 in the middle, cage 2 one tile
            // toward minus x.
            MoveToPosition(oth_cage_0 + k, V((1 - k) * TILE_SPACE, -1.4f, 0), F(20), Down30);
        }
        yield return WaitFrame(50);
    }

    /// <summary>It stands low behind the cages, and sees what is coming.</summary>
    void SetSun(string sun)
    {
        // Hit calls this again with another picture, so the sun already at this id has to go
        // first.
        DestroyObject(ef_sun_0);
        CreateEffect(ef_sun_0, attacker, sun, V(-2.4f, 2.6f, 5), scale: S(1.4f), loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_sun_0, SortingOrderList.SKEL_CHARA - 1);
    }

    /// <summary>One shot goes through all of them.</summary>
    IEnumerator Hit()
    {
        PlaySE(9011, pitch: 1.5f);
        PlaySE(9007, pitch: 1.5f);
        PlaySE(7042, pitch: 1.5f);
        PlaySkelAnime(attacker, "attack-unique31", mixDuration: 0.1f);
        CreateEffect(ef_laser_0, oth_gun_charge_center, "E014_0007", scale: V(-1, 0.3f, 0.3f), loop: true, isParent: true);
        SetEffectZOffset(ef_laser_0, 1);
        CreateEffect(ef_laser_impact_0, oth_gun_charge_center, "E013_0004", rotDeg: V(0, 10, 95), scale: V(0.3f, 0.1f, 0.3f), speed: 5,
            isParent: true);
        Move(attacker, V(0.5f, 0, 0), F(15), Down50);
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        for (var c = 0; c < Closed; c++)
        {
            PlaySE(3002, pitch: 2);
            PlaySE(3016, 0.8f, 2);
            CreateEffect(ef_impact_0 + c, oth_cage_0 + c, "E013_0004", V(0, 0.4f, 0), V(0, 40, -105), S(0.1f), speed: 1.5f, isBillboard: true);
            ScaleAbs(ef_impact_0 + c, V(0.4f, 0.1f, 0.4f), F(20), Down30);
            CreateEffect(ef_impact_afterglow_0 + c, oth_cage_0 + c, "E012_0008", V(0, 0.4f, 0), scale: S(0.8f), isBillboard: true);
            // Only the picture of the cage fades; the anchor stays, as the targets still hang from
            // it.
            SetEffectColorA(ef_cage_0 + c, 0, F(8));
            foreach (var i in PresentTargets().Where(i => i % Cages == c))
                ShowDamage(i, 70);
            yield return WaitFrame(4);
        }
        PlaySE(3008, 0.8f);
        PlaySE(5001);
        yield return WaitFrame(12);

        PlaySE(9061, pitch: 0.6f);
        PlaySE(106, 0.8f, 0.8f);
        SetSun("E091_0044");
        yield return WaitFrame(45);

        FadeStart(noGlare, glare, F(12), Up20);
        // Thins the beam to a hundredth of its height in 12 frames, within the 14 waited before it
        // is destroyed.
        ScaleMul(ef_laser_0, V(1, 0.01f, 1), F(12));
        yield return WaitFrame(14);

        DestroyObject(ef_laser_0);
    }
}
