using Game.Net.Api.Worldbossj;

namespace Game.UI.Screens.WorldBoss;

/// <summary>The world boss of these days, or the next one, as the player's records have it.</summary>
public sealed class WorldBossVisit(Top.Extra told)
{
    public const int Places = 25;

    readonly DateTime tomorrow = told.tomorrow_datetime.ToFormattedTime();

    /// <summary>The boss may have gone while somebody still thought about it.</summary>
    public static readonly IReadOnlyDictionary<int, TextId> Refusals = new Dictionary<int, TextId> { [ErrorCode.ERROR_CD_OUTSIDE_OPEN_PERIOD] = TextId.QUEST_DECK_SELECT_NOT_OPENED };

    public Top.Extra Told => told;

    public string Id => told.m_world_boss_id;

    /// <summary>When the boss goes or, while it is away, when the next one comes; null if nobody knows.</summary>
    public DateTime? Turn { get; } = !told.is_interval ? told.left_battle_datetime.ToFormattedTime()
        : told is { is_conform_next_boss: true, next_battle_datetime: not "" } ? told.next_battle_datetime.ToFormattedTime()
        : null;

    /// <summary>The boss has gone, or come; or another day has begun, which has its own attacks.</summary>
    public bool IsOld => ServerSyncTime.Instance!.DateTimeNow is var now && (now >= tomorrow || now >= Turn);

    public WorldBossData Boss => Mine.GetOrNull<WorldBossData>(Id) ?? new WorldBossData();

    public MemberWorldBoss Standing => Mine.GetOrNull<MemberWorldBoss>(MemberWorldBoss.CreateKey(Id, told.battle_count)) ?? new MemberWorldBoss();

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>The same people as they are now. Who has gone leaves the place empty.</summary>
    public static UICharacter?[] Renew(IEnumerable<UICharacter?> party) =>
        [.. party.Select(unit => unit == null ? null : DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.GetValueOrDefault(unit.MemberId))];

    /// <summary>Who stands on each of the places.</summary>
    public UICharacter?[] FindParty()
    {
        var saved = Mine.GetOrNull<MemberDeckWorldBoss>(Id)?.deck_card_ids ?? [];
        return [.. Enumerable.Range(0, Places).Select(place => DataStorageWhenChangeScenePrefab.Instance!.FindHaveUnit(saved.ElementAtOrDefault(place) ?? ""))];
    }
}
