/// <summary>The last note, for eight hours.</summary>
public class ch6008_command5 : ScentBomb
{
    protected override int Scent => 5;

    protected override Color Flash => C(0.85f, 0.85f, 0.9f);

    protected override Color Cloud => C(0.8f, 0.8f, 1);

    protected override IEnumerator Linger()
    {
        CreateParticle(ef_after_0, par_smoke_bomb_0, "ch6008/ch6008_5_sleep", V(0, 0.4f, -0.4f), V(35, 0, 0));
        yield return WaitFrame(100);
    }
}
