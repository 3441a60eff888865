/*
 * Shows an attack on the world boss from one of three sources: a recording in the resources, a
 * result made up from master data, or a practice attack asked of the server. Attack writes the
 * server's answer to a file and plays it through the same Replay as the recording. Its requests go
 * one after another, since the practice needs the boss's id and a party in place.
 */
using Game.Net.Api.Worldbossj;
using Game.UI.Screens.WorldBoss;

namespace Game.Tools;

/// <summary>Plays one and the same attack on the world boss again and again, or only its result, with anybody in it.</summary>
public sealed class WorldBossPreview() : ToolPage(ToolGroup.Shows, "世界首領")
{
    const string DataPath = "TextData/world-boss-attack", NewFile = "world-boss-attack.json", Boss = "1";
    const int MostAttackers = 24, MostDrops = 9, Ranks = 6;

    protected override void Start()
    {
        Form.Actions(("演出與結果", () => ShowAlone(Replay(RecordJson.Read<AttackResponse.Extra>(Live.Resources.Load<TextResource>(DataPath)!.Text)))),
            ("只看結果", () => ShowAlone(ShowResult())));
        Form.Section("換一次攻擊");
        Form.Actions(("練習攻擊並記下來", () => StartRoutine(Attack())));
    }

    /// <summary>
    /// Plays the first production with the first result, so both lists need at least one entry.
    /// </summary>
    static IEnumerator Replay(AttackResponse.Extra attack)
    {
        yield return NowLoading.Instance!.Cover();
        yield return WorldBossAttack.Replay(attack.attack_production[0], attack.attack_result[0], Boss);
        NowLoading.Instance.EndLoading();
    }

    static IEnumerator ShowResult()
    {
        yield return WorldBossAttack.ShowResult(MakeResult(), Boss);
        NowLoading.Instance!.EndLoading();
    }

    /// <summary>By chance: any number of attackers, and of finds.</summary>
    static WorldBossAttackResult MakeResult()
    {
        // Sorting by a random key shuffles the units. The upper bound of Next is exclusive, hence
        // the + 1 for 1 to 24 attackers.
        var units = DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values.Where(unit => unit is { phylon: > 0, piece_num: > 0, rare: >= 2 }).OrderBy(_ => Random.Shared.Next()).Take(Random.Shared.Next(1, MostAttackers + 1));
        var items = DataBaseManagerUtility.GetDBUser().GetAll<Item>().Values.OrderBy(_ => Random.Shared.Next()).Take(Random.Shared.Next(1, MostDrops + 1));
        var damage = Random.Shared.Next(1_000_000);
        // Score, best mark, rank and ranking follow from the damage: 123457 gives a score of
        // 12345, new_best_score 1 because it is odd, rank 2 out of 1 to 6, and 61728, 41152 and so
        // on down the ranking.
        return new WorldBossAttackResult
        {
            damage = damage, score = damage / 10, new_best_score = damage % 2, score_rank = 1 + damage % Ranks, left_alive_num = 3, bonus_per = 30,
            damage_ranking = [.. units.Select((unit, place) => new WorldBossAttackResult.DamageRanking { m_card_id = unit.id, rare = unit.rare, lv = 50, damage = damage / (place + 2) })],
            drop_items = [.. items.Select(item => new WorldBossAttackResult.DropItem { item_id = item.id, item_type = item.item_type, item_num = 1 })],
        };
    }

    /// <summary>Nothing is won or lost by it. Whoever has no party for the boss yet has one for this attack.</summary>
    IEnumerator Attack()
    {
        yield return Connection.Ask<Top.Response>(Top.Request.Fetch, out var visit);
        if (!visit.HasSucceeded)
            yield break;
        var boss = visit.Response!.extra.m_world_boss_id;
        // No row for this boss and a row with nobody in it both count as having no party.
        var hasParty = DatabaseUser.CreateAsMyAccount().GetOrNull<MemberDeckWorldBoss>(boss)?.deck_card_ids.Any(id => !Ids.IsNobody(id)) == true;
        if (!hasParty)
            yield return Place([.. DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Keys.Take(MostAttackers)]);
        yield return Connection.Ask<Practice.Response>(answer => Practice.Request.Fetch(answer, boss), out var asked);
        // Empties the borrowed party before the answer is looked at, so that a failed practice
        // doesn't leave it behind.
        if (!hasParty)
            yield return Place([]);
        if (asked is not { HasSucceeded: true, Response.extra: { attack_production.Count: > 0 } attack })
            yield break;
        // Replay uses only the productions and results, so the file can do without the log.
        attack.battle_log = null;
        File.WriteAllText(Path.Combine(Live.Device.DataFolder, NewFile), RecordJson.Write(attack));
        // The first button reads the resource, not this file, so it plays the new attack only
        // after the copy named here.
        Form.Tell($"{Live.Device.DataFolder}/{NewFile} → tests/demo/{DataPath}.json");
        ShowAlone(Replay(attack));

        IEnumerator Place(int[] party) => Connection.Ask<SetDeck.Response>(answer => SetDeck.Request.Fetch(answer, boss, party), out _);
    }
}
