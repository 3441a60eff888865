/*
 * Plays an attack in which three wind effects line up beside the attacker and are then driven
 * across the field. Action runs as a coroutine whose waits set the time from one cue to the next.
 * It hands over to CallToFront for the line-up, sends the winds off and calls BlowOff for one
 * target after another. The winds are shared through ids counted up from ef_wind_0, so CallToFront
 * must have created them before Action moves, scales and fades them.
 */
namespace Productions;

/// <summary>The winds sit at the back, as always. She calls them to the front, they line up, and then they may.</summary>
public class ch6010_command1 : CommandProduction
{
    /// <summary>
    /// Serves as a count and as a range of ids: the winds take ef_wind_0 to ef_wind_0 + 2, and the
    /// next id is ef_sonic_wave_0, so a fourth wind would collide with it. The k - 1 in CallToFront
    /// also centres the row for three only.
    /// </summary>
    const int Winds = 3;

    readonly ObjectListID ef_wind_0 = EFFECT, ef_sonic_wave_0 = EFFECT + 3, ef_gust_0 = EFFECT + 10,
        par_beam_0 = PARTICLE, par_brake_0 = PARTICLE + 1, oth_charge_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 6001, 6003, 6008, 7011, 7012, 9007, 9009);

    protected override IEnumerator Action()
    {
        var load = Preload("E005_0005", "E013_0004", "E005_0015");
        PutAnchorOn(oth_charge_center, attacker, V(-0.2f, 0.6f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        yield return WaitFrame(12);

        yield return CallToFront();

        Move(attacker, V(-0.5f, 0, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack2", startTime: F(20));
        PlaySE(7011, pitch: 0.8f);
        PlaySE(7012, pitch: 0.8f);
        PlaySE(9007, pitch: 1.5f);
        CameraSetDistance(9.2f, F(8), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-2.1f, 0.5f, 0), F(8), Down30);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        CreateParticle(par_beam_0, oth_charge_center, $"ch6010/ch6010_1_sonic_wave_{elementName}", V(0, 0, 0.5f), isParent: true);
        CreateEffect(ef_sonic_wave_0, oth_charge_center, "E013_0004", V(0, 0, 0.5f), V(0, 50, 90), S(0.6f), speed: 3, isParent: true);
        Move(ef_sonic_wave_0, V(-3, 0, 0), F(20));
        for (var k = 0; k < Winds; k++)
        {
            Move(ef_wind_0 + k, V(-7, 0, 0), F(34), Up10);
            ScaleMul(ef_wind_0 + k, S(2), F(20));
            SetEffectColorA(ef_wind_0 + k, 0, F(34));
        }
        yield return WaitFrame(4);

        // The winds run towards negative X, so falling X strikes the targets in the order they are
        // passed, such as -1, -2, -3. OrderByDescending reads the positions before the first pass,
        // so the pushes in BlowOff can't change the order.
        foreach (var i in PresentTargets().OrderByDescending(i => GetToTargetRelativePos(attacker, target + i).X))
        {
            BlowOff(i);
            yield return WaitFrame(4);
        }
        EndEmission(par_beam_0);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(3));
        yield return WaitFrame(40);

        foreach (var i in PresentTargets())
        {
            EndEmission(par_brake_0 + i);
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        }
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>One after another hops over her, and takes its place in the row.</summary>
    IEnumerator CallToFront()
    {
        PlaySE(9009, 0.8f, 0.8f);
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(8));
        Move(attacker, V(0.5f, 0, 0), F(30), Down30);
        CameraMovePivotAndCamera(V(0.3f, 0, 0), F(30), Down30);
        for (var k = 0; k < Winds; k++)
        {
            var wind = ef_wind_0 + k;
            CreateEffect(wind, attacker, "E005_0005", V(2.4f, 0, 0.4f * (k - 1)), scale: V(0.25f, 0.16f, 0.25f), startColor: C(1, 1, 1, 0), speed: 2, loop: true);
            Dye(wind);
            SetEffectColorA(wind, 1, F(6));
        }
        yield return WaitFrame(8);

        // A hop starts every 11 frames but lasts 18, so neighbours overlap. The third starts at
        // frame 22 and lands at 40, within the 33 + 14 frames waited from here.
        for (var k = 0; k < Winds; k++)
        {
            PlaySE(27, 0.5f, 1.3f + 0.2f * k);
            PlaySE(6003, 0.3f, 1.4f + 0.2f * k);
            MoveToRelativePos(ef_wind_0 + k, attacker, V(-0.75f, 0, 0.45f * (k - 1)), F(18), isJump: true, jumpHeight: 1.3f);
            yield return WaitFrame(11);
        }
        yield return WaitFrame(14);
    }

    /// <summary>
    /// The effect ids depend on the target's index, because targets are struck 4 frames apart and
    /// their effects run side by side.
    /// </summary>
    void BlowOff(int index)
    {
        var struck = target + index;
        PlaySE(6001, 0.8f, 1 + 0.15f * index);
        BlowTarget(index);
        ShowDamage(index, 100);
        CreateEffect(At(ef_gust_0, index, 10), struck, "E005_0015", V(0, 0.6f, 0), scale: S(0.9f), speed: 1.5f);
        CreateParticle(par_brake_0 + index, struck, "common_brake_smoke", isParent: true);
        Move(struck, V(-0.45f, 0, 0), F(30), Down50);
    }
}
