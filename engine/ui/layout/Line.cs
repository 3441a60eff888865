/*
 * Strings children along one axis, which isRow picks. Turn swaps a size into along and across, so
 * that SizeMembers can reckon for rows and columns alike. The base's Run calls it before Arrange,
 * which relies on the sizes set there; Plan serves RecyclingList instead.
 */
namespace Engine;

/// <summary>Children one after another, in a row or a column.</summary>
public abstract class Line(bool isRow) : Layout
{
    [Setting]
    public float Spacing { get; set; }

    /// <summary>Makes the children as high as the row, or as wide as the column.</summary>
    [Setting]
    public bool Stretch { get; set; }

    /// <summary>Shares the line's length out among the children, to each the same.</summary>
    [Setting]
    public bool Share { get; set; }

    protected override Vector2 SizeMembers(List<UiRect> members, Vector2 room)
    {
        var gaps = Math.Max(0, members.Count - 1) * Spacing;
        var (length, breadth) = (gaps, 0f);
        foreach (var member in members)
        {
            var (along, across) = Turn(member.Size);
            // With 320 of room, three children and gaps of 10, each gets (320 - 20) / 3 = 100.
            if (Share)
                along = (Turn(room).Along - gaps) / members.Count;
            if (Stretch)
                across = Turn(room).Across;
            if (Share || Stretch)
                member.Size = isRow ? new Vector2(along, across) : new Vector2(across, along);
            // Comes after sharing and stretching, so that a text's height follows its new width;
            // the size is read again because this may change it.
            member.Node.GetComponent<FitContent>()?.Run();
            (along, across) = Turn(member.Size);
            (length, breadth) = (length + along, Math.Max(breadth, across));
        }
        return isRow ? new Vector2(length, breadth) : new Vector2(breadth, length);
    }

    protected override void Arrange(List<UiRect> members, Vector2 start)
    {
        var share = Align.Shares();
        var pen = isRow ? start.X : start.Y;
        foreach (var member in members)
        {
            // Across the line each child is aligned by its own breadth, not by start: centred in a
            // row with 100 of room, one 40 high lies 30 below the padding.
            if (isRow)
                Put(member, pen, Padding.Y + (Room.Y - member.Height) * (1 - share.Y));
            else
                Put(member, Padding.X + (Room.X - member.Width) * share.X, pen);
            pen += Turn(member.Size).Along + Spacing;
        }
    }

    internal override CellPlan Plan(Vector2 cell)
    {
        if (Stretch)
            cell = isRow ? cell with { Y = Room.Y } : cell with { X = Room.X };
        // Free space counts only across the line; along it the cells begin at the padding.
        var free = (Room - cell) * (isRow ? new Vector2(0, 1 - Align.Shares().Y) : new Vector2(Align.Shares().X, 0));
        return new CellPlan(cell, new Vector2(Padding.X, Padding.Y) + free, cell + new Vector2(Spacing), Lanes: 1);
    }

    (float Along, float Across) Turn(Vector2 size) => isRow ? (size.X, size.Y) : (size.Y, size.X);
}

/// <summary>Children side by side.</summary>
public sealed class Row() : Line(isRow: true);

/// <summary>Children one below the other.</summary>
public sealed class Column() : Line(isRow: false);
