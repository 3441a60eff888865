/*
 * Blends four corner colours across a graphic's mesh: Change finds where each vertex lies in the
 * rectangle and overwrites its colour with the mixture for that place.
 */
namespace Game.UI;

/// <summary>Colours a rectangle from its four corners, in place of the graphic's own colour.</summary>
public sealed class RectGradientColor : MeshEffect
{
    public Color LeftTopColor = Color.White;
    public Color RightTopColor = Color.White;
    public Color LeftBottomColor = Color.White;
    public Color RightBottomColor = Color.White;

    public void SetColor(Color leftTop, Color rightTop, Color leftBottom, Color rightBottom)
    {
        (LeftTopColor, RightTopColor, LeftBottomColor, RightBottomColor) = (leftTop, rightTop, leftBottom, rightBottom);
        // Writing the colour fields directly doesn't mark the effect stale; this method does both.
        MarkStale();
    }

    public Color[] GetColors() => [LeftTopColor, RightTopColor, LeftBottomColor, RightBottomColor];

    protected override void Change(Span<UiVertex> corners, Vector2 min, Vector2 max)
    {
        foreach (ref var corner in corners)
        {
            // Runs from (0, 0) at the left bottom to (1, 1) at the right top. A vertex at (0.5, 1)
            // gets the even mixture of the two top colours.
            var place = (corner.Position - min) / (max - min);
            corner.Color = Color.Lerp(
                Color.Lerp(LeftBottomColor, RightBottomColor, place.X),
                Color.Lerp(LeftTopColor, RightTopColor, place.X), place.Y);
        }
    }
}
