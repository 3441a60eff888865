using Game.TacticalState;

namespace Game.Battle;

/// <summary>What one action has done to a unit, for those who show it. It holds until the unit takes part in another.</summary>
public sealed class CharaProductionParam
{
    /// <summary>The place in a production of a unit that has none.</summary>
    public const int NoPlace = 654;

    readonly List<State> states = [];

    /// <summary>Where the unit stands in the production.</summary>
    public int ObjectListID { get; set; } = NoPlace;

    public bool HasDamage { get; set; }

    /// <summary>Also when there was nothing to cure.</summary>
    public bool HasCure { get; set; }

    public bool HasCoolTimeCure { get; set; }

    public bool HasDead { get; set; }

    public bool IsBoss { get; set; }

    /// <summary>Its place among those that die together.</summary>
    public int Index { get; set; }

    // What it leaves behind.
    public int Point { get; set; }

    public int Mana { get; set; }

    public int Drop { get; set; }

    public bool HasBuff => HasState(Group.BuffList);

    public bool HasDebuff => HasState(Group.DebuffList);

    public bool HasBadState => HasState(Group.BadStateList);

    /// <summary>Notes a state that the unit has got.</summary>
    public void AddTacticalState(State state) => states.Add(state);

    public bool HasState(Group.Id group) => states.Exists(state => state.IsEqual(group));

    public bool HasState(IReadOnlyList<Group.Id> groups) => states.Exists(state => groups.Any(state.IsEqual));

    public void Clear()
    {
        states.Clear();
        ObjectListID = NoPlace;
        HasDamage = HasCure = HasCoolTimeCure = HasDead = IsBoss = false;
        Index = Point = Mana = Drop = 0;
    }
}
