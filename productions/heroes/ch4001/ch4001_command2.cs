/*
 * Plays a command in which three circles form around the attacker, spread out and vanish, close in
 * around the targets, and break into a flood that hits them four times. Action is the timeline;
 * DrawCircles makes the circles, FadeCircles changes their alpha, and SpreadWave makes the rings
 * of the flood. The circles and their core hang below dmy_magic_center, so scaling or moving that
 * one anchor carries them all. It belongs to the attacker at first, is set free while the circles
 * spread, and is then put among the targets.
 */
using Game.Framework;

namespace Productions;

/// <summary>A globe of signs closes around everybody, and the tide rises inside.</summary>
public class ch4001_command2 : CommandProduction
{
    /// <summary>
    /// ef_magic_term_circle_0 and dmy_magic_term_circle_rot_0 stand for one id for each entry of
    /// Tilts. A fourth circle would take EFFECT + 4, which is ef_magic_term_0.
    /// </summary>
    readonly ObjectListID ef_magic_light_0 = EFFECT, ef_magic_term_circle_0 = EFFECT + 1, ef_magic_term_0 = EFFECT + 4, ef_magic_term_1 = EFFECT + 5,
        ef_magic_core_0 = EFFECT + 6, ef_ball_light_0 = EFFECT + 10, ef_ball_shockwave_0 = EFFECT + 11, ef_ball_shockwave_1 = EFFECT + 12,
        ef_ball_core_0 = EFFECT + 13, ef_tide_0 = EFFECT + 14, par_magic_term_0 = PARTICLE, par_ball_0 = PARTICLE + 2,
        par_ball_blacksmoke_0 = PARTICLE + 3, par_landing_0 = PARTICLE + 4, dmy_center = OTHER, dmy_target_center = OTHER + 1,
        dmy_magic_center = OTHER + 2, dmy_magic_term_circle_rot_0 = OTHER + 3;

    static readonly Color deep = C(0.3f, 0.5f, 0.75f);

    /// <summary>How the three circles lie around their middle.</summary>
    static readonly Vector3[] Tilts = [V(91, 44, 0), V(-117, 0, -14), V(-30, -163, -98)];

    string element => ByElement("fire", "water", "tree", "light", "darkness", "");

    /// <summary>What comes out of nothing.</summary>
    static readonly Color unseen = C(1, 1, 1, 0);

    protected override void Preparation_Se() => LoadSE(3008, 4005, 6004, 6007, 7002, 7004, 7009, 7018, 7024);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0008", "E015_0002", "E015_0009", "E071_0007", "E013_0004", "E004_0003");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        // Placed on the attacker, so the circles go up with it when it rises by 0.5; RemoveParent
        // ends this before they are sent to the targets.
        PutAnchorOn(dmy_magic_center, attacker, V(0, 0.9f, 0));
        for (var i = 0; i < Tilts.Length; i++)
        {
            PutAnchorOn(dmy_magic_term_circle_rot_0 + i, dmy_magic_center, name: $"dmy_magic_term_circle_rot_{i}");
            RotateAbs(dmy_magic_term_circle_rot_0 + i, Tilts[i]);
        }
        // Everything made below this anchor starts without size, and DrawCircles then lets it all
        // grow at once by scaling the anchor to 1.
        ScaleAbs(dmy_magic_center, S(0));
        yield return WaitFrame(1);

        yield return load;

        PlaySE(7002);
        PlaySE(7004, pitch: 0.6f);
        PlaySE(7009, 0.6f, 0.9f);
        SetMapColor(gray, F(10));
        PlaySkelAnime(attacker, "attack5", speed: 0.5f, mixDuration: 0.2f);
        yield return WaitFrame(10);

        DrawCircles();
        yield return WaitFrame(1);

        // Five turns in 300 frames, the middle circle against the other two. The circles have
        // closed after about 120 frames, so they are still turning when they go.
        for (var i = 0; i < Tilts.Length; i++)
            RotateAdd(ef_magic_term_circle_0 + i, V(0, i == 1 ? -1800 : 1800, 0), F(300), Up20);
        MoveToRelativePos(attacker, dmy_center, V(0, 0.5f, 0), F(40), Down30);
        yield return WaitFrame(2);

        Approach(V(0, 0.7f, 0), 45, 5.88f, F(40), Down20);
        yield return WaitFrame(52);

        // The handle is kept so that this sound can be faded out when the flood breaks.
        var surge = PlaySE(7018, pitch: 0.9f);
        CameraShake(0, 0.04f, F(24), F(1), ShakeLimitedDown);
        // Draws in by a tenth for 2 frames before it grows fivefold, like a breath before the
        // burst.
        ScaleMul(dmy_magic_center, S(0.9f));
        // A copy of the circle on the ground, held at the same moment of its animation, which
        // grows a little and fades as if thrown off by it.
        CreateEffect(ef_magic_term_1, dmy_center, "E015_0009", rotDeg: V(30, 0, 0), startColor: C(1, 1, 1, 0.5f), startTime: F(61), speed: 0);
        ScaleMul(ef_magic_term_1, S(1.2f), F(24), Down30);
        SetEffectColorA(ef_magic_term_1, 0, F(24));
        SetEffectZOffset(ef_magic_term_1, 5);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, 0.2f), F(2), Up200);
        ScaleMul(dmy_magic_center, S(5), F(20), Down20);
        // The circles are gone after 12 frames, while the spreading takes 20. The anchor is moved
        // to the targets only after that, so the jump isn't seen.
        FadeCircles(0, 0, 12);
        RemoveParent(dmy_magic_center);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, -2), F(20), Down20);
        yield return WaitFrame(20);

        MoveToRelativePos(dmy_magic_center, dmy_target_center, V(0, 0.9f, 0));
        // Starts wide around the targets; the circles then come back to half alpha while the
        // anchor shrinks to nothing in 40 frames.
        ScaleAbs(dmy_magic_center, S(5));
        yield return WaitFrame(1);

        PlaySE(7024, pitch: 1.2f);
        PlaySE(6007, 0.3f, 1.5f);
        ScaleAbs(dmy_magic_center, S(0), F(40), Up75);
        FadeCircles(0.5f, 0.5f, 40);
        yield return WaitFrame(2);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0.5f, 0, 0), F(40), Down30);
        CameraMove(V(0, 0, 2), F(40), Up75);
        // With the 2 frames before it this makes 39, so the core flashes up one frame before the
        // circles have closed.
        yield return WaitFrame(37);

        SetVolumeSEFade(surge, 0, F(20));
        PlaySE(4005, pitch: 0.7f);
        PlaySE(3008);
        var storm = PlaySE(6004, pitch: 0.7f);
        CreateEffect(ef_ball_core_0, dmy_target_center, "E071_0007", V(0, 0.9f, 0), scale: S(0), startTime: F(12), speed: 0, isBillboard: true);
        ChangeEffectBlendType(ef_ball_core_0, BlendType.ADD);
        SetEffectZOffset(ef_ball_core_0, 5);
        // Grows from nothing to 8 in 3 frames, the same 3 that pass until the glare is full.
        ScaleAbs(ef_ball_core_0, S(8), F(3));
        yield return WaitFrame(1);

        FadeStart(noGlare, glare, F(2));
        yield return WaitFrame(2);

        // The glare is full here, and hides the camera's jump, the blow to the targets and the
        // start of the flood.
        CameraShake(0, 0.1f, F(120), F(1), NO_CURVE);
        CameraMove(V(0, 0, -3));
        BlowTargetAll();
        SetMapColor(deep, F(20));
        CreateEffect(ef_tide_0, dmy_target_center, "E004_0003", scale: S(0.4f), startColor: deep, loop: true);
        // One step below the characters in the drawing order, so the water doesn't cover them; the
        // lights get the same through a negative z offset.
        SetEffectSortingOrder(ef_tide_0, SortingOrderList.SKEL_CHARA - 1);
        ScaleAbs(ef_tide_0, S(2.4f), F(60), Down30);
        // All that shines lies behind those who stand in the flood: they can be seen.
        CreateEffect(ef_ball_light_0, dmy_target_center, "E021_0008", V(0, 0.9f, 0), scale: S(3), startColor: unseen, startTime: F(10), speed: 0,
            isBillboard: true);
        Dye(ef_ball_light_0);
        SetEffectZOffset(ef_ball_light_0, -5);
        // Kept so that the blinking can be stopped before the light is faded out.
        var blinking = Blink((ef_ball_light_0, 0.3f, 0.2f));
        // Two looping rings, the second begun at frame 40 of the animation, so that they spread by
        // turns.
        SpreadWave(ef_ball_shockwave_0, 0);
        SpreadWave(ef_ball_shockwave_1, 40);
        CreateParticle(par_ball_0, dmy_target_center, element == "" ? "" : $"ch4001/quillon3_ball_{element}");
        SetEffectZOffset(par_ball_0, -5);
        yield return WaitFrame(1);

        FadeStartFromCurrent(noGlare, F(12));
        SetEffectColorA(ef_ball_core_0, 0, F(12));
        // Three waves of 26 frames. In each the targets hop on the spot for 24, so they are down
        // again before the next. The pitch goes up from 0.9 to 1.1; the damage is shown as 20 each
        // time, and as 100 once after the loop.
        for (var wave = 0; wave < 3; wave++)
        {
            PlaySE(4005, 0.6f, 0.9f + 0.1f * wave);
            ShowDamageTargetAll(20);
            foreach (var i in PresentTargets())
                Move(target + i, V(0, 0, 0), F(24), isJump: true, jumpHeight: 0.4f);
            yield return WaitFrame(26);
        }

        SetVolumeSEFade(storm, 0, F(60));
        PlaySE(4005);
        PlaySE(6007, 0.3f, 0.7f);
        CreateParticle(par_ball_blacksmoke_0, dmy_target_center, "ch4001/quillon3_ball_blacksmoke");
        ShowDamageTargetAll(100);
        StopSubCoroutine(blinking);
        SetEffectColorA(ef_tide_0, 0, F(40));
        // The rings loop and the light stands still at speed 0, so none of them would end without
        // this fade.
        foreach (var part in new[] { ef_ball_light_0, ef_ball_shockwave_0, ef_ball_shockwave_1, ef_ball_core_0 })
            SetEffectColorA(part, 0, F(16));
        EndEmission(par_ball_0);
        CameraShake(0, 0.1f, F(60), F(1), ShakeLimitedDown);
        yield return WaitFrame(30);

        // Takes back the rise of 0.5 from the beginning; the wait of 24 frames below lets the
        // attacker reach the ground before the landing is played.
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0), F(24), Down10);
        SetEffectColorA(ef_magic_term_0, 0, F(24));
        SetEffectColorA(ef_magic_light_0, 0, F(24));
        EndEmission(par_magic_term_0);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "base-jump", startTime: F(42));
        CreateParticle(par_landing_0, dmy_center, "ch4001/quillon3_landing");
        yield return WaitFrame(10);

        yield return Finish();
    }

    /// <summary>Three circles around a light, and one on the ground.</summary>
    void DrawCircles()
    {
        // A child of the anchor like the circles, so it grows, travels and closes with them, and
        // needs only its alpha changed.
        CreateEffect(ef_magic_core_0, dmy_magic_center, "E071_0007", scale: S(3), startColor: unseen, startTime: F(20), speed: 0, isBillboard: true, isParent: true);
        Dye(ef_magic_core_0);
        SetEffectZOffset(ef_magic_core_0, -5);
        ChangeEffectBlendType(ef_magic_core_0, BlendType.ADD);
        SetEffectColorA(ef_magic_core_0, 0.2f, F(60));
        // Stays at the attacker's feet, as it lies on dmy_center and not on the moving anchor; it
        // is faded by itself near the end.
        CreateEffect(ef_magic_term_0, dmy_center, "E015_0009", rotDeg: V(30, 0, 0), scale: S(0), startColor: unseen, startTime: F(61), speed: 0);
        SetEffectColorA(ef_magic_term_0, 1, F(24));
        SetEffectZOffset(ef_magic_term_0, -5);
        ScaleAbs(ef_magic_term_0, S(1), F(24), Down30);
        CreateEffect(ef_magic_light_0, dmy_center, "E021_0008", V(0, 1, 0), scale: S(2), startColor: unseen, startTime: F(10), speed: 0, isBillboard: true);
        Dye(ef_magic_light_0);
        SetEffectZOffset(ef_magic_light_0, -5);
        SetEffectColorA(ef_magic_light_0, 0.5f, F(60));
        for (var i = 0; i < Tilts.Length; i++)
        {
            // Each circle hangs on an anchor already tilted by its entry in Tilts, so turning the
            // circle about its own y axis keeps it in its slanted plane.
            CreateEffect(ef_magic_term_circle_0 + i, dmy_magic_term_circle_rot_0 + i, "E015_0002", scale: V(1, 1.5f, 1), startTime: F(10), speed: 0,
                isParent: true);
            SetEffectZOffset(ef_magic_term_circle_0 + i, -5);
        }
        ScaleAbs(dmy_magic_center, S(1), F(60), Down50);
        CreateParticle(par_magic_term_0, dmy_center, element == "" ? "" : $"ch4001/quillon3_magic_term_{element}");
    }

    /// <summary>
    /// Changes only the alpha, of the core and of the circles apart; the size is left to the
    /// anchor. Action hides them with 0 in 12 frames and brings them back to 0.5 in 40.
    /// </summary>
    void FadeCircles(float core, float circles, int frames)
    {
        SetEffectColorA(ef_magic_core_0, core, F(frames));
        for (var i = 0; i < Tilts.Length; i++)
            SetEffectColorA(ef_magic_term_circle_0 + i, circles, F(frames));
    }

    /// <summary>
    /// A flat ring around the targets, with no height in its scale. It loops until Action fades it,
    /// and start shifts it within its animation.
    /// </summary>
    void SpreadWave(ObjectListID wave, int start)
    {
        CreateEffect(wave, dmy_target_center, "E013_0004", rotDeg: V(30, 0, 0), scale: V(1, 0, 1), startTime: F(start), speed: 4, loop: true);
        SetEffectZOffset(wave, -5);
    }
}
