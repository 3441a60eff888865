namespace Engine;

/// <summary>Where equal cells stand: lines of them follow one another on the way that a list scrolls, each with some lanes.</summary>
/// <param name="Size">Of one cell.</param>
/// <param name="Start">The first cell's upper left corner, counted from that of the layout, downwards.</param>
/// <param name="Pitch">The way from a cell to its neighbours.</param>
/// <param name="Lanes">Cells in a line.</param>
readonly record struct CellPlan(Vector2 Size, Vector2 Start, Vector2 Pitch, int Lanes)
{
    public int LinesOf(int cells) => (cells + Lanes - 1) / Lanes;

    public Vector2 CornerOf(int line, int lane, bool isVertical) =>
        Start + (isVertical ? new Vector2(lane, line) : new Vector2(line, lane)) * Pitch;
}
