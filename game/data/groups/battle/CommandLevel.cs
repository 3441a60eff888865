/*
 * Keeps levels in two arrays of fixed length, where a slot that nobody fills stays at 0.
 */
namespace Game.Data;

/// <summary>The levels of a unit's commands and passive skills, by slot.</summary>
public sealed class CommandLevel
{
    public int[] CommandLevelList = new int[Define.COMMAND_LEVEL_ARRAY_NUM];
    public int[] PassiveLevelList = new int[Define.PASSIVE_LEVEL_ARRAY_NUM];

    public CommandLevel()
    {
    }

    public CommandLevel(IEnumerable<int> commands, IEnumerable<int> passives)
    {
        Fill(CommandLevelList, commands);
        Fill(PassiveLevelList, passives);
    }

    /// <summary>
    /// Values beyond the array's length are dropped, and too few leave the last slots at 0.
    /// </summary>
    static void Fill(int[] levels, IEnumerable<int> values)
    {
        var slot = 0;
        foreach (var value in values.Take(levels.Length))
            levels[slot++] = value;
    }
}
