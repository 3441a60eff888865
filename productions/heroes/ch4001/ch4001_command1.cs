/*
 * Plays a command in which three orbs appear above the attacker and are shot at the targets one by
 * one, in a look chosen by element. Action draws the circle and starts Summon for each orb, 4
 * frames apart, and later Shoot in the same way; they run side by side as coroutines. Shoot ends
 * by calling Burst, which strikes the targets and shows the hit. What differs between the elements
 * comes from OrbLook, apart from a few cases named in the methods. Each orb hangs on its
 * dmy_element anchor, and the flight is a move of that anchor.
 */
namespace Productions;

/// <summary>She calls three names, and each is answered: ice comes down from where she looks.</summary>
public class ch4001_command1 : CommandProduction
{
    /// <summary>
    /// The id ranges below leave three places for each kind, and OrbPlaces has three entries; all
    /// of them must grow together with this number.
    /// </summary>
    const int Orbs = 3;

    readonly ObjectListID ef_magic_term_0 = EFFECT, ef_magic_term_1 = EFFECT + 1, ef_magic_light_0 = EFFECT + 2, ef_floating_element_0 = EFFECT + 3,
        ef_element_arrival_ring_0 = EFFECT + 9, ef_hit_element_0 = EFFECT + 12, ef_hit_element_light_0 = EFFECT + 15,
        ef_hit_element_shockwave_0 = EFFECT + 18, ef_hit_element_shockwave_blur_0 = EFFECT + 21, ef_shot_line_0 = EFFECT + 24,
        ef_break_element_0 = EFFECT + 27, ef_floating_element_core_0 = EFFECT + 30, ef_floating_element_core_blur_0 = EFFECT + 33,
        par_element_arrival_0 = PARTICLE + 1, par_hit_element_0 = PARTICLE + 4, par_trace_element_0 = PARTICLE + 7, dmy_center = OTHER,
        dmy_target_center = OTHER + 1, dmy_element_pos_0 = OTHER + 2, dmy_element_0 = OTHER + 5, dmy_target_pos_0 = OTHER + 8,
        dmy_magic_term_rot_0 = OTHER + 11;

    static readonly Vector3[] OrbPlaces = [V(-0.95f, 1.9f, 0), V(0, 2.5f, 0), V(0.95f, 1.9f, 0)];

    /// <summary>None for somebody without an element: then only the circle shows.</summary>
    OrbLook? look => ByElement(OrbLook.Fire, OrbLook.Water, OrbLook.Tree, OrbLook.Light, OrbLook.Darkness, null);

    /// <summary>
    /// Without a look the list is only the two fixed sounds, which belong to the circle.
    /// </summary>
    protected override void Preparation_Se() => LoadSE([7009, 7045, .. look?.Sounds ?? []]);

    protected override IEnumerator Action()
    {
        // OfType drops the shapes a look doesn't have. Darkness has only an orb, so it loads the
        // five fixed effects and one more; Water has all three shapes and loads eight.
        var load = Preload(["E015_0003", "E021_0008", "E013_0001", "E013_0004", "E011_0005",
            .. new[] { look?.Orb, look?.Burst, look?.Spray }.OfType<OrbLook.Shape>().Select(shape => shape.Effect)]);
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        PutAnchor(dmy_magic_term_rot_0, dmy_center);
        RotateAbs(dmy_magic_term_rot_0, V(30, 0, 0));
        // Two anchors for each orb: dmy_element_pos stays in its place above the attacker, and
        // dmy_element starts there and flies. The line of the shot is drawn at the first after the
        // orb has left it.
        for (var i = 0; i < Orbs; i++)
        {
            PutAnchor(dmy_element_pos_0 + i, dmy_center, OrbPlaces[i], $"dmy_element_pos_{i}");
            PutAnchor(dmy_element_0 + i, dmy_element_pos_0 + i, name: $"dmy_element_{i}");
            // The first target that StruckBy gives for this orb, or the middle of the targets if
            // it gives none.
            PutAnchor(dmy_target_pos_0 + i, StruckBy(i, Orbs) is [var first, ..] ? target + first : dmy_target_center, name: $"dmy_target_pos_{i}");
        }
        yield return WaitFrame(1);

        yield return load;

        PlaySE(7009);
        PlaySkelAnime(attacker, "attack2", mixDuration: 0.2f);
        CreateEffect(ef_magic_term_0, dmy_magic_term_rot_0, "E015_0003", startColor: C(1, 1, 1, 0), startTime: F(40), speed: 0, isParent: true);
        SetEffectZOffset(ef_magic_term_0, -5);
        ScaleAbs(ef_magic_term_0, S(0.45f), F(24), Down30);
        SetEffectColorA(ef_magic_term_0, 1, F(24));
        // Turns by 325 degrees, which is the same angle as -35. The second circle is made at -35
        // and at the same scale of 0.45, so it seems to come loose from this one as it grows and
        // fades.
        RotateAdd(ef_magic_term_0, V(0, 325, 0), F(24));
        CreateEffect(ef_magic_light_0, ef_magic_term_0, "E021_0008", scale: S(2), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_magic_light_0, -5);
        Dye(ef_magic_light_0);
        SetEffectColorA(ef_magic_light_0, 0.2f, F(24));
        yield return WaitFrame(2);

        Approach(V(0, 1.2f, 0), 45, 7, F(24), Down30);
        yield return WaitFrame(14);

        CreateEffect(ef_magic_term_1, dmy_magic_term_rot_0, "E015_0003", rotDeg: V(0, -35, 0), scale: S(0.45f), startTime: F(40), speed: 0, isParent: true);
        SetEffectZOffset(ef_magic_term_1, -5);
        ScaleMul(ef_magic_term_1, S(1.5f), F(24), Down20);
        SetEffectColorA(ef_magic_term_1, 0, F(24));
        RotateAdd(ef_magic_term_0, V(0, 360, 0), F(200));
        for (var i = 0; i < Orbs; i++)
        {
            // The first two shakes last just until the next orb comes, 4 frames later; the third
            // has none after it and dies away over 36.
            CameraShake(0, 0.02f, F(i < Orbs - 1 ? 4 : 36), F(1), i < Orbs - 1 ? NO_CURVE : ShakeLimitedDown);
            if (look is not null)
                StartSubCoroutine(Summon(look, i));
            yield return WaitFrame(4);
        }
        // The third Summon starts at frame 8 and takes 25 frames at most, with Water, so it ends
        // at 33. The shooting begins no earlier than frame 46; a longer StandsAfter must still fit
        // in between.
        yield return WaitFrame(34);

        PlaySkelAnime(attacker, "attack3", startTime: F(4));
        yield return WaitFrame(4);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0.5f, 0.5f, 0), F(12), Down30);
        for (var i = 0; i < Orbs; i++)
        {
            if (look is not null)
                StartSubCoroutine(Shoot(look, i));
            yield return WaitFrame(4);
        }
        // The bursts come 8, 12 and 16 frames after the first shot, and this wait ends at 60,
        // leaving the last one 44 frames before the circle fades.
        yield return WaitFrame(48);

        PlaySE(7045, pitch: 0.7f);
        SetEffectColorA(ef_magic_term_0, 0, F(30));
        ScaleMul(ef_magic_term_0, S(1.5f), F(30));
        RotateAdd(ef_magic_term_0, V(0, 162, 0), F(30));
        SetEffectColorA(ef_magic_light_0, 0, F(30));
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>
    /// Shows a ring and particles first, and the orb itself 8 frames later. Everything that belongs
    /// to the orb is made a child of its anchor, so that Shoot can carry it off.
    /// </summary>
    IEnumerator Summon(OrbLook look, int i)
    {
        var (orb, place) = (ef_floating_element_0 + i, dmy_element_0 + i);
        Play(look.ComingSounds);
        CreateEffect(ef_element_arrival_ring_0 + i, place, "E013_0001", V(0, look.Height, 0), scale: S(0.5f), speed: 2, isBillboard: true);
        CreateParticle(par_element_arrival_0 + i, place, $"ch4001/quillon2_{look.Name}_arrival", V(0, look.Height, 0), scale: S(0.3f), isParent: true);
        yield return WaitFrame(8);

        // Each of the five looks has an Orb; a new look without one would fail here, as the
        // exclamation mark only quiets the compiler.
        Show(orb, place, look.Orb!, i, isParent: true);
        DestroyChildren(orb, [.. Enumerable.Range(1, 9).Select(part => $"e066tubu_{part}")]);
        // Darkness gets two more layers of its own effect, blended by adding: one standing still
        // at frame 30, one running at five times the speed. ShowCore needs no loading of its own,
        // as that effect is already the look's Orb.
        if (look == OrbLook.Darkness)
        {
            ShowCore(ef_floating_element_core_0 + i, C(1, 0.2f, 1, 0.5f), 30, 0, 0.5f);
            ShowCore(ef_floating_element_core_blur_0 + i, C(1, 0.5f, 1, 0.4f), 0, 5, 1);
        }
        // Only Water has this: its orb plays for 17 frames and is then stopped, so it keeps the
        // shape it has reached.
        if (look.StandsAfter > 0)
        {
            yield return WaitFrame(look.StandsAfter);
            SetEffectAnimeSpeed(orb, 0);
        }

        void ShowCore(ObjectListID core, Color color, int start, float speed, float depth)
        {
            CreateEffect(core, place, "E071_0007", scale: V(0.9f, 0.9f, 0), startColor: color, startTime: F(start), speed: speed, loop: true, isBillboard: true,
                isParent: true);
            ChangeEffectBlendType(core, BlendType.ADD);
            SetEffectZOffset(core, depth);
        }
    }

    /// <summary>
    /// Carries orb i to its target in 8 frames and then bursts it. The two waits of 4 frames
    /// together must match the time of the move, or the burst comes before or after the arrival.
    /// </summary>
    IEnumerator Shoot(OrbLook look, int i)
    {
        Play(look.ShotSounds);
        MoveToRelativePos(dmy_element_0 + i, dmy_target_pos_0 + i, V(0, 0, 0), F(8), Up50);
        // The two core ids are filled only for Darkness, but are turned and destroyed for every
        // look, so those calls have to bear an id with no object.
        foreach (var part in new[] { ef_floating_element_0 + i, ef_floating_element_core_0 + i, ef_floating_element_core_blur_0 + i })
        {
            // Tree's orb is already made with a turn of -45, so it is left alone; the others reach
            // that angle during the flight.
            if (look != OrbLook.Tree)
                RotateAdd(part, V(0, 0, -45), F(8), Down50);
            if (look.IsSwift)
                ScaleMul(part, V(0.7f, 1.2f, 1), F(8), Down50);
        }
        CreateParticle(par_trace_element_0 + i, dmy_element_0 + i, $"ch4001/quillon2_{look.Name}_trace", isParent: true);
        yield return WaitFrame(4);

        CreateEffect(ef_shot_line_0 + i, dmy_element_pos_0 + i, "E011_0005", rotDeg: V(0, 0, 205), scale: V(0.25f, 0.5f, 0.5f), speed: 2, isBillboard: true);
        yield return WaitFrame(4);

        // Takes the orb away in the same frame as the burst appears, so the two aren't seen
        // together.
        DestroyObject(ef_floating_element_0 + i);
        DestroyObject(ef_floating_element_core_0 + i);
        DestroyObject(ef_floating_element_core_blur_0 + i);
        Burst(look, i);
    }

    /// <summary>
    /// The hit of orb i at its target: shake, strike and sounds, then whichever of Burst and Spray
    /// the look has, and last a light and two waves for all looks.
    /// </summary>
    void Burst(OrbLook look, int i)
    {
        var at = dmy_target_pos_0 + i;
        CameraShake(0, 0.15f, F(i < Orbs - 1 ? 4 : 40), F(1), i < Orbs - 1 ? NO_CURVE : ShakeLimitedDown);
        // Uses the same index and count as StruckBy did for the place of the hit, so the orb's
        // goal and those struck stay in agreement.
        StrikeInTurn(i, Orbs);
        Play(look.BurstSounds);
        CreateParticle(par_hit_element_0 + i, at, look == OrbLook.Fire || look == OrbLook.Darkness ? $"ch4001/quillon2_{look.Name}_hit" : "", V(0, 0.5f, 0));
        if (look.Burst is { } burst)
        {
            Show(ef_hit_element_0 + i, at, burst, i);
            SetEffectZOffset(ef_hit_element_0 + i, 2);
            DestroyChildren(ef_hit_element_0 + i, "E001_0007en_2");
        }
        if (look.Spray is { } spray)
        {
            Show(ef_break_element_0 + i, at, spray, i);
            Move(ef_break_element_0 + i, V(0, 2, 0), F(60), Up50);
            // A looping spray, as Tree has, wouldn't end by itself, so it is spread to three times
            // its size and faded in 30 frames. Water's plays once and needs no fade.
            if (spray.IsLoop)
            {
                ScaleMul(ef_break_element_0 + i, S(3), F(30), Down20);
                SetEffectColorA(ef_break_element_0 + i, 0, F(30));
            }
        }
        CreateEffect(ef_hit_element_light_0 + i, at, "E021_0008", V(0, 1, 0), scale: S(2), startColor: C(1, 1, 1, 0.2f), startTime: F(10), speed: 0, isBillboard: true);
        Dye(ef_hit_element_light_0 + i);
        SetEffectColorA(ef_hit_element_light_0 + i, 0, F(40));
        // Two waves from the same effect, the second twice as wide and twice as fast, and gone
        // after 12 frames.
        SpreadWave(ef_hit_element_shockwave_0 + i, 0.2f, 2);
        SpreadWave(ef_hit_element_shockwave_blur_0 + i, 0.4f, 4);
        SetEffectColorA(ef_hit_element_shockwave_blur_0 + i, 0, F(12));

        void SpreadWave(ObjectListID wave, float size, float speed)
        {
            CreateEffect(wave, at, "E013_0004", rotDeg: V(30, 0, 0), scale: V(size, 0, size), speed: speed);
            SetEffectZOffset(wave, 1);
        }
    }

    void Play(OrbLook.Sound[] sounds)
    {
        foreach (var sound in sounds)
            PlaySE(sound.Id, sound.Volume, sound.Pitch);
    }

    /// <summary>The middle one of three is mirrored, so that they don't look alike.</summary>
    void Show(ObjectListID effect, ObjectListID at, OrbLook.Shape shape, int i, bool isParent = false)
    {
        // A negative x turns the shape over: for orb 1 Water's (0.4, 0.5, 0.4) becomes (-0.4, 0.5,
        // 0.4). Orb, burst and spray all pass through here, so the whole of the middle orb's look
        // is mirrored.
        CreateEffect(effect, at, shape.Effect, shape.Pos, V(0, 0, shape.Turn), i == 1 ? shape.Scale * V(-1, 1, 1) : shape.Scale, C(1, 1, 1, shape.Alpha),
            startTime: F(shape.Start), speed: shape.Speed, loop: shape.IsLoop, isBillboard: shape.IsBillboard, isParent: isParent);
        if (shape.IsDyed)
            Dye(effect);
    }
}
