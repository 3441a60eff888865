using SimulationRequest = Game.Battle.Request;

namespace Game.Battle;

/// <summary>Decides what the ground does to whoever has ended its turn on it.</summary>
sealed class GimmickCommandSimulation : BattleState
{
    protected override IEnumerator Run()
    {
        var gimmick = Param.ExecutorGimmick!;
        if (gimmick.GetCommand(0) is not { } command)
        {
            Request(AfterAction);
            yield break;
        }
        var request = SimulationRequest.Create(gimmick, Param.CommandTargetList!, command);
        Simulator.Run([request]);
        Param.CommandRequest = [[request]];
        Request(STATE.GIMMICK_COMMAND);
    }
}
