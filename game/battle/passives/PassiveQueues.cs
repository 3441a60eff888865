using static Game.Data.BattleLocalSaveData;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>The passive effects of one battle that have fired and wait for their moment, and what passive skills ask of the battle.</summary>
public sealed partial class PassiveQueues(BattleController battle)
{
    readonly Dictionary<EEffectType, Queue<ExecutePassiveData>> queues = [];
    readonly HashSet<EEffectType> disabled = [];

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

    IReadOnlyList<Character> Units => battle.GetCharaManager().GetAll();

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
        // All of them first: some count only until the next time that a unit's effects are worked out.
        var targets = new HashSet<Character>();
        foreach (var type in EEffectTypeArrayAccumulation)
            while (Take(type) is { } fired)
            {
                fired.Target.AddPassiveData(fired, turns: 0);
                targets.Add(fired.Target);
            }
        foreach (var target in targets)
            target.CalcPassiveEffect();
    }

    /// <summary>Lets all effects of these types act, type by type, and cures everybody by what that brought.</summary>
    public void Execute(IEnumerable<EEffectType> types)
    {
        foreach (var type in types)
            while (Take(type) is { } fired)
                PassiveActions.Execute(fired);
        foreach (var unit in Units.Where(unit => !unit.IsDead))
            unit.TakePassiveCures();
    }

    /// <summary>Works out anew what passive effects come to for everybody.</summary>
    public void Update()
    {
        foreach (var unit in Units)
            unit.CalcPassiveEffect();
    }

    /// <summary>Whether any of the unit's passive skills can fire at this moment.</summary>
    public bool HasTiming(Character unit, EExecuteTiming timing) =>
        unit.PassiveSkills.Any(skill => skill.effects.Exists(effect => effect.executeTiming == timing));

    /// <summary>How many units a side began with.</summary>
    public int GetBattleStartCharacterCount(FACTION side) => side switch
    {
        FACTION.PLAYER => BattleStartAllyCount,
        FACTION.ENEMY => WaveStartEnemyCount,
        _ => 0,
    };

    /// <summary>What waits, for the battle save.</summary>
    public List<PassiveInfo> Store() => queues.OrderBy(queue => queue.Key).SelectMany(queue => queue.Value).Select(effect => PassiveSaves.Store(effect)).ToList();

    public void Restore(IEnumerable<PassiveInfo> saved)
    {
        foreach (var effect in saved.Select(one => PassiveSaves.Restore(battle, one)).OfType<ExecutePassiveData>())
            Add(effect);
    }

    /// <summary>A battle begins, or a lost wave is tried again.</summary>
    public void Reset()
    {
        queues.Clear();
        announced.Clear();
        verdicts?.Clear();
        (IsChain, ContinueTurnFlag, ContinueTurnCount) = (false, false, 0);
    }

    internal void Add(ExecutePassiveData effect)
    {
        if (!queues.TryGetValue(effect.Effect.effectType, out var queue))
            queues[effect.Effect.effectType] = queue = [];
        queue.Enqueue(effect);
    }
}
