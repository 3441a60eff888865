/// <summary>Bitter almond, and a little green about the nose.</summary>
public class ch6008_command3 : ScentBomb
{
    protected override int Scent => 3;

    protected override Color Flash => C(0, 0.5f, 0);

    protected override Color Cloud => green;

    protected override IEnumerator Linger()
    {
        CreateParticle(ef_after_0, par_smoke_bomb_0, "ch6008/ch6008_3_poison", V(0, 0.4f, -0.4f), V(35, 0, 0));
        yield return WaitFrame(90);
    }
}
