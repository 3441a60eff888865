namespace Game.Battle.UI;

/// <summary>Tells of everybody on the field what the acting unit's command would do to him where it is aimed now.</summary>
static class CommandIcons
{
    public static CommandIcon.State Of(BattleController battle, Character executor, Character unit)
    {
        if (executor.Commands.getCommand() is not { } command)
            return CommandIcon.State.Normal;
        var (units, isAttack) = (battle.GetCharaManager(), command.IsAttackEffect());
        if (units.GetCurrentCommandTarget(executor).Contains(unit))
            return isAttack ? CommandIcon.State.Attack : CommandIcon.State.Targeting;
        if (isAttack && unit != executor && unit.IsMyFaction(executor.Faction) && !executor.Commands.isPreparation()
            && Enum.GetValues<ChainStatus.ChainType>().Any(unit.Chain.IsType) && battle.GetChainManager().IsChainComplete(executor))
            return CommandIcon.State.Chain;
        return !command.IsMyCenterCommand() && units.GetCommandRangeTarget(executor).Contains(unit) ? CommandIcon.State.Selectable : CommandIcon.State.Normal;
    }
}
