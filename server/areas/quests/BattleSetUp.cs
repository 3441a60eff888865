/*
 * Turns the waves of a stage into the JSON that the game plays from, and settles by chance which
 * enemies appear and what they and the chests hold. Writing has a second result: Spoils and Chests
 * fill up on the way, and Battles stores them with the running battle to pay out at its end. They
 * are complete only after Write has gone through all waves, so read them afterwards. An object
 * serves one battle, as a second Write would add to the same lists.
 */
namespace Server.Areas;

/// <summary>Builds the fights of a stage: who stands where, and what each of them will leave.</summary>
sealed class BattleSetUp(MasterData master, Random random)
{
    /// <summary>
    /// One entry for each enemy of all waves, including those that drop nothing, since they still
    /// bring experience, coins and mana.
    /// </summary>
    public List<RunningBattle.Spoils> Spoils { get; } = [];

    public List<RunningBattle.Chest> Chests { get; } = [];

    public JsonArray Write(List<Wave> waves) => [.. waves.Select((wave, index) => Write(wave, index + 1))];

    JsonObject Write(Wave wave, int number)
    {
        // Picked once and used for both the enemies and the chests; picking again could bring up
        // another group.
        var monsters = PickMonsters(wave);
        return new JsonObject
        {
            ["no"] = number,
            ["turn"] = wave.turn,
            ["clear_type"] = wave.clear_type,
            ["gimmick_type"] = wave.gimmick_type,
            ["gimmick_monster_id"] = wave.gimmick_monster_id,
            ["background_id"] = wave.background_id,
            ["background_effect_id"] = wave.background_effect_id,
            ["background_color"] = wave.background_color,
            ["bg_effect_off_ss_flg"] = wave.bg_effect_off_ss_flg,
            ["monsters"] = new JsonArray([.. monsters.Select((monster, index) => Write(monster, index + 1))]),
            ["drop_gimmick_ids"] = Fill(wave, monsters),
            // The game places them itself, by the wave's own row.
            ["gimmicks"] = new JsonArray(),
        };
    }

    /// <summary>A chest holds something that one of the enemies around it might have carried.</summary>
    JsonArray Fill(Wave wave, List<Monster> monsters)
    {
        var full = new JsonArray();
        // Enemies without a drop pool are left out. Two enemies with the same pool count twice,
        // which makes that pool likelier for a chest.
        var pools = monsters.Select(monster => master.Drops.Find(monster.m_drop_id)).OfType<PrizePool>().ToList();
        // Takes the ids out of the area text and passes over its other parts: "id=12#x=3&id=40"
        // yields 12 and 40.
        foreach (var id in wave.meta_area.Split('#', '&').Where(part => part.StartsWith("id=", StringComparison.Ordinal)).Select(part => long.Parse(part[3..])))
        {
            // Things that aren't chests stay out of the list, and without any pool there is
            // nothing to put into a chest.
            if (master.Things.Find(id) is not { IsChest: true } || pools.Count == 0)
                continue;
            Chests.Add(new RunningBattle.Chest { gimmick_id = id, prize = pools[random.Next(pools.Count)].Draw(random) });
            // The same id is stored with the chest and sent to the game, which names it again when
            // the party has broken it.
            full.Add(id);
        }
        return full;
    }

    /// <summary>The groups are tried in order, each with its own chance in percent.</summary>
    List<Monster> PickMonsters(Wave wave)
    {
        // In "30#5+6&100#7" enemies 5 and 6 come in 30 of 100 cases, otherwise enemy 7. A later
        // group has its chance only when those before it failed: "50#1&50#2" gives 50, 25 and, for
        // nobody at all, 25 percent.
        foreach (var group in wave.meta_monster.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = group.Split('#');
            // The random number runs from 0 to 99, so 100 is certain and 0 never happens. A group
            // that lacks either part is passed over.
            if (parts.Length == 2 && random.Next(100) < int.Parse(parts[0]))
                return [.. parts[1].Split('+').Select(id => master.Monsters.Find(id)!)];
        }
        // No group came up, so the wave has no enemies, and its chests stay out as well.
        return [];
    }

    JsonObject Write(Monster monster, int number)
    {
        // Drawn once, so that what the game shows and what is paid out are the same. The prizes
        // are tried in turn: with weights of 20 and 50 the first drops in 20 percent of cases, the
        // second in half of the remaining 80, which is 40, and nothing in 40.
        var drop = PickDrop(monster);
        // When the battle is won, entries are paid out if their monster_id is among the kills that
        // the game reports.
        Spoils.Add(new RunningBattle.Spoils
        {
            monster_id = long.Parse(monster.id),
            point = monster.point,
            mana = monster.mana,
            exp_card = monster.exp_card,
            exp_evo = monster.exp_evo,
            prize = drop,
        });
        return new JsonObject
        {
            ["no"] = number,
            ["id"] = monster.id,
            ["px"] = monster.px,
            ["py"] = monster.py,
            ["ai_id"] = monster.ai_id,
            ["ai_condition"] = monster.ai_condition,
            ["next_ai_id"] = monster.next_ai_id,
            ["m_card_id"] = monster.m_card_id.ToString(),
            ["name"] = monster.name,
            ["scale"] = monster.scale,
            ["is_boss"] = monster.is_boss,
            ["object_type"] = monster.object_type,
            ["lv"] = monster.lv,
            ["hp"] = monster.hp,
            ["atk"] = monster.atk,
            ["def"] = monster.def,
            ["spd"] = monster.spd,
            ["cri_per"] = monster.cri_per,
            ["move"] = monster.move,
            ["point"] = monster.point,
            ["mana"] = monster.mana,
            ["exp"] = monster.exp,
            ["exp_evo"] = monster.exp_evo,
            ["exp_card"] = monster.exp_card,
            ["def_status"] = monster.def_status,
            ["m_acommand_id"] = Json.Numbers([monster.m_acommand_id1, monster.m_acommand_id2, monster.m_acommand_id3, monster.m_acommand_id4, monster.m_acommand_id5]),
            ["m_acommand_lv"] = Json.Numbers([monster.m_acommand_lv1, monster.m_acommand_lv2, monster.m_acommand_lv3, monster.m_acommand_lv4, monster.m_acommand_lv5]),
            ["m_pcommand_id"] = Json.Numbers([monster.m_pcommand_id1, monster.m_pcommand_id2, monster.m_pcommand_id3]),
            ["m_pcommand_lv"] = Json.Numbers([monster.m_pcommand_lv1, monster.m_pcommand_lv2, monster.m_pcommand_lv3]),
            ["drops"] = drop?.ToJson() ?? [],
        };
    }

    /// <summary>An enemy leaves one thing at most: the first whose chance comes up.</summary>
    Prize? PickDrop(Monster monster) => master.Drops.Find(monster.m_drop_id)?.prizes.Find(prize => random.Next(100) < prize.weight);
}
