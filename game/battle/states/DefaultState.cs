namespace Game.Battle;

/// <summary>The battle rests until somebody asks for another state.</summary>
sealed class DefaultState : BattleState
{
    protected override IEnumerator Run()
    {
        yield break;
    }
}
