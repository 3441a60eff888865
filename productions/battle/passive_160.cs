/*
 * Lets a dark flare grow on each present target for 15 frames, then strikes them all at once and
 * fades the flares.
 */
namespace Productions;

/// <summary>A passive skill hurts by itself: a curse flares up around whoever it strikes.</summary>
public class passive_160 : CommonAttackBase
{
    readonly ObjectListID ef_dark = EFFECT + 50;

    protected override void Preparation_Se() => LoadSE(1023, 7039);

    protected override IEnumerator Action()
    {
        PlaySE(7039, SE_VOLUME_MAX, 0.8f);
        // The number is the target's own place, so flare and target stay paired even with gaps:
        // place 2 uses EFFECT + 52 on target + 2.
        foreach (var i in PresentTargets())
        {
            CreateEffect(ef_dark + i, target + i, "E071_0005", V(0, 0.6f, 0.1f), scale: S(0.1f), startColor: C(0.6f, 0.3f, 0.8f), isBillboard: true);
            ScaleAbs(ef_dark + i, S(0.6f), F(15), Down30);
        }
        yield return WaitFrame(15);

        PlaySE(1023, SE_VOLUME_MAX, 0.8f);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
            SetEffectColorA(ef_dark + i, 0, F(20));
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        yield return WaitFrame(25);

        ReturnBlowTargetAll();
        Exit();
    }
}
