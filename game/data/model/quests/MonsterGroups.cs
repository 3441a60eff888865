namespace Game.Data.Model;

/// <summary>The enemies that may meet the player on a wave: "30#1001+1002&amp;100#1003" is one group by 30 percent, else another.</summary>
static class MonsterGroups
{
    /// <summary>Draws once for each group until one is chosen; the enemies of none if none is.</summary>
    public static List<long> Pick(string groups)
    {
        foreach (var group in groups.Split('&'))
        {
            if (group.Split('#') is not [var percent, var monsters, ..])
                continue;
            if ((long.TryParse(percent, out var chance) ? chance : 0) >= nsRandom.Random())
                return Ids(monsters).ToList();
        }
        return [];
    }

    static IEnumerable<long> Ids(string monsters)
    {
        foreach (var text in monsters.Split('+'))
            if (long.TryParse(text, out var id))
                yield return id;
    }
}
