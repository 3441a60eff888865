/*
 * Asks the controlled gimmick what it does: a command goes on to TARGETTING with the gimmick's
 * body as the one that acts, while any other answer is shown at once and leads to AfterAction.
 */
namespace Game.Battle;

/// <summary>A thing on the field has its turn.</summary>
sealed class GimmickUpdateState : BattleState
{
    protected override IEnumerator Run()
    {
        Passives.IsWaitCommand = false;
        if (Param.ControlGimmick is not { } gimmick)
        {
            Request(AfterAction);
            yield break;
        }
        var answer = gimmick.OnUpdate();
        if (answer != GimmickBase.Result.COMMAND)
        {
            Stage.Act(gimmick, answer == GimmickBase.Result.ADD_GIMMICK ? Battle.AddGimmick(gimmick) : null);
            yield return null;
            Request(AfterAction);
            yield break;
        }
        var body = gimmick.GetCharacter();
        // The command is chosen first, since the range is worked out for the chosen one.
        body.Commands.setCommandIndex(0);
        Battle.UpdateRange(body.GetPosIndex());
        Param.CommandTargetingGround = body.GetPosIndex();
        Request(STATE.TARGETTING);
    }
}
