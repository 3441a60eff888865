/*
 * Runs a command from the field to a stage and back: the attacker whirls a harpoon and throws it
 * out of the picture, and after a fade it comes in on the targets and hauls at them. Action is the
 * one timeline and calls the stage steps in between, from LeaveField to LeapBack. WhirlHarpoon
 * runs beside it unawaited and has to fit its waits, while HaulIn is awaited so that the targets
 * are back in place before LeapBack.
 */
namespace Productions;

/// <summary>A harpoon out of the dark, and the line on it grows taut.</summary>
public class ch4005_command2 : StageProduction
{
    /// <summary>
    /// Hits take EFFECT + 10 plus the target's index and the rope has EFFECT + 60, so indexes up to
    /// 49 stay clear of it.
    /// </summary>
    readonly ObjectListID ef_impact_0 = EFFECT + 1, ef_impact_1 = EFFECT + 2, ef_catch_0 = EFFECT + 4, ef_harpoon_0 = EFFECT + 6,
        ef_hit_0 = EFFECT + 10, ef_rope_0 = EFFECT + 60, par_chage_0 = PARTICLE, par_bullet_0 = PARTICLE + 1, par_bullet_1 = PARTICLE + 2;

    protected override void Preparation_Se() => LoadSE(27, 28, 30, 1001, 3006, 3014, 3015, 6006, 6008, 6013, 7004, 7026);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0005", "E051_0024", "E041_0003", "E013_0004", "E012_0009", "E021_0008", "E051_0011", "E092_0003");
        PutStage();
        yield return WaitFrame(0);

        yield return load;

        yield return LeaveField();

        LeapOntoStage();
        PlaySkelAnime(attacker, "base-jump", startTime: F(33), speed: 0.7f);
        yield return WaitFrame(20);

        SkidToHalt();
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique30", loop: true, mixDuration: F(10));
        PlaySERepeat(6006, 12, F(6), 0.5f);
        // Nobody waits for the whirl, so its length counts: five turns of 11 frames end at 55,
        // just before the jump to F(19) below at 30 + 26 = 56. A sixth turn would set the
        // animation back to 0 in the middle of the catch.
        StartSubCoroutine(WhirlHarpoon());
        PlaySE(7026, pitch: 1.25f);
        CreateParticle(par_chage_0, attacker, $"ch4005/ch4005_2_charge_{elementName}");
        SetFollowBone(par_chage_0, attacker, "weapon-front-rotate");
        yield return WaitFrame(30);

        PlaySE(6013);
        PlaySE(3014, pitch: 0.75f);
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        CameraSetDistance(7, F(26), Down30);
        OpenRing(ef_impact_0, V(0.2f, 0.4f, 0), 0.7f);
        yield return WaitFrame(26);

        SetSkelPlayTime(attacker, F(19));
        SetSkelPlaySpeed(attacker, 0.7f);
        PlaySE(1001);
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        CameraMovePivotAndCamera(V(0, 0.25f, 0), F(3), Up30);
        CameraSetDistance(3, F(3), Up30);
        OpenRing(ef_impact_1, V(0.32f, 0.5f, 0), 0.3f);
        CreateEffect(ef_catch_0, attacker, "E012_0009", V(0.27f, 0.5f, 0), scale: S(0.2f), startTime: F(10), speed: 1.5f, isBillboard: true);
        yield return WaitFrame(30);

        PlaySE(3006);
        SetSkelPlaySpeed(attacker, 1);
        CameraShake(0, 0.5f, F(10), F(1), ShakeLimitedDown);
        CreateParticle(par_bullet_0, attacker, $"ch4005/ch4005_2_bullet_{elementName}", V(-1, 0.6f, 0));
        // The camera pivot below gets the same offset, time and easing, so that it keeps pace with
        // the harpoon; change both or neither.
        Move(par_bullet_0, V(-10, 0, 0), F(15), Up50);
        ScaleAbs(par_bullet_0, S(2), F(5));
        ThrowHarpoon(par_bullet_0, 0.45f);
        CameraMovePivotAndCamera(V(-10, 0, 0), F(15), Up50);
        CameraSetDistance(5, F(8), Down30);
        yield return WaitFrame(13);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        // The ten frames of the fade are over by now, so the change of scene happens behind the
        // curtain.
        LeaveStage();
        yield return WaitFrame(0);

        // It waits 10 to one side of the targets' centre, and the later move of -20 carries it
        // through to 10 on the other. The damage comes three frames into that flight, not at its
        // end.
        CreateParticle(par_bullet_1, oth_target_center, $"ch4005/ch4005_2_bullet_{elementName}", V(10, 0.5f, 0), scale: S(3));
        ThrowHarpoon(par_bullet_1, 0.6f);
        yield return WaitFrame(0);

        yield return AnnounceShot();
        PlaySE(6013);
        PlaySE(3015);
        yield return WaitFrame(17);

        Move(par_bullet_1, V(-20, 0, 0), F(10));
        yield return WaitFrame(3);

        BlowTargetAll();
        SetSkelColorTargetAll(gray);
        PlaySE(6008, pitch: 1.5f);
        FadeFlash(glare with { A = 0.6f }, F(1), F(1), F(8));
        ShowDamageTargetAll(100);
        CameraShake(0, 1, F(60), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_light_0, 0, F(10));
        foreach (var i in PresentTargets())
            CreateEffect(ef_hit_0 + i, target + i, "E012_0009", V(0, 0.5f, 0), scale: S(0.8f), isBillboard: true);
        yield return WaitFrame(20);

        yield return StartSubCoroutine(HaulIn());

        yield return LeapBack(2);
    }

    /// <summary>
    /// Both throws use the id ef_harpoon_0, the second after LeaveStage. The harpoon is a child of
    /// flight, so moving flight is enough to make it fly.
    /// </summary>
    void ThrowHarpoon(ObjectListID flight, float scale)
    {
        CreateEffect(ef_harpoon_0, flight, "E092_0003", V(0.45f, 0, 0), V(0, 0, -90), S(scale), isParent: true);
        SetEffectSortingOrder(ef_harpoon_0, 1);
    }

    /// <summary>
    /// Two pulls of 0.25 drag each target 0.5 along, with 8 frames of movement and 12 of rest in
    /// every round. The last move, with isDefaultPos and no offset, takes that back. The rope loops
    /// and doesn't end by itself, hence the fade.
    /// </summary>
    IEnumerator HaulIn()
    {
        CreateEffect(ef_rope_0, oth_target_center, "E051_0011", V(-1.4f, 0.4f, 0), V(0, 0, 90), loop: true);
        SetEffectSortingOrder(ef_rope_0, 1);
        for (var pull = 0; pull < 2; pull++)
        {
            PlaySE(1001, 0.6f, 1.4f);
            CameraShake(0.1f, 0, F(10), F(1), ShakeLimitedDown);
            foreach (var i in PresentTargets())
                Move(target + i, V(0.25f, 0, 0), F(8), Down50);
            yield return WaitFrame(20);
        }
        SetEffectColorA(ef_rope_0, 0, F(10));
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(15), UpToDown, isDefaultPos: true);
        yield return WaitFrame(15);
    }

    /// <summary>
    /// Setting the play time back every 11 frames repeats just the opening of the animation, so
    /// that the part from F(19) on is kept for the catch.
    /// </summary>
    IEnumerator WhirlHarpoon()
    {
        for (var turn = 0; turn < 5; turn++)
        {
            yield return WaitFrame(11);
            SetSkelPlayTime(attacker, 0);
        }
    }

    void OpenRing(ObjectListID ring, Vector3 pos, float scale)
    {
        CreateEffect(ring, attacker, "E013_0004", pos, V(-90, 0, 0), S(0.01f), speed: 5, isBillboard: true);
        ScaleAbs(ring, S(scale), F(5));
    }
}
