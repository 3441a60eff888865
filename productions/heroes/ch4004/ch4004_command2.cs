/*
 * Plays an attack in which a huge pale copy of the attacker appears behind the targets and a beam
 * comes down on them. Action sets two anchors, one for the feathers around the attacker and one
 * for everything at the targets, then calls CallMother and waits while the copy fades in. The beam
 * falls first, and the hit with its 100 follows 30 frames later. Copy and magic circle fade out
 * together before Finish.
 */
namespace Productions;

/// <summary>Her mother is always there, up above, and very large.</summary>
public class ch4004_command2 : CommandProduction
{
    readonly ObjectListID ef_magic_circle_0 = EFFECT, ef_laser_0 = EFFECT + 2, par_feather_0 = PARTICLE, par_element_0 = PARTICLE + 1,
        oth_magic_circle_rot = OTHER, oth_target_center = OTHER + 1, oth_mother = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(3008, 4005, 7001, 7004, 7017);

    protected override IEnumerator Action()
    {
        var load = Preload("E015_0007", "E014_0007");
        PutAnchor(oth_magic_circle_rot, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(10);

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateParticle(par_feather_0, oth_magic_circle_rot, "ch4004/ch4004_2_feather", isParent: true);
        // One full turn in 180 frames, more than the 160 left until Finish, so the feathers never
        // come to rest in view.
        RotateAdd(par_feather_0, V(0, 360, 0), F(180));
        yield return WaitFrame(26);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 1.5f, 0), F(30), Down30);
        CameraSetDistance(9.5f, F(30), Down30);
        CallMother();
        yield return WaitFrame(30);

        PlaySE(7017);
        CreateEffect(ef_laser_0, oth_target_center, "E014_0007", V(0, 6, 0), V(0, 0, -90), V(0.21f, 0.5f, 0.5f), duration: F(60), loop: true);
        // The beam keeps its length but shrinks to a hundredth of its thickness while it fades,
        // and is gone as the hit lands.
        ScaleMul(ef_laser_0, V(1, 0.01f, 0.01f), F(30), Down30);
        SetEffectColorA(ef_laser_0, 0, F(30));
        CreateEffect(ef_magic_circle_0, oth_target_center, "E015_0007", scale: S(1.4f));
        SetEffectZOffset(ef_magic_circle_0, -5);
        yield return WaitFrame(30);

        // The circle has played for 30 frames; it is set to frame 25 and stopped there, so it
        // stands still through the hit until its fade.
        SetEffectAnimeTime(ef_magic_circle_0, F(25));
        SetEffectAnimeSpeed(ef_magic_circle_0, 0);
        CameraMove(V(0, 0, -1), F(5), Down30);
        CameraShake(0, 0.5f, F(50), F(2), ShakeLimitedDown);
        BlowTargetAll();
        SetSkelColorTargetAll(C(0.45f, 0.6f, 1));
        PlaySE(4005, pitch: 0.7f);
        PlaySE(4005, 0.7f, 1.1f);
        PlaySE(3008, 0.8f, 1.4f);
        // The name is built from the element, so each element that can occur needs a particle of
        // its own under this pattern.
        CreateParticle(par_element_0, oth_target_center, $"ch4004/ch4004_2_{elementName}", isParent: true);
        ShowDamageTargetAll(100);
        yield return WaitFrame(44);

        SetEffectColorA(ef_magic_circle_0, 0, F(30));
        SetSkelColorA(oth_mother, 0, F(30));
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>
    /// Makes the big figure from a clone of the attacker, 3.5 times the size and 5 deeper than the
    /// centre of the targets. There is no wait inside, so it is placed, scaled and coloured within
    /// one frame. The colour starts with alpha 0, which keeps the clone unseen until the fade to
    /// 0.8; that takes the 30 frames the caller waits.
    /// </summary>
    void CallMother()
    {
        CloneSkelObject(attacker, oth_mother);
        PlaySkelAnime(oth_mother, "emo-angry", loop: true, speed: 0.5f);
        MoveToRelativePos(oth_mother, oth_target_center, V(0, 0.6f, 5));
        ScaleMul(oth_mother, S(3.5f));
        SetSkelColor(oth_mother, C(0.8f, 0.75f, 1, 0));
        SetSkelColorA(oth_mother, 0.8f, F(30));
    }
}
