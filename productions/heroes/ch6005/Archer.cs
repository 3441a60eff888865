namespace Productions;

/// <summary>His arrows are quicker than the eye: what one sees is their light.</summary>
public abstract class Archer : CommandProduction
{
    /// <summary>A streak of light that thins out on its way.</summary>
    protected void LooseStreak(ObjectListID arrow, ObjectListID from, Vector3 at = default, Vector3 turn = default, int frames = 10, bool isBillboard = true,
        bool isParent = false)
    {
        CreateEffect(arrow, from, "E011_0005", at, turn, V(0.1f, 1, 1), isBillboard: isBillboard, isParent: isParent);
        SetEffectZOffset(arrow, 5);
        ScaleAbs(arrow, V(2.5f, 0.001f, 0.001f), F(frames), Down20);
    }
}
