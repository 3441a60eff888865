using Game.Data.Battle.Tactical;

namespace Game.Battle;

// Whom commands reach.
public sealed partial class CharaManager
{
    const FACTION Everybody = FACTION.PLAYER | FACTION.ENEMY | FACTION.GIMMICK;

    /// <summary>The sides that a unit's command is meant for. Whoever is confused doesn't care.</summary>
    public FACTION GetTarFaction(Character user, int command)
    {
        if (user.State.HasState(Group.Id.Confusion))
            return Everybody;
        return user.Commands.getCommand(command)?.initModel.GetMainEffect().Target switch
        {
            CommandEffectTarget.TEKI when user.IsGimmick => user.GetEnemyFaction(),
            CommandEffectTarget.TEKI => user.GetEnemyFaction() | FACTION.GIMMICK,
            CommandEffectTarget.MIKATA => user.Faction,
            CommandEffectTarget.ALL => FACTION.PLAYER | FACTION.ENEMY,
            _ => FACTION.INVALID,
        };
    }

    /// <summary>All whom the command could hit, wherever they stand.</summary>
    public List<Character> GetCommandTargetByFaction(Character user, int command)
    {
        var targets = GetByFaction(GetTarFaction(user, command));
        targets.RemoveAll(unit => !CanHit(user, unit));
        if (user.State.HasState(Group.Id.Confusion) || user.Commands.getCommand(command)?.IsNoneTargetMeCommand() == true)
            targets.Remove(user);
        return targets;
    }

    /// <summary>The targets of the chosen command at which it can be aimed.</summary>
    public List<Character> GetCommandRangeTarget(Character user)
    {
        var command = user.Commands.getCommandIndex();
        var targets = GetCommandTargetByFaction(user, command);
        if (!user.IsMyFaction(GetTarFaction(user, command)))
            targets.AddRange(GetByFaction(FACTION.GIMMICK).Where(thing => CanHit(user, thing)));
        return GetTargetInRange(targets, MapStatusData.State.CommandRange);
    }

    /// <summary>Those whom the command hits where it is aimed.</summary>
    public List<Character> GetCommandTarget(Character user, int command, bool isGimmickAllowed = true)
    {
        var targets = GetCommandTargetByFaction(user, command);
        if (!isGimmickAllowed)
            targets.RemoveAll(unit => unit.IsGimmick);
        return GetTargetInRange(targets, MapStatusData.State.CommandEffectRangeTarget);
    }

    public List<Character> GetCurrentCommandTarget(Character user) => GetCommandTarget(user, user.Commands.getCommandIndex());

    /// <summary>Those whom the chosen command could hit, wherever it is aimed; with the things among them if it is meant for its own side.</summary>
    public List<Character> GetCommandEffectRangeTargetAll(Character user)
    {
        var command = user.Commands.getCommandIndex();
        var targets = GetCommandTargetByFaction(user, command);
        if (user.IsMyFaction(GetTarFaction(user, command)))
            targets.AddRange(GetByFaction(user.IsGimmick ? FACTION.GIMMICK | FACTION.ENEMY : FACTION.GIMMICK));
        return GetTargetInRange(targets, MapStatusData.State.CommandEffectRange);
    }

    /// <summary>Those of the units that stand on squares of this kind, in the order of the squares.</summary>
    public List<Character> GetTargetInRange(List<Character> units, MapStatusData.State range) => On(battle.GetMapManager().GetRange(range), units);

    /// <summary>Those whom the command could hit on these squares.</summary>
    public List<Character> GetPosIndexTarget(Character user, int command, IEnumerable<int> squares) => On(squares, GetCommandTargetByFaction(user, command));

    public List<Character> GetPosIndexTarget(IEnumerable<int> squares, FACTION sides) => On(squares, GetByFaction(sides));

    /// <summary>Leaves those who have lost HP, down to the given share.</summary>
    public static void RemoveNoneCureHpTarget(List<Character> units, int percent) => units.RemoveAll(unit => unit.Enhanced.TotalHpPercentage() >= percent);

    /// <summary>Leaves those who wait for one of their commands.</summary>
    public static void RemoveNoneCureCoolTimeTarget(List<Character> units) =>
        units.RemoveAll(unit => unit.Commands.getCommandList().TrueForAll(command => command.getCoolTime() < 1));

    static List<Character> On(IEnumerable<int> squares, List<Character> units) =>
        squares.Select(square => units.Find(unit => unit.GetPosIndex() == square)).OfType<Character>().ToList();

    // A thing may be for one side alone to break.
    bool CanHit(Character user, Character target) =>
        target.Faction != FACTION.GIMMICK || battle.GetMapManager().FindGimmick(target.GetPosIndex())?.IsBreakable(user) != false;
}
