using Game.Data.Model;
using Game.Network;
using Game.Network.Api;
using Game.Network.Api.Worldbossj;
using Game.UI.Extensions;
using Korvid;
using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

/// <summary>
/// The world boss, which comes for some days and is fought by everybody. One of its pages is seen at a time: the boss, or the wait
/// for the next one, the rankings, the choice of a party, and its places. The server fights every attack; here it is shown.
/// </summary>
public sealed class WorldBossController : BasePagePrefab
{
    /// <summary>In real time; so long after a question without news, the page asks again by itself.</summary>
    const double SecondsBetween = 5;

    WorldBossVisit? visit;
    DISPLAY_PAGE displayPage = DISPLAY_PAGE.INIT;
    DISPLAY_PAGE beforeDisplayPage = DISPLAY_PAGE.INIT;
    WorldBossEquipSetWindow? equipSetWindow;
    bool isBusy;
    double nextLook;

    public WorldBossIntervalPage worldBossIntervalPage = null!;
    public WorldBossTopPage worldBossTopPage = null!;
    public WorldBossRankingPage worldBossRankingPage = null!;
    public WorldBossBattleCharaSelectPage worldBossBattleCharaSelectPage = null!;
    public WorldBossBattleCharaSetPlacePage worldBossBattleCharaSetPlacePage = null!;
    public Text headerTitleText = null!;

    /// <summary>Stands in the header where one can attack.</summary>
    public ActPointDisplay actPointDisplay = null!;

    public enum DISPLAY_PAGE
    {
        /// <summary>Nothing is known yet.</summary>
        INIT,
        INTERVAL,
        TOP,
        RANKING,
        BATTLE_CHARA_SELECT,
        BATTLE_CHARA_SET_PLACE,
    }

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>The boss has gone, or come; or another day has begun, which has its own attacks.</summary>
    bool IsOld => displayPage is DISPLAY_PAGE.INTERVAL or DISPLAY_PAGE.TOP
        && ServerSyncTime.Instance!.DateTimeNow is var now && (now >= visit!.Tomorrow || now >= visit.Turn);

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ORCH);
        if (displayPage == DISPLAY_PAGE.INIT || IsOld)
            return Load();
        ComeBack();
        return null;
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(Welcome());
        return null;
    }

    public override void EndScene()
    {
        if (equipSetWindow != null)
            equipSetWindow.Node.Active = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Wire(worldBossTopPage);
        actPointDisplay.Changed.Add(worldBossTopPage.JudgeAttack);
        Wire(worldBossBattleCharaSetPlacePage);
        worldBossBattleCharaSelectPage.selectButton.SetButtonOnClick(() =>
        {
            worldBossBattleCharaSetPlacePage.SetListData(worldBossBattleCharaSelectPage.Party);
            StartRoutine(Save(worldBossBattleCharaSelectPage.Party, DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE));
        });
        worldBossBattleCharaSelectPage.unitList.Held.Add(unit => Pages.ChangeScene(ScenePrefab.CharDetaill, given: unit));
    }

    protected override void FrameStep()
    {
        if (isBusy || Live.Clock.RealTime < nextLook || Pages.NowSceneObject != this || !IsOld)
            return;
        nextLook = Live.Clock.RealTime + SecondsBetween;
        StartRoutine(Renew());
    }

    protected override void OnBack()
    {
        if (isBusy)
            return;
        if (displayPage is DISPLAY_PAGE.RANKING or DISPLAY_PAGE.BATTLE_CHARA_SELECT)
            ChangePage(DISPLAY_PAGE.TOP);
        else if (displayPage == DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE)
            ChangePage(beforeDisplayPage);
        else
            Pages.BackScene(deleteFlg: true);
    }

    void Wire(WorldBossTopPage top)
    {
        top.scoreButton.SetButtonOnClick(() => StartRoutine(ShowRanking()));
        top.partyEditButton.SetButtonOnClick(() =>
        {
            worldBossBattleCharaSelectPage.SetListData(visit!.FindParty());
            ChangePage(DISPLAY_PAGE.BATTLE_CHARA_SELECT);
        });
        top.placeEditButton.SetButtonOnClick(() =>
        {
            worldBossBattleCharaSetPlacePage.SetListData(visit!.FindParty());
            ChangePage(DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE);
        });
        top.SetEquipButton.SetButtonOnClick(() => StartRoutine(ShowEquipment(visit!.FindParty())));
        top.practiceButton.SetButtonOnClick(() => StartRoutine(Practise()));
        top.battleButton.SetButtonOnClick(() => StartRoutine(Attack()));
        top.logButton.SetButtonOnClick(() => OpenLog(TextId.WORLDBOSS_LOG_TITLE_LATEST));
        top.dropButton.SetButtonOnClick(() => ThingsWindow.Open(
            TextId.WORLDBOSS_TOP_DROP_WINDOW_TITLE, visit!.Told.available_drop_items.ConvertAll(item => new MemberItem { item_id = item.item_id, item_type = item.item_type })));
        top.detailButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.WORLDBOSS_HEADER_TITLE), visit!.Told.info_url));
        top.TradeButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.UMBRA_MEDAL_TRADE, top.Refresh));
    }

    void Wire(WorldBossBattleCharaSetPlacePage places)
    {
        places.attackPatternButton.SetButtonOnClick(() => WorldBossEnemyCommandController.Open(visit!.Boss));
        places.EquipSetBtn.SetButtonOnClick(() => StartRoutine(ShowEquipment(places.Party)));
        places.shopButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.MONOLITH));
        places.decisionButton.SetButtonOnClick(() => StartRoutine(Save(places.Party, DISPLAY_PAGE.TOP)));
    }

    IEnumerator Renew()
    {
        yield return Load();
        yield return Welcome();
    }

    /// <summary>Asks who is there, and how the player stands. Without an answer all stays as it was.</summary>
    IEnumerator Load()
    {
        yield return Connection.Ask<Top.Response>(Top.Request.Fetch, out var asked);
        if (!asked.HasSucceeded)
            yield break;
        Home.Follow(asked.Response!);
        HomeAPIChecker.Instance?.InitializeLastAPITime();
        visit = new WorldBossVisit(asked.Response!.extra);
        if (visit.Told.is_interval)
            worldBossIntervalPage.Show(visit);
        else
            worldBossTopPage.Show(visit);
        ChangePage(visit.Told.is_interval ? DISPLAY_PAGE.INTERVAL : DISPLAY_PAGE.TOP);
    }

    /// <summary>What the player has to see first, each once: the boss's story, what past bosses were worth, how all this works.</summary>
    IEnumerator Welcome()
    {
        if (visit is not { Told: var told })
            yield break;
        if (told.story_no is not "" and var story)
        {
            told.story_no = "";
            yield return DemoScriptPlayer.Show(story);
            EndStory.Request.Fetch(story);
        }
        if (told.ranking_results is { Count: > 0 } results)
        {
            told.ranking_results = [];
            yield return WorldBossRankingResultController.Open(results);
            ResultConfirmed.Request.Fetch();
        }
        if (displayPage == DISPLAY_PAGE.TOP)
            yield return SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.WorldBoss);
    }

    /// <summary>Units may have changed on the page that was open meanwhile.</summary>
    void ComeBack()
    {
        if (equipSetWindow != null)
        {
            equipSetWindow.Node.Active = true;
            equipSetWindow.Reload();
        }
        if (displayPage == DISPLAY_PAGE.TOP)
            worldBossTopPage.Refresh();
        else if (displayPage == DISPLAY_PAGE.BATTLE_CHARA_SELECT)
            worldBossBattleCharaSelectPage.Reload();
        else if (displayPage == DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE)
            worldBossBattleCharaSetPlacePage.Reload();
    }

    void ChangePage(DISPLAY_PAGE page)
    {
        if (page != displayPage)
            (beforeDisplayPage, displayPage) = (displayPage, page);
        worldBossIntervalPage.Node.Active = page == DISPLAY_PAGE.INTERVAL;
        worldBossTopPage.Node.Active = actPointDisplay.Node.Active = page == DISPLAY_PAGE.TOP;
        worldBossRankingPage.Node.Active = page == DISPLAY_PAGE.RANKING;
        worldBossBattleCharaSelectPage.Node.Active = page == DISPLAY_PAGE.BATTLE_CHARA_SELECT;
        worldBossBattleCharaSetPlacePage.Node.Active = page == DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE;
        headerTitleText.Value = TextManager.Get(page switch
        {
            DISPLAY_PAGE.RANKING => TextId.WORLDBOSS_HEADER_TITLE_RANKING,
            DISPLAY_PAGE.BATTLE_CHARA_SELECT => TextId.WORLDBOSS_HEADER_TITLE_CHARA_SELECT,
            DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE => TextId.WORLDBOSS_HEADER_TITLE_CHARA_SET_PLACE,
            _ => TextId.WORLDBOSS_HEADER_TITLE_TOP,
        });
        if (page != DISPLAY_PAGE.TOP)
            return;
        worldBossTopPage.Refresh();
        actPointDisplay.Reload();
    }

    IEnumerator Save(UICharacter?[] party, DISPLAY_PAGE next)
    {
        yield return Connection.Ask<SetDeck.Response>(answer => SetDeck.Request.Fetch(answer, visit!.Id, [.. party.Select(unit => unit?.MemberId ?? 0)]), out var saved);
        ChangePage(saved.HasSucceeded ? next : DISPLAY_PAGE.TOP);
    }

    IEnumerator ShowRanking()
    {
        yield return Connection.Ask<GetRanking.Response>(GetRanking.Request.Fetch, out var asked);
        if (!asked.HasSucceeded)
            yield break;
        ChangePage(DISPLAY_PAGE.RANKING);
        worldBossRankingPage.SetRankingData(visit!.Id);
    }

    IEnumerator ShowEquipment(UICharacter?[] party)
    {
        equipSetWindow = WorldBossEquipSetWindow.Open(party);
        yield return equipSetWindow;
        equipSetWindow = null;
        ComeBack();
    }

    void OpenLog(TextId title) => WorldBossBattleLogCanvas.Open(title, visit!.Id);

    IEnumerator Attack()
    {
        if (visit!.Standing.left_attack_num < 1)
        {
            yield return WorldBossPlayCountIncreaseCanvas.Open(visit);
            worldBossTopPage.Refresh();
            yield break;
        }
        // Whatever becomes of the answer, the log is asked for anew.
        Mine.UnregisterAll<WorldBossBattleLogCache>();
        Mine.UnregisterAll<WorldBossBattleLogInstant>();
        yield return Fight<BattleStart.Response>(answer => BattleStart.Request.Fetch(answer, visit.Id, visit.Told.battle_count));
    }

    IEnumerator Practise() => Fight<Practice.Response>(answer => Practice.Request.Fetch(answer, visit!.Id));

    /// <summary>Without an answer the attack may have been fought all the same, or the boss may have gone: the server knows.</summary>
    IEnumerator Fight<T>(Action<ResponseHandling<T>> send) where T : AttackResponse
    {
        isBusy = true;
        yield return Connection.Ask(send, out var asked, WorldBossVisit.Refusals);
        if (asked is { HasSucceeded: true, Response: { extra: { attack_result: [var result, ..], attack_production: [var attack, ..] } } answer })
        {
            Home.Follow(answer);
            yield return Replay(result, attack);
        }
        else
        {
            if (asked.HasSucceeded)
                yield return MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
            yield return Load();
        }
        isBusy = false;
        yield return Welcome();
    }

    IEnumerator Replay(WorldBossAttackResult result, WorldBossAttackProduction attack)
    {
        yield return Cover();
        Hide();
        yield return WorldBossProductionManager.Play(attack, () => ShowResult(result));
        Mine.UnregisterAll<WorldBossBattleLogInstant>();
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ORCH);
        Disp();
        yield return Load();
        NowLoading.Instance!.EndLoading();
    }

    IEnumerator ShowResult(WorldBossAttackResult result)
    {
        var canvas = WorldBossResultCanvas.Create(result, () => OpenLog(TextId.WORLDBOSS_LOG_TITLE));
        yield return canvas;
        yield return Cover();
        canvas.Node.Destroy();
    }

    static IEnumerator Cover()
    {
        var isCovered = false;
        NowLoading.Instance!.StartLoadingAfterFade(() => isCovered = true);
        yield return Delay.Until(() => isCovered);
    }
}
