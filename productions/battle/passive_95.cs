/*
 * Brings a fallen figure back into sight: it begins invisible, is filled with white, fades in
 * while it rises, and loses the white as it sinks to its place. Two values must be kept apart
 * here, the figure's own transparency and the strength of the white fill. Camera and map colour
 * are restored before Exit.
 */
namespace Productions;

/// <summary>Somebody who has fallen rises again, carried by light.</summary>
public class passive_95 : CommandProduction
{
    readonly ObjectListID ef_circle = EFFECT, ef_pillar = EFFECT + 1, ef_feathers = EFFECT + 2;

    protected override void Preparation_Se() => LoadSE(7001, 7009, 7023);

    /// <summary>
    /// Done in the preparation because Action first waits for its effects to load, and the figure
    /// would be seen during that time.
    /// </summary>
    protected override void Preparation_Character() => SetSkelColorA(attacker, 0);

    protected override IEnumerator Action()
    {
        preloadEffect(ef_circle, "E015_0002");
        preloadEffect(ef_pillar, "E021_0010");
        preloadEffect(ef_feathers, "E031_0002");
        yield return waitLoadEffect();

        ChangeSkelFillShader(attacker);
        SetSkelFillColor(attacker, white);
        // Full at once and without a duration: the figure is still invisible, and so it is already
        // white when it fades in.
        SetSkelFillAlpha(attacker, 1);
        PlaySkelAnime(attacker, "base-power-up", loop: true);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0.3f), F(30), Down30);
        CameraSetDistance(8, F(30), Down30);
        SetMapColor(gray, F(30));
        PlaySE(7001, 0.8f * SE_VOLUME_MAX, 0.8f);
        CreateEffect(ef_circle, attacker, "E015_0002", V(0, 0.05f, 0), V(90, 0, 0), S(0.6f));
        yield return WaitFrame(30);

        PlaySE(7023, 0.6f * SE_VOLUME_MAX, 0.9f);
        CreateEffect(ef_pillar, attacker, "E021_0010", V(0, 0, 0.2f), V(25, 0, 0), V(0.1f, 3, 0.1f), C(1, 0.95f, 0.7f), speed: 1.5f);
        SetEffectGrayScale(ef_pillar);
        ScaleAbs(ef_pillar, S(1), F(20));
        SetSkelColorA(attacker, 1, F(20));
        Move(attacker, V(0, 0.6f, 0), F(25), Down30);
        yield return WaitFrame(25);

        PlaySE(7009, SE_VOLUME_MAX);
        SetSkelFillAlpha(attacker, 0, F(20));
        CreateEffect(ef_feathers, attacker, "E031_0002", rotDeg: V(20, 0, 0), scale: S(0.9f), speed: 1.2f);
        SetEffectZOffset(ef_feathers, 2);
        // A zero offset from the default position undoes the rise of 0.6 without having to count
        // it back.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(25), Up30, isDefaultPos: true);
        ShowDamageTargetAll(100);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        SetMapColor(white, F(20));
        CameraMoveReset(F(20), Down20);
        CameraRotateReset(F(20), Down20);
        // As long as the three resets above, so they are finished at Exit.
        yield return WaitFrame(20);

        Exit();
    }
}
