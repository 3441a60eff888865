/*
 * Lays children out in equal cells, row by row or, with ByColumns, column by column. The base's
 * Run lets SizeMembers set sizes and report the whole block's size, then passes Arrange the
 * aligned start; both get their columns and rows from Count. Plan describes the same cells to
 * RecyclingList, which places them itself.
 */
namespace Engine;

public enum GridConstraint
{
    /// <summary>As many columns as fit.</summary>
    Flexible,
    Columns,
    Rows,
}

/// <summary>Children in cells of one size.</summary>
public sealed class Grid : Layout
{
    [Setting]
    public Vector2 CellSize { get; set; } = new(100);

    [Setting]
    public Vector2 Spacing { get; set; }

    [Setting]
    public GridConstraint Constraint { get; set; }

    /// <summary>How many columns or rows the constraint asks for.</summary>
    [Setting]
    public int ConstraintCount { get; set; } = 1;

    /// <summary>Fills one column after the other in place of the rows.</summary>
    [Setting]
    public bool ByColumns { get; set; }

    protected override Vector2 SizeMembers(List<UiRect> members, Vector2 room)
    {
        foreach (var member in members)
            member.Size = CellSize;
        var (columns, rows) = Count(members.Count, room);
        // The last column and row need no gap after them, so one is taken off; without members
        // there is none to take.
        return new Vector2(columns, rows) * (CellSize + Spacing) - (members.Count == 0 ? Vector2.Zero : Spacing);
    }

    protected override void Arrange(List<UiRect> members, Vector2 start)
    {
        var (columns, rows) = Count(members.Count, Room);
        for (var i = 0; i < members.Count; i++)
        {
            var (column, row) = ByColumns ? (i / rows, i % rows) : (i % columns, i / columns);
            var corner = start + new Vector2(column, row) * (CellSize + Spacing);
            Put(members[i], corner.X, corner.Y);
        }
    }

    internal override CellPlan Plan(Vector2 cell)
    {
        var lanes = Constraint != GridConstraint.Flexible ? ConstraintCount : ByColumns ? Fit(Room.Y, CellSize.Y, Spacing.Y) : Fit(Room.X, CellSize.X, Spacing.X);
        var free = Room - lanes * (CellSize + Spacing) + Spacing;
        // Free space counts only where lanes stand side by side; the other way, cells begin at the
        // padding.
        free *= ByColumns ? new Vector2(0, 1 - Align.Shares().Y) : new Vector2(Align.Shares().X, 0);
        return new CellPlan(CellSize, new Vector2(Padding.X, Padding.Y) + free, CellSize + Spacing, lanes);
    }

    /// <summary>
    /// Room gets one gap more, as the last cell needs none: 320 with cells of 100 and gaps of 10
    /// gives 330 / 110 = 3. The tiny extra absorbs rounding.
    /// </summary>
    static int Fit(float room, float cell, float spacing) => Math.Max(1, (int)((room + spacing + 0.001f) / (cell + spacing)));

    (int Columns, int Rows) Count(int cells, Vector2 room)
    {
        if (cells == 0)
            return (0, 0);
        var columns = Constraint switch
        {
            GridConstraint.Columns => Math.Min(cells, ConstraintCount),
            GridConstraint.Rows => (cells + ConstraintCount - 1) / ConstraintCount,
            _ => Math.Min(cells, Fit(room.X, CellSize.X, Spacing.X)),
        };
        // Rows follow from the columns: 5 cells with a Rows constraint of 4 make 2 columns, thus 3
        // rows.
        return (columns, (cells + columns - 1) / columns);
    }
}
