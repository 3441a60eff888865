/*
 * Shows one circle of light at the attacker, who is the one standing in the light here, and ends
 * after 30 frames.
 */
namespace Productions;

/// <summary>The light of a lamp does good to whoever stands in it.</summary>
public class ch7006_command0 : CommandProduction
{
    readonly ObjectListID ef_magic_circle_0 = EFFECT;

    protected override void Preparation_Se() => LoadSE(7001);

    protected override IEnumerator Action()
    {
        yield return Preload("E015_0024");

        PlaySE(7001, 0.6f);
        // With speed 0 the effect doesn't play on from its start time; what moves is the growth
        // from 0.12 to 0.3 and the fading to alpha 0, both over the 30 frames waited below.
        CreateEffect(ef_magic_circle_0, attacker, "E015_0024", V(0, 0, 0.305f), V(0, -5, 0), S(0.12f), C(0.5f, 1, 1), startTime: F(15), speed: 0);
        DestroyChildren(ef_magic_circle_0, "E015_0024e1423b");
        ScaleAbs(ef_magic_circle_0, S(0.3f), F(30), Down30);
        SetEffectColorA(ef_magic_circle_0, 0, F(30));
        yield return WaitFrame(30);

        DeleteAllEffects();
        Exit();
    }
}
