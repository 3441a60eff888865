using Game.Battle.CommandSimulation;
using Game.Data.Model;

namespace Game.Battle;

/// <summary>The passive effects of one battle that are prepared and wait for their moment.</summary>
public sealed class PassiveQueues(BattleController battle)
{
    public BattleController Battle => battle;

    /// <summary>Queues the effects of a unit's passive skills that fire at this moment.</summary>
    /// <param name="opponent">Whom the action concerns besides.</param>
    /// <param name="results">What the command did, as far as it is decided.</param>
    public void Prepare(
        Character unit, PassiveSkill.EExecuteTiming timing, Character? opponent = null, IReadOnlyList<Result.Command>? results = null,
        PassiveSkill.EExecuteTimingOption option = PassiveSkill.EExecuteTimingOption.NONE, long totalDamage = 0) => throw new NotImplementedException();

    /// <summary>The next prepared effect of a type, which leaves its queue.</summary>
    public ExecutePassiveData? Take(PassiveSkill.EEffectType type) => throw new NotImplementedException();

    public int Count(PassiveSkill.EEffectType type) => throw new NotImplementedException();

    /// <summary>A type that is switched off prepares nothing.</summary>
    public void Enable(PassiveSkill.EEffectType type, bool on) => throw new NotImplementedException();
}
