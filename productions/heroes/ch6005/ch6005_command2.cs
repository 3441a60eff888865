/*
 * Plays an attack in three scenes: a shot from the ground, a flight above the clouds, and a rain
 * of arrows with a storm among the targets. Action drives them in order and hides each change of
 * scene behind a fade. PierceClouds builds the arrow group under arrowParent through
 * CreateArrowGroup, and Action then takes that parent back to the first world and spreads the
 * arrows out overhead. ArrowRain starts one DropArrow after another, and Storm follows once they
 * are down. The scenes share the effect slots and arrowParent, so the group must exist before the
 * rain and stay until the storm removes it.
 */
namespace Productions;

/// <summary>Night falls, one arrow goes up, and twenty stars come down.</summary>
public class ch6005_command2 : Archer
{
    /// <summary>
    /// Both counts fill their slots exactly: arrows take EFFECT + 10 to 29, right before the winds
    /// at 30, and stars 50 to 54, right before the lines at 55. One more of either would land in
    /// the neighbouring run.
    /// </summary>
    const int Arrows = 20, Stars = 5;

    static readonly Color Night = C(0.28f, 0.32f, 0.6f);

    readonly ObjectListID ef_arrow_up_0 = EFFECT, ef_arrow_up_1 = EFFECT + 1, ef_arrow_trace_0 = EFFECT + 2, ef_impact_0 = EFFECT + 3, ef_impact_1 = EFFECT + 4,
        ef_impact_2 = EFFECT + 5, ef_tornado_0 = EFFECT + 6, ef_tornado_1 = EFFECT + 7, ef_arrow_0 = EFFECT + 10, ef_arrowWind_0 = EFFECT + 30,
        ef_star_0 = EFFECT + 50, ef_line_0 = EFFECT + 55,
        ef_drop_arrow_trace_0 = EFFECT + 60, ef_drop_impact_0 = EFFECT + 80, particleCloud = PARTICLE, particleCloud2 = PARTICLE + 1, arrowParent = OTHER,
        oth_target_center = OTHER + 1, otherTmp = OTHER + 49;

    protected override void Preparation_Se() => LoadSE(1009, 2005, 2014, 2021, 6002, 6003, 6004, 6005, 6008, 7013, 7015, 7036, 7042);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E051_0003", "E013_0003", "E013_0004", "E013_0006", "E011_0006", "E005_0001", "E005_0003", "E005_0004", "E021_0008",
            "E061_0002", "E002_0001");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 1, 0), 20, 6, F(15), Down10);
        SetMapColor(Night, F(40));
        PlaySkelAnime(attacker, "attack-unique30", speed: 2);
        yield return WaitFrame(15);

        yield return load;

        CameraMove(V(0, 0, 0.5f), F(50));
        PlaySE(2014, 0.3f, 1.5f);
        ObjectMoveShake(attacker, V(0.02f, 0, 0), F(50));
        SetSkelPlaySpeed(attacker, 0.6f);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique31");
        CreateEmptyObject(otherTmp, "arrowLocator", 1);
        MoveToRelativePos(otherTmp, attacker, V(-0.215f, 0.94f, 0));
        RotateAbs(otherTmp, V(0, 0, -54));
        yield return WaitFrame(0);

        PlaySE(2005, pitch: 2);
        PlaySE(6005, pitch: 2);
        LooseStreak(ef_arrow_up_0, otherTmp, isParent: true);
        Move(ef_arrow_up_0, V(-10, 0, 0), F(10), Down20);
        CreateEffect(ef_impact_0, otherTmp, "E013_0003", V(-1, 0, 0), V(0, 0, -90), S(0.5f), GetAnalogousColor(elementColor, -2), speed: 3, isParent: true);
        SetEffectZOffset(ef_impact_0, 5);
        yield return WaitFrame(5);

        CameraMovePivotAndCamera(V(-6.84f, 10, 0), F(10), Up30);
        // The wait matches the 8 frames of this fade, because PierceClouds changes world,
        // background and camera at once and that must not be seen.
        FadeStart(clear, curtain, F(8));
        yield return WaitFrame(8);

        yield return PierceClouds();

        // PierceClouds has ended in full glare. Under it the group changes worlds, the camera is
        // reset and the arrows are placed, all before the glare fades further down.
        ToOriginalWorld(arrowParent);
        CameraMoveReset();
        CameraRotateReset();
        MoveToRelativePos(arrowParent, oth_target_center, V(0, 30, 0));
        yield return WaitFrame(0);

        // FindStruck gives the even arrows to the present targets in order: with three targets,
        // arrows 0, 2 and 4 hang 30 above them. Arrow 6 would need a fourth, gets null and joins
        // the spiral with the odd ones.
        for (var i = 0; i < Arrows; i++)
            if (FindStruck(i) is { } struck)
                MoveToRelativePos(ef_arrow_0 + i, struck, V(0, 30, 0));
            else
                MoveToRelativePos(ef_arrow_0 + i, arrowParent, PlaceInSpiral(i, V(0, 0, 0.4f)));
        SetMapColor(Night);

        CameraSetRotatePivot(V(35, 0, 0));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.5f, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(10));
        yield return WaitFrame(10);

        CameraShake(0, 0.15f, F(50), F(2));
        StartSubCoroutine(ArrowRain());
        // The rain needs less than this: the last of 20 arrows starts at frame 38, lands at 43,
        // and its puff has faded by 53. A shorter wait or more arrows could let Storm destroy the
        // group while arrows still fall.
        yield return WaitFrame(60);

        yield return Storm();

        // Storm leaves the targets 10 units up in the air, so this has to come after it.
        yield return DropTargets(ef_drop_impact_0);
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>Above the clouds the arrow becomes many, and they turn around.</summary>
    IEnumerator PierceClouds()
    {
        // The curtain is closed on entry. On return the screen is in full glare, and arrowParent
        // with its arrows still belongs to this other world; Action relies on both.
        ToDifferentDimension();
        SetBgColor(C(0.02f, 0.02f, 0.08f), C(0.02f, 0.02f, 0.08f), C(0.1f, 0.14f, 0.36f), C(0.1f, 0.14f, 0.36f));
        CameraMoveReset();
        CameraRotateReset();
        yield return WaitFrame(0);

        CameraSetRotatePivot(V(-80, 0, 0));
        CameraSetDistance(12.38f);
        CreateParticle(particleCloud, attacker, "ch6005/archer3_Cloud", V(0, 15, 0), V(-90, 0, 0));
        yield return WaitFrame(2);

        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(10);

        PlaySE(6008, pitch: 1.5f);
        CreateEffect(ef_arrow_up_1, attacker, "E051_0003", V(0, -11, 0), V(0, 0, -90), V(1, 1.5f, 1.5f));
        CreateEffect(ef_arrow_trace_0, attacker, "E011_0005", V(0, -10, 0), V(0, 0, -90), V(0.3f, 1, 1), elementColor, F(40), F(20), 0);
        SetEffectZOffset(ef_arrow_trace_0, 5);
        ScaleAbs(ef_arrow_trace_0, V(15, 0.01f, 0.01f), F(50), Down30);
        SetEffectColorA(ef_arrow_trace_0, 0, F(40));
        // Arrow and trace get the same distance, time and easing, so the one unit between them
        // stays. The arrow starts at -11 and passes the cloud at 15 on its way.
        Move(ef_arrow_up_1, V(0, 50, 0), F(30), Down30);
        Move(ef_arrow_trace_0, V(0, 50, 0), F(30), Down30);
        yield return WaitFrame(10);

        SetVolumeSEFade(PlaySE(6008, pitch: 1.2f), 0, F(50));
        CreateParticle(particleCloud2, attacker, "ch6005/archer3_Cloud2", V(0, 15, 0), V(-90, 0, 0));
        CreateEffect(ef_impact_1, attacker, "E013_0006", V(0, 14, 0), scale: S(2.2f));
        yield return WaitFrame(18);

        PlaySE(7015, 0.5f, 0.77f);
        PlaySE(7015, 0.5f, 1.22f);
        CreateEffect(ef_impact_2, attacker, "E011_0006", V(0, 15, -0.86f), scale: S(0.7f));
        yield return WaitFrame(5);

        // The group's parent waits far above the cloud at 15. It has to be there before
        // CreateArrowGroup, which hangs everything on it.
        PutAnchor(arrowParent, attacker, V(0, 50, -1.52f));
        yield return WaitFrame(0);

        CreateArrowGroup();
        yield return WaitFrame(0);

        SetVolumeSEFade(PlaySE(7042, 0.5f, 0.8f), 1, F(30));
        // The group dives from 50 to -5, through the cloud and past the attacker's height. The
        // dive lasts 40 frames but the wait only 36, so its end falls into the rising glare.
        Move(arrowParent, V(0, -55, 0), F(40), Up10);
        yield return WaitFrame(36);

        PlaySE(7036, pitch: 1.5f);
        PlaySE(7013, 0.7f, 0.7f);
        PlaySE(6008, pitch: 1.3f);
        FadeStart(noGlare, glare, F(8));
        yield return WaitFrame(8);
    }

    /// <summary>Four arrows to a ring, each ring wider and further turned.</summary>
    static Vector3 PlaceInSpiral(int i, Vector3 offset)
    {
        // Arrow 5 is the second of the second ring: 1 * 90 + 1 * 60 + 10 = 160 degrees. Since a
        // ring repeats every 90 degrees, the fourth ring, turned by 180, lines up with the first.
        var angle = float.DegreesToRadians(i % 4 * 90 + i / 4 * 60 + 10);
        // The ring number multiplies height as well as radius, and offset.X is ignored. With an
        // offset of (0, 2, 0.5), arrow 5 lands at about (0.34, 4, -0.94). An offset with Y = 0
        // keeps all rings level, as Action needs for the rain.
        return (i / 4 + 1) * V(offset.Z * MathF.Sin(angle), offset.Y, offset.Z * MathF.Cos(angle));
    }

    /// <summary>Every second star has somebody under it, as long as there is anybody.</summary>
    ObjectListID? FindStruck(int arrow) => arrow % 2 == 0 && PresentTargets().Skip(arrow / 2).Take(1).ToArray() is [var index] ? target + index : null;

    /// <summary>
    /// Needs arrowParent in place. Arrows and lines hang on it and each wind hangs on its arrow, so
    /// moving the one parent moves the whole group.
    /// </summary>
    void CreateArrowGroup()
    {
        for (var i = 0; i < Arrows; i++)
        {
            CreateEffect(ef_arrow_0 + i, arrowParent, "E051_0003", rotDeg: V(0, 0, 90), scale: S(0.6f), loop: true, isParent: true);
            CreateEffect(ef_arrowWind_0 + i, ef_arrow_0 + i, "E005_0003", V(-0.75f, 0, 0), V(0, 0, -90), V(0.08f, 0.08f, 0.2f),
                GetAnalogousColor(elementColor, -1), startTime: F(25), speed: 0.1f, isParent: true);
            SetEffectGrayScale(ef_arrowWind_0 + i);
            Move(ef_arrow_0 + i, PlaceInSpiral(i, V(0, 2, 0.5f)));
        }
        for (var n = 0; n < 5; n++)
        {
            // Each line starts 15 frames further into its loop than the one before, so the five do
            // not flicker in step.
            CreateEffect(ef_line_0 + n, arrowParent, "E061_0002", rotDeg: V(0, 15 * n, 90), scale: V(0.01f, 1, 1), duration: F(120), startTime: F(15 * n),
                loop: true, isParent: true);
            SetEffectZOffset(ef_line_0 + n, 5);
            SetEffectGrayScale(ef_line_0 + n);
            ScaleAbs(ef_line_0 + n, S(1), F(40), Up30);
        }
    }

    IEnumerator ArrowRain()
    {
        for (var i = 0; i < Arrows; i++)
        {
            StartSubCoroutine(DropArrow(i));
            yield return WaitFrame(2);
        }
    }

    /// <summary>
    /// Several of these run at once, as a new one starts every 2 frames and each takes 5 to land.
    /// Trace, arrow and wind are therefore numbered by index.
    /// </summary>
    IEnumerator DropArrow(int index)
    {
        LooseStreak(ef_drop_arrow_trace_0 + index, ef_arrow_0 + index, V(-1, 0, 0), frames: 8, isBillboard: false, isParent: true);
        // The fall of 30 equals the height at which Action hung the arrows, so they end level with
        // their marks. Change both together.
        Move(ef_arrow_0 + index, V(0, -30, 0), F(5));
        yield return WaitFrame(5);

        PlaySE(2021, 0.3f, Between(1.2f, 1.8f));
        // The target is looked up again rather than remembered. It is the one the arrow was hung
        // over only as long as PresentTargets gives the same list as then.
        if (FindStruck(index) is { } struck)
        {
            BlowTarget(struck - target);
            ShowDamage(struck - target, 20);
        }
        // The puff takes over the slot of the arrow's wind, which is why that is destroyed first.
        // Five star slots go round: arrow 7 uses slot 2, which arrow 2 used 10 frames earlier.
        var (puff, star) = (ef_arrowWind_0 + index, ef_star_0 + index % Stars);
        DestroyObject(puff);
        CreateEffect(puff, ef_arrow_0 + index, "E021_0008", rotDeg: V(-90, 0, 0), scale: S(0.3f), startColor: GetAnalogousColor(elementColor, -2),
            startTime: F(15), speed: 0.05f);
        SetEffectGrayScale(puff);
        SetEffectZOffset(puff, 5);
        SetEffectColorA(puff, 0, F(10));
        CreateEffect(star, ef_arrow_0 + index, "E002_0001", scale: S(0.4f), speed: 2, isBillboard: true);
        Dye(star);
    }

    /// <summary>A wind rises where the arrows stand, and takes everybody with it.</summary>
    IEnumerator Storm()
    {
        PlaySE(6002);
        var wind = PlaySE(6003, pitch: 1.5f);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        CreateEffect(ef_tornado_0, oth_target_center, "E005_0001", scale: S(0.7f), startColor: elementColor.WithAlpha(0.5f));
        SetEffectGrayScale(ef_tornado_0);
        SetEffectZOffset(ef_tornado_0, 5);
        yield return WaitFrame(15);

        SetVolumeSEFade(wind, 0, F(70));
        yield return WaitFrame(25);

        // The shake runs for 120 frames, but only 50 are left in this method, so it carries on
        // into the fall of the targets.
        CameraShake(0, 0.4f, F(120), F(2), ShakeLimitedDown);
        PlaySE(6004, pitch: 0.8f);
        PlaySE(6004, pitch: 1.5f);
        CreateEffect(ef_tornado_1, oth_target_center, "E005_0004", scale: V(0.2f, 0.8f, 0.2f), startColor: elementColor.WithAlpha(0.7f), speed: 2);
        SetEffectGrayScale(ef_tornado_1);
        SetEffectZOffset(ef_tornado_1, 5);
        ScaleAbs(ef_tornado_1, V(1.2f, 0.8f, 1.2f), F(30));
        ShowDamageTargetAll(30);
        PlaySkelAnime(attacker, "base-power-up", mixDuration: F(10));
        // The rise takes 32 frames and the wait below 35, so everybody has reached the top before
        // the tornadoes fade.
        foreach (var i in PresentTargets())
            Move(target + i, V(0, 10, 0), F(32), Up100);
        DestroyObject(arrowParent);
        yield return WaitFrame(35);

        SetEffectColorA(ef_tornado_0, 0, F(15));
        SetEffectColorA(ef_tornado_1, 0, F(15));
        yield return WaitFrame(15);
    }
}
