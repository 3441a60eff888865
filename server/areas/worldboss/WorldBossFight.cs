/*
 * Fights a whole attack on the boss inside the constructor and then writes it into the answer as a
 * result, a turn-by-turn show and a log. Attack and Practise both take this path, but only Attack
 * checks the period and the attacks left, spends points, notes the score, draws prizes and keeps
 * the log for ShowLog. Each turn adds one entry to damages, fallen and commands, so the same index
 * means the same turn in all three.
 */
namespace Server.Areas;

/// <summary>One attack on a world boss. It is fought here, and the game only shows how it went.</summary>
sealed class WorldBossFight
{
    /// <summary>The boss does each of its commands three times.</summary>
    public const int Turns = 9;

    /// <summary>What each survivor adds to the score, in percent.</summary>
    public const int Bonus = 2;

    const int DamageAPoint = 15;

    /// <summary>So often somebody steps forward with the best that he can do; in the turns between they all storm at once.</summary>
    const int TurnsALeader = 2;

    const int OfPlayer = 1, OfBoss = 2;

    readonly Call call;
    readonly List<WorldBossFighter> fighters;
    /// <summary>
    /// One sum for each turn fought, so its length is also the number of turns.
    /// </summary>
    readonly List<int> damages = [];
    /// <summary>
    /// This array and the next are handed over to the answer by Write. A JSON node can have only
    /// one parent, so Write can run only once for a fight.
    /// </summary>
    readonly JsonArray fallen = [];
    readonly JsonArray commands = [];

    WorldBossFight(Call call)
    {
        this.call = call;
        fighters = [.. WorldBosses.Party(call).Select(member => new WorldBossFighter(member.Place, member.Card, call))];
        // WriteLog relies on this when it takes the first of the ranking.
        Refusal.If(fighters.Count == 0, ErrorCode.NoDeck);
        for (var turn = 0; turn < Turns && fighters.Exists(fighter => fighter.Health > 0); turn++)
            Fight(turn);
    }

    /// <summary>
    /// The blows of those who fell later still count.
    /// </summary>
    int Damage => damages.Sum();

    int BonusPercent => Bonus * fighters.Count(fighter => fighter.Health > 0);

    /// <summary>
    /// Whole numbers throughout, so the order of the steps matters: 1000 damage gives 66 points,
    /// and with three survivors 66 * 106 / 100 = 69.
    /// </summary>
    int Score => Damage / DamageAPoint * (100 + BonusPercent) / 100;

    public static void Attack(Call call)
    {
        Refusal.If(!WorldBossCalendar.IsThere(call), ErrorCode.OutsidePeriod);
        Refusal.If(WorldBosses.Standing(call).left_attack_num < 1, ErrorCode.DailyLimit);
        // Fought before anything is spent, so that a refusal for an empty party costs nothing.
        var fight = new WorldBossFight(call);
        Stamina.SpendActPoints(call.Player.Member, WorldBosses.Rule(call).act, call.Clock.Now);
        call.Counters.Add(MissionType.ActPoints, WorldBosses.Rule(call).act);
        WorldBosses.CountAttack(call);

        var isBest = WorldBossRankings.Note(call, fight.Score);
        // Each prize is drawn on its own, so several may come or none. Next gives 0 to 99: a
        // weight of 30 wins on 0 to 29, and a weight of 100 wins every time.
        var prizes = WorldBosses.Rule(call).prizes.FindAll(prize => call.Random.Next(100) < prize.weight);
        prizes.ForEach(prize => call.Goods.Give(prize));
        fight.Write(WorldBosses.Standing(call).score, isBest, prizes);
        // Write must have run by now, as the log is taken from the answer. It is kept as text,
        // which ShowLog parses again.
        call.Player.LastFights.Put(new LastFight { log = call.Answer.Extra["battle_log"]!.ToJsonString() });
    }

    /// <summary>The same, for nothing.</summary>
    public static void Practise(Call call)
    {
        // Neither the period nor the attacks left are asked for, and the log kept from the last
        // real attack stays.
        var fight = new WorldBossFight(call);
        fight.Write(fight.Score, isBest: false, []);
    }

    /// <summary>
    /// Before the first attack the client gets the same three fields, with an empty list and a
    /// message.
    /// </summary>
    public static void ShowLog(Call call) => call.Answer.Extra["battle_log"] = call.Player.LastFights.Only is { } last
        ? JsonNode.Parse(last.log)
        : new JsonObject { ["empty_msg"] = "還沒有戰鬥紀錄。", ["log"] = new JsonArray(), ["config"] = WriteConfig() };

    void Fight(int turn)
    {
        var (boss, rule) = (WorldBosses.Boss(call), WorldBosses.Rule(call));
        // Chosen once for the turn, before any blow. The party strikes first, so whoever falls in
        // this turn has still dealt damage.
        var standing = fighters.FindAll(fighter => fighter.Health > 0);
        var acts = new JsonArray([.. Strike(standing, turn)]);

        // The commands go round: with three of them, turns 0, 3 and 6 use the first.
        var command = call.Master.WorldBossCommands.Rows.First(row => (int)row!["m_command_id"]! == boss.commandIds[turn % boss.commandIds.Count])!.AsObject();
        var squares = command["range_ui"]!.AsArray();
        // The squares are looked up by the fighter's place in the party, not by his position among
        // those still standing.
        var struck = standing.FindAll(fighter => (int)squares[fighter.Place]! > 0);
        // Each time that it begins anew with its commands it strikes harder.
        var attack = rule.atk * (100 + rule.fury * (turn / boss.commandIds.Count)) / 100;
        // With an attack of 1000, a fury of 20 and three commands, turns 0 to 2 strike with 1000,
        // turns 3 to 5 with 1200 and turns 6 to 8 with 1400. Each fighter's defence then softens
        // the blow.
        struck.ForEach(fighter => fighter.Suffer(attack));
        // All in this list had health left before the blow, so those without any now fell in this
        // very turn. A turn without losses adds an empty entry, which keeps the lists in step.
        fallen.Add(new JsonObject { ["m_card_ids"] = Json.Numbers(standing.Where(fighter => fighter.Health <= 0).Select(fighter => fighter.Card.m_card_id)) });
        var act = Describe(FindShown(boss, (string)command["name"]!), boss.card_id, OfBoss, damage: 0);
        act["target_card_ids"] = Json.Numbers(struck.Select(fighter => fighter.Card.m_card_id));
        acts.Add(act);
        commands.Add(new JsonObject { ["commands"] = acts });
    }

    /// <summary>Everybody strikes; who leads does so last, and each time it is another one.</summary>
    List<JsonObject> Strike(List<WorldBossFighter> standing, int turn)
    {
        var able = standing.FindAll(fighter => fighter.Best != null);
        // With three able fighters, turns 0, 2 and 4 are led by the first, second and third, and
        // turn 6 by the first again. The list is made anew each turn, so a loss shifts the order.
        // Odd turns have no leader.
        var leader = able.Count > 0 && turn % TurnsALeader == 0 ? able[turn / TurnsALeader % able.Count] : null;
        var acts = new List<JsonObject>();
        // False sorts before true and the sort is stable, so the leader moves to the end and the
        // others keep their order.
        foreach (var fighter in standing.OrderBy(fighter => fighter == leader))
        {
            var skill = fighter == leader ? fighter.Best! : fighter.Usual;
            // Hit also adds the blow to the fighter's own total, from which the ranking is made.
            acts.Add(Describe(skill.Command, fighter.Card.m_card_id, OfPlayer, fighter.Hit(skill, WorldBosses.Rule(call).def)));
        }
        damages.Add(acts.Sum(act => (int)act["damage"]!));
        return acts;
    }

    /// <summary>The boss does what its unit does in other battles, under the same name.</summary>
    Command FindShown(WorldBoss boss, string name) =>
        call.Master.Units.Find(boss.card_id)!.Commands.Select(id => call.Master.Commands.Find(id)!).FirstOrDefault(command => command.name.Split('#')[0] == name)
        ?? new Command { name = name };

    /// <summary>
    /// Only the part of the name before the # is shown, the same part by which FindShown compares.
    /// </summary>
    static JsonObject Describe(Command command, int unit, int side, int damage) => new()
    {
        ["command_name"] = command.name.Split('#')[0],
        ["command_type"] = command.index_no,
        ["m_card_id"] = unit,
        ["executor_type"] = side,
        ["damage"] = damage,
    };

    void Write(int best, bool isBest, List<Prize> prizes)
    {
        var alive = fighters.FindAll(fighter => fighter.Health > 0);
        var byDamage = fighters.OrderByDescending(fighter => fighter.Damage).ToList();
        call.Answer.Extra["attack_result"] = new JsonArray(new JsonObject
        {
            ["damage"] = Damage,
            ["score"] = Score,
            ["new_score"] = best,
            ["new_best_score"] = isBest ? 1 : 0,
            ["score_rank"] = WorldBossRankings.GradeOf(call, Score),
            ["left_alive_num"] = alive.Count,
            ["bonus_per"] = BonusPercent,
            ["log_enabled"] = 1,
            ["damage_ranking"] = new JsonArray([.. byDamage.Select(fighter => new JsonObject
            {
                ["m_card_id"] = fighter.Card.m_card_id,
                ["rare"] = fighter.Card.rare,
                ["lv"] = fighter.Card.lv,
                ["damage"] = fighter.Damage,
            })]),
            ["drop_items"] = new JsonArray([.. prizes.Select(prize => prize.ToJson())]),
        });
        // The deck lists every place of the party in order, with 0 where nobody stands.
        call.Answer.Extra["attack_production"] = new JsonArray(new JsonObject
        {
            ["total_damage"] = Damage,
            ["turn"] = damages.Count,
            ["turn_damage"] = Json.Numbers(damages),
            ["turn_deads"] = fallen,
            ["turn_commands"] = commands,
            ["action_num"] = damages.Count,
            ["defeat_turn"] = 0,
            ["left_alive_num"] = alive.Count,
            ["left_alive_card_ids"] = Json.Texts(alive.Select(fighter => fighter.Card.m_card_id.ToString())),
            ["boss_card_id"] = WorldBosses.Boss(call).card_id.ToString(),
            ["deck_card_ids"] = Json.Texts(Enumerable.Range(0, WorldBossDeck.Places).Select(place => (fighters.Find(fighter => fighter.Place == place)?.Card.m_card_id ?? 0).ToString())),
        });
        call.Answer.Extra["battle_log"] = WriteLog(byDamage);
    }

    JsonObject WriteLog(List<WorldBossFighter> byDamage)
    {
        // At least 1, because 0 / 0 would give NaN, which JSON cannot hold. With damages of 600,
        // 300 and 100 the contributions are 60, 30 and 10 percent, while the second stands at 50
        // percent relative to the best.
        var (all, most) = (Math.Max(Damage, 1), Math.Max(byDamage[0].Damage, 1));
        return new JsonObject
        {
            ["empty_msg"] = "",
            ["config"] = WriteConfig(),
            ["log"] = new JsonArray(new JsonObject
            {
                ["m_world_boss_id"] = WorldBosses.Boss(call).m_world_boss_id,
                ["boss_card_id"] = WorldBosses.Boss(call).card_id.ToString(),
                ["score"] = Score.ToString(),
                ["chara_log"] = new JsonArray([.. byDamage.Select((fighter, index) => new JsonObject
                {
                    ["ranking"] = index + 1,
                    ["ranking_name"] = $"第{index + 1}名",
                    ["m_card_id"] = fighter.Card.m_card_id.ToString(),
                    ["rare"] = fighter.Card.rare,
                    ["left_alive"] = fighter.Health > 0 ? 1 : 0,
                    ["left_alive_text"] = fighter.Health > 0 ? "存活" : "陣亡",
                    ["contribution_color"] = index == 0 ? "#F0B64A" : "#2FA8A0",
                    ["contribution_per"] = 100f * fighter.Damage / all,
                    ["contribution_text"] = $"{100f * fighter.Damage / all:0.0}%",
                    ["relative_per"] = 100f * fighter.Damage / most,
                })]),
            }),
        };
    }

    /// <summary>
    /// Built anew for each caller, since a JSON node cannot hang in two trees.
    /// </summary>
    static JsonObject WriteConfig() => new()
    {
        ["ranking_grd_1"] = "#FFF3B0-#FFC83D",
        ["ranking_grd_2"] = "#FFFFFF-#B8C4D8",
        ["ranking_grd_3"] = "#FFD9B0-#C97B3D",
        ["ranking_grd_n"] = "#F4EAD2-#F4EAD2",
        ["gauge_bg_color"] = "#1C2340",
        ["cacheable"] = 1,
    };
}
