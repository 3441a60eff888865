namespace Game.Data;

/// <summary>An active command of a unit, at a level.</summary>
public sealed class Skill(CharaCommand command, int level)
{
    Parameter? parameter;

    public CharaCommand activeSkill => command;

    /// <summary>What the level makes of the command. Made when it is first asked for: most units are only listed.</summary>
    public Parameter ActiveParam => parameter ??= new Parameter(command, level);

    /// <summary>Null, and a line in the log, for a command that the master data doesn't know.</summary>
    public static Skill? Find(int id, int level)
    {
        if (DataBaseManagerUtility.GetData<CharaCommand>(id) is { } command)
            return new Skill(command, level);
        Log.Warn($"There is no command {id}.");
        return null;
    }

    /// <summary>Fills in what the effects do: "[per10]" is the chance of the effect of type 10.</summary>
    public static string ReplaceDescription(string text, List<CharaCommand.Effect> effects)
    {
        foreach (var effect in effects)
            text = text
                .Replace($"[turn{(int)effect.Type}]", effect.turn.ToString())
                .Replace($"[per{(int)effect.Type}]", effect.per.ToString())
                .Replace($"[value{(int)effect.Type}]", effect.value.ToString());
        return text;
    }

    public void SetLvMax() => parameter = new Parameter(command, command.lv_max);

    public sealed class Parameter
    {
        readonly CharaCommand command;

        internal Parameter(CharaCommand command, int level)
        {
            this.command = command;
            lv = level;
            (EffectParamList, cool_time) = command.AtLevel(level);
            SplitDescription = ReplaceDescription(command.description, EffectParamList).Split('#');
        }

        public int id => command.id;

        public string name => command.name;

        public int lv { get; }

        public int lvMax => command.lv_max;

        public int pic_id => command.icon_pic_id;

        public int cool_time { get; }

        public List<CharaCommand.Effect> EffectParamList { get; }

        public string[] SplitDescription { get; }

        public string Description => string.Concat(SplitDescription);
    }
}
