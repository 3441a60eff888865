using Game.Net.Api.Battlej;
using static Game.Net.ErrorCode;

namespace Game.Battle.Scene;

/// <summary>
/// Begins a battle: the server sets it up, it is kept for its scene, and the server is told that it begins. A refusal is
/// told to the player.
/// </summary>
public abstract class SetupProcessToBattle<TReady, TStart> where TReady : BattleSetupResponse where TStart : ApiResponse
{
    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ERROR_CD_BATTLE_NOT_DECK_NO] = TextId.QUEST_DECK_SELECT_NOT_DECK_NO,
        [ERROR_CD_BATTLE_EVENT_NOT_OPEN] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_EVENT_IS_NOT_OPENED] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_QUEST_STAGE_IS_NOT_OPENED] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_OUTSIDE_OPEN_PERIOD] = TextId.ARENA_ERROR_GO_TOP,
        [ERROR_CD_MEMBER_NOT_FOUND] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_ALREADY_EXISTS_CARD] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_ALREADY_BATTLE_HELP] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_CARD_NOT_FOUND] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_DECK_MISSMATCHED_STAGE] = TextId.EVEMT_DECK_MISSMATCHED_STAGE,
    };

    public bool IsSuccess { get; private set; }

    /// <summary>The battle, once the server has set it up.</summary>
    public BattleSetup? Setup { get; private set; }

    public IEnumerator Run()
    {
        yield return Connection.Ask<TReady>(AskForBattle, out var ready, Refusals);
        if (!ready.HasSucceeded)
        {
            OnRefused(ready.Response?.error_cd ?? 0);
            yield break;
        }
        if (ready.Response!.Setup is not { } setup)
        {
            yield return MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
            yield break;
        }
        Complete(setup);
        BattleOpening.Store(setup);

        yield return Connection.Ask<TStart>(answer => Begin(answer, $"{setup.battle.battle_id}"), out var start, Refusals);
        (Setup, IsSuccess) = (setup, start.HasSucceeded);
        // Nobody is to be asked later whether this battle should go on.
        if (!IsSuccess)
            BattleLocalSaveData.Delete();
    }

    protected abstract void AskForBattle(ResponseHandling<TReady> ready);

    protected abstract void Begin(ResponseHandling<TStart> start, string battleId);

    /// <summary>Adds what the battle shows and the server doesn't send.</summary>
    protected abstract void Complete(BattleSetup setup);

    protected virtual void OnRefused(int error)
    {
    }
}
