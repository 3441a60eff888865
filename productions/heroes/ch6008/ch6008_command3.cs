namespace Productions;

/// <summary>Bitter almond: they go green about the nose, one after another.</summary>
public class ch6008_command3 : ScentBomb
{
    protected override int Scent => 3;

    protected override Color Cloud => C(0.45f, 0.85f, 0.2f);

    protected override void Linger(int index)
    {
        SetSkelColor(target + index, C(0.55f, 1, 0.45f), F(15));
        CreateParticle(par_after_0 + index, target + index, "ch6008/ch6008_3_poison", V(0, 0.4f, 0), scale: S(0.35f));
        ObjectMoveShake(target + index, V(0.03f, 0, 0), F(60));
    }
}
