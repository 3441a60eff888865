namespace Game.Data.Model;

/// <summary>One point of a level curve.</summary>
public sealed class Levels : IModel
{
    public int id;
    public int type;
    public int param1;      // the level
    public int param2;      // the curve's value there

    public string GetKey() => id.ToString();

    public static int SortByParam1(Levels x, Levels y) => x.param1.CompareTo(y.param1);

    /// <summary>The rows of each of the given curves, in the order of the rows.</summary>
    public static Dictionary<LevelsType, List<Levels>> SelectByType(List<Levels> rows, List<LevelsType> types)
    {
        var curves = types.ToDictionary(type => type, _ => new List<Levels>());
        foreach (var row in rows)
            if (curves.TryGetValue((LevelsType)row.type, out var curve))
                curve.Add(row);
        return curves;
    }
}
