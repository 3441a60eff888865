using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>A state that a unit or a square is in.</summary>
public sealed class State(Group.Id group, Root root, List<Element> elements, StateBehavior behavior = StateBehavior.Temporary)
{
    List<Element> elementList = elements;

    public StateBehavior Behavior => behavior;

    public Group.Id GetGroup() => group;

    /// <summary>The first one speaks for the state: its turns and uses are the state's.</summary>
    public IReadOnlyList<Element> GetElementAll() => elementList;

    public void SetElementAll(List<Element> restored) => elementList = restored;

    /// <summary>None in an order to be rid of a kind of state.</summary>
    public Element? GetMainElement() => elementList.FirstOrDefault();

    public uint GetRemainingTurn() => GetMainElement()?.ComputeRemainingTurn() ?? 0;

    public uint GetLimitTurn() => GetMainElement()?.turn ?? 0;

    public uint GetRemainingTimes() => GetMainElement()?.ComputeRemainingTimes() ?? 0;

    public uint GetLimitTimes() => GetMainElement()?.times ?? 0;

    /// <summary>Ages to its holder's count of turns.</summary>
    public void ElapsesTurn(uint elapsed)
    {
        if (behavior == StateBehavior.Temporary)
            elementList.ForEach(element => element.ElapsesTurnTo(elapsed));
    }

    public void UsedOnce()
    {
        if (behavior != StateBehavior.Hidden)
            elementList.ForEach(element => element.UseOneTime());
    }

    public bool IsEffective() => behavior == StateBehavior.Hidden || elementList.Exists(element => element.IsEffective());

    public bool IsEqual(Group.Id id) => group == id;

    public bool IsContains(Effect.Id effect) => elementList.Exists(element => element.IsEqual(effect));

    public bool IsContains(Target.Id target) => elementList.Exists(element => element.IsEqual(target));

    public Element? SelectElementByEffectId(Effect.Id effect) => elementList.Find(element => element.IsEqual(effect));

    /// <summary>Below 0 if the other one of the same kind lasts longer. Shields and everything that adds up are all alike.</summary>
    public int CompareEffectTo(State other)
    {
        if (group is < Group.Id.Poison or > Group.Id.Immunity or Group.Id.Shield || !other.IsEqual(group))
            return 0;
        return group == Group.Id.Barrier
            ? GetRemainingTimes().CompareTo(other.GetRemainingTimes())
            : GetRemainingTurn().CompareTo(other.GetRemainingTurn());
    }

    /// <summary>The same for another unit, for as long as it would have lasted here.</summary>
    public State StealFor(Character thief)
    {
        var copies = elementList.ConvertAll(RecordJson.Copy);
        copies[0].SetTurn(GetRemainingTurn(), (uint)thief.Status.turn);
        return new State(group, Root.CreateAsCharacter(thief), copies, behavior);
    }

    public override string ToString() => $"{group} by {root.From} {root.Id}: " + string.Join(", ", elementList.Select(element =>
        $"{element.effect.id} {element.variableValue} {element.unit.id}, {element.ComputeRemainingTurn()} turns, {element.ComputeRemainingTimes()} uses"));
}
