/// <summary>Arrows in the colour of the own element and its neighbours.</summary>
public abstract class Archer : CommandProduction
{
    protected Color effectBaseColor =>
        ByElement(C(1, 0.4f, 0.4f), C(0.4f, 0.4f, 1), C(0.4f, 1, 0.4f), C(0.8f, 0.8f, 0.3f), C(0.8f, 0.3f, 0.8f), C(0.66f, 0.66f, 0.66f));

    /// <summary>A streak of light that thins out on its way.</summary>
    protected void LooseStreak(ObjectListID arrow, ObjectListID from, Vector3 at = default, Vector3 turn = default, int frames = 10, bool isBillboard = true, bool isParent = false)
    {
        CreateEffect(arrow, from, "E011_0005", at, turn, V(0.1f, 1, 1), effectBaseColor, isBillboard: isBillboard, isParent: isParent);
        SetEffectZOffset(arrow, 5);
        ScaleAbs(arrow, V(2.5f, 0.001f, 0.001f), F(frames), Down20);
    }
}
