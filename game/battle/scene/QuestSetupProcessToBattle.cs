using Game.Data.Local;
using Game.Data.Model;
using Game.Network.Api;
using Game.Network.Api.Battlej;
using Game.UI;
using static Game.Network.Api.ErrorCode;

namespace Game.Battle;

/// <summary>
/// Begins a battle of a quest: the server sets it up, it is kept for its scene, and the server is told that it begins. A
/// refusal is told to the player.
/// </summary>
public sealed class QuestSetupProcessToBattle(QuestSetupProcessToBattle.RequestParameter parameter)
{
    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ERROR_CD_BATTLE_NOT_DECK_NO] = TextId.QUEST_DECK_SELECT_NOT_DECK_NO,
        [ERROR_CD_BATTLE_EVENT_NOT_OPEN] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_EVENT_IS_NOT_OPENED] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_QUEST_STAGE_IS_NOT_OPENED] = TextId.QUEST_DECK_SELECT_NOT_OPENED,
        [ERROR_CD_MEMBER_NOT_FOUND] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_ALREADY_EXISTS_CARD] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_ALREADY_BATTLE_HELP] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_CARD_NOT_FOUND] = TextId.QUEST_DECK_SELECT_NOT_HELP_DATA,
        [ERROR_CD_DECK_MISSMATCHED_STAGE] = TextId.EVEMT_DECK_MISSMATCHED_STAGE,
    };

    static readonly int[] SupportErrors =
        [ERROR_CD_MEMBER_NOT_FOUND, ERROR_CD_ALREADY_EXISTS_CARD, ERROR_CD_ALREADY_BATTLE_HELP, ERROR_CD_CARD_NOT_FOUND, ERROR_CD_DECK_MISSMATCHED_STAGE];

    public bool IsSuccess { get; private set; }

    /// <summary>Without the unit that helps, or with another one, it may work.</summary>
    public bool IsSupportError { get; private set; }

    /// <summary>The battle, once the server has set it up.</summary>
    public BattleSetup? Setup { get; private set; }

    public IEnumerator Run()
    {
        var ready = new ResponseHandling<Ready.Response>();
        Ready.Request.Fetch(ready, new()
        {
            stage_id = parameter.StageId,
            category = $"{parameter.Category}",
            deck_no = $"{parameter.DeckNo}",
            t_member_formation_id = $"{parameter.FormationId}",
            help_member_id = parameter.HelperId,
            help_card_position = $"{parameter.HelperPosition}",
        });
        yield return Connection.Ask(ready, Refusals);
        IsSupportError = ready is { HasSucceeded: false, Response: { } refusal } && SupportErrors.Contains(refusal.error_cd);
        if (!ready.HasSucceeded)
            yield break;
        if (ready.Response!.Setup is not { } setup)
        {
            yield return MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
            yield break;
        }
        Complete(setup);
        ShareObjectManager.Instance!.SetData(BattleSetupInfo.Create(setup.battle.stage_id, BattleSetupInfo.INVALID_ID));
        BattleOpening.Store(setup);

        var start = new ResponseHandling<Start.Response>();
        Start.Request.Fetch(start, $"{setup.battle.battle_id}");
        yield return Connection.Ask(start, Refusals);
        (Setup, IsSuccess) = (setup, start.HasSucceeded);
        // Nobody is to be asked later whether this battle should go on.
        if (!IsSuccess)
            BattleLocalSaveData.Delete();
    }

    /// <summary>Adds what the battle shows and the server doesn't send.</summary>
    void Complete(BattleSetup setup)
    {
        var isStory = setup.battle.category == 1;
        setup.missionData = new() { enabled = isStory, clearNoList = isStory ? FindStars($"{setup.battle.stage_id}") : [] };
        setup.stageIsCleared = parameter.IsCleared;
        var helper = setup.battle.follow_member_id;
        setup.memberFriend = helper is "" or "0" ? null : DatabaseUser.CreateAsMember(helper).GetOrNull<MemberFriend>(helper);
    }

    static List<int> FindStars(string stage) =>
        DatabaseUser.CreateAsMyAccount().Find<MemberStageMission>(stars => stars.m_quest_stage_id == stage)?.MakeClearNoList() ?? [];

    /// <param name="Category">1 for a stage of the story, 2 for one of an event.</param>
    /// <param name="IsCleared">Whether the player has won there before.</param>
    /// <param name="HelperId">Who lends a unit, "0" for nobody.</param>
    /// <param name="HelperPosition">The place in the party that it takes, from 1 on.</param>
    public sealed record RequestParameter(
        string StageId, int Category, int DeckNo, int FormationId, bool IsCleared, string HelperId = "0", int HelperPosition = 0);
}
