/*
 * Plays a push attack in two halves: a breath drawn in at an anchor by the attacker's mouth, then
 * a roar sent out from that same anchor as a row of waves. Action runs the timeline and calls
 * WakeEverybody once, from inside the wave loop, to hit all the targets while later waves are
 * still being sent. Effects are parented to the anchor, so moving it moves them too.
 */
namespace Productions;

/// <summary>One deep breath, and a good morning that rolls over everybody.</summary>
public class ch3005_command1 : PushProduction
{
    /// <summary>
    /// ef_sonic_roar_0 is the first of 14 consecutive ids, EFFECT + 10 to EFFECT + 23; a new effect
    /// needs an id outside that range.
    /// </summary>
    readonly ObjectListID ef_charge_0 = EFFECT, ef_charge_1 = EFFECT + 1, ef_sonic_roar_0 = EFFECT + 10, oth_breath_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1001, 6001, 6004, 6008, 9004);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0005", "E022_0004", "E013_0004");
        PutAnchor(oth_breath_center, attacker, V(-0.3f, 0.8f, 0.6f));
        yield return WaitFrame(0);

        SetMapColor(gray, F(20), Down30);
        CameraMovePivotAndCamera(V(0, 0.5f, 0), F(20), Down30);
        CameraSetDistance(6, F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique20", speed: 2, mixDuration: 0.5f);
        yield return WaitFrame(10);

        // Loading began before the camera move, so its time is hidden behind the opening; no
        // effect is created before it is done.
        yield return load;

        // Three copies of one sound at different pitches make the breath fuller. The handles are
        // kept so all three can be faded when the roar starts.
        var breath = new[] { PlaySE(6004, pitch: 0.8f), PlaySE(6004), PlaySE(6004, pitch: 1.2f) };
        CreateEffect(ef_charge_0, oth_breath_center, "E022_0005", scale: S(0.5f), startColor: C(1, 1, 1, 0.7f), speed: 2, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_charge_0);
        SetEffectColorA(ef_charge_0, 0, F(45));
        CreateEffect(ef_charge_1, oth_breath_center, "E022_0004", startColor: C(1, 1, 1, 0.5f), speed: 0.75f, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_charge_1);
        yield return WaitFrame(50);

        CameraSetDistance(9, F(8), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-2, 0.3f, 0), F(8), Down30);
        CameraShake(0, 0.2f, F(60), F(1), ShakeLimitedDown);
        Move(oth_breath_center, V(-0.3f, -0.5f, 0), easingCurve: NO_CURVE);
        PlaySkelAnime(attacker, "attack-unique21", loop: true, speed: 2);
        PlaySE(6001, pitch: 0.8f);
        PlaySE(6008, 0.7f);
        foreach (var sound in breath)
            SetVolumeSEFade(sound, 0, F(30));
        // One wave every 4 frames, each moving for 20, so about five are under way together. The
        // last starts at frame 52 and the loop ends at 56; the wait of 24 after it lets that wave
        // finish before Close.
        for (var w = 0; w < 14; w++)
        {
            // Reached after 4 × 4 = 16 frames, when the first wave has used 16 of its 20 and is
            // near the end of its path.
            if (w == 4)
                WakeEverybody();
            CreateEffect(ef_sonic_roar_0 + w, oth_breath_center, "E013_0004", rotDeg: V(0, 0, 90), scale: S(0.2f), speed: 4, isBillboard: true, isParent: true);
            SetEffectZOffset(ef_sonic_roar_0 + w, 5);
            ScaleAbs(ef_sonic_roar_0 + w, V(1, 1.8f, 1), F(20), Down20);
            Move(ef_sonic_roar_0 + w, V(-5.5f, 0, 0), F(20), Up10);
            yield return WaitFrame(4);
        }

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(30));
        yield return WaitFrame(24);

        yield return Close();
    }

    /// <summary>
    /// Does not wait for anything: Skid is started as a sub coroutine, so the loop that calls this
    /// keeps its beat of one wave every 4 frames.
    /// </summary>
    void WakeEverybody()
    {
        PlaySE(6008, pitch: 0.7f);
        PlaySE(1001);
        CameraShake(0, 0.4f, F(40), F(1), ShakeLimitedDown);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        StartSubCoroutine(Skid());
    }
}
