/*
 * Fetches the player's past arena results when the page opens and lets the scroll list draw them,
 * each row by its index in the results.
 */
using Arenaj = Game.Net.Api.Arenaj;

namespace Game.UI.Screens.Arena;

/// <summary>How the player has fared in all arenas, the last one first.</summary>
public sealed class ArenaAchievement : ArenaPage
{
    List<MemberArenaResult> results = [];

    public InfiniteScrollCustom Achievement = null!;
    public MessengerPebbet NoData = null!;

    protected override IEnumerator? StartScene()
    {
        yield return Connection.Ask<Arenaj.Achievement.Response>(answer => Arenaj.Achievement.Request.Fetch(answer, $"{Arena.ArenaID}"), out var asked, Refusals);
        // A failed request counts as an empty list, so the page is in order until Leave takes the
        // player away.
        results = asked.HasSucceeded ? asked.Response!.extra.t_member_arena_results : [];
        NoData.SetVisible(results.Count == 0);
        Achievement.Count = results.Count;
        Achievement.Reload();
        if (!asked.HasSucceeded)
            StartRoutine(Leave());
    }

    protected override void Start() => Achievement.Bind<ArenaAchievementItem>((index, row) => row.UpdatePanel(results[index]));
}
