/*
 * Shows the arena ranking in one of four views: this arena or the one before, the top or the
 * player's surroundings. Buttons and tabs all go through Look, which notes the view, asks the
 * server and calls Show. The rows read from the last answer, kept in a field that Look replaces
 * before the list is reloaded.
 */
using Arenaj = Game.Net.Api.Arenaj;

namespace Game.UI.Screens.Arena;

/// <summary>Who stands where: the best hundred, or those around the player; in this arena, or in the one before.</summary>
public sealed class ArenaRanking : ArenaPage
{
    const int Top = 1, AroundMe = 2, MostRows = 100;

    (bool IsPast, bool IsMine) view;
    Arenaj.Ranking.Extra shown = new();

    public InfiniteScrollCustom Ranking = null!;
    public Text PageTitle = null!;
    public Button ViewPrevButton = null!;
    public Button ViewCurrentButton = null!;
    public Toggle TopButton = null!;
    public Toggle MyRankButton = null!;
    public MessengerPebbet NoData = null!;

    static string Me => DatabaseUser.CreateAsMyAccount().GetMemberId();

    protected override IEnumerator? StartScene() => Look(isPast: false, isMine: false);

    protected override void Start()
    {
        // The field is read anew for each row, so the binding made here also serves later answers.
        Ranking.Bind<ArenaRankingItem>((index, row) => row.UpdatePanel(shown.ranking[index], shown.ranking[index].t_member_id == Me, shown.m_arena.ace_flg == 1));
        ViewPrevButton.SetButtonOnClick(() => StartRoutine(Look(isPast: true, isMine: false)));
        ViewCurrentButton.SetButtonOnClick(() => StartRoutine(Look(isPast: false, isMine: false)));
        ((Toggle[])[TopButton, MyRankButton]).SetTabsOnOpen(tab =>
        {
            // The tabs also follow what is shown.
            if (view.IsMine != (tab == 1))
                StartRoutine(Look(view.IsPast, isMine: tab == 1));
        });
    }

    IEnumerator Look(bool isPast, bool isMine)
    {
        // Set before anything else, because Show switches the tabs to match it: their handler then
        // finds no difference and sends no second request.
        view = (isPast, isMine);
        yield return Connection.Ask<Arenaj.Ranking.Response>(
            answer => Arenaj.Ranking.Request.Fetch(answer, $"{Arena.ArenaID}", before: isPast ? 1 : 0, type: isMine ? AroundMe : Top), out var asked, Refusals);
        // A failure leaves an empty ranking, which Show can still draw before the page is left.
        shown = asked.HasSucceeded ? asked.Response!.extra : new();
        if (shown.ranking.Count > MostRows)
            shown.ranking.RemoveRange(MostRows, shown.ranking.Count - MostRows);
        Show();
        if (!asked.HasSucceeded)
            StartRoutine(Leave());
    }

    void Show()
    {
        PageTitle.Value = shown.m_arena.name;
        ViewPrevButton.Node.Active = !view.IsPast && shown.prevArena > 0;
        ViewCurrentButton.Node.Active = view.IsPast;
        // Without a rank above 0 there are no surroundings to show, so the tab is hidden.
        MyRankButton.Node.Active = shown.myRank > 0;
        (view.IsMine ? MyRankButton : TopButton).IsOn = true;
        NoData.SetVisible(shown.ranking.Count == 0);
        Ranking.Count = shown.ranking.Count;
        Ranking.Reload();
        // FindIndex gives -1 if the player isn't in the list; the view then starts at row 0.
        if (view.IsMine)
            Ranking.ScrollTo(Math.Max(0, shown.ranking.FindIndex(row => row.t_member_id == Me)));
    }
}
