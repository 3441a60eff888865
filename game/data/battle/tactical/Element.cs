namespace Game.Data.Battle.Tactical;

/// <summary>One thing that a state does. The battle save keeps it.</summary>
public sealed class Element
{
    public int percentage;

    /// <summary>The value at first. What is left of a shield stands in <see cref="variableValue"/>.</summary>
    public long value;

    public long variableValue;

    // 0: no limit
    public uint times, turn;

    public Code<Target.Id> target;
    public Code<Timing.Id> timing;
    public Code<Effect.Id> effect;
    public Code<EnhancementEffect.Unit> unit;
    public ElementProgress progress = new();

    /// <param name="startTurn">The holder's count of turns from which the element's own are counted.</param>
    public static Element Create(
        int percentage, long value, int times, int turn, Effect.Id effect, EnhancementEffect.Unit unit, uint startTurn, Target.Id target = Target.Id.Self)
    {
        var (uses, turns) = ((uint)Math.Max(0, times), (uint)Math.Max(0, turn));
        return new Element
        {
            percentage = percentage,
            value = value,
            variableValue = value,
            times = uses,
            turn = turns,
            target = target,
            timing = Timing.Id.AnyTime,
            effect = effect,
            unit = unit,
            progress = new ElementProgress(startTurn, turns, uses),
        };
    }

    /// <summary>The value as it is now.</summary>
    public long GetValue() => variableValue;

    public void SetValue(long newValue) => variableValue = newValue;

    /// <summary>Gives the element so many turns from now on.</summary>
    public void SetTurn(uint turns, uint startTurn)
    {
        turn = turns;
        progress = new ElementProgress(startTurn, turns, times);
    }

    public bool IsEqual(Effect.Id id) => effect == id;

    public bool IsEqual(Target.Id id) => target == id;

    public bool IsEffective() => progress.IsEffective();

    public void ElapsesOneTurn() => progress.GetTurn().Count();

    /// <summary>Ages to the holder's count of turns.</summary>
    public void ElapsesTurnTo(uint elapsed) => progress.GetTurn().CountTo(elapsed);

    public void UseOneTime() => progress.GetTimes().Count();

    public void DelayTurn(int turns) => progress.GetTurn().DelayGoal((uint)Math.Max(0, turns));

    public uint ComputeRemainingTurn() => progress.GetTurn().Remains;

    public uint ComputeRemainingTimes() => progress.GetTimes().Remains;
}
