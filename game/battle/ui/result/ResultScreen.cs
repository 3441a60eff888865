/*
 * Leads through the result of a victory as one routine. Start fills the pages for party and finds
 * and then launches Steps, which waits for the opening animation, fills the gauges, tells of new
 * levels, turns to the finds, tells the news and at last shows the buttons that lead on.
 * Subclasses supply the gains and the way on, and can add steps through OnFound and TellNews. The
 * skip button does nothing but set isTouched, and each waiting step reads that flag, so it must be
 * cleared before a new wait.
 */
using Game.Battle.Scene;
using Game.Chara;
using Game.Net.Api.Battlej;
using Game.Production;
using static Game.Data.ServerConst;

namespace Game.Battle.UI;

/// <summary>After a victory: stars, what the party has learnt, what it has found, news, and the ways on. All in real time.</summary>
public abstract class ResultScreen : BaseCanvas
{
    const int StarSound = 7051;
    const int PageSound = 10;
    const int ChestSound = 7009;

    static readonly Vector3 HeroScale = new(0.45f, 0.45f, 1);
    /// <summary>
    /// Seconds before each star's sound, by the star's index.
    /// </summary>
    static readonly double[] StarDelays = [0.5, 0.6666667, 0.8333333];

    bool isTouched, isLeaving;

    public Animator clear_base_anim = null!, clear_char_anim = null!, clear_item_anim = null!, message_window_anim_ = null!;
    public List<SceneNode> Heroes = [];
    public ClearCharaPage CharaPage = null!;
    public ClearGetItemPage GetItemPage = null!;
    public Button animSkipButton = null!;
    public SceneNode NextSceneButtonsObj_ = null!, MessageWindowObj_ = null!;
    public Text MessageWindowText_ = null!;

    protected static BattleController Battle => BattleScene.Instance!.Battle!;

    protected static BattleData Data => Battle.Data;

    /// <summary>The steps go on without a touch.</summary>
    protected virtual bool IsHurried => false;

    protected abstract BattleOutcome Gains { get; }

    /// <summary>The way that the back key takes.</summary>
    protected abstract void GoOn();

    protected override void Start()
    {
        BattleHelper.ResetTimeScale();
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.RESULT);
        // RewardIcon looks equipment up through this instance and falls back to plain item data
        // without it, so it is added before ShowFinds.
        if (DataStorageWhenChangeScenePrefab.Instance == null)
            Node.AddComponent<DataStorageWhenChangeScenePrefab>();
        BackButtonControllerUtility.AddAction(OnBack);
        animSkipButton.SetButtonOnClick(() => isTouched = true);
        clear_item_anim.Node.Active = false;
        ShowParty();
        ShowFinds();
        StartRoutine(Steps());
    }

    protected override void OnDestroyed()
    {
        // Takes back what Start registered, so that the back key doesn't call a screen that is
        // gone.
        BackButtonControllerUtility.RemoveAction(OnBack);
        base.OnDestroyed();
    }

    /// <summary>What happens as soon as everything found lies there.</summary>
    protected virtual IEnumerator? OnFound() => null;

    protected virtual IEnumerator TellNews()
    {
        foreach (var news in Gains.message)
            yield return Tell(news);
    }

    protected virtual IEnumerator Tell(string news)
    {
        MessageWindowText_.Value = news;
        yield return ShowWindow(MessageWindowObj_);
    }

    protected virtual void OnBack()
    {
        // The buttons appear at the end of Steps, so the back key can't cut the finds or the news
        // short.
        if (NextSceneButtonsObj_.ActiveInHierarchy)
            GoOn();
    }

    protected void ShowStars(MemberStageMission won)
    {
        // A star that wasn't won is left out without moving the others up: with missions 1 and 3
        // won, the triggers are mission1 and mission3, with sounds after 0.5 and 0.83 seconds.
        foreach (var (star, isWon) in new[] { won.mission1, won.mission2, won.mission3 }.Index())
        {
            if (isWon == 0)
                continue;
            clear_base_anim.Trigger($"mission{star + 1}");
            PlaySEDelay(StarSound, StarDelays[star], pitch: 1.25f, isTimeScale: false);
        }
    }

    protected IEnumerator ShowWindow(SceneNode window)
    {
        window.Active = true;
        message_window_anim_.Play("messageWindow", "messageWindow");
        SoundPlayer.PlaySE(SoundPlayer.SE_WINDOW, isTimeScale: false);
        // The window stays until a new touch, so messages told in a row each need one of their
        // own.
        yield return Touch();
        window.Active = false;
    }

    /// <summary>Whether somebody is the first to leave.</summary>
    protected bool Leave() => !isLeaving && (isLeaving = true);

    /// <summary>Coins or mana that the battle has brought.</summary>
    protected virtual int Gained(int item, int before) =>
        DataBaseManagerUtility.GetDBUser().GetAll<MemberItem>().Values.Where(owned => owned.item_id == item).Sum(static owned => owned.item_num) - before;

    IEnumerator Steps()
    {
        yield return Delay.Until(() => clear_char_anim.Played("battle_result_chara") >= 1);
        // Forgets touches made during the opening animation, which would otherwise end the gauges
        // at once.
        isTouched = false;
        yield return CharaPage.Run(() => isTouched || IsHurried);
        // The touch that ended the gauges doesn't count here; a second one is needed to leave the
        // page, unless IsHurried is set.
        yield return Touch();
        foreach (var news in Gains.level_up_message)
            yield return Tell(news);

        (clear_char_anim.Node.Active, clear_item_anim.Node.Active) = (false, true);
        // Keeps the ways on hidden, and the back key idle with them, until everything has been
        // told.
        NextSceneButtonsObj_.Active = false;
        SoundPlayer.PlaySE(PageSound, isTimeScale: false);
        PlaySEDelay(ChestSound, 0.5, isTimeScale: false);
        yield return Delay.Until(() => GetItemPage.IsOver);
        // OnFound may return null, which leaves nothing to run before the news.
        yield return OnFound();
        yield return TellNews();
        (animSkipButton.Node.Active, NextSceneButtonsObj_.Active) = (false, true);
    }

    /// <summary>Waits for a touch anywhere.</summary>
    protected IEnumerator Touch()
    {
        // Only a touch from now on counts. IsHurried is asked again at each check, so the wait can
        // also end if it turns true midway.
        isTouched = false;
        yield return Delay.Until(() => isTouched || IsHurried);
    }

    void ShowParty()
    {
        // Without a player deck the list is empty. A card that can't be found stays in as null, so
        // the places don't shift.
        var deck = Data.GetMemberDeck(FACTION.PLAYER)?.t_member_card_id.Select(static id => DataBaseManagerUtility.GetData<MemberCard>(id)).ToList() ?? [];
        var place = Data.IsFollowMember ? Data.FollowPosition : -1;
        var lent = Data.Replace.t_follow_member_card;
        // The place is tested first, so the lent card is read only if a unit was lent. If its
        // master data is missing, support is null and the page shows no lent unit.
        var support = place >= 0 && DataBaseManagerUtility.GetData<Unit>(lent!.m_card_id) is { } master
            ? new UICharacter(master, lent, Data.Replace.t_follow_member_card_rebirth, equipment: ReferToDatabase.None)
            : null;
        CharaPage.Show(Gains, MemberData.CreateMine().Member!, deck, place, support);
        for (var i = 0; i < Heroes.Count; i++)
        {
            // The lent unit stands in for whatever the deck holds at its place. Past the end of
            // the deck the result is null: with four cards, the fifth hero node is switched off.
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
        var results = Battle.GetResultDataManager();
        GetItemPage.ShowFinds(Gains.drop_reward_items);
        // Gained subtracts the old amount from what is owned now, unless a subclass overrides it:
        // 1000 coins before and 1250 now gives 250.
        GetItemPage.ShowMoney((results.OldCoin, Gained(ITEM_ID_POINT, results.OldCoin)), (results.OldMana, Gained(ITEM_ID_MANA, results.OldMana)));
    }
}
