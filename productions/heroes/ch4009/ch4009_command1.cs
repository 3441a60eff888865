/*
 * Plays an attack by gaze: a step forward, a close-up of the face, a glint in the eye, then a beam
 * with three showings of damage. The eye effects and the beam hang on an anchor that follows a
 * bone of the attacker, so they stay with the eye while the motion plays. The element is used
 * twice, for the hue of the glint and for the choice of the beam's particle.
 */
namespace Productions;

/// <summary>She opens her eyes. One look is enough.</summary>
public class ch4009_command1 : CommandProduction
{
    readonly ObjectListID ef_heart_0 = EFFECT, ef_eye_0 = EFFECT + 1, ef_eye_1 = EFFECT + 2, par_beam_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_eye_base = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(8, 7008, 7009, 7011, 7012, 9007, 9014);

    protected override IEnumerator Action()
    {
        var load = Preload("E032_0001", "E021_0008", "E012_0012");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_eye_base, attacker, V(-0.3f, 0.423f, 0.393f));
        SetFollowBone(oth_eye_base, attacker, "eye-back");
        yield return WaitFrame(0);

        yield return load;

        Approach(V(1, 0, 0), 45, 5, F(24), Down30);
        Move(attacker, V(1, 0, 0), F(24), Down30);
        PlaySkelAnime(attacker, "attack2", mixDuration: 0.2f);
        yield return WaitFrame(20);

        PlaySE(7009, pitch: 1.4f);
        PlaySE(7012, pitch: 2);
        PlaySE(7008, pitch: 2);
        PlaySE(9014, pitch: 1.4f);
        CreateEffect(ef_heart_0, attacker, "E032_0001", V(-0.26f, 0.7f, 0.423f), scale: S(0.7f), speed: 1.5f, isBillboard: true, isParent: true);
        DestroyChildren(ef_heart_0, "XYZ_E032_0001c_1", "XYZ_E032_0001c_2");
        yield return WaitFrame(5);

        CameraSetDistance(1, F(40), Up75);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0.05f, 0.75f, 0.25f), F(40), Up75);
        // Four frames short of the camera's F(40), so the eye lights up just before the close-up
        // comes to rest.
        yield return WaitFrame(36);

        PlaySE(8);
        PlaySkelAnime(attacker, "emo-angry", loop: true, speed: 0.5f, mixDuration: F(4));
        // The f suffix matters: 17 / 36 in integers would be 0 and shift nothing. An element with
        // 0 keeps the picture's own hue.
        var hue = ByElement(17 / 36f, 0, -1 / 3f, 19 / 36f, 1 / 3f, 0);
        CreateEffect(ef_eye_0, oth_eye_base, "E021_0008", S(-0.01f), V(-45, 0, 0), S(0.05f), C(1, 1, 1, 0), startTime: F(10), speed: 0.1f, isBillboard: true,
            isParent: true);
        SetEffectColorA(ef_eye_0, 0.9f, F(5));
        SetEffectHueOffset(ef_eye_0, hue);
        CreateEffect(ef_eye_1, oth_eye_base, "E012_0012", S(-0.01f), V(-45, 0, 0), S(0.1f), startTime: F(5), isBillboard: true, isParent: true);
        yield return WaitFrame(36);

        PlaySE(7011, pitch: 0.8f);
        PlaySE(7012, pitch: 0.8f);
        PlaySE(9007, pitch: 1.5f);
        CameraSetDistance(10, F(8), Down30);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.9f, 0.5f, 0), F(8), Down30);
        CameraShake(0, 0.2f, F(90), F(1), ShakeLimitedDown);
        // The name is built from elementName, so a particle has to exist under each element name
        // that can occur here.
        CreateParticle(par_beam_0, oth_eye_base, $"ch4009/ch4009_1_eye_beam_{elementName}", scale: S(2.5f), isParent: true);
        BlowTargetAll();
        // A look takes 10 + 20 frames, so damage shows at frames 10, 40 and 70, and the three fill
        // the 90 frames of the shake.
        for (var look = 0; look < 3; look++)
        {
            yield return WaitFrame(10);
            ShowDamageTargetAll(look < 2 ? 30 : 100);
            yield return WaitFrame(20);
        }
        EndEmission(par_beam_0);
        SetEffectColorA(ef_eye_0, 0, F(5));
        yield return WaitFrame(16);

        // Offset zero from the default place takes back the step of 1 made at the start.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down30, isDefaultPos: true);
        yield return Finish();
    }
}
