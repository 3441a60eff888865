namespace Productions;

/// <summary>The last note: their heads sink one after another. It lasts eight hours.</summary>
public class ch6008_command5 : ScentBomb
{
    protected override int Scent => 5;

    protected override Color Cloud => C(0.75f, 0.75f, 1);

    protected override void Linger(int index)
    {
        PlaySkelAnime(target + index, "base-sleep", loop: true, mixDuration: F(20));
        CreateParticle(par_after_0 + index, target + index, "ch6008/ch6008_5_sleep", V(0, 0.6f, 0), scale: S(0.4f));
    }
}
