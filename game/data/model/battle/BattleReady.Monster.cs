/*
 * Describes an enemy in a battle, filled either from a wave's monster or from a unit. Both
 * SetMasterData methods overwrite an existing object and leave no and drops alone, so those two
 * have to be set separately. Commands are kept as pairs of lists, ids and levels, in which the
 * same index means the same slot.
 */
namespace Game.Data.Model;

public sealed partial class BattleReady
{
    /// <summary>One enemy.</summary>
    public sealed class Monster
    {
        public int no;
        public string id = "";
        public int px, py;
        public int ai_id, ai_condition, next_ai_id;
        public string m_card_id = "";
        public string name = "";
        public int scale;
        public int is_boss;
        public int object_type;
        public int lv;
        public string hp = "";                      // as text: it may pass 32 bits
        public int atk, def, spd, cri_per, move;
        public int point, mana, exp, exp_evo, exp_card;
        public string def_status = "";
        public List<int> m_acommand_id = [];        // one entry a slot, 0 where it is empty
        public List<int> m_acommand_lv = [];
        public List<int> m_pcommand_id = [];
        public List<int> m_pcommand_lv = [];
        public DropItem? drops;

        /// <summary>
        /// Needs hp to be set first: the initial empty text makes Parse throw.
        /// </summary>
        public long GetHp() => long.Parse(hp);

        /// <summary>
        /// Hands out a copy, so a caller may change it without touching the enemy's own slots.
        /// </summary>
        public List<int> GetActiveCommandIdList() => [.. m_acommand_id];

        /// <summary>Takes an enemy's values from the wave that places it.</summary>
        public void SetMasterData(Model.Monster monster)
        {
            id = monster.id;
            px = monster.px;
            py = monster.py;
            m_card_id = monster.m_card_id.ToString();
            ai_id = monster.ai_id;
            ai_condition = monster.ai_condition;
            next_ai_id = monster.next_ai_id;
            name = monster.name;
            scale = monster.scale;
            is_boss = monster.is_boss;
            object_type = monster.object_type;
            lv = monster.lv;
            hp = monster.hp;
            atk = monster.atk;
            def = monster.def;
            spd = monster.spd;
            cri_per = monster.cri_per;
            move = monster.move;
            point = monster.point;
            mana = monster.mana;
            exp = monster.exp;
            exp_evo = monster.exp_evo;
            exp_card = monster.exp_card;
            def_status = monster.def_status;
            // Empty slots are kept as 0 and not dropped, because removing one would shift later
            // ids away from their levels.
            m_acommand_id =
                [monster.m_acommand_id1, monster.m_acommand_id2, monster.m_acommand_id3, monster.m_acommand_id4, monster.m_acommand_id5];
            m_acommand_lv =
                [monster.m_acommand_lv1, monster.m_acommand_lv2, monster.m_acommand_lv3, monster.m_acommand_lv4, monster.m_acommand_lv5];
            // Passive commands have three slots where active ones have five, and ids and levels
            // must stay equally long.
            m_pcommand_id = [monster.m_pcommand_id1, monster.m_pcommand_id2, monster.m_pcommand_id3];
            m_pcommand_lv = [monster.m_pcommand_lv1, monster.m_pcommand_lv2, monster.m_pcommand_lv3];
        }

        /// <summary>Makes an enemy of a unit as it is at its first level.</summary>
        public void SetMasterData(Unit unit)
        {
            // A unit has no separate enemy id, so its own id serves as both the enemy's and the
            // card's.
            id = m_card_id = unit.id.ToString();
            // A unit carries no position, so the enemy stands at 0, 0 until a caller places it.
            px = py = 0;
            // Both ids name the same AI, so moving on to the next one changes nothing.
            ai_id = next_ai_id = unit.ai_id;
            ai_condition = 0;
            name = unit.name;
            scale = unit.scale;
            is_boss = object_type = lv = 0;
            // Turned into text because hp is kept that way; GetHp parses it back.
            hp = unit.hp_def.ToString();
            atk = unit.atk_def;
            def = unit.def_def;
            spd = unit.spd;
            cri_per = unit.cri_per;
            point = mana = exp = exp_evo = 0;
            def_status = "";
            m_acommand_id = [unit.m_acommand_id1, unit.m_acommand_id2, unit.m_acommand_id3, unit.m_acommand_id4, unit.m_acommand_id5];
            // One level for each of the five slots above, given to empty slots too so that the
            // indexes match.
            m_acommand_lv = [1, 1, 1, 1, 1];
            // The list is taken as the unit returns it, and the three levels below are fixed
            // whatever its length.
            m_pcommand_id = unit.GetPassiveSkillIDList();
            m_pcommand_lv = [1, 1, 1];
        }
    }
}
