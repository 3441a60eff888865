/*
 * Plays a lottery draw as four phases in coroutines. Action builds the scene, starts the tap
 * monitor and the first phase; the first two phases each start the next, and the third sets
 * isAnswerDue. Action polls that flag instead of waiting for the chain, so a tap and the natural
 * end lead to the same clearing and the same fourth phase. The phases share one set of object ids
 * and some anchors, so effects are deleted before the next phase builds its own. The figure shown
 * and the climb to gold are fixed here, not read from a result.
 */
using Game.Framework;

namespace Productions;

/// <summary>
/// How draws of the lottery were shown before the script with the lanterns: a hostess charges a circle, a bullet climbs from
/// bronze to gold, and somebody comes out of the burst. A tap leads straight to the answer. It plays where the script is missing.
/// </summary>
public sealed class GachaProduction : SkillProductionBase
{
    /// <summary>
    /// Answer is used twice, for the portrait captured in Action and for the figure loaded in
    /// GachaProduction_4, so the two show the same one.
    /// </summary>
    const int Hostess = 1001011, Answer = 3001014;
    const float Volume = SE_VOLUME_MAX * 0.8f;

    /// <summary>The camera of a battlefield looks down on it; turned so far back, it looks straight ahead.</summary>
    const float Tilt = -50;

    /// <summary>
    /// The clear colours keep the hue of their partners and differ only in alpha, so a fade between
    /// the two changes nothing but transparency.
    /// </summary>
    static readonly Color dark = gray, belt = C(0.8f, 0.4f, 1), belt_clear = C(0.8f, 0.4f, 1, 0), white_clear = C(1, 1, 1, 0);

    readonly ObjectListID oth_hostess = OTHER, oth_answer = OTHER + 1, oth_center = OTHER + 2, oth_bu = OTHER + 3, oth_charge = OTHER + 4,
        oth_charge_rot = OTHER + 5, oth_circle_0 = OTHER + 6, oth_star_center = OTHER + 9;

    /// <summary>
    /// Two blocks are full to the edge: ten belts fill ef_circle_0 + 0 to 9 just below ef_pillar,
    /// five stars fill ef_star_0 + 0 to 4 just below ef_smoke_0. One more of either would take a
    /// neighbour's id.
    /// </summary>
    readonly ObjectListID ef_beam = EFFECT, ef_bullet = EFFECT + 1, ef_impact_0 = EFFECT + 10, ef_circle_0 = EFFECT + 20, ef_pillar = EFFECT + 30,
        ef_blast = EFFECT + 31, ef_star_0 = EFFECT + 35, ef_smoke_0 = EFFECT + 40, ef_charge_0 = EFFECT + 50, ef_light = EFFECT + 60, ef_sweep = EFFECT + 70,
        ef_glow = EFFECT + 75, ef_bg = EFFECT + 80, ef_cutin = EFFECT + 90, ef_ring = EFFECT + 98;

    readonly ObjectListID par_trail_0 = PARTICLE, par_speed = PARTICLE + 2, par_trace = PARTICLE + 3, par_feather = PARTICLE + 4, par_light = PARTICLE + 5,
        par_charge_0 = PARTICLE + 6, par_space = PARTICLE + 9;

    /// <summary>
    /// Holds what Begin has started, finished or not, so that a tap can stop all of it.
    /// </summary>
    readonly List<Routine> phases = [];
    bool isAnswerDue;

    /// <summary>
    /// The order counts: ChangeBulletRarity turns the value into a time in the bullet's animation,
    /// 10 frames for each step.
    /// </summary>
    enum GachaRareType
    {
        BRONZE,
        SILVER,
        GOLD,
    }

    protected override void setupProductionCharacter() { }

    protected override void Preparation_Camera() => SetupUICamera();

    protected override IEnumerator Action()
    {
        CaptureBU(Answer);
        SetBgImage("UI/Textures/Gacha/GachaE_BG01");
        SetBgColor(dark);
        CreateEmptyObject(oth_center, "oth_center");
        yield return LoadSkelResource(Hostess);

        CreateBackground();
        CameraRotatePivot(V(Tilt, 0, 0));
        CreateHostess("base-idling", mix: 0);
        yield return WaitFrame(30);

        // Watches only from here on, so a tap during the 30 frames before starts no skip.
        var taps = StartSubCoroutine(TapSkipMonitoring());
        Begin(GachaProduction_1());
        while (!isAnswerDue)
            yield return null;
        // On the natural way the monitor is still waiting. Left alone, a tap during the answer
        // would whiten the screen and stop the fourth phase, which Begin puts into the same list.
        StopSubCoroutine(taps);
        // After a tap early in the first phase she is still standing, and the fourth makes a new
        // hostess under the same id.
        DestroyObject(oth_hostess);
        DestroyObject(oth_answer);
        DeleteAllEffects();
        yield return Begin(GachaProduction_4());

        DestroyObject(oth_answer);
        DeleteAllEffects();
        CameraRotateReset();
        yield return WaitFrame(1);
        Exit();
    }

    /// <summary>
    /// Use this rather than StartSubCoroutine for whatever a tap must be able to stop. The handle
    /// lets Action wait for the fourth phase; the others are started without waiting, so the phase
    /// that starts them can end.
    /// </summary>
    Routine Begin(IEnumerator steps)
    {
        var phase = StartSubCoroutine(steps);
        phases.Add(phase);
        return phase;
    }

    /// <summary>A tap covers the screen with light and leads to the answer.</summary>
    IEnumerator TapSkipMonitoring()
    {
        while (!Live.Input.WentDown())
            yield return null;
        FadeStart(white_clear, white, F(5));
        yield return WaitFrame(5);
        // The screen is white by now, which hides the cut. The phases are stopped before the flag
        // is set, so none goes on creating objects once Action clears up.
        phases.ForEach(StopSubCoroutine);
        isAnswerDue = true;
    }

    /// <summary>The hostess charges the circle.</summary>
    IEnumerator GachaProduction_1()
    {
        // The anchors are nested: turning oth_charge_rot takes the three circle anchors with it.
        // oth_charge is needed beyond this phase; ChangeBulletRarity builds on it and its circles,
        // and the fourth phase places par_space at it.
        PutAnchor(oth_charge, oth_center, "oth_charge_center", V(0, -1.5f, 0));
        yield return WaitFrame(0);
        PutAnchor(oth_charge_rot, oth_charge, "oth_charge_center_rot_0");
        SetParent(oth_charge_rot, oth_charge);
        yield return WaitFrame(0);
        for (var k = 0; k < 3; k++)
        {
            PutAnchor(oth_circle_0 + k, oth_charge_rot, "oth_magic_term_circle_rot");
            SetParent(oth_circle_0 + k, oth_charge_rot);
        }
        yield return WaitFrame(0);

        PlaySkelAnime(oth_hostess, "base-power-up", loop: true, mixDuration: 0.1f);
        PlaySE(7024, Volume, 0.65f);
        PlaySE(7027, Volume, 0.7f);
        PlaySE(9001, Volume, 1.5f);
        CreateEffect(ef_charge_0, oth_charge, "E022_0003", isParent: true);
        CreateParticle(par_charge_0, oth_charge, "Gacha/GachaP_03_01");
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(oth_charge, V(0, 0, 5), F(45), Up50);
        SetEffectColor(ef_bg, dark, F(45));
        CreateLight(oth_charge, V(0, 0, 0), 2, C(0.5f, 0.5f, 1, 0), lifetime: 0);
        SetEffectColorA(ef_light, 0.3f, F(30));
        for (var i = 0; i < 10; i++)
        {
            // The square spreads the second angle unevenly: 0, 30, 120, 270 for the first four.
            // One belt comes every 2 frames and lives 20, so up to ten overlap.
            CreateBelt(ef_circle_0 + i, oth_charge, V(0, 0, 0), V(30 * i + 15, 30 * i * i, 0), S(2), belt_clear, lifetime: F(20));
            SetEffectColorA(ef_circle_0 + i, 1, F(5));
            ScaleAbs(ef_circle_0 + i, V(0.01f, 2, 0.01f), F(20), Up30);
            yield return WaitFrame(2);
        }

        CreateParticle(par_charge_0 + 1, oth_charge, "Gacha/GachaP_03_02");
        for (var k = 0; k < 3; k++)
            CreateTurningBelt(k, V(0.4f, 1, 0.4f), belt);
        RotateAbs(oth_circle_0, V(27, 44, 0));
        RotateAbs(oth_circle_0 + 1, V(-117, 0, -14));
        RotateAbs(oth_circle_0 + 2, V(-30, -163, -98));
        yield return WaitFrame(0);
        foreach (var (id, turn) in new[] { (ef_charge_0, 480), (ef_charge_0 + 1, -480), (ef_charge_0 + 2, 480), (oth_charge_rot, 480) })
            RotateAdd(id, V(0, turn, 0), F(80), Up20);
        yield return WaitFrame(20);

        CreateUIEffect(ef_cutin, "Gacha/GachaE_01_01", pos: V(0, 150, 0), speed: 1.5f);
        yield return WaitFrame(35);

        PlaySE(7012, Volume);
        CameraMovePivotAndCameraToRelativePos(oth_center, V(0, 0, 0), F(3));
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_light, 0.8f);
        ScaleMul(ef_light, S(3));
        for (var k = 0; k < 3; k++)
            Burst(ef_charge_0 + k, V(10, 3, 10));
        CreateParticle(par_charge_0 + 2, oth_charge, "Gacha/GachaP_03_03", rotDeg: V(-90, 0, 0));
        EndEmission(par_charge_0 + 1);
        CreateEffect(ef_beam, oth_center, "GachaE_03_01", V(0, -1.5f, 0), scale: V(2, 0.1f, 2), isBillboard: true);
        ScaleAbs(ef_beam, V(2, 6, 2), F(6));
        Move(ef_beam, V(0, 40, 0), F(20));
        for (var b = 0; b < 3; b++)
        {
            var width = 2 - 0.5f * b;
            CreateBelt(ef_impact_0 + b, oth_charge, V(0, 1.5f * b + 0.5f, 0), V(0, 0, 0), V(0.01f, 2, 0.01f), belt, lifetime: F(60));
            ScaleAbs(ef_impact_0 + b, V(width, 2, width), F(30), Down30);
            yield return WaitFrame(1);
        }
        SetEffectColorA(ef_light, 0, F(5));
        yield return WaitFrame(20);

        Sweep(-90, startTime: 0, speed: 2);
        yield return WaitFrame(15);
        // Black from the start, not a fade: it covers the moment in which DeleteAllEffects takes
        // the sweep away, until the second phase has its own sweep in place and clears the screen.
        FadeStart(black, black, F(1));
        yield return WaitFrame(0);
        DestroyObject(oth_hostess);
        DeleteAllEffects();
        Begin(GachaProduction_2());
    }

    /// <summary>The bullet climbs, from bronze to silver and gold.</summary>
    IEnumerator GachaProduction_2()
    {
        CameraShake(0.03f, 0, F(130), F(1), NO_CURVE);
        Sweep(90, startTime: 0.5f, speed: -2);
        yield return WaitFrame(0);
        FadeStartFromCurrent(clear);
        // Speed 0 holds the animation still, so the bullet keeps its first look until
        // ChangeBulletRarity moves the time.
        CreateEffect(ef_bullet, oth_center, "GachaE_04_01", V(0, -10, 0), scale: S(2), speed: 0, isBillboard: true);
        Move(ef_bullet, V(0, 10, 0), F(10));
        CreateParticle(par_speed, oth_center, "Gacha/GachaP_04_01", V(0, 20, 15), V(0, 0, -180));
        CreateParticle(par_trail_0, ef_bullet, "Gacha/GachaP_04_02", V(0, 1, 0), isParent: true);
        RotateAdd(par_trail_0, V(0, 10800, 0), F(500));
        CreateParticle(par_trail_0 + 1, ef_bullet, "Gacha/GachaP_04_03", V(0, 1, -1), isParent: true);
        yield return WaitFrame(10);
        // The three loops last 20, 60 and 40 frames, and the waits beside them are 20, 60 and 45,
        // so each has run its course by the time the next needs ef_ring.
        Begin(BulletImpactLoop(2, 20, -15));
        yield return WaitFrame(20);
        ChangeBulletRarity(GachaRareType.SILVER, blast: V(10, 3, 10));
        Begin(BulletImpactLoop(6, 60, -20));
        yield return WaitFrame(60);
        ChangeBulletRarity(GachaRareType.GOLD, blast: V(15, 5, 15));
        Begin(BulletImpactLoop(8, 40, -30));
        yield return WaitFrame(45);
        CameraMovePivotAndCamera(V(0, -20, 0), F(10));
        yield return WaitFrame(10);
        DeleteAllEffects();
        Begin(GachaProduction_3());
    }

    /// <summary>Light bursts and fills the screen.</summary>
    IEnumerator GachaProduction_3()
    {
        CameraMovePivotAndCameraToRelativePos(oth_center, V(0, 0, 0));
        SetBgImage("UI/Textures/Gacha/GachaE_BG02");
        CreateEffect(ef_circle_0, oth_center, "GachaE_05_01", V(0, 3.75f, 0.1f), V(0, 45, 0), S(1.5f), duration: F(300), speed: 2);
        CreateEffect(ef_beam, oth_center, "GachaE_03_01", V(0, -5, 0), scale: V(2, 8, 2), duration: F(300));
        Move(ef_beam, V(0, 9, 0), F(6));
        CreateParticle(par_trace, ef_beam, "Gacha/GachaP_05_01", isParent: true);
        yield return WaitFrame(6);

        // Hidden, not destroyed, because par_trace hangs on the beam.
        SetEffectColorA(ef_beam, 0);
        CreateEffect(ef_impact_0, oth_center, "GachaE_04_02", V(0, 4, 0), V(0, 0, 180), duration: F(300), startTime: F(10));
        CreateParticle(par_feather, ef_circle_0, "Gacha/GachaP_05_02", rotDeg: V(0, 0, -180), scale: S(2));
        CreateParticle(par_light, ef_circle_0, "Gacha/GachaP_05_03");
        CameraShake(0, 0.3f, F(15), F(1), NO_CURVE);
        yield return WaitFrame(25);

        CreateParticle(par_charge_0, ef_circle_0, "Gacha/GachaP_05_04", V(0, -0.5f, 0));
        RotateAdd(par_charge_0, V(0, 1080, 0), F(90), Up30);
        // Turns for 140 frames while the phase ends 135 from here, so it is not seen to stop.
        RotateAdd(ef_circle_0, V(0, 1440, 0), F(140), Up30);
        CreateParticle(par_charge_0 + 1, ef_circle_0, "Gacha/GachaP_05_05", V(0, -10.5f, 0), V(0, 0, 180));
        RotateAdd(par_charge_0 + 1, V(0, 1440, 0), F(120), Up30);
        yield return WaitFrame(60);

        CreateParticle(par_charge_0 + 2, ef_circle_0, "Gacha/GachaP_05_06", V(0, -0.5f, 0), V(90, 0, 0));
        RotateAdd(par_charge_0 + 2, V(0, 1440, 0), F(120));
        yield return WaitFrame(60);

        CreateEffect(ef_pillar, ef_circle_0, "GachaE_05_02", rotDeg: V(0, 0, 180), scale: V(1, 5, 1), duration: F(300));
        ScaleAbs(ef_pillar, V(15, 5, 15), F(15), Up30);
        CreateEffect(ef_blast, ef_circle_0, "E081_0005", V(0, -2, 0), V(0, 0, 180), duration: F(300), startTime: F(60), speed: 2);
        CameraMovePivotAndCamera(V(0, -10, 0), F(15), Up30);
        CameraShake(0, 0.3f, F(15), 0, NO_CURVE);
        yield return WaitFrame(10);
        FadeStart(white_clear, white, F(5));
        yield return WaitFrame(5);
        DeleteAllEffects();
        // Set only with the screen white, the same state a tap leaves, and the fourth phase fades
        // out of it.
        isAnswerDue = true;
    }

    /// <summary>The hostess is blown away, and there somebody stands.</summary>
    IEnumerator GachaProduction_4()
    {
        // A tap may have cut a phase off in the middle of its shaking; this sets the shake to
        // nothing.
        CameraShake(0, 0, 0, 0);
        CreateHostess("base-power-up", mix: 0.1f);
        CreateBackground();
        SetEffectColor(ef_bg, dark);
        CameraMovePivotAndCameraToRelativePos(oth_center, V(0, 0, 0));
        FadeStartFromCurrent(white_clear, F(5));
        CreateLight(oth_center, V(0, 4, -1), 10, white_clear, lifetime: 0);
        SetEffectColorA(ef_light, 0.8f, F(10));
        yield return WaitFrame(10);
        CreateEffect(ef_impact_0, oth_center, "GachaE_04_02", V(0, 5, -0.3f), scale: S(3), startTime: F(5));
        MoveToRelativePos(ef_impact_0, oth_center, V(0, -4, -0.3f), F(5));
        yield return WaitFrame(5);

        SetEffectColorA(ef_light, 0, F(5));
        foreach (var (k, x, size, speed) in new[] { (0, 0, 1.25f, 1), (1, 2, 1.25f, 0.5f), (2, -2, 1.5f, 0.7f) })
            CreateEffect(ef_smoke_0 + k, oth_center, "GachaE_06_01", V(x, -4, -0.2f), V(0, 0, 0.5f), V(size, size, size / 2), speed: speed);
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        PlaySkelAnime(oth_hostess, "base-damage1");
        Move(oth_hostess, V(1, 5, -10), F(20), Down40);
        yield return WaitFrame(55);
        DestroyObject(oth_hostess);

        yield return CreateSkelObjectWithLoadResource(oth_answer, Answer);
        SetPosition(oth_answer, V(0, -3.9f, 0));
        PlaySkelAnime(oth_answer, "base-idling", loop: true);
        // Present but transparent for 90 frames. BuCutin, started just below, takes about 87 to
        // send the portrait behind, so the figure appears just after.
        SetSkelColor(oth_answer, clear);
        DestroyObject(ef_bg);
        SetBgImage(null);
        SetBgColor(black, blue, blue, black);
        CreateParticle(par_space, oth_charge, "ch5001/voskar3_space", V(0, 0, 10));
        Begin(BuCutin());
        yield return WaitFrame(30);
        for (var k = 0; k < 3; k++)
            SetEffectAnimeSpeed(ef_smoke_0 + k, 5.25f);
        CreateEffect(ef_glow, oth_center, "E021_0003", V(0, -1.5f, 0.5f), scale: S(5), startColor: white_clear, speed: 0.5f, loop: true);
        // Scenery is drawn before figures, effects after them.
        ChangeEffectLayer(ef_glow, "Default");
        SetEffectColorA(ef_glow, 1, F(10));
        // Sets the depth: glow 50 below the figures here, portrait 10 below them in BuCutin, so
        // the order from the back is glow, portrait, figure.
        SetEffectSortingOrder(ef_glow, SortingOrderList.SKEL_CHARA - 50);
        yield return WaitFrame(60);
        SetSkelColor(oth_answer, white, F(10));
        yield return WaitFrame(30);
        StartSubCoroutine(RarityStar());
        yield return WaitFrame(120);
    }

    /// <summary>The portrait strikes from near, then steps behind the figure.</summary>
    IEnumerator BuCutin()
    {
        // Starts black and at four times its later size, so a dark outline rushes in first; the
        // colour comes 30 frames after.
        CreateBuObject(oth_bu, 0, V(0, -3, 0), scale: S(5), startColor: black);
        yield return WaitFrame(0);
        ScaleAbs(oth_bu, S(1.25f), F(10), Down50);
        yield return WaitFrame(30);
        SetEffectColor(oth_bu, white, F(5));
        ScaleAbs(oth_bu, S(1.2f));
        yield return WaitFrame(1);
        ScaleAbs(oth_bu, S(1.4f), F(2));
        yield return WaitFrame(1);
        ScaleAbs(oth_bu, S(1.25f), F(2));
        yield return WaitFrame(50);
        SetEffectColor(oth_bu, C(1, 1, 1, 0.5f), F(10));
        ScaleAbs(oth_bu, S(1.2f), F(10), Down50);
        yield return WaitFrame(5);
        SetEffectSortingOrder(oth_bu, SortingOrderList.SKEL_CHARA - 10);
    }

    /// <summary>
    /// Shows one step upwards: the bullet's animation jumps, to 10 frames for SILVER and 20 for
    /// GOLD, three belts burst and two effects fall past. Only GOLD is tinted yellow; the rest stay
    /// white.
    /// </summary>
    void ChangeBulletRarity(GachaRareType rare, Vector3 blast)
    {
        var color = rare == GachaRareType.GOLD ? yellow : white;
        SetEffectAnimeTime(ef_bullet, F(10 * (int)rare));
        SetPosition(oth_charge, V(0, 0, 0));
        for (var k = 0; k < 3; k++)
        {
            CreateTurningBelt(k, V(0.4f, 3, 0.4f), color);
            // Burst multiplies the scale just given: 0.4, 3, 0.4 becomes 4, 9, 4 for silver and 6,
            // 15, 6 for gold.
            Burst(ef_charge_0 + k, blast);
        }
        CreateParticle(par_charge_0 + 2, oth_charge, "Gacha/GachaP_04_05", rotDeg: V(90, 0, 0), duration: F(20), isParent: true);
        CreateLight(oth_charge, V(0, 0, -1), 6, C(0.3f, 0.3f, 0.3f), lifetime: F(10));
        SetEffectColorA(ef_light, 0, F(10));
        foreach (var (k, y, width) in new[] { (0, 5, 0.8f), (1, 3, 1.5f) })
        {
            CreateEffect(ef_impact_0 + k, oth_charge, "E013_0004", V(0, y, 0), V(0, 0, 180), V(width, 3, width), color, F(20), speed: 5);
            Move(ef_impact_0 + k, V(0, -20, 0), F(20));
        }
    }

    /// <summary>Rings that the bullet leaves behind, one after another.</summary>
    IEnumerator BulletImpactLoop(int count, int frames, float speed)
    {
        for (var i = 0; i < count; i++)
        {
            CreateEffect(ef_ring, ef_bullet, "E013_0004", V(0, 2, 0), V(0, 0, 180), S(0.5f), speed: 2);
            // One part of the ring is found by name and removed, so the name must match the
            // effect's own child.
            DestroySceneNode(GetFindChildObject(ef_ring, "E013_0004_b_2"));
            Move(ef_ring, V(0, speed, 0), F(15));
            ScaleAbs(ef_ring, S(1), F(10));
            // Whole-number division: 20 / 2 and 60 / 6 give 10 frames, 40 / 8 gives 5. A remainder
            // would be lost and shorten the run; with count 0 the loop is not entered and nothing
            // is divided.
            yield return WaitFrame(frames / count);
        }
    }

    IEnumerator RarityStar()
    {
        PutAnchor(oth_star_center, oth_answer, "oth_star_center");
        yield return WaitFrame(0);
        foreach (var (k, x, y, size) in new[] { (0, -140, -270, 0.6f), (1, 140, -270, 0.6f), (2, -75, -260, 0.75f), (3, 75, -260, 0.75f), (4, 0, -250, 1) })
            CreateUIEffect(ef_star_0 + k, "Gacha/GachaE_Star01", pos: V(x, y, 0), scale: S(size), loop: true);
    }

    /// <summary>
    /// Only places the anchor, once; whoever needs it to follow must call SetParent as well.
    /// </summary>
    void PutAnchor(ObjectListID anchor, ObjectListID at, string name, Vector3 pos = default)
    {
        CreateEmptyObject(anchor, name);
        MoveToRelativePos(anchor, at, pos);
    }

    void CreateHostess(string motion, float mix)
    {
        CreateSkelObject(oth_hostess, Hostess);
        SetPosition(oth_hostess, V(0, -3.9f, 0));
        PlaySkelAnime(oth_hostess, motion, loop: true, mixDuration: mix);
    }

    /// <summary>
    /// Has to be called again after DeleteAllEffects, as the fourth phase does.
    /// </summary>
    void CreateBackground()
    {
        CreateEffect(ef_bg, oth_center, "GachaE_BG_01", V(0, 0, 1), scale: V(1.1f, 1.35f, 1), loop: true, isBillboard: true);
        ChangeEffectBlendType(ef_bg, BlendType.BLEND);
        SetEffectSortingOrder(ef_bg, SortingOrderList.MAP_BG);
    }

    /// <summary>
    /// Shows one still picture, 10 frames into the effect, at speed 0. Greyscale takes out the
    /// effect's own hue so that color sets it.
    /// </summary>
    void CreateLight(ObjectListID at, Vector3 pos, float size, Color color, float lifetime)
    {
        CreateEffect(ef_light, at, "E021_0008_red", pos, scale: S(size), startColor: color, duration: lifetime, startTime: F(10), speed: 0, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_light);
    }

    void CreateBelt(ObjectListID id, ObjectListID at, Vector3 pos, Vector3 turn, Vector3 scale, Color color, float lifetime)
    {
        CreateEffect(id, at, "E015_0002", pos, turn, scale, color, lifetime, F(25), 0.1f, isParent: true);
        SetEffectGrayScale(id);
    }

    /// <summary>
    /// Needs the circle anchors of GachaProduction_1 and takes its tilt from them.
    /// </summary>
    void CreateTurningBelt(int number, Vector3 scale, Color color)
    {
        CreateEffect(ef_charge_0 + number, oth_circle_0 + number, "E015_0002", scale: scale, startColor: color, startTime: F(10), speed: 0, isParent: true);
        SetEffectGrayScale(ef_charge_0 + number);
    }

    /// <summary>
    /// Fades and grows over the same 15 frames but destroys nothing; the object stays, unseen,
    /// until its id is reused or the effects are cleared.
    /// </summary>
    void Burst(ObjectListID id, Vector3 scale)
    {
        SetEffectColorA(id, 0, F(15));
        ScaleMul(id, scale, F(15), Down30);
    }

    void Sweep(float turn, float startTime, float speed) =>
        CreateEffect(ef_sweep, oth_center, "E062_0005", V(0, 0, -7), V(0, 0, turn), S(0.5f), black, startTime: startTime, speed: speed);
}
