namespace Game.Battle;

// What the unit can do, and with whom.
public sealed partial class Character
{
    CharaCommandController? commands;

    public CharaCommandController Commands => commands ??= new CharaCommandController(this);

    public ChainStatus Chain { get; } = new();

    /// <summary>The states that commands have brought since the turn began. Some passive skills send them back.</summary>
    public List<CharaCommand.Effect> JudgedStates { get; } = [];
}
