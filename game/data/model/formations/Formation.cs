namespace Game.Data.Model;

/// <summary>A battle formation: where the units of a deck stand.</summary>
public sealed class Formation : IModel
{
    /// <summary>The column from which the screens count.</summary>
    public const int offSetX = 4;

    public int id;
    public string name = "";
    public string message = "";
    public int sort;
    public string position = "";    // a square a slot, joined by "#": two digits of column, then the row, from 1

    public string GetKey() => id.ToString();

    /// <summary>The square of each slot, counted from 0.</summary>
    public List<Point> GetPositions() => position.Split('#').Select(ToPoint).ToList();

    public List<Point> GetPositionsToOffset() =>
        GetPositions().Select(square => square - new Point(offSetX, 0)).ToList();

    static Point ToPoint(string square) => new(int.Parse(square[..2]) - 1, int.Parse(square[2..]) - 1);
}
