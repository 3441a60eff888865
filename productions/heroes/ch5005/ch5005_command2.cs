/*
 * Plays an attack in two places: the attacker rises into a night sky, unfolds wings and builds up
 * a ball of darkness and ice, which then drops on the targets and bursts. Action is the coroutine
 * that holds the order and the frame counts, and PaintNight, Unfold, OpenBelts and GrowFlower
 * create or colour what it asks for. The ball is no single object: particles, core, ice and belts
 * are children of oth_charge_center, so moving that centre moves them all. A closed curtain hides
 * the passage from the sky back to the targets, where oth_target_center marks the middle.
 */
namespace Productions;

/// <summary>The year's accounts are closed high above the clouds. Then they come down on everybody at once.</summary>
public class ch5005_command2 : CommandProduction
{
    /// <summary>
    /// Two rings of six. GrowFlower sets the flowers of a ring 60 degrees apart, so another count
    /// needs another angle there. The numbers from ef_ice_flower_0 up to ef_ice_disc_0 leave room
    /// for 15.
    /// </summary>
    const int Flowers = 12;

    /// <summary>
    /// ef_magic_belt_1 stands for the three numbers +2 to +4 and ef_magic_belt_4 for +5 to +7, with
    /// the feathers directly behind. oth_magic_belt_rot_0 covers +3 to +6, one holder for each of
    /// the Tilts.
    /// </summary>
    readonly ObjectListID ef_pillar_0 = EFFECT, ef_magic_belt_0 = EFFECT + 1, ef_magic_belt_1 = EFFECT + 2, ef_magic_belt_4 = EFFECT + 5,
        ef_magic_feather_0 = EFFECT + 8, ef_magic_feather_1 = EFFECT + 9, ef_magic_feather_2 = EFFECT + 10, ef_magic_feather_3 = EFFECT + 11,
        ef_charge_0 = EFFECT + 12, ef_charge_core_0 = EFFECT + 13, ef_ice_0 = EFFECT + 14, ef_ice_flower_0 = EFFECT + 15, ef_ice_disc_0 = EFFECT + 30,
        ef_ice_flash_0 = EFFECT + 31, ef_ice_brake_0 = EFFECT + 35, ef_dark_explosion_0 = EFFECT + 36, ef_dark_explosion_1 = EFFECT + 37,
        ef_explosion_0 = EFFECT + 39, ef_debris_0 = EFFECT + 40, par_light_0 = PARTICLE, par_dark_ball_0 = PARTICLE + 1, par_ice_brake_0 = PARTICLE + 2,
        par_cold_air_0 = PARTICLE + 3, par_receipts_0 = PARTICLE + 4, oth_target_center = OTHER + 1, oth_charge_center = OTHER + 2, oth_magic_belt_rot_0 = OTHER + 3,
        oth_element_magic_0 = OTHER + 10;

    /// <summary>How the belt around him and the three around the ball are tilted.</summary>
    static readonly Vector3[] Tilts = [V(0, 0, 15), V(-20, 0, 0), V(-20, -10, 40), V(-20, 20, -70)];

    protected override void Preparation_Se() => LoadSE(102, 3002, 3008, 4006, 4008, 6008, 7004, 7022, 7023, 7031, 9009);

    protected override IEnumerator Action()
    {
        // Loading runs during the approach and is waited for before the first effect is created.
        var load = Preload("E015_0002", "E031_0002", "E091_0002_01", "E091_0002_02_roop", "E091_0002_03", "E091_0002_04_roop", "E071_0009", "E022_0005",
            "E003_0007", "E003_0001", "E013_0005", "E003_0006", "E071_0017", "E002_0012", "E002_0010", "E051_0006");
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        foreach (var (i, tilt) in Tilts.Index())
        {
            CreateEmptyObject(oth_magic_belt_rot_0 + i, "oth_magic_belt_rot");
            // Holder 0 belongs to the belt around the attacker, 0.3 up. Holders 1 to 3 hang from
            // the charge centre and follow it wherever it is moved.
            SetParent(oth_magic_belt_rot_0 + i, i == 0 ? attacker : oth_charge_center);
            SetPosition(oth_magic_belt_rot_0 + i, V(0, i == 0 ? 0.3f : 0, 0));
            RotateAbs(oth_magic_belt_rot_0 + i, tilt);
        }
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique30", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(20);

        PlaySE(7023);
        PlaySE(7004, 0.8f);
        // The camera climbs 15.5 and the attacker 15 with the same length and curve, so that they
        // rise together.
        CameraMovePivotAndCamera(V(0, 15.5f, 0), F(90), Up30);
        CameraSetDistance(3, F(90), Up30);
        CameraSetRotatePivot(V(0, 0, 0), F(90), Up30);
        SetMapColor(C(0.05f, 0.08f, 0.2f), F(60));
        Move(attacker, V(0, 15, 0), F(90), Up30);
        CreateParticle(par_light_0, attacker, "ch5005/ch5005_2_light", V(0, 0.8f, 1), isParent: true);
        CreateEffect(ef_pillar_0, attacker, "E031_0002", scale: V(1.25f, 5, 1.25f), startColor: C(1, 1, 1, 0.5f), speed: 0.2f);
        Dye(ef_pillar_0);
        SetEffectZOffset(ef_pillar_0, -1);
        SetEffectColorA(ef_pillar_0, 0, F(150));
        // Speed 0 keeps the belt at its frame 180, and RotateAdd does the turning: 1800 degrees in
        // 240 frames, which is five turns.
        CreateEffect(ef_magic_belt_0, oth_magic_belt_rot_0, "E015_0002", scale: S(0.15f), duration: F(180), startTime: F(180), speed: 0, isParent: true);
        RotateAdd(ef_magic_belt_0, V(0, 1800, 0), F(240));
        yield return WaitFrame(70);

        // He changes world 70 frames into a rise of 90, still moving, and the night is there at
        // once because it is painted in 0 frames.
        ToDifferentDimension(attacker, ef_pillar_0);
        PaintNight(C(0.1f, 0.2f, 0.5f), 0);
        EndEmission(par_light_0);
        yield return WaitFrame(30);

        PlaySE(9009);
        CameraBlur(true, 0.5f);
        // The rise ended 10 frames ago, so the point 4 above him is now final. The centre is not
        // his child; placed earlier, it would have been left behind.
        MoveToRelativePos(oth_charge_center, attacker, V(0, 4, 0));
        CameraSetDistance(11, F(15), Up30);
        Unfold(ef_magic_feather_0, "E091_0002_01");
        SetEffectColorA(ef_magic_belt_0, 0, F(10));
        yield return WaitFrame(30);

        CameraBlur(false);
        // The first two stages of the wings are destroyed in the same step in which the next is
        // created, which leaves no gap between them.
        DestroyObject(ef_magic_feather_0);
        Unfold(ef_magic_feather_1, "E091_0002_02_roop");
        yield return WaitFrame(12);

        PaintNight(C(0.12f, 0.4f, 0.62f), 15);
        DestroyObject(ef_magic_feather_1);
        Unfold(ef_magic_feather_2, "E091_0002_03");
        yield return WaitFrame(30);

        PlaySE(7022);
        PlaySE(102);
        CreateParticle(par_receipts_0, oth_charge_center, "ch5005/ch5005_2_receipts", isParent: true);
        CameraSetDistance(9, F(60), UpToDown);
        CreateEffect(ef_charge_0, oth_charge_center, "E071_0009", V(0, -1, 0), V(-30, 0, 0), S(2), startTime: F(20));
        SetEffectSortingOrder(ef_charge_0, 1);
        CreateParticle(par_dark_ball_0, oth_charge_center, "ch5005/ch5005_2_dark_ball", scale: S(0.1f), isParent: true);
        Dye(ef_charge_0, par_dark_ball_0);
        ScaleAbs(par_dark_ball_0, S(1), F(70), Up30);
        CameraMovePivotAndCameraToRelativePos(oth_charge_center, V(0, -1.4f, 0), F(60), UpToDown);
        Unfold(ef_magic_feather_3, "E091_0002_04_roop", loop: true);
        yield return WaitFrame(60);

        PlaySE(7031);
        EndEmission(par_receipts_0);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        // Belt i goes to holder i + 1, because holder 0 is the attacker's.
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_magic_belt_1 + i, oth_magic_belt_rot_0 + 1 + i, "E015_0002", scale: S(0.01f), startTime: F(180), speed: 0, isParent: true);
            ScaleAbs(ef_magic_belt_1 + i, S(0.3f), F(30), Down30);
            RotateAdd(ef_magic_belt_1 + i, V(0, 1800, 0), F(240));
        }
        OpenBelts(S(1));
        CreateEffect(ef_charge_core_0, oth_charge_center, "E022_0005", scale: S(0.01f), startTime: F(150), speed: 0, isParent: true);
        ScaleAbs(ef_charge_core_0, S(0.3f), F(20), Down30);
        Dye(ef_charge_core_0);
        // One above the order given to ef_charge_0 and ef_ice_0, so that the core is drawn over
        // both.
        SetEffectSortingOrder(ef_charge_core_0, 2);
        yield return WaitFrame(35);

        PlaySE(4006);
        PaintNight(C(0.5f, 0.78f, 1), 10);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        for (var i = 0; i < 3; i++)
            ScaleAbs(ef_magic_belt_1 + i, S(0.15f), F(30), Down30);
        // Uses the same three numbers as the call 35 frames earlier. Those belts had faded out
        // after 30, so nothing visible is lost; a wait shorter than that would cut them off.
        OpenBelts(V(1, 2, 1));
        CreateEffect(ef_ice_0, oth_charge_center, "E003_0007", scale: S(0.01f), startColor: C(1, 1, 1, 0.5f), speed: 0, isParent: true);
        ScaleAbs(ef_ice_0, S(0.7f), F(20), Down30);
        SetEffectSortingOrder(ef_ice_0, 1);
        CreateParticle(par_cold_air_0, oth_charge_center, "ch5005/ch5005_2_cold_air", V(0, 0, 2), isParent: true);
        yield return WaitFrame(45);

        PlaySE(6008);
        // The fall lasts 30 frames. The waits of 20 and 12 outlast it, and the curtain closes over
        // its last 10.
        Move(oth_charge_center, V(0, -15, 0), F(30), Up100);
        yield return WaitFrame(20);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);

        // The charge centre is brought back together with the attacker, since ball, belts, ice and
        // cold air hang from it.
        ToOriginalWorld(attacker, oth_charge_center);
        CameraMoveReset();
        CameraRotateReset();
        // Set 15 above the targets, the same distance it has just fallen in the sky, so the fall
        // seems to go on when the curtain opens.
        MoveToRelativePos(oth_charge_center, oth_target_center, V(0, 15, 0));
        SetMapColor(gray);
        yield return WaitFrame(0);

        CameraSetDistance(8);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        FadeStartFromCurrent(clear, F(10));
        // Comes down from 15 to 1 in 20 frames, exactly the wait before the impact.
        MoveToRelativePos(oth_charge_center, oth_target_center, V(0, 1, 0), F(20), Up30);
        yield return WaitFrame(20);

        // The same sound three times at once, at different pitches, gives a chord.
        foreach (var pitch in new[] { 0.8f, 1, 1.2f })
            PlaySE(4008, pitch: pitch);
        CameraSetDistance(13, F(5), Down30);
        CameraSetRotatePivot(V(55, 0, 0), F(5), Down30);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        BlowTargetAll();
        ShowDamageTargetAll(40);
        EndEmission(par_cold_air_0);
        // Integer division: i * 2 / 12 is 0 for flowers 0 to 5 and 1 for flowers 6 to 11.
        for (var i = 0; i < Flowers; i++)
            GrowFlower(i, ring: i * 2 / Flowers);
        CreateEffect(ef_ice_disc_0, oth_charge_center, "E003_0001", V(0, 0.1f, 0), V(90, 0, 0), S(5), C(1, 1, 1, 0.7f));
        CreateEffect(ef_ice_flash_0, oth_charge_center, "E013_0005", V(0, 0.1f, 0), startTime: F(10), speed: 2);
        // The same 55 degrees to which the camera pivot turns, so that the belts on the centre
        // tilt with the view.
        RotateAbs(oth_charge_center, V(55, 0, 0));
        // Ball, core and belts shrink for 45 frames, as long as the wait below, so the burst comes
        // when they are smallest.
        foreach (var shrinking in new[] { par_dark_ball_0, ef_charge_core_0, ef_magic_belt_1, ef_magic_belt_1 + 1, ef_magic_belt_1 + 2 })
            ScaleAbs(shrinking, S(0.1f), F(45), Up100);
        yield return WaitFrame(45);

        PlaySE(3002);
        PlaySE(3008);
        PlaySE(4008, 0.7f, 0.7f);
        CameraShake(0, 1, F(60), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        EndEmission(par_dark_ball_0);
        for (var i = 0; i < 3; i++)
        {
            ScaleAbs(ef_magic_belt_1 + i, V(2, 4, 2), F(30), Down30);
            SetEffectColorA(ef_magic_belt_1 + i, 0, F(30));
        }
        CreateEffect(ef_dark_explosion_0, oth_charge_center, "E071_0017", scale: S(1.5f));
        SetEffectZOffset(ef_dark_explosion_0, -3);
        SetEffectSortingOrder(ef_dark_explosion_0, -1);
        CreateEffect(ef_dark_explosion_1, oth_charge_center, "E002_0012", rotDeg: V(90, 0, 0), scale: S(3), startColor: C(1, 1, 1, 0.5f));
        // Once it is grey, the subtracting blend takes equal amounts from red, green and blue, so
        // the picture darkens without being tinted.
        SetEffectGrayScale(ef_dark_explosion_1);
        ChangeEffectBlendType(ef_dark_explosion_1, BlendType.SUB);
        CreateEffect(ef_ice_brake_0, oth_charge_center, "E003_0006", scale: S(5), speed: 2);
        CreateParticle(par_ice_brake_0, oth_charge_center, "ch5005/ch5005_2_ice_brake", V(0, 0.1f, 0));
        CreateEffect(ef_explosion_0, oth_charge_center, "E002_0010", scale: S(2));
        Dye(ef_explosion_0);
        CreateEffect(ef_debris_0, oth_target_center, "E051_0006", scale: S(2), startTime: F(60), speed: 0.5f);
        for (var i = 0; i < Flowers; i++)
            SetEffectColorA(ef_ice_flower_0 + i, 0, F(16));
        DestroyObject(ef_ice_0);
        DestroyObject(ef_charge_core_0);
        yield return WaitFrame(50);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), Down50, isDefaultPos: true);
        FadeEffects(F(20));
        yield return WaitFrame(25);

        yield return Finish();
    }

    /// <summary>The night above the clouds, which glow with what he is doing.</summary>
    void PaintNight(Color glow, int frames)
    {
        // The upper sky takes a quarter of the glow. For C(0.5, 0.78, 1) that gives about (0.14,
        // 0.22, 0.33), still dark above bright clouds.
        var high = Color.Lerp(C(0.02f, 0.03f, 0.1f), glow, 0.25f);
        SetBgColorFade(high, high, glow, glow, F(frames));
    }

    /// <summary>The wings behind him, in one of their four stages.</summary>
    void Unfold(ObjectListID wings, string stage, bool loop = false)
    {
        CreateEffect(wings, attacker, stage, V(0, 0.7f, 0), scale: S(2.5f), loop: loop);
        Dye(wings);
        SetEffectZOffset(wings, -1);
    }

    /// <summary>The belts around the ball send out others, which fade as they grow.</summary>
    void OpenBelts(Vector3 size)
    {
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_magic_belt_4 + i, oth_magic_belt_rot_0 + 1 + i, "E015_0002", scale: V(0.01f, 0.02f, 0.01f), startTime: F(180), speed: 0,
                isParent: true);
            // Growing and fading both take 30 frames, so a belt has vanished by the time it
            // reaches full size. Its rotation is given 240 frames, of which the later ones are not
            // seen.
            ScaleAbs(ef_magic_belt_4 + i, size, F(30), Down30);
            SetEffectColorA(ef_magic_belt_4 + i, 0, F(30));
            RotateAdd(ef_magic_belt_4 + i, V(0, 1800, 0), F(240));
        }
    }

    /// <summary>Ice grows in two rings around the middle of the targets, the inner one higher.</summary>
    void GrowFlower(int i, int ring)
    {
        PutAnchor(oth_element_magic_0 + i, oth_target_center, name: "oth_element_magic");
        // Ring 0 stands at 30, 90 and so on up to 330 degrees. Ring 1 starts at i = 6 with 360,
        // which is 0 again, so its flowers point into the gaps of the other ring.
        RotateAbs(oth_element_magic_0 + i, V(0, 60 * i + (ring == 0 ? 30 : 0), 0));
        // The flower is a child of the turned anchor, so its z offset becomes the distance from
        // the middle. Ring 0 has height 1, distance 4, lean 70 and scale 0.75; ring 1 has height
        // 2, distance 2, lean 60 and scale 0.6.
        CreateEffect(ef_ice_flower_0 + i, oth_element_magic_0 + i, "E003_0007", V(0, 1 + ring, 4 - 2 * ring), V(70 - 10 * ring, 0, 0),
            (0.75f - 0.15f * ring) * V(1.25f, 1, 0.5f), isParent: true);
    }
}
