/*
 * Runs the world boss screen as a small state machine: displayPage says which page is seen, and
 * ChangePage is where it is switched. Load asks the server, replaces visit and lands on the
 * interval or the top page. StartScene loads on the first entry or when the visit is old, else
 * ComeBack redraws the current page, and FrameStep repeats the load while the screen stays open.
 * The buttons wired in OnCreated start routines that save a party, show rankings or equipment, or
 * attack; isAttacking holds off the back button and the repeated load meanwhile.
 */
using Game.Net.Api.Worldbossj;
using Game.UI.Screens.ActPoints;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.WorldBoss;

/// <summary>
/// The world boss, which comes for some days and is fought by everybody. One of its pages is seen at a time: the boss, or the wait
/// for the next one, the rankings, the choice of a party, and its places.
/// </summary>
public sealed class WorldBossController : BasePagePrefab
{
    /// <summary>In real time; so long after a question without news, the page asks again by itself.</summary>
    const double SecondsBetween = 5;

    /// <summary>
    /// Null until a Load has succeeded, which is also what first takes displayPage away from INIT;
    /// each visit! below rests on that.
    /// </summary>
    WorldBossVisit? visit;
    DISPLAY_PAGE displayPage = DISPLAY_PAGE.INIT;
    DISPLAY_PAGE beforeDisplayPage = DISPLAY_PAGE.INIT;
    /// <summary>
    /// Set only while ShowEquipment waits for the window, so that EndScene can hide it and ComeBack
    /// can show it again.
    /// </summary>
    WorldBossEquipSetWindow? equipSetWindow;
    bool isAttacking;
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

    /// <summary>Whoever is busy with a party or the rankings isn't disturbed.</summary>
    bool IsOld => displayPage is DISPLAY_PAGE.INTERVAL or DISPLAY_PAGE.TOP && visit!.IsOld;

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ORCH);
        // Load would throw the player back to the top or interval page, so somebody who returns to
        // the choice of a party, for instance from a unit's details, only has that page redrawn.
        if (displayPage == DISPLAY_PAGE.INIT || IsOld)
            return Load();
        ComeBack();
        return null;
    }

    public override IEnumerator? DidShow()
    {
        // Runs as a routine of its own, and null is returned at once, so the news and the tutorial
        // don't hold up the scene change.
        StartRoutine(Welcome());
        return null;
    }

    public override void EndScene()
    {
        // Hidden, not closed: ShowEquipment goes on waiting for it, and ComeBack makes it active
        // again.
        if (equipSetWindow != null)
            equipSetWindow.Node.Active = false;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Wire(worldBossTopPage);
        Wire(worldBossBattleCharaSelectPage);
        Wire(worldBossBattleCharaSetPlacePage);
    }

    protected override void FrameStep()
    {
        if (isAttacking || Live.Clock.RealTime < nextLook || Pages.NowSceneObject != this || !IsOld)
            return;
        // Moved on before the answer is there, else each frame would start another Renew. If a
        // look at 100 fails, the visit stays old and the next one comes at 105; if it succeeds,
        // IsOld turns false and ends the asking.
        nextLook = Live.Clock.RealTime + SecondsBetween;
        StartRoutine(Renew());
    }

    protected override void OnBack()
    {
        // The attack still has to show its outcome and reload this screen, so back does nothing
        // until then.
        if (isAttacking)
            return;
        if (displayPage is DISPLAY_PAGE.RANKING or DISPLAY_PAGE.BATTLE_CHARA_SELECT)
            ChangePage(DISPLAY_PAGE.TOP);
        else if (displayPage == DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE)
        {
            // The places are reached from the top or from the choice of a party, and
            // beforeDisplayPage tells which. The choice itself goes straight to the top above,
            // because after this step beforeDisplayPage names the places and the two would send
            // the player to and fro.
            ChangePage(beforeDisplayPage);
            ComeBack();
        }
        else
            Pages.BackScene(deleteFlg: true);
    }

    void Wire(WorldBossTopPage top)
    {
        // Whether one can attack depends on the action points, so it is judged again when their
        // display reports a change. JudgeAttack bears being called before there is a visit.
        actPointDisplay.Changed.Add(top.JudgeAttack);
        top.scoreButton.SetButtonOnClick(() => StartRoutine(ShowRanking()));
        top.partyEditButton.SetButtonOnClick(() =>
        {
            // Filled from the saved party on each press, so a choice that was left without saving
            // doesn't come back.
            worldBossBattleCharaSelectPage.SetListData(visit!.FindParty());
            ChangePage(DISPLAY_PAGE.BATTLE_CHARA_SELECT);
        });
        top.placeEditButton.SetButtonOnClick(() =>
        {
            worldBossBattleCharaSetPlacePage.SetListData(visit!.FindParty());
            ChangePage(DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE);
        });
        top.SetEquipButton.SetButtonOnClick(() => StartRoutine(ShowEquipment(visit!.FindParty())));
        top.practiceButton.SetButtonOnClick(() => StartRoutine(Attack(isPractice: true)));
        // The same button attacks or, with no attacks left, offers more of them; the number is
        // read when it is pressed.
        top.battleButton.SetButtonOnClick(() => StartRoutine(visit!.Standing.left_attack_num > 0 ? Attack(isPractice: false) : OfferAttacks()));
    }

    void Wire(WorldBossBattleCharaSelectPage choice)
    {
        choice.selectButton.SetButtonOnClick(() =>
        {
            // Handed on before the server has answered. If saving fails, Save goes to the top
            // instead, and the places are filled anew from the saved party the next time they are
            // opened from there.
            worldBossBattleCharaSetPlacePage.SetListData(choice.Party);
            StartRoutine(Save(choice.Party, DISPLAY_PAGE.BATTLE_CHARA_SET_PLACE));
        });
        choice.unitList.Held.Add(unit => Pages.ChangeScene(ScenePrefab.CharDetaill, given: unit));
    }

    void Wire(WorldBossBattleCharaSetPlacePage places)
    {
        places.attackPatternButton.SetButtonOnClick(() => WorldBossEnemyCommandController.Open(visit!.Boss));
        // Takes the party as it stands on this page, saved or not, while the top page takes the
        // saved one.
        places.EquipSetBtn.SetButtonOnClick(() => StartRoutine(ShowEquipment(places.Party)));
        places.decisionButton.SetButtonOnClick(() => StartRoutine(Save(places.Party, DISPLAY_PAGE.TOP)));
    }

    IEnumerator Renew()
    {
        // Load comes first so that Welcome tells the news of the new visit. If it fails, the old
        // visit is told again, but WorldBossNews empties what it has told, so no news repeats.
        yield return Load();
        yield return Welcome();
    }

    /// <summary>Asks who is there, and how the player stands. Without an answer all stays as it was.</summary>
    IEnumerator Load()
    {
        yield return Connection.Ask<Top.Response>(Top.Request.Fetch, out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // Boss, Standing and the party are looked up in the player's records and not in the visit,
        // so the answer is passed on before any page reads them.
        DataStorageWhenChangeScenePrefab.Instance!.Follow(asked.Response!);
        HomeAPIChecker.Instance?.InitializeLastAPITime();
        visit = new WorldBossVisit(asked.Response!.extra);
        // The page gets its visit before ChangePage, which calls Refresh on the top page and would
        // otherwise find none there.
        if (visit.Told.is_interval)
            worldBossIntervalPage.Show(visit);
        else
            worldBossTopPage.Show(visit);
        ChangePage(visit.Told.is_interval ? DISPLAY_PAGE.INTERVAL : DISPLAY_PAGE.TOP);
    }

    IEnumerator Welcome()
    {
        // Null when the first Load has failed; displayPage is then still INIT, so the tutorial is
        // passed over too.
        if (visit != null)
            yield return WorldBossNews.Tell(visit.Told);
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
        // Showing the same page again keeps beforeDisplayPage, so a Load on the top page doesn't
        // make it its own predecessor. The rest runs all the same, which redraws the top page.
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
        // One id for each place in order, with 0 for an empty one, since a unit's index is its
        // place: units 7, none and 9 are sent as 7, 0, 9.
        yield return Connection.Ask<SetDeck.Response>(answer => SetDeck.Request.Fetch(answer, visit!.Id, [.. party.Select(unit => unit?.MemberId ?? 0)]), out var saved);
        // After a failure the top page shows the party from the records again, not the one that
        // was refused.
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
        // Cleared before ComeBack, which would otherwise activate and reload a window that is
        // done.
        equipSetWindow = null;
        ComeBack();
    }

    IEnumerator OfferAttacks()
    {
        yield return WorldBossPlayCountIncreaseCanvas.Open(visit!);
        worldBossTopPage.Refresh();
    }

    IEnumerator Attack(bool isPractice)
    {
        // Holds from the question until the page has been loaded again, so neither FrameStep nor
        // OnBack interferes while the fight is shown.
        isAttacking = true;
        var attack = new WorldBossAttack(visit!, isPractice);
        yield return attack.Ask();
        // Without an answer it may have been fought all the same, or the boss may have gone: the server knows.
        yield return attack.IsFought ? Show(attack) : Load();
        isAttacking = false;
        yield return Welcome();
    }

    IEnumerator Show(WorldBossAttack attack)
    {
        // The cover comes first so that nobody sees the page vanish. attack.Show ends covered as
        // well, so the page returns and loads the new standing unseen, and only EndLoading
        // uncovers it.
        yield return NowLoading.Instance!.Cover();
        Hide();
        yield return attack.Show();
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ORCH);
        Disp();
        yield return Load();
        NowLoading.Instance.EndLoading();
    }
}
