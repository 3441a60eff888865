namespace Game.Battle;

/// <summary>One command of one executor, to be decided.</summary>
public sealed class Request
{
    Request(Character? executor, GimmickBase? gimmick, List<Character> targets, Character_command command, List<Option> options, List<CharaCommand.Effect>? exEffects)
    {
        (Executor, ExecutorGimmick, Targets, Command, Options, ExEffects) = (executor, gimmick, targets, command, options, exEffects);
        Result = new Result.Command(this);
    }

    /// <summary>None when a gimmick acts.</summary>
    public Character? Executor { get; }

    public GimmickBase? ExecutorGimmick { get; }

    public List<Character> Targets { get; }

    public Character_command Command { get; }

    /// <summary>One a target, in the same order. Those at the end may be missing.</summary>
    public List<Option> Options { get; }

    /// <summary>What passive skills add to the command's own effects.</summary>
    public List<CharaCommand.Effect>? ExEffects { get; }

    public Result.Command Result { get; }

    public static Request Create(
        Character executor, List<Character> targets, Character_command command, List<Option>? options = null, List<CharaCommand.Effect>? exEffects = null) =>
        new(executor, null, targets, command, options ?? [], exEffects);

    public static Request Create(GimmickBase executor, List<Character> targets, Character_command command, List<Option>? options = null) =>
        new(null, executor, targets, command, options ?? [], null);

    /// <summary>What holds for one target.</summary>
    public sealed class Option
    {
        /// <summary>Percent of a usual attack's damage.</summary>
        public int damage_correction = 100;
    }
}
