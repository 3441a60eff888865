namespace Game.Battle;

/// <summary>One square of the field: its floor, whether the command reaches it, and what would happen there.</summary>
public sealed class FieldSquare : Component
{
    public MeshRenderer Floor = null!;
    public MeshRenderer Reach = null!;
    public MeshRenderer Effect = null!;

    public void Show(SquareLook look)
    {
        Show(Floor, look.Floor);
        Show(Reach, look.Reach);
        Show(Effect, look.Effect);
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

/// <summary>A cell of the picture of all marks, counted from its lower left.</summary>
public sealed record SquareMark(int Column, int Row)
{
    public static readonly SquareMark Normal = new(0, 0);
    public static readonly SquareMark MoveStart = new(3, 0);
    public static readonly SquareMark MoveRange = new(1, 0);
    public static readonly SquareMark MovingPos = new(2, 1);
    public static readonly SquareMark CommandDistance = new(0, 2);
    public static readonly SquareMark CommandEffect = new(1, 1);
    public static readonly SquareMark Attack = new(2, 0);
    public static readonly SquareMark Cure = new(3, 3);
    public static readonly SquareMark BuffDebuff = new(2, 1);
    public static readonly SquareMark Etc = new(3, 1);
    public static readonly SquareMark Shadow = new(0, 3);

    const float Share = 0.25f;

    public Vector4 Cell { get; } = new(Column * Share, Row * Share, Share, Share);
}
