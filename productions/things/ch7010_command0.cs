namespace Productions;

/// <summary>Broken glass cuts whoever has stopped on it.</summary>
public class ch7010_command0 : CommandProduction
{
    readonly ObjectListID ef_cut = EFFECT;

    protected override void Preparation_Se() => LoadSE(2005);

    protected override IEnumerator Action()
    {
        for (var cut = 0; cut < 2; cut++)
        {
            // From above, the one from this side and the other from that.
            var side = 1 - 2 * cut;
            CreateEffect(ef_cut + cut, target, "E011_0004", V(0.28f * side, 0.78f, -0.1f), V(0, 0, 90 - 30 * side), S(0.3f), C(0.7f, 0.95f, 1), speed: 1.5f, isBillboard: true);
            PlaySE(2005, 0.6f);
            ShowDamageTargetAll(50);
            yield return WaitFrame(8);
        }
        yield return WaitFrame(20);

        DeleteAllEffects();
        Exit();
    }
}
