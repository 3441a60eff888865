using Game.Chara;
using Game.Chara.Skel;
using Game.Data.DataGroup;
using Game.Data.Local;
using Game.Data.Model;
using Game.Network.Api.Battlej;
using Game.UI;
using Game.UI.Extensions;
using Korvid;
using static Game.Data.Model.MemberFriend;
using static Game.ServerConst;
using Stage = Game.Data.Model.Stage;

namespace Game.Battle.UI;

/// <summary>
/// After a victory: the stage's stars, what the party has learnt, what it has found, first rewards and news, and the ways
/// on. Whoever has chosen to repeat battles need not touch anything. All in real time.
/// </summary>
public sealed class BattleResultCanvas : BaseCanvas
{
    const string TemplatePath = "UI/BattleResult/Prefabs/battleResultcanvas";
    const int StarSound = 7051;
    const int PageSound = 10;
    const int ChestSound = 7009;
    const int SecondsToRepeat = 3;
    const double ZeroSeconds = 1.0 / 6;

    static readonly Vector3 HeroScale = new(0.5f, 0.5f, 1);
    static readonly double[] StarDelays = [0.5, 0.6666667, 0.8333333];

    public Animator clear_base_anim = null!, clear_char_anim = null!, clear_item_anim = null!, message_window_anim_ = null!;
    public SceneNode Stars = null!, NoStars = null!;
    public List<SceneNode> Heroes = [];
    public ClearCharaPage CharaPage = null!;
    public ClearGetItemPage GetItemPage = null!;
    public Button animSkipButton = null!;
    public SceneNode NextSceneButtonsObj_ = null!, MessageWindowObj_ = null!, FirstClearWindowObj_ = null!, FirstClearWindowItemIconRootObj_ = null!;
    public Text MessageWindowText_ = null!, FirstClearWindowTitleText_ = null!, FirstClearWindowInfoText_ = null!;
    public SceneNode RetryUI = null!;
    public Text RetryCount = null!;
    public FollowWindow FollowWindow = null!;

    Result.Extra gains = null!;
    bool isTouched, canRetry, repeats, isLeaving;

    static BattleController Battle => BattleScene.Instance!.Battle!;

    static BattleData Data => Battle.GetBattleStateProcessor().GetParam().BattleData;

    bool IsRepeating => canRetry && repeats;

    public static BattleResultCanvas Open(Result.Extra gains)
    {
        var screen = Template.Create<BattleResultCanvas>(TemplatePath);
        screen.gains = gains;
        return screen;
    }

    protected override void Start()
    {
        BattleHelper.ResetTimeScale();
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.RESULT);
        if (DataStorageWhenChangeScenePrefab.Instance == null)
            Node.AddComponent<DataStorageWhenChangeScenePrefab>();
        StageCampaigns.Apply(Data);
        BackButtonControllerUtility.AddAction(OnBack);
        animSkipButton.SetButtonOnClick(() => isTouched = true);
        GetItemPage.NextButton.SetButtonOnClick(GoOn);
        GetItemPage.RetryButton.SetButtonOnClick(() => StartRoutine(Retry()));
        RetryUI.Active = clear_item_anim.Node.Active = FollowWindow.Node.Active = false;
        ShowStars();
        ShowParty();
        ShowFinds();
        StartRoutine(Steps());
    }

    protected override void OnDestroyed()
    {
        BackButtonControllerUtility.RemoveAction(OnBack);
        DatabaseManager.Instance?.UnregisterExceptMe();
        base.OnDestroyed();
    }

    IEnumerator Steps()
    {
        yield return Delay.Until(() => clear_char_anim.Played("battle_result_chara") >= 1);
        isTouched = false;
        yield return CharaPage.Run(() => isTouched || IsRepeating);
        yield return Touch();
        foreach (var news in gains.level_up_message)
            yield return Tell(news);

        (clear_char_anim.Node.Active, clear_item_anim.Node.Active) = (false, true);
        NextSceneButtonsObj_.Active = false;
        SoundPlayer.PlaySE(PageSound, isTimeScale: false);
        PlaySEDelay(ChestSound, 0.5, isTimeScale: false);
        yield return Delay.Until(() => GetItemPage.IsOver);
        if (IsRepeating)
            yield return CountDown();

        var helper = FindHelper();
        if (gains.first_clear_stage_reward_items.Count + gains.first_clear_episode_reward_items.Count + gains.message.Count > 0 || helper != null)
            yield return Touch();
        foreach (var prize in gains.first_clear_stage_reward_items)
            yield return Give(TextId.BATTLE_RESULT_FAST_CLEAR_STARGE_REWARD, prize);
        foreach (var prize in gains.first_clear_episode_reward_items)
            yield return Give(TextId.BATTLE_RESULT_FAST_CLEAR_EPSODE_REWARD, prize);
        foreach (var news in gains.message)
            yield return Tell(news);
        if (helper != null)
            yield return FollowWindow.Ask(helper);
        (animSkipButton.Node.Active, NextSceneButtonsObj_.Active) = (false, true);
    }

    /// <summary>Waits for a touch anywhere.</summary>
    IEnumerator Touch()
    {
        isTouched = false;
        yield return Delay.Until(() => isTouched || IsRepeating);
    }

    IEnumerator Tell(string news)
    {
        MessageWindowText_.Value = news;
        yield return ShowWindow(MessageWindowObj_);
    }

    IEnumerator Give(TextId title, RewardItem prize)
    {
        (FirstClearWindowTitleText_.Value, FirstClearWindowInfoText_.Value) = (TextManager.Get(title), prize.item_name);
        foreach (var old in FirstClearWindowItemIconRootObj_.Children.ToList())
            old.Destroy();
        var icon = Template.Create<CommonIcon>("UI/Common/Prefabs/CommonIcon", FirstClearWindowItemIconRootObj_);
        icon.SetIconScale(CommonIcon.ScaleType.E_128PX);
        icon.CreateIcon(prize.item_id, prize.item_type, prize.item_num, prize.rank);
        yield return ShowWindow(FirstClearWindowObj_);
    }

    IEnumerator ShowWindow(SceneNode window)
    {
        window.Active = true;
        message_window_anim_.Play("messageWindow", "messageWindow");
        SoundPlayer.PlaySE(SoundPlayer.SE_WINDOW, isTimeScale: false);
        yield return Touch();
        window.Active = false;
    }

    /// <summary>The same battle begins again by itself, unless somebody touches the screen.</summary>
    IEnumerator CountDown()
    {
        RetryUI.Active = true;
        for (double left = SecondsToRepeat; left > -ZeroSeconds; left -= Live.Clock.UnscaledDelta)
        {
            RetryCount.Value = $"{Math.Max(0, (int)Math.Ceiling(left))}";
            if (Live.Input.Touches.Any(static touch => touch.WentUp))
            {
                (RetryUI.Active, repeats) = (false, false);
                yield break;
            }
            yield return null;
        }
        yield return Retry();
    }

    IEnumerator Retry()
    {
        if (isLeaving)
            yield break;
        isLeaving = true;
        var opening = new QuestSetupProcessToBattle(new($"{Data.StageId}", Data.Replace.battle.category, Data.Replace.battle.deck_no, gains.t_member_formation_id, IsCleared: true));
        yield return opening.Run();
        NowLoading.Instance!.LeaveFor(opening.IsSuccess ? SceneList.BATTLESCENE : SceneList.HOME);
        yield return Delay.Until(() => false);
    }

    void GoOn()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        SceneTransitionData.RegisterQuest(Data.StageId, Data.Replace.battle.category, gains.is_first_clear == 1);
        NowLoading.Instance!.LeaveFor(SceneList.HOME);
    }

    void OnBack()
    {
        if (FollowWindow.Node.Active)
            FollowWindow.Cancel();
        else if (NextSceneButtonsObj_.ActiveInHierarchy)
            GoOn();
    }

    void ShowStars()
    {
        var isStory = Data.getStageType() == BattleData.StageType.Quest;
        (Stars.Active, NoStars.Active) = (isStory, !isStory);
        int[] won = [gains.t_member_stage_missions.mission1, gains.t_member_stage_missions.mission2, gains.t_member_stage_missions.mission3];
        for (var i = 0; isStory && i < won.Length; i++)
        {
            if (won[i] == 0)
                continue;
            clear_base_anim.Trigger($"mission{i + 1}");
            PlaySEDelay(StarSound, StarDelays[i], pitch: 1.25f, isTimeScale: false);
        }
    }

    void ShowParty()
    {
        var deck = Data.GetMemberDeck(Character.FACTION.PLAYER)?.t_member_card_id.Select(static id => DataBaseManagerUtility.GetData<MemberCard>(id)).ToList() ?? [];
        var place = Data.IsFollowMember ? Data.FollowPosition : -1;
        var lent = Data.Replace.t_follow_member_card;
        var support = place >= 0 && DataBaseManagerUtility.GetData<Unit>(lent!.m_card_id) is { } master
            ? new UICharacter(master, lent, Data.Replace.t_follow_member_card_rebirth, equipment: ReferToDatabase.None)
            : null;
        CharaPage.Show(gains, MemberData.CreateMine().Member!, deck, place, support);
        for (var i = 0; i < Heroes.Count; i++)
        {
            var hero = i == place ? lent : deck.ElementAtOrDefault(i);
            Heroes[i].Active = hero != null;
            if (hero == null)
                continue;
            var figure = CharaImage.Create(hero.m_card_id, Heroes[i]);
            figure.Node.Transform.LocalScale = HeroScale;
            figure.PlayMotion(Motion.Id.CLEAR_STAGE);
        }
    }

    void ShowFinds()
    {
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        var results = Battle.GetResultDataManager();
        GetItemPage.ShowFinds(gains.drop_reward_items);
        GetItemPage.ShowMoney((results.OldCoin, Gained(ITEM_ID_POINT, results.OldCoin)), (results.OldMana, Gained(ITEM_ID_MANA, results.OldMana)));
        StageState? stage = Data.getStageType() == BattleData.StageType.Event
            ? DataBaseManagerUtility.GetData<EventStage>(Data.StageId)
            : DataBaseManagerUtility.GetData<Stage>(Data.StageId);
        canRetry = GetItemPage.ShowRetry(me.ActNow, stage?.GetUseAp() ?? 0, CountPlaysLeft(), me.IsOverLimitNumOfEquipment());
        repeats = Battle.GetBattleSettings().RepeatType != MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF;
        if (gains.is_first_clear != 1)
            return;
        canRetry = false;
        GetItemPage.HideRetry();
    }

    /// <summary>Without what a first victory brings: that is handed over later.</summary>
    int Gained(int item, int before) => DataBaseManagerUtility.GetDBUser().GetAll<MemberItem>().Values.Where(owned => owned.item_id == item).Sum(static owned => owned.item_num)
        - gains.first_clear_stage_reward_items.Concat(gains.first_clear_episode_reward_items).Where(prize => prize.item_id == item).Sum(static prize => prize.item_num)
        - before;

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
