namespace Productions;

/// <summary>Whoever stops in a hollow breathes what has gathered there.</summary>
public class ch7009_command0 : CommandProduction
{
    readonly ObjectListID par_poison_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(7039);

    protected override IEnumerator Action()
    {
        PlaySE(7039, 0.6f, 0.7f);
        CreateParticle(par_poison_0, attacker, "ch7009/ch7009_0_poison", V(0, 0, 0.305f), V(0, -5, 0));
        yield return WaitFrame(50);

        DeleteAllEffects();
        Exit();
    }
}
