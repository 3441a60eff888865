using static Game.Battle.ChainStatus;

namespace Game.Battle;

/// <summary>Who joins in when somebody strikes.</summary>
public sealed partial class ChainManager(BattleController battle)
{
    const int NoCorrection = 100;

    static readonly ChainType[] Types = [.. Enum.GetValues<ChainType>().Where(type => type < ChainType.CHAIN_TYPE_MAX)];

    Character_command? chainCommand_;

    BattleData Data => battle.Data;

    CharaManager Units => battle.GetCharaManager();

    /// <summary>The command with which all partners strike.</summary>
    public Character_command GetChainCommand()
    {
        if (chainCommand_ != null)
            return chainCommand_;
        var attack = CharaCommand.Effect.Create(CommandEffectType.ATTACK, CommandEffectTarget.TEKI, per: -1, turn: 0, value: 100);
        chainCommand_ = new Character_command(new CharaCommand { m_command_range_id = "0", effect = [attack] });
        chainCommand_.ApplyRateToAttackValue(Data.GetSkillAttackValueRate());
        return chainCommand_;
    }

    /// <summary>The pattern of a type; none in a battle without chains.</summary>
    public Chain? GetChainModel(ChainType type) => Data.Chains.Count >= Types.Length ? Data.Chains[(int)type] : null;

    /// <summary>Works out who would join the unit's chosen command where it is aimed now.</summary>
    public void Update(Character executor)
    {
        ClearTypes();

        // What explodes does so by itself.
        if (executor.IsGimmick)
            return;
        var targets = Units.GetCurrentCommandTarget(executor).FindAll(target => !target.IsMyFaction(executor.Faction));
        if (targets.Count == 0 || Data.Chains.Count < Types.Length)
            return;
        if (executor.Commands.getCommand()?.isSpecialCommand() == true)
        {
            // Nobody joins those; but they too hit harder from behind.
            if (executor.Commands.getCommand()!.initModel is { need_turn: 0 } command && command.IsAttackEffect())
                Mark(ChainType.BACK_ATTACK, executor, targets, []);
            return;
        }

        var helpers = Units.GetByFaction(executor.Faction).FindAll(unit => unit != executor && unit.State.CanChainAttack() && !unit.Commands.isPreparation());
        foreach (var type in Types)
            if (Mark(type, executor, targets, helpers) && GetChainModel(type)!.overlap == 0)
            {
                foreach (var other in Types.Where(other => other != type))
                    RemoveTypes(other);
                Mark(ChainType.BACK_ATTACK, executor, targets, helpers);
                break;
            }
        if (IsChainComplete(executor, ChainType.SIEGE_EXTERMINATION))
            RemoveTypes(ChainType.PINCER_ATTACK);
    }

    /// <summary>The patterns that the unit has completed.</summary>
    public List<Chain> GetCompleteChainList(Character executor) =>
        Types.Where(type => IsChainComplete(executor, type)).Select(GetChainModel).OfType<Chain>().ToList();

    public bool IsChainComplete(Character executor, ChainType type) => executor.Chain.IsType(type);

    /// <summary>Whether anybody joins in: an attack from behind is a chain of one.</summary>
    public bool IsChainComplete(Character executor) => Types.Any(type => type != ChainType.BACK_ATTACK && IsChainComplete(executor, type));

    /// <summary>Percent of the usual damage that a target takes from those who join in by this pattern.</summary>
    public int CalcChainDamageCorrection(Character target, ChainType type) =>
        target.Chain.IsRecieveType(type) ? GetChainModel(type)?.attack_per ?? NoCorrection : NoCorrection;

    public void ClearTypes()
    {
        foreach (var unit in Units.GetAll())
            unit.Chain.ClearTypes();
    }

    /// <summary>Shows the patterns that the unit has completed, and who takes part: the smallest first.</summary>
    public void Say(Character executor) => battle.Stage.Say(PlateKind.Chain, Types
        .Where(type => IsChainComplete(executor, type))
        .Select(type => new Plate(executor, GetChainModel(type)!.name, "", "", [executor, .. Units.GetChain(type).Where(unit => unit != executor)]))
        .OrderBy(plate => plate.Units.Count)
        .ToList());

    /// <summary>Where a chain attack takes its executor and its first target.</summary>
    public Dictionary<Character, int> GetMoves(Character executor, IReadOnlyList<Character> targets)
    {
        var moves = new Dictionary<Character, int>();
        if (targets is not [var target, ..])
            return moves;
        var map = battle.GetMapManager();
        var free = KnockBack.GetFreeSquares(map);
        var (from, to) = (executor.GetPosPoint(), target.GetPosPoint());
        var beyond = 2 * to.x - from.x;
        foreach (var chain in GetCompleteChainList(executor))
        {
            if (chain.attack_type == ChainAttackType.THROUGH)
                Take(executor, new Point(beyond, from.y));
            else if (target.IsGimmick)
                continue;
            else if (chain.attack_type == ChainAttackType.KNOCK_BACK)
                Take(target, new Point(beyond, to.y));
            else if (executor.Commands.getCommand() is { } command && KnockBack.FindSquare(executor, command, target, free) is { } square)
                moves[target] = square;
        }
        return moves;

        void Take(Character unit, Point point)
        {
            if (free.Remove(point))
                moves[unit] = map.GetCalcIndexFromPoint(point);
        }
    }

    void RemoveTypes(ChainType type)
    {
        foreach (var unit in Units.GetAll())
        {
            unit.Chain.RemoveType(type);
            unit.Chain.RemoveRecieveType(type);
        }
    }

    /// <summary>Marks those who take part in a pattern; false, and nothing marked, if it isn't complete.</summary>
    bool Mark(ChainType type, Character executor, List<Character> targets, List<Character> helpers)
    {
        if (Find(type, executor, targets, helpers) is not var (target, partners))
            return false;
        target.Chain.SetRecieveType(type);
        foreach (var unit in partners.Append(executor))
            unit.Chain.SetType(type);
        return true;
    }
}
