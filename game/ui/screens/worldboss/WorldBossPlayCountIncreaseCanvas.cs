/*
 * Lets the player spend keys on more attacks. The base class runs the window, while this one
 * supplies the counts from the visit and the request that spends the keys; Open sets the visit,
 * which both counts need.
 */
using Game.Net.Api.Worldbossj;
using Game.UI.Screens.Shops;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Keys bring more attacks on the boss.</summary>
public sealed class WorldBossPlayCountIncreaseCanvas : PlayCountIncreaseWindow
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossPlayCountIncreaseCanvas";

    WorldBossVisit visit = null!;

    protected override int Remaining => visit.Standing.left_attack_num;

    protected override int Increment => visit.Told.num_recovery;

    public static WorldBossPlayCountIncreaseCanvas Open(WorldBossVisit visit)
    {
        var window = Open<WorldBossPlayCountIncreaseCanvas>(TemplatePath);
        window.visit = visit;
        return window;
    }

    protected override IEnumerator Use(int keys)
    {
        yield return Connection.Change<UseKey.Response>(answer => UseKey.Request.Fetch(answer, keys), out var used, WorldBossVisit.Refusals);
        // After a refusal or failure the window stays open and HasIncreased is left as it was.
        if (!used.HasSucceeded)
            yield break;
        HasIncreased = true;
        Close();
    }
}
