/*
 * Holds plain compile-time constants, grouped by the field they belong to, and no logic. Each
 * group counts for itself, so the same number often means different things in different groups,
 * and the compiler does not notice when an int from one group is passed for another. A value
 * changed here alone no longer agrees with the server or with records that already carry the old
 * number. Because constants are copied into the code that uses them, every assembly that refers to
 * them must be rebuilt after a change.
 */
namespace Game.Data;

/// <summary>Numbers whose meaning the client shares with the server.</summary>
public static class ServerConst
{
    // Initial member values
    public const int INIT_MEMBER_ACT = 10;
    public const int INIT_MEMBER_ATK = 5;
    public const int INIT_MEMBER_POINT = 5000;
    public const int INIT_MEMBER_MANA = 500;
    /// <summary>
    /// Levels start at 1 while experience starts at 0, so a level used as an index into a
    /// zero-based list needs 1 taken off.
    /// </summary>
    public const int INIT_MEMBER_LV = 1;
    public const int INIT_MEMBER_COST = 50;
    public const int INIT_MEMBER_EXP = 0;
    public const int INIT_MEMBER_FRIEND_MAX = 100;
    /// <summary>
    /// A multiple of MEMBER_EQ_ADD, as is MEMBER_EQ_ADD_MAX: steps of 25 from 250 land exactly on
    /// 1000.
    /// </summary>
    public const int INIT_MEMBER_EQ_MAX = 250;
    public const int INIT_MEMBER_CONTACT_POINT = 0;

    // Steps of the main tutorial
    public const int TUTORIAL_STEP_BEGIN = 1;
    /// <summary>
    /// The same number as TUTORIAL_STEP_BEGIN, so a switch cannot have a case for both.
    /// </summary>
    public const int TUTORIAL_STEP_NAME = 1;
    public const int TUTORIAL_STEP_GACHA = 6;
    public const int TUTORIAL_STEP_END = 10;
    /// <summary>
    /// Stands well above TUTORIAL_STEP_END, so a comparison by size puts it after every other step;
    /// 11 to 98 have no name here.
    /// </summary>
    public const int TUTORIAL_STEP_FINISHED = 99;

    // Item types
    public const int ITEM_TYPE_PAYMENT = 10;
    /// <summary>
    /// Item types are a different number space from the item ids further down: 11 is the type whose
    /// item id is 1101.
    /// </summary>
    public const int ITEM_TYPE_POINT = 11;
    public const int ITEM_TYPE_MANA = 12;
    public const int ITEM_TYPE_CRI1 = 13;
    public const int ITEM_TYPE_CRI2 = 14;
    public const int ITEM_TYPE_CP = 15;
    public const int ITEM_TYPE_MEDAL = 16;
    public const int ITEM_TYPE_HONOR = 17;
    public const int ITEM_TYPE_CARD = 18;
    public const int ITEM_TYPE_EQ = 19;
    public const int ITEM_TYPE_FORMATION = 20;
    /// <summary>
    /// The numbers have gaps, here from 20 to 23 and later from 28 to 41, so a loop from the lowest
    /// to the highest type meets values without a name.
    /// </summary>
    public const int ITEM_TYPE_NAME = 23;
    public const int ITEM_TYPE_ORB = 24;
    public const int ITEM_TYPE_AWAKE = 25;
    public const int ITEM_TYPE_BAZAAR_TICKET = 26;
    public const int ITEM_TYPE_SUMMONS_STONE = 27;
    public const int ITEM_TYPE_UMBRA_PASSPORT = 28;
    public const int ITEM_TYPE_REBIRTH_BOOST = 41;
    public const int ITEM_TYPE_SOUL_EQUIP_BOOK = 42;
    public const int ITEM_TYPE_SOUL_EQUIP_STONE = 43;
    public const int ITEM_TYPE_EXP_BOOST = 50;
    public const int ITEM_TYPE_EVO_EXP_BOOST = 51;
    public const int ITEM_TYPE_ACTION_POINT = 60;
    public const int ITEM_TYPE_KEY = 62;
    public const int ITEM_TYPE_CARD_GACHA_TICKET = 70;
    public const int ITEM_TYPE_EQ_GACHA_TICKET = 71;
    public const int ITEM_TYPE_SUMMONS_TICKET = 72;
    public const int ITEM_TYPE_CARD_ENH = 80;
    public const int ITEM_TYPE_EVO_ENH = 81;
    public const int ITEM_TYPE_OBJECT = 90;
    public const int ITEM_TYPE_SYMBOL = 91;
    public const int ITEM_TYPE_FLAG = 92;
    public const int ITEM_TYPE_MONOLITH = 93;
    /// <summary>
    /// The two types from 1001 on lie far above the rest, so a table indexed by type would be
    /// mostly empty; a dictionary suits them better.
    /// </summary>
    public const int ITEM_TYPE_TICKET_GACHA = 1001;
    public const int ITEM_TYPE_TICKET_EQ_GACHA = 1002;

    // Item ids
    public const int ITEM_ID_POINT = 1101;
    /// <summary>
    /// Many ids are the item type times 100 plus a running number: 1201 / 100 gives 12,
    /// ITEM_TYPE_MANA. This is no rule for all ids, as the exceptions below show.
    /// </summary>
    public const int ITEM_ID_MANA = 1201;
    public const int ITEM_ID_CRI1 = 1301;
    public const int ITEM_ID_CRI2 = 1401;
    public const int ITEM_ID_CP = 1501;
    /// <summary>
    /// Breaks the pattern of type times 100: 30 / 100 gives 0, which is no item type.
    /// </summary>
    public const int ITEM_ID_CRAFT = 30;
    public const int ITEM_ID_AWAKE = 2501;
    public const int ITEM_ID_NAME = 2301;
    /// <summary>
    /// Both rainbow stones fall under 27, ITEM_TYPE_SUMMONS_STONE, and their running numbers begin
    /// at 2, not 1.
    /// </summary>
    public const int ITEM_ID_RAINBOW_STONE_SMALL = 2702;
    public const int ITEM_ID_RAINBOW_STONE_LARGE = 2703;
    public const int ITEM_ID_MEDAL = 1601;
    /// <summary>
    /// 3001 to 3008 would give type 30, which has no constant among the item types.
    /// </summary>
    public const int ITEM_ID_INFUSION_RESET = 3001;
    public const int ITEM_ID_INFUSION_HP = 3002;
    public const int ITEM_ID_INFUSION_ATK = 3003;
    public const int ITEM_ID_INFUSION_DEF = 3004;
    public const int ITEM_ID_INFUSION_SPD = 3005;
    public const int ITEM_ID_INFUSION_CRIP = 3006;
    public const int ITEM_ID_INFUSION_CRID = 3007;
    public const int ITEM_ID_INFUSION_MOVE = 3008;
    /// <summary>
    /// 8110 plus the size, 1 for S to 4 for LL; dividing by 100 gives 81, ITEM_TYPE_EVO_ENH.
    /// </summary>
    public const int ITEM_ID_EVO_ENH_S = 8111;
    public const int ITEM_ID_EVO_ENH_M = 8112;
    public const int ITEM_ID_EVO_ENH_L = 8113;
    public const int ITEM_ID_EVO_ENH_LL = 8114;
    /// <summary>
    /// Card enhancers are 8000 + 10 × element + size, with the elements numbered as in the
    /// ATTRIBUTE constants and sizes 1 for S to 4 for LL. Water in size L is 8000 + 20 + 3 = 8023.
    /// Renumbering the elements would break this match.
    /// </summary>
    public const int ITEM_ID_FIRE_CARD_ENH_S = 8011;
    public const int ITEM_ID_FIRE_CARD_ENH_M = 8012;
    public const int ITEM_ID_FIRE_CARD_ENH_L = 8013;
    public const int ITEM_ID_FIRE_CARD_ENH_LL = 8014;
    public const int ITEM_ID_WATER_CARD_ENH_S = 8021;
    public const int ITEM_ID_WATER_CARD_ENH_M = 8022;
    public const int ITEM_ID_WATER_CARD_ENH_L = 8023;
    public const int ITEM_ID_WATER_CARD_ENH_LL = 8024;
    public const int ITEM_ID_WOOD_CARD_ENH_S = 8031;
    public const int ITEM_ID_WOOD_CARD_ENH_M = 8032;
    public const int ITEM_ID_WOOD_CARD_ENH_L = 8033;
    public const int ITEM_ID_WOOD_CARD_ENH_LL = 8034;
    public const int ITEM_ID_LIGHT_CARD_ENH_S = 8041;
    public const int ITEM_ID_LIGHT_CARD_ENH_M = 8042;
    public const int ITEM_ID_LIGHT_CARD_ENH_L = 8043;
    public const int ITEM_ID_LIGHT_CARD_ENH_LL = 8044;
    public const int ITEM_ID_DARKNESS_CARD_ENH_S = 8051;
    public const int ITEM_ID_DARKNESS_CARD_ENH_M = 8052;
    public const int ITEM_ID_DARKNESS_CARD_ENH_L = 8053;
    public const int ITEM_ID_DARKNESS_CARD_ENH_LL = 8054;
    public const int ITEM_ID_SOUL_STONE_BOOK = 4201;
    /// <summary>
    /// The elemental stones are 4201 plus the element's number: fire is 4201 + 1 = 4202 and
    /// darkness 4201 + 5 = 4206. Dividing by 100 gives 42, which is ITEM_TYPE_SOUL_EQUIP_BOOK and
    /// not ITEM_TYPE_SOUL_EQUIP_STONE.
    /// </summary>
    public const int ITEM_ID_SOUL_STONE_FIRE = 4202;
    public const int ITEM_ID_SOUL_STONE_WATER = 4203;
    public const int ITEM_ID_SOUL_STONE_TREE = 4204;
    public const int ITEM_ID_SOUL_STONE_LIGHT = 4205;
    public const int ITEM_ID_SOUL_STONE_DARKNESS = 4206;
    /// <summary>
    /// The last digit is one less than the number in the name: 2 stands at 4401 and 4 at 4403.
    /// </summary>
    public const int ITEM_ID_SOUL_ENH_2 = 4401;
    public const int ITEM_ID_SOUL_ENH_3 = 4402;
    public const int ITEM_ID_SOUL_ENH_4 = 4403;
    public const int ITEM_ID_BLUE_ORB = 2401;
    public const int ITEM_ID_RED_ORB = 2402;
    public const int ITEM_ID_YELLOW_ORB = 2403;
    public const int ITEM_ID_KEY = 6201;
    /// <summary>
    /// Five digits: dividing by 100 gives 201, which is no item type either.
    /// </summary>
    public const int ITEM_ID_MILEAGE = 20101;

    // Item experience rates
    public const float ITEM_EXP_UP_RATE = 1.5f;
    /// <summary>
    /// A factor on the whole amount, not an addition: 100 becomes 150. The product is a float, so
    /// 15 becomes 22.5, and a cast to int cuts that to 22.
    /// </summary>
    public const float ITEM_EVO_EXP_UP_RATE = 1.5f;

    // Mission types
    public const int MISSION_TYPE_DAILY_TIME_1 = 1;
    public const int MISSION_TYPE_DAILY_TIME_2 = 2;
    public const int MISSION_TYPE_DAILY_USE_AP = 3;
    public const int MISSION_TYPE_DAILY_ARENA = 4;
    public const int MISSION_TYPE_DAILY_SP_QUEST = 5;
    public const int MISSION_TYPE_DAILY_EQ_EHN = 6;
    public const int MISSION_TYPE_DAILY_FRIEND = 7;
    public const int MISSION_TYPE_DAILY_ALL = 8;
    public const int MISSION_TYPE_TOTAL_RANK = 101;
    public const int MISSION_TYPE_TOTAL_QUEST = 102;
    public const int MISSION_TYPE_TOTAL_ARENA = 103;
    public const int MISSION_TYPE_TOTAL_GACHA = 104;
    public const int MISSION_TYPE_TOTAL_SHOP = 105;
    public const int MISSION_TYPE_TOTAL_EQ_ENH = 106;
    public const int MISSION_TYPE_TOTAL_EQ_LV = 107;
    public const int MISSION_TYPE_TOTAL_LIMITBREAK = 108;
    public const int MISSION_TYPE_TOTAL_COMMAND_LV = 109;
    public const int MISSION_TYPE_TOTAL_UNIT_LV = 110;
    public const int MISSION_TYPE_TOTAL_UNIT_NUM = 111;
    public const int MISSION_TYPE_TOTAL_EQ_NUM = 112;
    public const int MISSION_TYPE_TOTAL_DAILY_MISSION = 113;
    /// <summary>
    /// The seven equipment quests are 113 plus their number: the first is 114 and the seventh 120.
    /// </summary>
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_1 = 114;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_2 = 115;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_3 = 116;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_4 = 117;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_5 = 118;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_6 = 119;
    public const int MISSION_TYPE_TOTAL_EQ_QUEST_7 = 120;
    /// <summary>
    /// Stands below the other totals, so a range check for totals has to begin at 100 and not at
    /// 101.
    /// </summary>
    public const int MISSION_TYPE_TOTAL_ACCOUNT = 100;
    public const int MISSION_TYPE_CHALLENGE = 1000;
    /// <summary>
    /// This and the next have five digits, so they do not follow on from MISSION_TYPE_CHALLENGE at
    /// 1000.
    /// </summary>
    public const int MISSION_TYPE_CHALLENGE_USER_RANK = 10001;
    public const int MISSION_TYPE_CHALLENGE_EPISODE = 10002;
    /// <summary>
    /// The same number as MISSION_TYPE_DAILY_TIME_2, so the value 2 alone does not tell which of
    /// the two is meant.
    /// </summary>
    public const int MISSION_TYPE_DAILY = 2;

    // Mission categories
    public const int MISSION_CATEGORY_EPISODE = 1;
    public const int MISSION_CATEGORY_GACHA = 2;
    public const int MISSION_CATEGORY_EQ_EHN = 3;
    public const int MISSION_CATEGORY_CARD_EHN = 4;
    public const int MISSION_CATEGORY_USER_RANK = 5;
    public const int MISSION_CATEGORY_FAVORITE = 6;

    // Gacha types
    public const int GACHA_TYPE_NORMAL = 1;
    public const int GACHA_TYPE_TUTORIAL = 2;
    public const int GACHA_TYPE_DAILY_ONE = 3;
    /// <summary>
    /// An id, not a type: 3 as a type is GACHA_TYPE_DAILY_ONE, while the tutorial's type is 2.
    /// </summary>
    public const int GACHA_ID_TUTORIAL = 3;

    // Command types
    public const int COMMAND_TYPE_ACTIVE = 1;
    public const int COMMAND_TYPE_PASSIVE = 2;
    public const int COMMAND_TYPE_LEADER = 3;

    // Party and command limits
    public const int PT_MEMBER_NUM = 5;
    /// <summary>
    /// The four limits by kind add up to 1 + 5 + 2 + 1 = 9 commands.
    /// </summary>
    public const int ACOMMAND_NUM_MAX = 1;
    public const int PCOMMAND_NUM_MAX = 5;
    public const int SCOMMAND_NUM_MAX = 2;
    public const int LCOMMAND_NUM_MAX = 1;
    public const int COMMAND_LEARN = 10;

    // Command categories
    public const int COMMAND_CATEGORY_A = 1;
    public const int COMMAND_CATEGORY_P = 2;
    public const int COMMAND_CATEGORY_L = 3;
    /// <summary>
    /// Categories 1 to 3 run in step with the command types, but 4 has no command type beside it,
    /// so the two groups cannot stand in for each other.
    /// </summary>
    public const int COMMAND_CATEGORY_S = 4;

    // Elements
    public const int ATTRIBUTE_FIRE = 1;
    /// <summary>
    /// Elements count from 1, which leaves 0 for none of them. The item ids of card enhancers and
    /// elemental stones contain these numbers.
    /// </summary>
    public const int ATTRIBUTE_WATER = 2;
    public const int ATTRIBUTE_WOOD = 3;
    public const int ATTRIBUTE_LIGHT = 4;
    public const int ATTRIBUTE_DARKNESS = 5;

    // Equipment stock
    public const int MEMBER_EQ_ADD = 25;
    public const int MEMBER_EQ_ADD_MAX = 1000;
    public const int EQ_POSITION_MAX = 4;

    // Equipment categories
    public const int EQ_CATEGORY_ARM = 1;
    public const int EQ_CATEGORY_GUARD = 2;
    public const int EQ_CATEGORY_ACCESSORY = 3;
    public const int EQ_CATEGORY_MASEKI = 4;
    public const int EQ_CATEGORY_SOUL_EQUIP = 5;

    // Equipment types
    public const int EQ_TYPE_SWORD = 1;
    public const int EQ_TYPE_SPEAR = 2;
    public const int EQ_TYPE_AX = 3;
    public const int EQ_TYPE_FIST = 4;
    public const int EQ_TYPE_BOW = 5;
    public const int EQ_TYPE_GUN = 6;
    public const int EQ_TYPE_STAFF = 7;
    public const int EQ_TYPE_BOOK = 8;
    public const int EQ_TYPE_ARMOR = 9;
    public const int EQ_TYPE_HELMET = 10;
    public const int EQ_TYPE_GAUNTLET = 11;
    public const int EQ_TYPE_SHOES = 12;
    public const int EQ_TYPE_MUSCLE = 13;
    public const int EQ_TYPE_RING = 14;
    public const int EQ_TYPE_NECKLACE = 15;
    public const int EQ_TYPE_EARRING = 16;
    public const int EQ_TYPE_GLASSES = 17;
    public const int EQ_TYPE_WING = 18;
    /// <summary>
    /// The types jump from 18 to 51 here, so a comparison with 51 separates the MASEKI types from
    /// those above.
    /// </summary>
    public const int EQ_TYPE_MASEKI_HP = 51;
    public const int EQ_TYPE_MASEKI_ATK = 52;
    public const int EQ_TYPE_MASEKI_DEF = 53;
    public const int EQ_TYPE_MASEKI_SPD = 54;
    public const int EQ_TYPE_MASEKI_RES = 55;
    public const int EQ_TYPE_MASEKI_CRIP = 56;
    public const int EQ_TYPE_MASEKI_CRID = 57;

    // Enchantment types
    public const int EQ_ENC_TYPE_HP_V = 1;
    /// <summary>
    /// Up to 6 the types come in pairs, _V odd and _P even; from EQ_ENC_TYPE_SPD on there is one
    /// number for each. The order differs from the MASEKI types, so no fixed offset leads from one
    /// group to the other.
    /// </summary>
    public const int EQ_ENC_TYPE_HP_P = 2;
    public const int EQ_ENC_TYPE_ATK_V = 3;
    public const int EQ_ENC_TYPE_ATK_P = 4;
    public const int EQ_ENC_TYPE_DEF_V = 5;
    public const int EQ_ENC_TYPE_DEF_P = 6;
    public const int EQ_ENC_TYPE_SPD = 7;
    public const int EQ_ENC_TYPE_CRIP = 8;
    public const int EQ_ENC_TYPE_CRID = 9;
    public const int EQ_ENC_TYPE_MOVE = 10;
    public const int EQ_ENC_TYPE_COIN = 11;
    public const int EQ_ENC_TYPE_MANA = 12;
    public const int EQ_ENC_TYPE_EXP = 13;

    // Equipment limits
    public const int EQ_ENC_MAX_NUM = 4;
    public const int EQ_RERA_MAX = 7;
    public const int EQ_ENH_MAX_LV = 15;

    // Equipment ranks
    public const int EQ_RANK_N = 1;
    /// <summary>
    /// Ranks rise from N at 1 to U at 4, so they can be compared by size.
    /// </summary>
    public const int EQ_RANK_R = 2;
    public const int EQ_RANK_L = 3;
    public const int EQ_RANK_U = 4;

    // Quest categories
    public const int QUEST_CATEGORY_EPISODE = 1;
    public const int QUEST_CATEGORY_EVENT = 2;
    public const int QUEST_CATEGORY_ARENA = 3;

    // Quest types
    public const int QUEST_TYPE_MAIN = 1;
    public const int QUEST_TYPE_SUB = 2;
    /// <summary>
    /// QUEST_LEVEL_SP is 11 as well, and 1 and 2 also occur in both groups, so a type passed as a
    /// level goes unnoticed.
    /// </summary>
    public const int QUEST_TYPE_SP = 11;

    // Quest levels
    public const int QUEST_LEVEL_NORMAL = 1;
    public const int QUEST_LEVEL_HARD = 2;
    public const int QUEST_LEVEL_SP = 11;

    // Quest stage ids
    public const int QUEST_STAGE_ID_FIRST = 10110111;
    public const int OPEN_SP_QUEST_STAGE_ID = 10120115;
    /// <summary>
    /// Three digits, where the two stage ids above have eight: comparing ids by size across them
    /// tells nothing about progress.
    /// </summary>
    public const int SP_DUNGEON_FIRST_STAGE_ID = 101;

    // Member name length
    public const int MAX_MEMBER_NAME_LENGTH = 8;
    /// <summary>
    /// With a minimum of 1, an empty name is too short.
    /// </summary>
    public const int MIN_MEMBER_NAME_LENGTH = 1;

    // Presents
    public const int PRESENT_LIMIT_DAYS = 30;
    public const int PRESENT_STATE_NOT_RECEIVED = 0;
    /// <summary>
    /// Not received is 0, the default of an int, so a record whose state was never set counts as
    /// not received.
    /// </summary>
    public const int PRESENT_STATE_RECEIVED = 1;

    // Present types
    public const int PRESENT_TYPE_ADMIN = 100001;
    /// <summary>
    /// Present types start above 100000 and so coincide with no item type or mission type.
    /// </summary>
    public const int PRESENT_TYPE_MAX_RARE = 100002;
    public const int PRESENT_TYPE_TICKET = 100003;
    public const int PRESENT_TYPE_TENJO = 100004;
    public const int PRESENT_TYPE_GIFT = 100005;
    public const int PRESENT_TYPE_RANKUP = 100006;
    public const int PRESENT_TYPE_POINT_EVENT = 100007;

    // Unit limits
    public const int LIMIT_BREAK_MAX_LV = 100;
    public const int LIMIT_BREAK_MAX_NUM = 10;
    public const int CARD_MAX_LV = 140;
    public const int CARD_MAX_RARE = 6;

    // Battle results
    public const int BATTLE_RESULT_WIN = 1;
    /// <summary>
    /// 0 is neither a win nor a loss, so a result that was never set can be told from both; testing
    /// only for "not a win" would count it as a loss.
    /// </summary>
    public const int BATTLE_RESULT_LOSE = 9;

    public const int DECK_NUM = 10;

    // Level types
    public const int LEVEL_TYPE_MEMBER = 1;
    public const int LEVEL_TYPE_FRIENDS = 2;
    public const int LEVEL_TYPE_CARD = 3;

    /// <summary>
    /// The same value as EQ_ENC_MAX_NUM but a constant of its own: changing one leaves the other as
    /// it is.
    /// </summary>
    public const int ENCHANT_NUM = 4;

    // Battle map size
    public const int BATTLE_MAP_COLUMN_MAX_SIZE = 7;
    /// <summary>
    /// With 7 columns and 7 rows a map has at most 49 cells.
    /// </summary>
    public const int BATTLE_MAP_ROW_MAX_SIZE = 7;

    // Evolution points
    public const int EVO_POINT1 = 0;
    /// <summary>
    /// The values must keep rising. Read as thresholds, 12000 points reach EVO_POINT3 at 10000 but
    /// not EVO_POINT4 at 25000, and a search for the highest one reached has to start from the top,
    /// since EVO_POINT1 at 0 fits every amount that is not negative.
    /// </summary>
    public const int EVO_POINT2 = 5000;
    public const int EVO_POINT3 = 10000;
    public const int EVO_POINT4 = 25000;
    public const int EVO_POINT5 = 50000;
    public const int EVO_POINT6 = 100000;

    // Store types
    public const int STORE_TYPE_APP_STORE = 1;
    public const int STORE_TYPE_PLAY_STORE = 2;

    // Stamina and item caps
    public const int MEMBER_ACT_MAX = 200;
    public const int MEMBER_ACT_RECOVERY_DIA = 100;
    public const int MEMBER_BP_MAX = 10;
    public const int BATTLE_RETRY_ITEM_NUM = 50;
    public const int MEMBER_ACT_MAX_ITEM_NUM = 50;
    public const int MEMBER_ADD_EQ_MAX_ITEM_NUM = 100;
    public const int MEMBER_BP_MAX_ITEM_NUM = 100;
    public const int CALORY_DROP_MAX_NUM = 40;

    // Login bonus kinds
    public const int LOGIN_BOUNSE_GET_TYPE_ONE = 1;
    public const int LOGIN_BOUNSE_GET_TYPE_MULTI = 2;

    // Feature tips
    public const int SUB_TUTO_TYPE_DECK = 1;
    public const int SUB_TUTO_TYPE_CARD_ENH = 2;
    public const int SUB_TUTO_TYPE_CARD_CMD_ENH = 3;
    public const int SUB_TUTO_TYPE_CARD_EQ = 4;
    public const int SUB_TUTO_TYPE_EQ = 5;
    public const int SUB_TUTO_TYPE_FORMATION = 6;
    public const int SUB_TUTO_TYPE_SHOP = 7;
    public const int SUB_TUTO_TYPE_PVP = 8;

    // Pass terms
    public const int ADD_PASSPORT_TERM = 15;
    /// <summary>
    /// Exactly ten terms of 15, so adding whole terms from 0 meets the limit without a remainder.
    /// </summary>
    public const int MAX_PASSPORT_TERM = 150;

    // Banner types
    public const int BANNER_TYPE_SHOP = 1;
    /// <summary>
    /// There is no type 2: the numbers go from 1 to 3, and an array indexed by type has holes at 0
    /// and 2.
    /// </summary>
    public const int BANNER_TYPE_INSIDE = 3;
    public const int BANNER_TYPE_OUTSIDE = 4;
    public const int BANNER_TYPE_GACHA = 5;
    public const int BANNER_TYPE_SP_QUEST = 6;

    // Text constants
    public const string EXPI_URL = "info/books";
    /// <summary>
    /// Differs from EXPI_URL only by the missing last letter, so a test for this text as a prefix
    /// matches both.
    /// </summary>
    public const string EXPI_URL_CHAR = "info/book";

    // Notice categories
    public const int INFO_CATEGORY_HEADLINE = 1;
    /// <summary>
    /// Categories run from 1 to 4 without a gap; 0 is none of them.
    /// </summary>
    public const int INFO_CATEGORY_PICKUP = 2;
    public const int INFO_CATEGORY_EVENT = 3;
    public const int INFO_CATEGORY_INFO = 4;
}
