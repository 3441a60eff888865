namespace Game.UI.Kit;

/// <summary>An icon in a list. It scrolls with the list until the finger pulls it out: sideways, or over the list's edge.</summary>
public sealed class ListedDragIcon : DragIcon, IPotentialDrag
{
    /// <summary>The list that follows the finger now.</summary>
    ScrollView? following;

    /// <summary>Whether it can be taken out.</summary>
    public bool IsLoose { get; set; } = true;

    ScrollView List => Node.GetUpward<ScrollView>()!;

    public void OnPotentialDrag(PointerEvent pointer) => List.OnPotentialDrag(pointer);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (IsLoose && Math.Abs(way.X) > Math.Abs(way.Y))
        {
            Lift(pointer.PressPosition);
            return;
        }
        following = List;
        following.OnBeginDrag(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (following == null)
        {
            base.OnDrag(pointer);
            return;
        }
        following.OnDrag(pointer);
        if (!IsLoose || CardTaps.Hits(pointer, following.Node))
            return;
        following.OnEndDrag(pointer);
        following.Stop();
        following = null;
        Lift(pointer.Position);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (following != null)
            following.OnEndDrag(pointer);
        following = null;
        base.OnEndDrag(pointer);
    }
}
