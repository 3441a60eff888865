namespace Game.Data.Model;

/// <summary>A battle as the server sets it up.</summary>
public sealed partial class BattleReady : IModel
{
    public long t_member_id;
    public long stage_id;
    public int category;
    public int type;
    public int level;
    public int deck_no;
    public int t_member_formation_id;
    public int battle_id;
    public List<Wave> waves = [];
    public DropEq drop_eq = new();
    public int retry;
    public int move_count;
    public int dead_count;
    public int consumed;
    public string atk_command_rate = "";        // percent that skills gain or lose, as text; may be empty
    public List<HoseiData> hosei_list = [];
    public string follow_member_id = "";        // who sent the support unit
    public int follow_relation;
    public int card_position;
    public int t_member_ace_card_id = -1;
    public int e_member_ace_card_id = -1;
    public List<ArenaAceBonus> m_ace_bonuses = [];
    public ArenaAceBonus? e_status_bonus;
    public long e_member_id;
    public string t_arena_defender_id = "";

    public string GetKey() => stage_id.ToString();

    public sealed class DropEq
    {
        public int id;
    }

    public sealed class DropItem
    {
        public int item_type, item_id, item_num;
        public string from = "";
    }

    /// <summary>Strengthens the attacks of some kind of unit.</summary>
    public sealed class HoseiData
    {
        public int category;
        public int value;
        public int rate;

        /// <summary>What the value tells of a unit.</summary>
        public enum Category
        {
            UNKNOWN = 0,
            ID = 1,
            SEX = 2,
            ATTRIBUTE = 3,
            ATTACK_TYPE = 4,
        }
    }

    /// <summary>One wave: its map and enemies, and in the arena the opponent's whole party.</summary>
    public sealed class Wave
    {
        public int no;
        public int turn;
        public int clear_type;
        public int gimmick_type;
        public int gimmick_monster_id;
        public int background_id;
        public int background_effect_id;
        public string background_color = "";
        public int bg_effect_off_ss_flg;
        public List<Monster> monsters = [];
        public List<long> drop_gimmick_ids = [];
        public List<CreateGimmickInfo> gimmicks = [];
        public List<MemberCard> e_member_cards = [];
        public List<MemberEquip> e_member_eqs = [];
        public List<MemberSoulEquip> e_member_soul_eqs = [];
        public List<MemberItem> e_member_items = [];
        public List<MemberCardRebirth> e_member_card_rebirth = [];
        public MemberFormation? e_member_formation;

        public enum ClearType
        {
            ALL_TARGET_DEAD = 1,
            BOSS_TARGET_DEAD = 2,
            STAGE_CLEAR = 3,
        }
    }
}
