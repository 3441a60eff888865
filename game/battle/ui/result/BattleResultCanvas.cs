/*
 * Runs the result screen of a won stage, from the gains to the next scene. Start fills the page
 * and lets ShowRetry decide whether the battle can be repeated and whether it should repeat by
 * itself. If both hold, OnFound runs a countdown that ends in Retry; TellNews shows first rewards
 * one by one, then the base class's news, and last asks about following the helper. GoOn and Retry
 * both leave through Leave, and only the one it lets through changes the scene.
 */
using Game.Battle.Scene;
using Game.Net.Api.Battlej;
using static Game.Data.Model.MemberFriend;

namespace Game.Battle.UI;

/// <summary>
/// A stage is won: beside the rest there are first rewards, and whoever has lent a unit can be followed. Whoever has chosen
/// to repeat battles need not touch anything.
/// </summary>
public sealed class BattleResultCanvas : ResultScreen
{
    const string TemplatePath = "UI/BattleResult/Prefabs/battleResultcanvas";

    Net.Api.Battlej.Result.Extra gains = null!;
    bool canRetry, repeats;

    public SceneNode Stars = null!, NoStars = null!;
    public SceneNode FirstClearWindowObj_ = null!, FirstClearWindowItemIconRootObj_ = null!;
    public Text FirstClearWindowTitleText_ = null!, FirstClearWindowInfoText_ = null!;
    public RetryOffer Ways = null!;
    public RetryCountDown RetryUI = null!;
    public FollowWindow FollowWindow = null!;

    protected override BattleOutcome Gains => gains;

    /// <summary>
    /// Both are false until ShowRetry has run, and a cancelled countdown clears repeats, so the
    /// screen is no longer hurried afterwards.
    /// </summary>
    protected override bool IsHurried => canRetry && repeats;

    /// <summary>
    /// Only decides whether TellNews waits for a touch first; it has to cover all that TellNews
    /// shows from the gains, and the helper.
    /// </summary>
    bool HasNews => gains.message.Count > 0 || gains.first_clear_stage_reward_items.Count + gains.first_clear_episode_reward_items.Count > 0 || FindHelper() != null;

    public static BattleResultCanvas Open(Net.Api.Battlej.Result.Extra gains)
    {
        var screen = Template.Create<BattleResultCanvas>(TemplatePath);
        screen.gains = gains;
        return screen;
    }

    protected override void Start()
    {
        base.Start();
        StageCampaigns.Apply(Data);
        CharaPage.ShowBonus(gains);
        Ways.NextButton.SetButtonOnClick(GoOn);
        Ways.RetryButton.SetButtonOnClick(() => StartRoutine(Retry()));
        FollowWindow.Node.Active = false;
        var isStory = Data.getStageType() == BattleData.StageType.Quest;
        (Stars.Active, NoStars.Active) = (isStory, !isStory);
        if (isStory)
            ShowStars(gains.t_member_stage_missions);
        ShowRetry();
    }

    protected override void OnDestroyed()
    {
        DatabaseManager.Instance?.UnregisterExceptMe();
        base.OnDestroyed();
    }

    protected override IEnumerator? OnFound() => IsHurried ? CountDown() : null;

    protected override IEnumerator TellNews()
    {
        if (HasNews)
            yield return Touch();
        foreach (var prize in gains.first_clear_stage_reward_items)
            yield return Give(TextId.BATTLE_RESULT_FAST_CLEAR_STARGE_REWARD, prize);
        foreach (var prize in gains.first_clear_episode_reward_items)
            yield return Give(TextId.BATTLE_RESULT_FAST_CLEAR_EPSODE_REWARD, prize);
        yield return base.TellNews();
        if (FindHelper() is { } helper)
            yield return FollowWindow.Ask(helper);
    }

    protected override void GoOn()
    {
        if (!Leave())
            return;
        // Has to be registered before the scene changes; the stage, its category and whether this
        // was the first clear go along.
        SceneTransitionData.RegisterQuest(Data.StageId, Data.Replace.battle.category, gains.is_first_clear == 1);
        NowLoading.Instance!.LeaveFor(SceneList.HOME);
    }

    protected override void OnBack()
    {
        // Back closes what is open first: the question about following, then the countdown, and
        // only then does it act on the screen itself.
        if (FollowWindow.Node.Active)
            FollowWindow.Cancel();
        else if (RetryUI.Node.Active)
            RetryUI.Cancel();
        else
            base.OnBack();
    }

    /// <summary>Without what a first victory brings: that is handed over later.</summary>
    protected override int Gained(int item, int before) => base.Gained(item, before)
        - gains.first_clear_stage_reward_items.Concat(gains.first_clear_episode_reward_items).Where(prize => prize.item_id == item).Sum(static prize => prize.item_num);

    IEnumerator Give(TextId title, RewardItem prize)
    {
        (FirstClearWindowTitleText_.Value, FirstClearWindowInfoText_.Value) = (TextManager.Get(title), prize.item_name);
        // The window is used for each prize in turn, so the icon of the last one goes first. The
        // copy of the list keeps the loop apart from changes to the children.
        foreach (var old in FirstClearWindowItemIconRootObj_.Children.ToList())
            old.Destroy();
        var icon = Template.Create<CommonIcon>("UI/Common/Prefabs/CommonIcon", FirstClearWindowItemIconRootObj_);
        icon.SetIconScale(CommonIcon.ScaleType.E_128PX);
        RewardIcon.Show(icon, prize);
        yield return ShowWindow(FirstClearWindowObj_);
    }

    /// <summary>The same battle begins again by itself, unless somebody touches the screen.</summary>
    IEnumerator CountDown()
    {
        // Off while the countdown runs; it comes back, with repeating switched off, when the
        // countdown was cancelled.
        animSkipButton.Node.Active = false;
        yield return RetryUI.Run();
        if (RetryUI.HasRunOut)
            yield return Retry();
        (repeats, animSkipButton.Node.Active) = (false, true);
    }

    IEnumerator Retry()
    {
        // If the screen is already being left, by GoOn for instance, no second battle is set up.
        if (!Leave())
            yield break;
        var opening = new QuestSetupProcessToBattle(new($"{Data.StageId}", Data.Replace.battle.category, Data.Replace.battle.deck_no, gains.t_member_formation_id, IsCleared: true));
        yield return opening.Run();
        // If the setup fails, the way leads home instead of into a battle that isn't ready.
        NowLoading.Instance!.LeaveFor(opening.IsSuccess ? SceneList.BATTLESCENE : SceneList.HOME);
        // Never ends, so CountDown, which waits for this routine, doesn't switch the skip button
        // on again while the scene is being left.
        yield return Delay.Until(() => false);
    }

    void ShowRetry()
    {
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        // Events and other stages lie in different tables; if the stage isn't found, the cost
        // counts as 0 below.
        StageState? stage = Data.getStageType() == BattleData.StageType.Event
            ? DataBaseManagerUtility.GetData<EventStage>(Data.StageId)
            : DataBaseManagerUtility.GetData<Stage>(Data.StageId);
        canRetry = Ways.Show(me.ActNow, stage?.GetUseAp() ?? 0, CountPlaysLeft(), me.IsOverLimitNumOfEquipment());
        repeats = Battle.GetBattleSettings().RepeatType != MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF;
        // After a first clear there is no repeating: with canRetry false IsHurried is false too,
        // so no countdown starts whatever the setting says.
        if (gains.is_first_clear != 1)
            return;
        canRetry = false;
        Ways.HideRetry();
    }

    /// <summary>Null where plays aren't counted.</summary>
    static int? CountPlaysLeft() =>
        DatabaseUser.CreateAsMyAccount().Find<MemberEventStage>(static own => own.m_event_stage_id == $"{Data.StageId}") is { } own
        && DataBaseManagerUtility.GetData<Event>(Ids.Number(own.m_event_id)) is { num: > 0 }
            ? own.GetRemainingPlayCount()
            : null;

    /// <summary>Who has lent a unit and isn't followed yet.</summary>
    static MemberFriend? FindHelper() =>
        Data.IsFollowMember && (RelationType)Data.Replace.battle.follow_relation is RelationType.None or RelationType.Follower ? Data.Replace.memberFriend : null;
}
