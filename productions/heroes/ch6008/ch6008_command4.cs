/// <summary>It prickles, and then nothing moves any more.</summary>
public class ch6008_command4 : ScentBomb
{
    protected override int Scent => 4;

    protected override Color Flash => C(0.3f, 0.5f, 0);

    protected override Color Cloud => C(0.7f, 1, 0);

    protected override IEnumerator Linger()
    {
        CreateEffect(ef_after_0, oth_target_center, "E006_0002", scale: S(3), startColor: yellow, loop: true, isBillboard: true);
        SetEffectGrayScale(ef_after_0);
        yield return WaitFrame(40);

        SetEffectColorA(ef_after_0, 0, F(10));
        yield return WaitFrame(50);
    }
}
