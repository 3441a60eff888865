namespace Productions;

/// <summary>Whatever he does ends in colours.</summary>
public abstract class FireworkMaker : CommandProduction
{
    static readonly Color[] Powders = [C(1, 0.45f, 0.4f), C(1, 0.85f, 0.4f), C(0.5f, 0.85f, 1), C(1, 0.6f, 0.9f), C(0.6f, 1, 0.6f)];

    /// <summary>One after another opens somewhere around a place.</summary>
    /// <param name="flowers">The first of as many places.</param>
    protected IEnumerator LightUp(ObjectListID flowers, int count, ObjectListID at, Vector3 middle, Vector3 spread, float size)
    {
        for (var i = 0; i < count; i++)
        {
            PlaySE(3021, 0.4f, Between(1.2f, 1.7f));
            CreateEffect(flowers + i, at, "E091_0053", middle + spread * V(Between(-1, 1), Between(-1, 1), Between(-1, 1)), scale: S(size * Between(0.7f, 1.2f)),
                startColor: Powders[i % Powders.Length], isBillboard: true);
            SetEffectZOffset(flowers + i, 4);
            yield return WaitFrame(6);
        }
    }
}
