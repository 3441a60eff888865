using Game.Net.Api.Worldbossj;

namespace Game.UI.Screens.WorldBoss;

/// <summary>One attack on the world boss: the server fights it, then the player watches it up to what it has brought.</summary>
/// <param name="isPractice">Costs nothing, and counts for nothing.</param>
public sealed class WorldBossAttack(WorldBossVisit visit, bool isPractice)
{
    WorldBossAttackResult? result;
    WorldBossAttackProduction? record;

    public bool IsFought => result != null && record != null;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public IEnumerator Ask()
    {
        if (isPractice)
            return Ask<Practice.Response>(answer => Practice.Request.Fetch(answer, visit.Id));
        // Whatever becomes of the answer, the log is asked for anew.
        Mine.UnregisterAll<WorldBossBattleLogCache>();
        Mine.UnregisterAll<WorldBossBattleLogInstant>();
        return Ask<BattleStart.Response>(answer => BattleStart.Request.Fetch(answer, visit.Id, visit.Told.battle_count));
    }

    /// <summary>Begins and ends with the screen covered.</summary>
    public IEnumerator Show()
    {
        yield return Replay(record!, result!, visit.Id);
        Mine.UnregisterAll<WorldBossBattleLogInstant>();
    }

    /// <summary>Plays an attack as it was written down, up to its result. Begins and ends with the screen covered.</summary>
    public static WorldBossProductionManager Replay(WorldBossAttackProduction record, WorldBossAttackResult result, string boss) =>
        WorldBossProductionManager.Play(record, () => ShowResult(result, boss));

    /// <summary>Ends with the screen covered.</summary>
    public static IEnumerator ShowResult(WorldBossAttackResult result, string boss)
    {
        var canvas = WorldBossResultCanvas.Create(result, () => WorldBossBattleLogCanvas.Open(TextId.WORLDBOSS_LOG_TITLE, boss));
        yield return canvas;
        yield return NowLoading.Instance!.Cover();
        canvas.Node.Destroy();
    }

    IEnumerator Ask<T>(Action<ResponseHandling<T>> send) where T : AttackResponse
    {
        yield return Connection.Ask(send, out var asked, WorldBossVisit.Refusals);
        if (asked is { HasSucceeded: true, Response: { extra: { attack_result: [var first, ..], attack_production: [var itsRecord, ..] } } answer })
        {
            (result, record) = (first, itsRecord);
            DataStorageWhenChangeScenePrefab.Instance!.Follow(answer);
        }
        else if (asked.HasSucceeded)
            yield return MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
    }
}
