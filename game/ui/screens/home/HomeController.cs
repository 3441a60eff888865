/*
 * Runs the home page from its creation to its end. OnCreated clears what a battle left and wires
 * the buttons, StartScene fills the page from the records at hand, and DidShow builds the
 * background before it starts Welcome. Welcome asks the server when it is due, then shows stories,
 * tips, gifts and reminders, each waiting for the one before. ShowMember and ShowNotices read the
 * records anew at each call, so whatever changes those records has to call them again.
 */
using Game.Story;
using Game.UI.Screens.Court;
using Game.UI.Screens.Items;
using Game.UI.Screens.Quests;
using Game.UI.Screens.Shops;
using Game.UI.Screens.WorldBoss;
using Homej = Game.Net.Api.Homej;

namespace Game.UI.Screens.Home;

/// <summary>The guild's courtyard: who one is, what is new, and the ways to everything.</summary>
public sealed partial class HomeController : BasePagePrefab
{
    const int GreetingLine = 17, Greetings = 3;

    HomeOffers offers = null!;
    /// <summary>
    /// The last greeting, kept so that EndScene can fade it. It stays null while nobody has spoken.
    /// </summary>
    SoundSource? voice;

    public HomeControlPartsList Parts = null!;
    public Animator m_presentIconAnim = null!;
    public Animator m_noticeIconAnim = null!;
    public LevelGauge PlayerGuage = null!;
    public Text playerExpText = null!;
    public NewsObject newsObject = null!;
    public Button NameButton = null!;

    /// <summary>Beside the name, while it can be changed.</summary>
    public SceneNode Quill = null!;

    public BannerController Banners = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    protected override IEnumerator? StartScene()
    {
        ShowMember();
        ShowNotices();
        return null;
    }

    public override IEnumerator? DidShow()
    {
        // The courtyard is built in a frame of its own.
        yield return null;
        // Without a theme, or with one whose bgm_id is 0, the usual music of this page plays.
        var theme = BGController.FindTheme();
        SoundPlayer.PlayBGMIfNeeded(theme is { bgm_id: > 0 } ? theme.bgm_id : SoundPlayer.BGM_ID.TENKU);
        // The build has to be over before the next lines, which read the screen button and lift
        // the loading cover.
        yield return BGController.Instance!.Build(theme);
        if (BGController.Instance.HomeScreenButton is { } screen)
            GetComponent<HomeUIInOut>()!.Watch(screen);
        if (NowLoading.Instance!.IsRunning)
            NowLoading.Instance.EndLoading();
        // Started as a routine of its own, so DidShow ends without waiting for stories and
        // dialogs.
        StartRoutine(Welcome());
    }

    public override void EndScene()
    {
        SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);
        BGController.Instance!.Clear();
    }

    /// <summary>Behind home there is only the way out of the game.</summary>
    protected override void OnBack() => ApplicationManager.Instance!.OnExitGame();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Whoever is at home has left the battle before.
        BattleLocalSaveData.Delete();
        DatabaseManager.Instance!.UnregisterExceptMe();
        (Storage.SupportMemberID, Storage.SupportDeckPos) = ("", 0);
        m_presentIconAnim.InRealTime = m_noticeIconAnim.InRealTime = true;
        // ShowNotices calls offers.Show, so this must exist before StartScene runs.
        offers = new HomeOffers(Parts, Banners, OnBought);
        WireButtons();
    }

    /// <summary>
    /// HomeOffers calls this after a purchase. The campaign request is not waited for; the footer
    /// notices the new record by itself in a later frame, while the rest is redrawn at once.
    /// </summary>
    void OnBought()
    {
        HeaderFooterController.Instance!.RenewCampaign();
        ShowMember();
        ShowNotices();
    }

    void ShowMember()
    {
        var me = MemberData.CreateMine();
        (Parts.MemberRank.Value, Parts.MemberName.Value) = (me.Rank.ToString(), me.Name);
        // Without a ticket the name stays as it is.
        NameButton.Interactable = Quill.Active = Storage.Item.SelectById(ServerConst.ITEM_ID_NAME)?.GetHaveNum() > 0;
        // The gauge comes first, because the text below reads its percentage. A missing member
        // record counts as 0 experience.
        PlayerGuage.Show(LevelsType.UserExp, me.Rank, me.Member?.exp_sum ?? 0);
        playerExpText.Value = TextManager.GetFormat(TextId.PERCENT, PlayerGuage.Percent);
    }

    /// <summary>Asks what is new, if it is time to, and tells it: one thing after the other.</summary>
    IEnumerator Welcome()
    {
        // When it is not yet time to ask, the whole block is skipped and the steps below work with
        // the records at hand.
        if (HomeAPIChecker.Instance!.IsRunAPI())
        {
            // What was paid for before the game ended is delivered now.
            yield return PurchaseManager.Instance!.Setup(isProgressControl: false);
            yield return Connection.Wait<Homej.Notice.Response>(Homej.Notice.Request.Fetch, out var notice);
            // A failed request ends the whole welcome, so neither gifts nor reminders follow. The
            // same holds for the quest data below.
            if (!notice.HasSucceeded)
                yield break;
            HeaderFooterController.Instance!.RenewCampaign();
            var quests = new QuestSetupProcessToSelection();
            yield return quests.Run();
            if (!quests.HasSucceeded)
                yield break;
            // StartScene filled these fields before the requests above were answered, so they are
            // drawn again.
            ShowMember();
            foreach (var story in notice.Response!.extra.home_story)
            {
                yield return DemoScriptPlayer.Show(story.ToString());
                // A story is reported only after it has played; if the routine stops during it,
                // the server is not told that it was seen.
                Homej.EndHomeStory.Request.Fetch(story);
            }
        }
        ShowNotices();
        yield return null;
        if (!KestrowSystem.HasSentTrace)
            StartRoutine(KestrowSystem.SendTrace(KestrowSystem.KestrowTrace()));
        yield return SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Home);
        yield return GiveLoginBonuses();
        yield return TellOfWorldBoss();
        yield return RemindOfDraw();
    }

    void ShowNotices()
    {
        // An empty record stands in for a missing one, so badges and icons are still set instead
        // of keeping their last state.
        var notices = Mine.GetOrNull<MemberNotices>("0") ?? new MemberNotices();
        m_presentIconAnim.Trigger(notices.present_cnt > 0 ? "home_present" : "home_present_stop");
        m_noticeIconAnim.Trigger(notices.info_cnt > 0 ? "home_notice" : "home_notice_stop");
        Parts.NoticeButton.SetBatchNum(notices.info_cnt);
        Parts.PresentButton.SetBatchNum(notices.present_cnt);
        // The count shows only while missions are open. With mission_open 0 and mission_cnt 3 the
        // badge gets 0 and the button is grey.
        Parts.MissionButton.SetBatchNum(notices.mission_open > 0 ? notices.mission_cnt : 0);
        Parts.MissionButton.SetGrey(notices.mission_open < 1);
        Parts.FollowButton.SetBatchMark(notices.follow_like > 0);
        Parts.ExplorationButton.SetExplorationBatch(notices.exploration_base);
        // Badge and button follow different conditions: the button can be visible while the gate
        // is closed, and a click then tells the condition.
        Parts.WorldBossButton.SetBatchNum(WorldBossGate.IsOpen ? notices.boss_atk_num : 0);
        Parts.ArenaButton.UpdateButton();
        Parts.WorldBossButton.SetActive(WorldBossGate.IsBossThere);
        var rookie = Mine.GetOrNull<RookieBonus>(RookieBonus.KEY);
        Parts.NewLoginBonusButton.SetActive(rookie != null);
        Parts.NewLoginBonusCntText.Value = rookie?.btn_message ?? "";
        offers.Show();
        newsObject.OpenNews();
    }

    /// <summary>Gives the gifts for coming back, each on its sheet; then somebody says hello.</summary>
    IEnumerator GiveLoginBonuses()
    {
        // The greeting waits until the last sheet is over, so that the voice does not speak during
        // it.
        yield return LoginBonusManager.ShowNew();
        Greet();
    }

    /// <summary>One of the party says a word: the player's own unit, or somebody of the deck.</summary>
    void Greet()
    {
        var party = BGController.FindParty();
        if (party.Count > 0)
            voice = SoundPlayer.PlayVoice(party[nsRandom.Range(0, party.Count)].phylon, GreetingLine + nsRandom.Range(0, Greetings));
    }

    /// <summary>Once, when the guild has become strong enough.</summary>
    IEnumerator TellOfWorldBoss()
    {
        if (!WorldBossGate.TryOpen())
            yield break;
        // The boss badge depends on the gate, which has just opened, so it is drawn again before
        // the message.
        ShowNotices();
        yield return MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.WORLDBOSS_UNLOCK_OPEN, TextManager.Get(TextId.WORLDBOSS_HEADER_TITLE_TOP)));
    }

    /// <summary>The game may have ended before the player saw who came, or what.</summary>
    IEnumerator RemindOfDraw()
    {
        if (Mine.GetAll<GachaReconfirm>().Values.FirstOrDefault() is not { } unseen)
            yield break;
        if (unseen.things.Count > 0)
            yield return ThingsWindow.Open(TextId.UNSEEN_THINGS, ThingsWindow.Sum(unseen.things));
        // Emptied once shown, because the record may live on when the player goes to the gacha
        // page, and the things would be told twice.
        unseen.things = [];
        if (unseen.gacha_results!.Count == 0)
        {
            // Things without draw results need no question, so the record is confirmed at once.
            Forget(unseen);
            yield break;
        }
        var question = MessageDialogCanvas.Ask(TextManager.Get(TextId.GACHA_RECONFIRM_TEXT), TextManager.Get(TextId.GACHA_RECONFIRM_TEXT_DIALOG_OK), TextManager.Get(TextId.DIALOG_CANCEL));
        yield return question;
        if (question.IsAccepted)
        {
            // Forget is not called on this way: the record stays, and the server is not told here
            // that the results were seen.
            Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.Gacha, deleteFlg: true);
            yield break;
        }
        Forget(unseen);
    }

    /// <summary>
    /// Drops the records here and tells the server, without waiting for its answer. The caller's
    /// reference still holds result_no after the records are unregistered.
    /// </summary>
    static void Forget(GachaReconfirm unseen)
    {
        Mine.UnregisterAll<GachaReconfirm>();
        Net.Api.Gachaj.ResultConfirmed.Request.Fetch(new ResponseHandling<Net.Api.Gachaj.ResultConfirmed.Response>(), unseen.result_no);
    }
}
