using Game.Net.Api.Arenaj;

namespace Game.UI.Screens.Arena;

/// <summary>What the player sees once, before all else: how arenas have ended, and who has fought the player's party meanwhile.</summary>
static class ArenaNews
{
    public static IEnumerator Tell(Net.Api.Arenaj.Index.Extra told)
    {
        var (results, attacks) = (told.arena_result_info, told.arena_defender_info);
        (told.arena_result_info, told.arena_defender_info) = ([], []);
        // What they bring lies among the presents, which home counts.
        if (results.Count + attacks.Count > 0)
            HomeAPIChecker.Instance?.InitializeLastAPITime();
        foreach (var result in results)
            yield return ArenaResultViewController.Open(result);
        if (results.Count > 0)
            ResultConfirmed.Request.Fetch();
        foreach (var attack in attacks)
            yield return ArenaDefenderPopupController.Open(attack);
    }
}
