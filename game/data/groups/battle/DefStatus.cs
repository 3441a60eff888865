namespace Game.Data;

/// <summary>How well a unit withstands one kind of effect.</summary>
public sealed class DefStatus
{
    public CommandEffectType effectType;
    public int value;

    /// <summary>Reads resistances such as "60&amp;50#61&amp;30": 50 percent against effect 60, 30 against 61.</summary>
    public static List<DefStatus> Read(string text) => text.Split('#')
        .Select(part => part.Split('&'))
        .Where(part => part.Length > 1)
        .Select(part => new DefStatus { effectType = (CommandEffectType)Ids.Number(part[0]), value = (int)Ids.Number(part[1]) })
        .ToList();
}
