/*
 * Brings a row of figures onto the field, counted from the attacker's place up to the first empty
 * one. Action loads the effects, settles the colour, and starts one sub-coroutine per figure,
 * chosen by Kind. Bosses are waited for one at a time, as they share the camera; the others
 * overlap. The figures are shown by SetSeen only once they have been put where their entrance
 * begins. Exit comes when the routine started last has run out.
 */
using Game.Battle;

namespace Productions;

/// <summary>
/// How a group comes onto the field: struck in by a bolt of light, leaping in from the side when the party goes on to the
/// next wave, and bosses one after another from above. The first value says which <see cref="Entrance"/> it is.
/// </summary>
public class CommonAdmission : CommandProduction
{
    /// <summary>
    /// The figure's index is added to these, so the gaps between them limit the group: impacts have
    /// 20 numbers before the bolts begin, and the smoke of bosses has 10 before their auras.
    /// </summary>
    readonly ObjectListID ef_impact_0 = EFFECT, ef_thunder_0 = EFFECT + 20, ef_smoke_0 = EFFECT + 40, ef_aura_0 = EFFECT + 50, par_smoke_0 = PARTICLE;

    Color charaColor = C(0.5f, 0.5f, 1);

    Entrance Kind => (Entrance)GetOtherDataInteger(0);

    protected override void Preparation_Se() => LoadSE(30, 3006, 6008, 7023);

    protected override void Preparation_Camera() { }

    protected override IEnumerator Action()
    {
        yield return StartSubCoroutine(LoadEffect());

        // This has to be settled before the first routine starts, as Admission and CreatePillar
        // read the colour while they run.
        if (Kind != Entrance.FirstParty)
            charaColor = C(1, 0.5f, 0.5f);
        Routine? last = null;
        // If there is nobody even in the first place, the loop does not run, last stays null, and
        // only the waits for loading and for the camera remain.
        for (var i = 0; ObjectIsExist(attacker + i); i++)
        {
            last = StartSubCoroutine(Kind switch
            {
                Entrance.FirstParty or Entrance.Enemies => Admission(i),
                Entrance.Party => AreaMoveAdmission(i),
                _ => BossAdmission(i),
            });
            if (Kind == Entrance.Bosses)
                yield return last;
            else
                yield return WaitFrame(Kind == Entrance.Party ? 5 : 10);
        }
        // Of the entrances only BossAdmission moves the camera, so only after it must the camera
        // be brought back.
        if (Kind == Entrance.Bosses)
        {
            CameraMoveInitializePos(F(20), Down30);
            CameraRotateReset(F(20), Down30);
            yield return WaitFrame(20);
        }
        // Routines of one kind take equally long, so the one started last also ends last, and
        // waiting for it covers those before it.
        if (last is not null)
            yield return last;
        Exit();
    }

    IEnumerator LoadEffect()
    {
        // Number and effect name are the same pairs that the entrances later give to CreateEffect.
        // Smoke and aura appear in BossAdmission alone, and are loaded only for it.
        preloadEffect(ef_impact_0, "E021_0010");
        preloadEffect(ef_thunder_0, "E014_0006");
        if (Kind == Entrance.Bosses)
        {
            preloadEffect(ef_smoke_0, "E041_0012");
            preloadEffect(ef_aura_0, "E021_0011");
        }
        yield return waitLoadEffect();
    }

    /// <summary>A bolt strikes, and somebody stands there, first as a shape of light.</summary>
    IEnumerator Admission(int i)
    {
        var c = attacker + i;
        // The filling is made opaque while nobody is seen yet. SetSeen follows 7 frames later (5 +
        // 2), and then the filling fades within 5 frames, so that the figure comes out of the
        // light.
        ChangeSkelFillShader(c);
        SetSkelFillColor(c, charaColor);
        SetSkelFillAlpha(c, 1);
        CreateEffect(ef_thunder_0 + i, c, "E014_0006", V(0, 11, 5), V(25, 0, 90), V(0.8f, 0.5f, 0.5f), charaColor, speed: 2);
        SetEffectGrayScale(ef_thunder_0 + i);
        SetEffectZOffset(ef_thunder_0 + i, 0.5f);
        yield return WaitFrame(5);

        PlaySE(7023, 0.6f * SE_VOLUME_MAX);
        PlaySE(6008, SE_VOLUME_MAX, 1.25f);
        CreatePillar(i, V(0.1f, 2, 0.1f), S(0.75f));
        PlaySkelAnime(c, "base-power-up", loop: true);
        yield return WaitFrame(2);

        SetSeen(c, true);
        SetSkelFillAlpha(c, 0, F(5));
        yield return WaitFrame(40);

        PlaySkelAnime(c, "base-idling", loop: true, mixDuration: F(5));
        yield return null;
    }

    IEnumerator AreaMoveAdmission(int i)
    {
        var c = attacker + i;
        SetIsReverseEnable(c, false);
        // Without a duration this puts the figure aside at once, before SetSeen, so that it is not
        // seen standing at its final place first.
        MoveToRelativePos(c, c, V(5, 0, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        yield return WaitFrame(0);

        SetSeen(c, true);
        PlaySkelAnime(c, "base-jump", startTime: F(35));
        MoveToRelativePos(c, c, V(0.75f, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: 3);
        yield return WaitFrame(10);

        PlaySE(30, SE_VOLUME_MAX);
        // The jump began at its frame 35 and 10 frames have passed, so 45 sets the animation to
        // the moment of landing as the skid begins.
        SetSkelPlayTime(c, F(45));
        MoveToRelativePos(c, c, V(0, 0, 0), F(30), Down30, isDefaultPos: true);
        CreateParticle(par_smoke_0 + i, c, "common_brake_smoke", duration: F(30), isParent: true);
        SetParticleSpeed(par_smoke_0 + i, 1.5f);
        yield return WaitFrame(5);

        EndEmission(par_smoke_0 + i);
        PlaySkelAnime(c, "base-idling", loop: true, mixDuration: F(5));
        yield return WaitFrame(25);
    }

    IEnumerator BossAdmission(int i)
    {
        var c = attacker + i;
        CameraMovePivotAndCameraToRelativePos(c, V(0, 0.5f, 0.3f), F(20), Down30);
        CameraSetDistance(6, F(20), Down30);
        // The boss is lifted 10 above its place while still unseen, and the 20 frames of waiting
        // are those the camera needs to arrive.
        MoveToRelativePos(c, c, V(0, 10, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        yield return WaitFrame(20);

        SetSeen(c, true);
        PlaySkelAnime(c, "base-jump", startTime: F(40));
        MoveToRelativePos(c, c, V(0, 0, 0), F(15), Up30, isDefaultPos: true);
        PlayVoice(c, 9);
        yield return WaitFrame(15);

        PlaySE(3006, SE_VOLUME_MAX);
        PlaySE(7023, 0.6f * SE_VOLUME_MAX);
        PlaySE(6008, SE_VOLUME_MAX, 1.25f);
        CameraShake(0, 0.5f, F(50), F(2), ShakeLimitedDown);
        CreatePillar(i, V(0.1f, 4, 0.1f), S(2));
        CreateEffect(ef_smoke_0 + i, c, "E041_0012", V(0, 0, 0.2f), V(25, 0, 0), S(2), C(1, 1, 1, 0.5f));
        CreateEffect(ef_aura_0 + i, c, "E021_0011", V(0, 0, 0.2f), V(25, 0, 0), V(1.5f, 1, 1.5f), speed: 0.75f);
        yield return WaitFrame(30);

        PlaySkelAnime(c, "base-power-up", loop: true, mixDuration: F(10));
        yield return WaitFrame(70);

        PlaySkelAnime(c, "base-idling", loop: true, mixDuration: F(5));
        yield return null;
    }

    /// <summary>
    /// The column changes from one scale to the other within 15 frames: it starts thin and tall,
    /// such as 0.1 by 4 for a boss, and ends at 2 along all axes.
    /// </summary>
    void CreatePillar(int i, Vector3 from, Vector3 to)
    {
        CreateEffect(ef_impact_0 + i, attacker + i, "E021_0010", V(0, 0, 0.2f), V(25, 0, 0), from, charaColor, speed: 2);
        SetEffectGrayScale(ef_impact_0 + i);
        ScaleAbs(ef_impact_0 + i, to, F(15));
    }
}
