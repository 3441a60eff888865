using Game.Net.Api.Battlej;
using static Game.Net.ErrorCode;

namespace Game.Battle.Scene;

/// <summary>Begins a battle on a stage of a quest.</summary>
public sealed class QuestSetupProcessToBattle(QuestSetupProcessToBattle.RequestParameter parameter) : SetupProcessToBattle<Ready.Response, Start.Response>
{
    static readonly int[] SupportErrors =
        [ERROR_CD_MEMBER_NOT_FOUND, ERROR_CD_ALREADY_EXISTS_CARD, ERROR_CD_ALREADY_BATTLE_HELP, ERROR_CD_CARD_NOT_FOUND, ERROR_CD_DECK_MISSMATCHED_STAGE];

    /// <summary>Without the unit that helps, or with another one, it may work.</summary>
    public bool IsSupportError { get; private set; }

    protected override void AskForBattle(ResponseHandling<Ready.Response> ready) => Ready.Request.Fetch(ready, new()
    {
        stage_id = parameter.StageId,
        category = $"{parameter.Category}",
        deck_no = $"{parameter.DeckNo}",
        t_member_formation_id = $"{parameter.FormationId}",
        help_member_id = parameter.HelperId,
        help_card_position = $"{parameter.HelperPosition}",
    });

    protected override void Begin(ResponseHandling<Start.Response> start, string battleId) => Start.Request.Fetch(start, battleId);

    protected override void OnRefused(int error) => IsSupportError = SupportErrors.Contains(error);

    protected override void Complete(BattleSetup setup)
    {
        var isStory = setup.battle.category == 1;
        setup.missionData = new() { enabled = isStory, clearNoList = isStory ? FindStars($"{setup.battle.stage_id}") : [] };
        setup.stageIsCleared = parameter.IsCleared;
        var helper = setup.battle.follow_member_id;
        setup.memberFriend = helper is "" or "0" ? null : DatabaseUser.CreateAsMember(helper).GetOrNull<MemberFriend>(helper);
        ShareObjectManager.Instance!.SetData(BattleSetupInfo.Create(setup.battle.stage_id, BattleSetupInfo.INVALID_ID));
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
