/*
 * Handles skipping a stage from the deck page. ShowSkip sets the button and the ticket count,
 * while SkipBattles asks for the number of runs, sends them with the deck shown, and then brings
 * action points, readiness and decks up to date around the result window.
 */
using Game.Net.Api.Battlej;

namespace Game.UI.Screens.Quests;

// Stages that were won can be skipped, for tickets.
public sealed partial class QuestDeckSelectCanvas
{
    public Button BattleSkipButton = null!;
    public Text BattleSkipTicketCnt = null!;

    /// <summary>How often the chosen stage may still be played, -1 for any number of times.</summary>
    static int PlaysLeft => Selection.IsSelectingEvent()
        ? Selection.GetEventStageRemainderNum(Selection.Event.Event, Quests.MakeAllList<MemberEventStage>())
        : -1;

    /// <summary>Where it isn't possible yet, a tap says why.</summary>
    void ShowSkip(bool isFitting)
    {
        BattleSkipButton.Node.Active = Selection.IsBattleSkip();
        BattleSkipTicketCnt.Value = TextManager.GetFormat(TextId.COUNT, Home.Item.SelectById(BattleSkipWindow.TicketId)?.GetHaveNum() ?? 0);
        // While the stage fails the check, the button stays tappable so that SkipBattles can open
        // the terms. Once it passes, the party must fit and no helper may be chosen.
        BattleSkipButton.Interactable = !Selection.CheckBattleSkip() || isFitting && DeckList.Support == null;
        BattleSkipButton.GetComponent<Image>()!.Color = Selection.CheckBattleSkip() ? Color.White : new Color(0.6f, 0.6f, 0.6f);
    }

    IEnumerator SkipBattles()
    {
        if (!Selection.CheckBattleSkip())
        {
            TermsDialogWindow.Open();
            yield break;
        }
        var window = BattleSkipWindow.Open(Selection.MakeStageInfo().UseAp, PlaysLeft);
        yield return window;
        // No runs chosen means that nothing is sent.
        if (window.Runs == 0)
            yield break;
        var (me, deck) = (MemberData.CreateMine().Member!, DeckList.Shown);
        // Level and experience are noted before the request, because the result window needs the
        // values from before the gain.
        var before = (me.lv, me.exp_sum);
        yield return Connection.Change<Skip.Response>(
            answer => Skip.Request.Fetch(answer, Selection.GetStageId(), Selection.Category, deck.GetDeckNo(), window.Runs),
            out var skipped);
        if (!skipped.HasSucceeded)
            yield break;
        ActPoint.Reload();
        ShowReadiness();
        yield return BattleSkipResultWindow.Open(Background.Path, DeckList.Fighters.First(), before, skipped.Response!);
        Net.Api.Gachaj.ResultConfirmed.Request.Report(skipped.Response!);
        DeckList.Reload();
    }
}
