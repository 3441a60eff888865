/*
 * Takes the aimed command, fixes its targets and partners in Param and picks the next state. A
 * unit that waits or hits nobody goes to AfterAction, and a command that acts now on somebody goes
 * to COMMAND_SIMULATION. One that only begins its preparation goes straight to COMMAND, without
 * requests.
 */
using static Game.Battle.ChainStatus;

namespace Game.Battle;

/// <summary>Settles whom the chosen command hits and who joins in, and whether it acts now.</summary>
sealed class TargettingState : BattleState
{
    protected override IEnumerator Run()
    {
        Battle.Seed(BattleController.SeedFor.Command);
        var unit = Unit!;
        var commands = unit.Commands;
        var targets = FindTargets(unit);

        // What has been prepared comes, whatever else the unit does.
        if (!commands.isPreparation() && (Passives.IsWaitCommand || (targets.Count == 0 && !unit.IsGimmick)))
        {
            Passives.IsWaitCommand = true;
            Map.ResetStatus();
            Stage.Refresh(Shown.Ranges);
            Request(AfterAction);
            yield break;
        }

        Battle.GetChainManager().Update(unit);
        for (var type = ChainType.PINCER_ATTACK; type < ChainType.CHAIN_TYPE_MAX; type++)
            Param.CommandHelperListArray[(int)type] = Units.GetChain(type).FindAll(helper => helper != unit);
        Param.CommandTargetList = targets;
        // Cleared because the ways that skip the simulation would otherwise let COMMAND apply the
        // requests of an earlier command.
        Param.CommandRequest = null;
        // A command that needs 0 turns acts now; one that needs 1 or more is only marked as in
        // preparation.
        if (commands.getCommand() is not { } command || command.getNeedTurn() < 1)
        {
            commands.resetCommand();
            Battle.GetChainManager().Say(unit);
            Request(targets.Count > 0 ? STATE.COMMAND_SIMULATION : STATE.COMMAND);
            yield break;
        }
        command.setPreparation(true);
        commands.savePreparetionData();
        Request(STATE.COMMAND);
    }

    List<Character> FindTargets(Character unit) => Param.ControlGimmick is { } gimmick && gimmick.HasTargettingCommand()
        ? gimmick.GetCommandTargetList()
        : Units.GetCommandTarget(unit, unit.Commands.getCommandIndex(), isGimmickAllowed: true);
}
