using Game.Net.Api.Arenaj;

namespace Game.Battle.Scene;

/// <summary>Begins a battle against an opponent in the arena.</summary>
/// <param name="defender">Whom the player has chosen.</param>
/// <param name="formation">The player's own record of it.</param>
public sealed class ArenaSetupProcessToBattle(int defender, int deck, int formation) : SetupProcessToBattle<Ready.Response, Start.Response>
{
    protected override void AskForBattle(ResponseHandling<Ready.Response> ready) => Ready.Request.Fetch(ready, $"{defender}", deck, formation);

    protected override void Begin(ResponseHandling<Start.Response> start, string battleId) => Start.Request.Fetch(start, battleId);

    /// <summary>A battle that is fought again takes its missions over from the first try.</summary>
    protected override void Complete(BattleSetup setup)
    {
        var arena = DataStorageWhenChangeScenePrefab.Instance!.Arena;
        var rank = DataBaseManagerUtility.GetData<ArenaRank>(DataBaseManagerUtility.GetData<ArenaDefender>(defender)?.rank ?? 0);
        setup.missionData = arena.SelectedDefender == null && arena.RetryInfo is { } before
            ? before
            : new() { enabled = true, clearNoList = arena.GetMissionState(), arena_mission_strList = rank == null ? [] : [rank.mission_str1, rank.mission_str2, rank.mission_str3] };
    }
}
