/*
 * Plays an attack in six scenes, coroutines that Action awaits in turn: the targets chatter, are
 * silenced, are drawn into a hole, stand among lances in a separate world, are struck, and are
 * thrown back home. The order is fixed, since the scenes hand objects on. Chatter leaves
 * ef_speech_0 for Hush to replace, Swallow ties the targets to oth_enemy_rot and closes the
 * curtain, StandLances opens it elsewhere and plants the lances that Strike removes, and SpitOut
 * unties the targets under the glare that StrikeInTheDark has left.
 */
namespace Productions;

/// <summary>Somebody talks and talks. She asks for quiet, and where they are then it is quiet: fifty lances stand round them in the dark, and wait.</summary>
public class ch3011_command2 : CommandProduction
{
    /// <summary>
    /// The lances take EFFECT + 10 to 59 and ef_hit_0 begins at EFFECT + 60, so a higher number
    /// needs the ids moved too.
    /// </summary>
    const int Lances = 50;

    static readonly Color hush = C(0.28f, 0.24f, 0.46f);

    readonly ObjectListID ef_vortex_0 = EFFECT, ef_black_hole_0 = EFFECT + 2, ef_speech_0 = EFFECT + 3, ef_hush_0 = EFFECT + 4, ef_stone_0 = EFFECT + 5,
        ef_spear_0 = EFFECT + 10, ef_hit_0 = EFFECT + 60, ef_fall_hit_0 = EFFECT + 90, par_space_0 = PARTICLE, par_spear_0 = PARTICLE + 1,
        par_spear_1 = PARTICLE + 2, oth_target_center = OTHER + 1, oth_enemy_rot = OTHER + 2, oth_weapon_group = OTHER + 3, oth_head = OTHER + 4;

    protected override void Preparation_Se() => LoadSE(29, 1006, 1009, 2006, 3016, 6008, 7033, 7036, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0009", "E012_0017", "E022_0005", "E091_0037", "E091_0038", "E091_0063", "E092_0003");
        PutAnchorAmongTargets(oth_target_center);
        // Tied to target without + i, so the speech hangs over one head although all who are
        // present hop.
        PutAnchor(oth_head, target, V(0, 0.7f, 0));
        SetFollowBone(oth_head, target, "pos-head-top");
        PutAnchor(oth_enemy_rot, attacker);
        CreateEmptyObject(oth_weapon_group, "oth_weapon_group");
        // Whoever chatters may do so from far away.
        var gap = MathF.Min(0, GetToTargetRelativePos(attacker, target).X + TILE_SPACE);
        // gap stays 0 unless the target is more than a tile away on the negative side. At 0 the
        // offset is x 0 and the third argument 7; at -2 they are -1.3 and 9.6.
        Approach(V(0.65f * gap, 0.5f, 0), 45, 7 - 1.3f * gap, F(20), Down30);
        yield return WaitFrame(12);

        yield return load;

        yield return Chatter();

        yield return Hush();

        yield return Swallow();

        yield return StandLances();

        yield return StrikeInTheDark();

        yield return SpitOut();

        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-entry", startTime: F(60), mixDuration: F(5));
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>Each time there is more of it.</summary>
    IEnumerator Chatter()
    {
        for (var i = 0; i < 3; i++)
        {
            // For i = 0, 1, 2 the pitch is 1.3, 1.5, 1.7, the size passed to Readable 0.18, 0.28,
            // 0.38 and the tilt 7, -7, 7 degrees.
            PlaySE(29, 0.6f, 1.3f + 0.2f * i);
            // The three rounds share one slot, so the previous speech goes first; in the first
            // round there is none yet.
            DestroyObject(ef_speech_0);
            CreateEffect(ef_speech_0, oth_head, "E091_0037", V(0, 0, -0.1f), V(0, 0, i % 2 == 0 ? 7 : -7), Readable(0.18f + 0.1f * i), isBillboard: true);
            SetEffectSortingOrder(ef_speech_0, 1);
            foreach (var k in PresentTargets())
                Move(target + k, V(0, 0, 0), F(9), isJump: true, jumpHeight: 0.12f + 0.04f * i);
            // Longer than the hop of F(9), so they have landed before the next one.
            yield return WaitFrame(11);
        }
    }

    /// <summary>What was being said turns to stone in the air.</summary>
    IEnumerator Hush()
    {
        PlaySkelAnime(attacker, "attack-unique20", speed: 2, mixDuration: F(5));
        yield return WaitFrame(8);

        PlaySE(3016, pitch: 1.6f);
        CreateEffect(ef_hush_0, attacker, "E091_0063", V(0.75f, 1.7f, -0.2f), scale: Readable(0.3f), duration: F(40), isBillboard: true);
        SetEffectSortingOrder(ef_hush_0, 2);
        SetMapColor(hush, F(6));
        yield return WaitFrame(6);

        PlaySE(1006, 0.7f, 0.7f);
        // The stone gets the same anchor and offset as the speech, so the exchange happens in
        // place.
        DestroyObject(ef_speech_0);
        CreateEffect(ef_stone_0, oth_head, "E091_0038", V(0, 0, -0.1f), scale: S(0.4f), isBillboard: true);
        SetEffectSortingOrder(ef_stone_0, 1);
        yield return WaitFrame(14);
    }

    /// <summary>A hole opens at her feet, and they go round and round until they are in it.</summary>
    IEnumerator Swallow()
    {
        PlaySkelAnime(attacker, "attack-unique30", speed: 1.5f, mixDuration: F(10));
        PlaySE(7033);
        PlaySE(7036, pitch: 0.8f);
        CameraShake(0, 0.3f, F(62), F(1), ShakeLimitedUpToDown);
        for (var i = 0; i < 2; i++)
        {
            CreateEffect(ef_vortex_0 + i, attacker, "E002_0009", V(0, 0.25f, 0), V(0, 180 * i, 0), startColor: C(1, 1, 1, 0), startTime: F(40));
            SetEffectSortingOrder(ef_vortex_0 + i, 1);
            SetEffectZOffset(ef_vortex_0 + i, 1);
            SetEffectColorA(ef_vortex_0 + i, 1, F(10));
        }
        CreateEffect(ef_black_hole_0, attacker, "E022_0005", V(0, 0.7f, 0), V(90, 0, 0), S(0.1f), C(1, 1, 1, 0), startTime: F(150), speed: 0);
        ChangeEffectBlendType(ef_black_hole_0, BlendType.SUB);
        SetEffectColorA(ef_black_hole_0, 1, F(10));
        SetEffectZOffset(ef_black_hole_0, 1);
        ScaleAbs(ef_black_hole_0, V(0.95f, 1, 0.95f) * 1.75f, F(40), Down30);
        BlowTargetAll();
        yield return WaitFrame(10);

        // The targets now hang on an anchor at the attacker, so turning and shrinking it draws
        // them in as a spiral. The three turns take F(52), the sum of the waits of 26, 14 and 12
        // below; the shrinking is done after 40, just when the curtain starts to close.
        SetParentTargetAll(oth_enemy_rot);
        MoveToRelativePos(ef_stone_0, attacker, V(0, 0.3f, 0), F(36), Up30);
        ScaleAbs(ef_stone_0, S(0.02f), F(36), Up30);
        RotateAdd(oth_enemy_rot, V(0, 1080, 0), F(52), Up30);
        ScaleAbs(oth_enemy_rot, S(0.1f), F(40));
        SetSkelColorTargetAll(C(1, 1, 1, 0), F(45));
        yield return WaitFrame(26);

        CameraSetDistance(3, F(26), Up50);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(26), Up50);
        yield return WaitFrame(14);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(12);
    }

    /// <summary>Where they are now nobody says a word.</summary>
    IEnumerator StandLances()
    {
        DestroyObject(ef_black_hole_0);
        DestroyObject(ef_stone_0);
        ToDifferentDimension(oth_enemy_rot);
        PaintSky(0.15f);
        // Undoes the shrinking and the turns of Swallow while the curtain is closed; the targets
        // still hang on this anchor and get their size back through it.
        ScaleAbs(oth_enemy_rot, S(1), easingCurve: NO_CURVE);
        RotateAbs(oth_enemy_rot, V(0, 0, 0), easingCurve: NO_CURVE);
        SetSkelColorTargetAll(white);
        CreateParticle(par_space_0, oth_target_center, "ch3011/ch3011_2_space");
        MoveToRelativePos(oth_weapon_group, oth_target_center, V(0, 1, 0), easingCurve: NO_CURVE);
        LookAt(oth_target_center, 60, 7);
        for (var i = 0; i < Lances; i++)
        {
            // A lance is placed by turning the group first: five rings of ten with 30 degrees
            // between rings, and 36 degrees between neighbours plus i as a skew. For i = 23 that
            // is a tilt of 60 and an angle of 131.
            SetRotate(oth_weapon_group, V(30 * (i / 10), 0, 36 * (i % 10) + i));
            CreateEffect(ef_spear_0 + i, oth_weapon_group, "E092_0003", V(6 + Between(-0.5f, 0.5f), Between(-0.5f, 0.5f), 0), V(0, 0, -90),
                V(0.01f, 3, 0.01f), C(1, 1, 1, 0), speed: 0, isParent: true);
            Dye(ef_spear_0 + i);
            // Set free at once, or the next SetRotate would turn this lance along with the group.
            RemoveParent(ef_spear_0 + i);
        }
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(20);

        CameraSetDistance(15, F(40), Down50);
        for (var i = 0; i < Lances; i++)
        {
            ScaleAbs(ef_spear_0 + i, V(1, 2, 1), F(10));
            SetEffectColorA(ef_spear_0 + i, 0.8f);
            if (i % 10 == 0)
                PlaySE(9101, 0.6f, 1 + 0.1f * (i / 10));
            // A pause after every third lance: 16 pauses of 2 frames, so the fifty take 32 frames
            // to rise.
            if (i % 3 == 2)
                yield return WaitFrame(2);
        }
        yield return WaitFrame(16);

        CameraSetDistance(10, F(15), Up50);
        yield return WaitFrame(10);
    }

    IEnumerator StrikeInTheDark()
    {
        CreateParticle(par_spear_0, oth_weapon_group, "ch3011/ch3011_2_spear");
        yield return WaitFrame(5);

        CameraShake(0, 0.5f, F(60), F(2), ShakeLimitedUp);
        for (var i = 0; i < Lances; i++)
        {
            // One lance falls per frame, so a glare that starts at 25 and takes F(25) is full when
            // the last has struck.
            if (i == Lances / 2)
                FadeStart(noGlare, glare, F(25), Up50);
            Strike(i);
            yield return WaitFrame(1);
        }
        yield return WaitFrame(3);
    }

    /// <summary>
    /// Called with i from 0 to 49, a frame apart. The remainders thin out what would be too much
    /// fifty times over: a sound at each fourth lance, and damage at each tenth, which makes five
    /// displays of 10.
    /// </summary>
    void Strike(int i)
    {
        DestroyObject(ef_spear_0 + i);
        if (i % 4 == 0)
            PlaySE(2006, 0.7f, Between(0.9f, 1.2f));
        if (i % 10 == 0)
            ShowDamageTargetAll(10, isRandom: true);
        // Twenty-five slots serve fifty hits: strike 25 takes the slot of strike 0, by then 25
        // frames old.
        CreateEffect(ef_hit_0 + i % 25, oth_weapon_group, "E012_0017", V(Between(-1, 1), Between(-1, 1), 0), V(0, 0, Random.Shared.Next(360)),
            speed: 2, isBillboard: true);
        // The particle jumps about in the first half only; in the second the glare is closing over
        // the picture.
        if (i < Lances / 2)
            MoveToRelativePos(par_spear_0, oth_weapon_group, V(Between(-1, 1), Between(-1, 1), 0), easingCurve: NO_CURVE);
    }

    /// <summary>They come out where they went in, fly up, and land at home.</summary>
    IEnumerator SpitOut()
    {
        // World, parents and positions change while the glare covers the screen. Alpha 0 then
        // keeps the targets hidden at the attacker until their turn to fly up.
        ToOriginalWorld(oth_enemy_rot);
        PlaySkelAnime(attacker, "attack-unique20", startTime: F(40), speed: 2, mixDuration: F(5));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), easingCurve: NO_CURVE);
        SetMapColor(gray);
        RemoveParentTargetAll();
        SetSkelColorTargetAll(C(1, 1, 1, 0));
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, attacker, V(0, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        FadeStartFromCurrent(noGlare, F(10));
        ObjectMoveShake(attacker, V(0.1f, 0, 0), F(20));
        yield return WaitFrame(20);

        PlaySE(6008);
        CameraShake(0, 0.5f, F(90), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(10));
        CreateParticle(par_spear_1, attacker, "ch3011/ch3011_2_spear_2", V(0, 0.8f, 0.5f), isParent: true);
        yield return WaitFrame(10);

        foreach (var i in PresentTargets())
        {
            Move(target + i, V(0, 10, 0), F(20), Up30);
            SetSkelColorA(target + i, 1);
            // They rise two frames apart; together with the 18 below, the last one gets its full
            // F(20) as well.
            yield return WaitFrame(2);
        }
        yield return WaitFrame(18);

        // Sets the targets 10 above their default positions without a visible path, ready for
        // DropTargets.
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 10, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique32", mixDuration: F(10));
        yield return WaitFrame(8);

        StartSubCoroutine(DropTargets(ef_fall_hit_0));
        // DropTargets runs beside this coroutine and is not awaited; these 50 frames are the time
        // it gets before Action goes on.
        yield return WaitFrame(50);
    }
}
