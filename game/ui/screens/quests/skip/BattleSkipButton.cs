using Game.Net.Api.Battlej;
using Game.UI.Screens.Decks;

namespace Game.UI.Screens.Quests;

/// <summary>Wins the chosen stage again without a battle, for tickets. Where that isn't possible yet, a tap says why.</summary>
public sealed class BattleSkipButton : Component
{
    static readonly Color LockedTint = new(0.6f, 0.6f, 0.6f);

    int plays;

    public Button Button = null!;
    public Text BattleSkipTicketCnt = null!;
    public DeckListViewWithSupportController DeckList = null!;

    /// <summary>Where the runs are shown.</summary>
    public PictureSlot Background = null!;

    /// <summary>Told when runs have been paid, before their result is shown.</summary>
    public Signal Skipped { get; } = new();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static QuestSelectionData Selection => Home.QuestSelection;

    /// <param name="plays">How often the chosen stage may still be played, -1 for any number of times.</param>
    /// <param name="isFitting">Whether the party may enter it.</param>
    public void Show(int plays, bool isFitting)
    {
        this.plays = plays;
        var isOpen = Selection.CheckBattleSkip();
        Node.Active = Selection.IsBattleSkip();
        BattleSkipTicketCnt.Value = TextManager.GetFormat(TextId.COUNT, Home.Item.SelectById(BattleSkipWindow.TicketId)?.GetHaveNum() ?? 0);
        Button.Interactable = !isOpen || isFitting && DeckList.Support == null;
        Button.GetComponent<Image>()!.Color = isOpen ? Color.White : LockedTint;
    }

    protected override void OnCreated()
    {
        Button.SetButtonOnClick(() => StartRoutine(SkipBattles()));
        WhyNot.Explain(Button, () => TextManager.Get(DeckList.Support != null ? TextId.TERMS_OF_USE_WARNING : TextId.EVEMT_DECK_MISSMATCHED_STAGE));
    }

    IEnumerator SkipBattles()
    {
        if (!Selection.CheckBattleSkip())
        {
            TermsDialogWindow.Open();
            yield break;
        }
        var window = BattleSkipWindow.Open(Selection.MakeStageInfo().UseAp, plays);
        yield return window;
        if (window.Runs == 0)
            yield break;
        var (me, deck) = (MemberData.CreateMine().Member!, DeckList.Shown);
        var before = (me.lv, me.exp_sum);
        yield return Connection.Change<Skip.Response>(
            answer => Skip.Request.Fetch(answer, Selection.GetStageId(), Selection.Category, deck.GetDeckNo(), window.Runs),
            out var skipped);
        if (!skipped.HasSucceeded)
            yield break;
        Skipped.Invoke();
        yield return BattleSkipResultWindow.Open(Background.Path, DeckList.Fighters.First(), before, skipped.Response!);
        Net.Api.Gachaj.ResultConfirmed.Request.Report(skipped.Response!);
        DeckList.Reload();
    }
}
