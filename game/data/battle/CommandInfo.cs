namespace Game.Data;

/// <summary>What a battle changes of a command. The battle save keeps it.</summary>
public sealed class CommandInfo
{
    /// <summary>The battle's own copy: its cool time and its turns of preparation are those still to come.</summary>
    public CharaCommand model = new();

    /// <summary>The ranges among which the command draws one.</summary>
    [NotStored] public List<RangeList> rangeList = [];

    [NotStored] public List<Point> m_calcRangeList = [];

    public int rangeIndex;
    public int initCoolTime;
    public bool isPreparation;
    public string commandName = "";
    public string commandPreparationName = "";
    public string description = "";
    public Direction direction;
    public List<CharaCommand.Effect> effectList = [];

    public CommandInfo()
    {
    }

    public CommandInfo(CharaCommand master)
    {
        model = RecordJson.Copy(master);
        initCoolTime = model.cool_time;
        model.cool_time = 0;
        var names = master.name.Split('#');
        (commandName, commandPreparationName) = (names[0], names.ElementAtOrDefault(1) ?? "");
        rangeList = ReadRanges(model);
    }

    internal CommandInfo(CommandInfo saved)
    {
        (model, initCoolTime, isPreparation, direction, effectList) = (saved.model.Clone(), saved.initCoolTime, saved.isPreparation, saved.direction, saved.effectList);
        (commandName, commandPreparationName, description) = (saved.commandName, saved.commandPreparationName, saved.description);
        rangeList = ReadRanges(model);
        rangeIndex = Math.Clamp(saved.rangeIndex, 0, rangeList.Count - 1);
    }

    /// <summary>As it is now, for the battle save.</summary>
    public CommandInfo Clone()
    {
        var copy = (CommandInfo)MemberwiseClone();
        copy.model = model.Clone();
        return copy;
    }

    /// <summary>Says of the command what it does at the unit's level.</summary>
    public void ApplyEffectToDescription() => description = Skill.ReplaceDescription(model.description, effectList);

    static List<RangeList> ReadRanges(CharaCommand command) => command.getRangeIdList()
        .Select((_, index) => new RangeList(command.getRange(index).ConvertAll(square => new Point(square.x, square.y))))
        .ToList();

    /// <summary>The squares of one range, seen from where it is aimed, turned to the left.</summary>
    public sealed record RangeList(List<Point> ranges);
}
