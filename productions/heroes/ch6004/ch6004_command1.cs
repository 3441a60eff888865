/*
 * Plays a three-shot scene in which damage comes only after the last shot. Action fires along
 * FirstWay and SecondWay, each in a Ricochet sub-coroutine, so both keep bouncing while Action
 * goes on. The two share gunReflectionIndex, which keeps their effect ids apart. After the third
 * Shoot time is slowed and Hit runs for each bullet and present target; the time scale has to be
 * back at 1 before the scene closes.
 */
namespace Productions;

/// <summary>Two shots go everywhere but where they should. The third one has been waiting for them.</summary>
public class ch6004_command1 : CommandProduction
{
    /// <summary>
    /// Counts the hits on each target, not the shots: those come from the two ways and the extra
    /// Shoot after them.
    /// </summary>
    const int Bullets = 3;

    /// <summary>
    /// The two ways hold 16 + 13 = 29 bounces, so the reflections fill offsets 20 to 48 and stop
    /// just short of ef_gun_way_0 at 50.
    /// </summary>
    readonly ObjectListID ef_gun_flash_0 = EFFECT, ef_gun_line_0 = EFFECT + 5, ef_gun_hit_0 = EFFECT + 10, ef_gun_reflection_0 = EFFECT + 20,
        ef_gun_way_0 = EFFECT + 50, oth_target_center = OTHER + 1, oth_gun_effect = OTHER + 2, oth_camera_center = OTHER + 3;

    /// <summary>Where the first bullet shows on its way, around the middle between both sides, at what angle, and for how many frames.</summary>
    static readonly (float X, float Z, float Angle, int Frames)[] FirstWay =
    [
        (-2.4f, 1.5f, -120, 3), (-1.17f, 5, 160, 3), (2.6f, 1.76f, 60, 3), (-0.64f, -2.08f, -30, 3), (-1.9f, -1.55f, -110, 3), (-1.37f, 5, 140, 3),
        (2.6f, 1.96f, 70, 3), (-0.64f, -2.08f, -30, 3), (-2.4f, 1.5f, -110, 3), (-0.97f, 5, 180, 3), (2.6f, 1.86f, 60, 4), (-0.64f, -2.08f, -30, 4),
        (-1.9f, -1.35f, -150, 4), (2.6f, 1.76f, 60, 4), (-0.64f, -2.08f, -30, 4), (-1.9f, -1.15f, -125, 0),
    ];

    /// <summary>
    /// Starts 10 frames after FirstWay and lasts 41 frames against its 50, so the last bounces fall
    /// at frames 50 and 51, just before the third shot at 53. Longer ways would run into the slow
    /// motion.
    /// </summary>
    static readonly (float X, float Z, float Angle, int Frames)[] SecondWay =
    [
        (-2.08f, -0.21f, 160, 3), (2.06f, -1.27f, -60, 3), (-0.62f, 5, 45, 3), (-2.61f, 2.37f, 140, 3), (2.06f, -1.37f, -40, 3), (-0.32f, 5, 60, 3),
        (-2.08f, -0.21f, 160, 3), (2.06f, -1.07f, -80, 4), (0.32f, 5, 20, 4), (-2.61f, 2.37f, 140, 4), (2.06f, -1.27f, -60, 4), (-0.62f, 5, 45, 4),
        (-2.61f, 2.37f, 140, 0),
    ];

    /// <summary>
    /// As fields, both carry on from call to call. gunEffectIndex is 2 at the third shot, within
    /// the five ids between flash and line.
    /// </summary>
    int gunEffectIndex, gunReflectionIndex;

    protected override void Preparation_Se() => LoadSE(1031, 3025, 3026, 9061, 9071);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0001", "E011_0001", "E012_0004", "E011_0013");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorOn(oth_gun_effect, attacker, V(-0.7f, 0.4f, 0.5f));
        yield return WaitFrame(0);

        // Measured only once the target anchor is in place. The camera looks at this midpoint and
        // the bounces are offsets from an anchor put there, so they stay centred in view.
        var halfway = GetToTargetRelativePos(attacker, oth_target_center) / 2;
        PutAnchor(oth_camera_center, attacker, halfway);
        yield return load;

        SetMapColor(gray, F(24));
        CameraMovePivotAndCameraToRelativePos(attacker, halfway + V(0, 0.5f, 0), F(24), Down30);
        CameraSetRotatePivot(V(55, 0, 0), F(24), Down30);
        CameraSetDistance(7.5f, F(24), Down30);
        PlaySE(9071, 0.3f);
        PlaySkelAnime(attacker, "attack2", speed: 0.5f, mixDuration: F(10));
        yield return WaitFrame(40);

        foreach (var way in new[] { FirstWay, SecondWay })
        {
            PlaySE(3026);
            // The slow draw has run 40 frames at half speed, about 20 of the animation, so
            // starting at 18 goes on from there into the shot.
            PlaySkelAnime(attacker, "attack2", startTime: F(18), speed: 2);
            Shoot();
            yield return WaitFrame(2);

            StartSubCoroutine(Ricochet(way));
            yield return WaitFrame(8);
        }

        Move(attacker, V(0.5f, 0, 0), F(15), isJump: true, jumpHeight: 0.5f);
        PlaySkelAnime(attacker, "base-jump", startTime: F(15), mixDuration: F(10));
        yield return WaitFrame(15);

        Move(attacker, V(0.25f, 0, 0), F(18), Down30);
        PlaySkelAnime(attacker, "attack3", mixDuration: F(10));
        yield return WaitFrame(20);

        PlaySE(3025);
        PlaySkelAnime(attacker, "attack3", startTime: F(20), speed: 2);
        Shoot();
        yield return WaitFrame(3);

        SetTimeScale(0.3f);
        for (var bullet = 0; bullet < Bullets; bullet++)
        {
            CameraShake(0, 0.05f, F(5), F(1), NO_CURVE);
            PlaySE(1031);
            foreach (var i in PresentTargets())
                Hit(i, bullet);
            // Unscaled, or at time scale 0.3 these 14 frames would stretch to about 47.
            yield return WaitFrame(14, unscale: true);
        }
        yield return WaitFrame(24, unscale: true);

        SetTimeScale(1);
        yield return WaitFrame(20);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), isDefaultPos: true, isJump: true, jumpHeight: 1);
        yield return Finish();
    }

    void Shoot()
    {
        CameraShake(0, 0.1f, F(5), F(1), NO_CURVE);
        CreateEffect(ef_gun_flash_0 + gunEffectIndex, oth_gun_effect, "E013_0001", rotDeg: V(0, 70, 0), scale: S(0.5f), speed: 5, isBillboard: true,
            isParent: true);
        CreateEffect(ef_gun_line_0 + gunEffectIndex, oth_gun_effect, "E011_0001", scale: V(0.4f, 0.7f, 0.1f), speed: 5, isBillboard: true,
            isParent: true);
        gunEffectIndex++;
    }

    IEnumerator Ricochet((float X, float Z, float Angle, int Frames)[] way)
    {
        foreach (var (x, z, angle, frames) in way)
        {
            var ef_gun_reflection = ef_gun_reflection_0 + gunReflectionIndex;
            CameraShake(0, 0.05f, F(2), F(1), NO_CURVE);
            // The counter runs across both ways, so one bounce in four sounds: 8 of the 29.
            if (gunReflectionIndex++ % 4 == 0)
                PlaySE(9061, pitch: 1.5f + Between(-0.1f, 0.1f));
            CreateEffect(ef_gun_reflection, oth_camera_center, "E011_0001", V(x, 0, z), V(0, 0, angle), V(0.75f, 0.5f, 0.1f), speed: 6, isBillboard: true);
            yield return WaitFrame(frames);
        }
    }

    /// <summary>Each comes from where nobody has looked, and from another side for everybody.</summary>
    void Hit(int index, int bullet)
    {
        var (ef_hit, ef_way) = (At(ef_gun_hit_0, index, 10), At(ef_gun_way_0, index, 10));
        // Neighbours differ by 70 degrees and bullets by 60: target 1 is hit at 105, 165 and 225.
        var angle = 35 + 70 * index + 60 * bullet;
        CreateEffect(ef_way, target + index, "E011_0013", V(0, 0.5f, 0), V(0, 0, angle), V(0.45f, 0.2f, 1), startTime: F(6), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_way, 5);
        CreateEffect(ef_hit, target + index, "E012_0004", V(0, 0.5f, 0.2f), V(0, 0, angle), S(0.4f + 0.2f * bullet), GetAnalogousColor(elementColor, -1),
            speed: 1.5f, isBillboard: true);
        SetEffectGrayScale(ef_hit);
        SetEffectZOffset(ef_hit, 5);
        BlowTarget(index);
        // The first two hits pass 30 and the last 100, while the hit effect grows from 0.4 to 0.8.
        ShowDamage(index, bullet < Bullets - 1 ? 30 : 100);
    }
}
