namespace Game.Battle;

/// <summary>A battle begins. Its data and its field are there already.</summary>
sealed class SetupState : BattleState
{
    protected override IEnumerator Run()
    {
        Request(STATE.SETUP_CHARA);
        yield break;
    }
}
