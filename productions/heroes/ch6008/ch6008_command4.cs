/*
 * Fills in the steps that ScentBomb leaves open: the base calls Linger for each present target,
 * and the looped effect made there is limited by its own 80 frames.
 */
namespace Productions;

/// <summary>It prickles, and then nothing moves any more.</summary>
public class ch6008_command4 : ScentBomb
{
    protected override int Scent => 4;

    protected override Color Cloud => C(1, 0.85f, 0.2f);

    protected override void Linger(int index)
    {
        SetSkelColor(target + index, C(1, 0.95f, 0.5f), F(5));
        CreateEffect(At(ef_after_0, index, 50), target + index, "E006_0002", scale: S(0.8f), startColor: Cloud, duration: F(80), loop: true, isBillboard: true);
        ObjectMoveShake(target + index, V(0.05f, 0, 0), F(40));
    }
}
