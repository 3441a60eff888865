/*
 * Words the rules of the arena and the world boss as sections for InfoPages, which asks for them
 * under "arena" and "world-boss". Many numbers come from master tables and from constants of other
 * classes, so the text follows when those change. Both methods are iterators: nothing is read
 * until the sections are written out.
 */
using Server.Areas;

namespace Server.Pages;

/// <summary>How the arena and the world boss go, in the numbers by which this server decides.</summary>
static class RulePages
{
    public static IEnumerable<Section> TellOfArena(MasterData master)
    {
        var ranks = master.ArenaRanks.Rows.ToList();
        yield return new("一屆競技場", $"開放{ArenaCalendar.Days}天，結算半天，再準備半天。\n所有會長面對同樣的對手，每天都有人超過你。");
        // The first rank's mission texts and limits stand for all ranks.
        yield return new("每位對手三個任務", string.Join('\n', Enumerable.Range(1, 3).Select(mission => $"{ranks[0]![$"mission_str{mission}"]}　最多{ranks[0]![$"mission_max_num{mission}"]}點"))
            + "\n只算你最好的一次，所以可以放心再試。");
        // These numbers are plain text, so a change to that rule must be repeated here by hand.
        yield return new("戰鬥點數", "挑戰一次用掉1點，每小時回復1點。");
        yield return new("王牌", "隊伍裡星數越少的王牌，越讓人意外：\n" + string.Join('\n', master.ArenaAceBonuses.Rows.Select(bonus =>
            $"{new string('★', (int)bonus!["target_rare"]!)}　體力+{bonus["hp_bonus"]}%　攻擊、防禦+{bonus["atk_bonus"]}%")));
        // Wins are mentioned only above 0. Zip stops at the shorter list; place 1 reads 第1名, place
        // 10 would read 前10名.
        yield return new("階級與獎勵", string.Join('\n', ranks.Select(rank =>
            $"{rank!["name"]}　{master.NameOf(ItemType.Other, (int)rank["m_item_id"]!)}×{(int)rank["item_num"]!:N0}"
            + ((int)rank["open_rank_win"]! is > 0 and var wins ? $"　在前一階級擊敗{wins}位" : ""))) + "\n一屆結束後，按你打開的最高階級發放。"
            + string.Concat(ArenaSeasons.Celebrations.Zip(ArenaSeasons.Shares, (place, share) => $"\n{(place == 1 ? "第1名" : $"前{place}名")}　{share}倍")));
    }

    public static IEnumerable<Section> TellOfWorldBoss(MasterData master)
    {
        // Only the first row of each table is told of, and an empty table throws.
        var (boss, rule) = (master.WorldBosses.All.First(), master.WorldBossRules.All.First());
        yield return new(boss.name, $"它停留{rule.days}天，離開{rule.rest_days}天，然後回來再問一次路。\n最多派出{WorldBossDeck.Places}名角色，打{WorldBossFight.Turns}個回合。");
        yield return new("挑戰次數", $"每天{rule.attacks}次，每次消耗行動力{rule.act}。\n用開放之鑰可以再多挑戰。練習什麼都不消耗。");
        yield return new("它的招式", string.Join('\n', master.WorldBossCommands.Rows.Select(command => $"{command!["name"]}　{command["description"]}"))
            + "\n全部用過一輪，它就會更用力。站在哪裡很重要。");
        yield return new("分數", $"傷害越高，分數越高。每有一名角色站到最後，分數再加{WorldBossFight.Bonus}%。\n等級、覺醒、技能、裝備與石碑都有用。");
        yield return new("獎勵", $"它離開後，看你最好的一次：評價每高一級，{master.NameOf(rule.reward.item_type, rule.reward.item_id)}×{rule.reward.item_num:N0}。");
    }
}
