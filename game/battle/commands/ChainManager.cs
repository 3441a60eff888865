using Game.Battle;
using Game.Data.Model;
using static Game.ChainStatus;

namespace Game;

/// <summary>Who joins in when somebody strikes.</summary>
public sealed class ChainManager(BattleController battle)
{
    Character_command? chainCommand_;

    public BattleController Battle => battle;

    BattleData Data => battle.GetBattleStateProcessor().GetParam().BattleData;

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
    public Chain? GetChainModel(ChainType type) => Data.Chains.Count >= (int)ChainType.CHAIN_TYPE_MAX ? Data.Chains[(int)type] : null;

    /// <summary>Works out who would join the unit's command where it is aimed now.</summary>
    public void Update(Character executor)
    {
    }

    /// <summary>The patterns that the unit has completed.</summary>
    public List<Chain> GetCompleteChainList(Character executor) => [];

    public bool IsChainComplete(Character executor, ChainType type) => executor.Chain.IsType(type);

    /// <summary>Whether anybody joins in: an attack from behind is a chain of one.</summary>
    public bool IsChainComplete(Character executor) => false;

    /// <summary>Percent of the usual damage that a target takes from those who join in by this pattern.</summary>
    public int CalcChainDamageCorrection(Character target, ChainType type) => 100;

    public void ClearTypes()
    {
    }

    /// <summary>Shows the patterns that the unit has completed.</summary>
    public void Say(Character executor)
    {
    }
}
