namespace Game.Data.Model;

/// <summary>One point of a level curve.</summary>
public sealed class Levels : IModel
{
    // One a thread, as the database is.
    [ThreadStatic] static Dictionary<LevelsType, List<Levels>>? curves;

    public int id;
    public int type;
    public int param1;      // the level
    public int param2;      // the curve's value there

    public string GetKey() => id.ToString();

    public static int SortByParam1(Levels x, Levels y) => x.param1.CompareTo(y.param1);

    /// <summary>The points of a curve, the lowest level first.</summary>
    public static IReadOnlyList<Levels> GetExpTbl(LevelsType type)
    {
        if (curves == null)
            GroupCurves();
        return curves![type];
    }

    /// <summary>Sorts the rows of the database into their curves; to be called whenever they have changed.</summary>
    public static void GroupCurves()
    {
        curves = SelectByType([.. DatabaseUser.CreateAsMyAccount().GetAll<Levels>().Values], [.. Enum.GetValues<LevelsType>()]);
        foreach (var curve in curves.Values)
            curve.Sort(SortByParam1);
    }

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
