/*
 * Writes one Levels row for each level from a curve's first point to its last, both included, and
 * works out those between the points.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Level curves, from a few points each; between two points the value grows evenly.</summary>
static class Curves
{
    public static void Read(Node file, Tables tables)
    {
        foreach (var (name, source) in file.Entries)
        {
            var type = (int)Row.Code<LevelsType>(name);
            var points = source.Entries.Select(point => (Level: point.Key.Number, Value: point.Value.Number)).ToList();
            // The points must stand in rising order. Ids leave three digits for the level: type 2
            // at level 15 is 2015.
            for (var level = points[0].Level; level <= points[^1].Level; level++)
                tables.Add(new Levels { id = type * 1000 + level, type = type, param1 = level, param2 = At(level, points) }, source);
        }
    }

    static int At(int level, List<(int Level, int Value)> points)
    {
        var next = points.First(point => point.Level >= level);
        if (next.Level == level)
            return next.Value;
        var before = points.Last(point => point.Level < level);
        // The product is taken as long so that big values don't overflow. From 100 at level 1 to
        // 200 at level 5, level 3 gets 100 + 100 * 2 / 4 = 150.
        return before.Value + (int)((long)(next.Value - before.Value) * (level - before.Level) / (next.Level - before.Level));
    }
}
