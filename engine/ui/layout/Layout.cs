namespace Engine;

/// <summary>Gives the active children of its node their places. Switched off, it leaves them where they are.</summary>
public abstract class Layout : LayoutStep, IPreferred
{
    readonly List<UiRect> members = [];

    /// <summary>Margins inside the rectangle: left, top, right, bottom.</summary>
    [Setting]
    public Vector4 Padding { get; set; }

    /// <summary>Where the children stand together when there is more room than they need.</summary>
    [Setting]
    public Alignment Align { get; set; }

    /// <summary>Switches itself off after it has run for the first time.</summary>
    [Setting]
    public bool Once { get; set; }

    public float PreferredWidth => Measure().X + Padding.X + Padding.Z;

    public float PreferredHeight => Measure().Y + Padding.Y + Padding.W;

    public override void Run()
    {
        var free = Room - Measure();
        var share = Align.Shares();
        var start = new Vector2(Padding.X + free.X * share.X, Padding.Y + free.Y * (1 - share.Y));
        Arrange(members, start);
        if (Once)
            Enabled = false;
    }

    /// <summary>How any number of equal cells would stand in this layout.</summary>
    /// <param name="cell">The size that they have by themselves.</param>
    internal abstract CellPlan Plan(Vector2 cell);

    protected Vector2 Room => Node.AddRect().Size - new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);

    /// <summary>Gives the children their sizes and returns what they need together.</summary>
    protected abstract Vector2 SizeMembers(List<UiRect> members, Vector2 room);

    /// <summary>Places the children; lengths count from the upper left corner, downwards.</summary>
    protected abstract void Arrange(List<UiRect> members, Vector2 start);

    /// <summary>Puts a child's upper left corner somewhere. From then on it is anchored to that corner of its parent.</summary>
    protected internal static void Put(UiRect member, float right, float down)
    {
        var size = member.Size;
        member.AnchorMin = member.AnchorMax = new Vector2(0, 1);
        member.Extent = size;
        member.Anchored = new Vector2(right + size.X * member.Pivot.X, -down - size.Y * (1 - member.Pivot.Y));
    }

    Vector2 Measure()
    {
        members.Clear();
        foreach (var child in Node.Children)
            if (child.Active && child.Rect is { } rect)
                members.Add(rect);
        return SizeMembers(members, Room);
    }
}
