namespace Game.Battle.Scene;

/// <summary>One square of the field: its floor, whether the command reaches it, and what would happen there.</summary>
public sealed class FieldSquare : Component
{
    public MeshRenderer Floor = null!;
    public MeshRenderer Reach = null!;
    public MeshRenderer Effect = null!;
    public MeshRenderer Warning = null!;

    public void Show(SquareLook look)
    {
        Show(Floor, look.Floor);
        Show(Reach, look.Reach);
        Show(Effect, look.Effect);
    }

    /// <param name="strength">From 0, nothing is to be feared here, to 1.</param>
    public void Warn(float strength)
    {
        Warning.Enabled = strength > 0;
        Warning.Color = Color.White.WithAlpha(strength);
    }

    static void Show(MeshRenderer sheet, SquareMark? mark)
    {
        sheet.Enabled = mark != null;
        if (mark != null)
            sheet.Cell = mark.Cell;
    }
}

/// <summary>What lies on a square, from below to above. Without a floor of its own it has the plain one.</summary>
public readonly record struct SquareLook(SquareMark? OwnFloor, SquareMark? Reach = null, SquareMark? Effect = null)
{
    public SquareMark Floor => OwnFloor ?? SquareMark.Normal;
}
