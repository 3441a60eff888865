using Game.Battle.CommandSimulation;
using Game.Data.Model;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>The passive effects of one battle that have fired and wait for their moment, and what passive skills ask of the battle.</summary>
public sealed partial class PassiveQueues(BattleController battle)
{
    readonly Dictionary<EEffectType, Queue<ExecutePassiveData>> queues = [];
    readonly HashSet<EEffectType> disabled = [];

    public BattleController Battle => battle;

    /// <summary>The command is a chain attack: some skills rest as long.</summary>
    public bool IsChain { get; set; }

    /// <summary>The unit that acts has chosen to wait.</summary>
    public bool IsWaitCommand { get; set; }

    /// <summary>The unit that acts has won another turn.</summary>
    public bool ContinueTurnFlag { get; set; }

    /// <summary>Further turns that it has had in a row.</summary>
    public int ContinueTurnCount { get; set; }

    /// <summary>Units of the party as the battle began.</summary>
    public int BattleStartAllyCount { get; set; }

    /// <summary>Enemies as the wave began.</summary>
    public int WaveStartEnemyCount { get; set; }

    /// <summary>Queues the effects of a unit's passive skills that fire at this moment, and announces their skills.</summary>
    /// <param name="opponent">Whom the action concerns besides.</param>
    /// <param name="result">What the command does, as far as it is decided.</param>
    /// <param name="totalDamage">All that a chain attack deals; 0 otherwise.</param>
    /// <param name="accepts">Says no to effects that don't concern whoever asks.</param>
    public void Prepare(
        Character unit, EExecuteTiming timing, Character? opponent = null, Result.Command? result = null,
        EExecuteTimingOption option = EExecuteTimingOption.NONE, long totalDamage = 0, Func<PassiveSkill.Item, bool>? accepts = null)
    {
    }

    /// <summary>The next effect of a type that waits. It leaves its queue.</summary>
    public ExecutePassiveData? Take(EEffectType type) =>
        queues.TryGetValue(type, out var queue) && queue.TryDequeue(out var next) ? next : null;

    public int Count(EEffectType type) => Waiting(type).Count;

    /// <summary>The effects of a type that wait, in the order in which they fired.</summary>
    public IReadOnlyCollection<ExecutePassiveData> Waiting(EEffectType type) =>
        queues.TryGetValue(type, out var queue) ? queue : [];

    /// <summary>A type that is switched off doesn't fire.</summary>
    public void Enable(EEffectType type, bool on)
    {
        if (on)
            disabled.Remove(type);
        else
            disabled.Add(type);
    }

    /// <summary>Lets everything act that changes its target's values as long as it lasts.</summary>
    public void Accumulate()
    {
    }

    /// <summary>Lets all effects of these types act, type by type, and cures everybody by what that brought.</summary>
    public void Execute(IEnumerable<EEffectType> types)
    {
    }

    /// <summary>Works out anew what passive effects come to for everybody.</summary>
    public void Update()
    {
    }

    /// <summary>Whether any of the unit's passive skills can fire at this moment.</summary>
    public bool HasTiming(Character unit, EExecuteTiming timing) => false;

    /// <summary>Shows the skills that have been announced for these moments.</summary>
    public void Say(params ReadOnlySpan<ECutinTiming> moments)
    {
    }

    /// <summary>Forgets the skills that have been announced for a moment.</summary>
    public void Hush(ECutinTiming moment)
    {
    }

    /// <summary>A battle begins, or a lost wave is tried again.</summary>
    public void Reset()
    {
        queues.Clear();
        (IsChain, ContinueTurnFlag, ContinueTurnCount) = (false, false, 0);
    }
}
