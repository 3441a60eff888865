/*
 * Applies and plays the request that waits in Param.CommandRequest, with the gimmick's own square
 * as the aim, then goes on to AfterAction.
 */
namespace Game.Battle;

/// <summary>Lets the ground do it.</summary>
sealed class GimmickCommandState : BattleState
{
    protected override IEnumerator Run()
    {
        Param.CommandTargetingGround = Param.ExecutorGimmick!.GetPosIndex();
        Stage.Play(Outcomes.Apply(Battle, Param.CommandRequest));
        yield return null;
        GoOn(AfterAction);
    }
}
