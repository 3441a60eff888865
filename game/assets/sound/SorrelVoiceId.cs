/*
 * Holds only constants: GuideVoice.Say takes one of the line numbers and hands it to
 * SoundPlayer.PlayVoice behind the family number. TITLE_CALL_FULL_ID goes another way, as
 * SoundPath counts it among the effects that need no bundle, under the path Sound/SE/SE_100120.
 */
namespace Game.Assets;

/// <summary>What the guide of the first day says: numbers of her voice lines, to be played for her family.</summary>
public static class SorrelVoiceId
{
    /// <summary>
    /// The first argument of PlayVoice, with the line second; both are plain ints, so mind their
    /// order.
    /// </summary>
    public const int SORREL_PHYLON = 1001;

    /// <summary>The title call as an effect of its own.</summary>
    public const int TITLE_CALL_FULL_ID = 100120;

    /// <summary>
    /// Put behind the family it gives the effect above: 1001 * 100 + 20 = 100120.
    /// </summary>
    public const int TITLE_CALL_ID = 20;
    /// <summary>
    /// The numbers leave gaps, as from 24 to 28, so none can be counted from its neighbour.
    /// </summary>
    public const int TUTORIAL_ANIMATION_1_1 = 23;
    public const int TUTORIAL_ANIMATION_1_2 = 24;
    public const int TUTORIAL_ANIMATION_2_1 = 28;
    public const int TUTORIAL_ANIMATION_2_2 = 29;
    public const int TUTORIAL_ANIMATION_2_3 = 30;
    public const int TUTORIAL_ANIMATION_2_4 = 31;
    public const int TUTORIAL_ANIMATION_2_5 = 32;
    public const int IN_PRESENT_BOX = 40;
    public const int IN_ITEMLIST = 41;
    public const int IN_NORMAL_MISSION = 42;
    public const int AP_RECOVERY = 43;
    public const int GET_PRESENT = 45;
    public const int GET_NORMAL_MISSION = 46;
    public const int EXP_BOOST = 47;
    public const int IN_MAIN_QUEST = 48;
    public const int IN_SP_QUEST = 49;
    public const int BATTLE_RESULT_RANK_UP = 50;
    public const int IN_CHARA_LIST = 55;
    public const int IN_DIA_SALE = 64;
    public const int DIA_SALE_COMPLETE = 65;
    public const int IN_COIN_SALE = 66;
    public const int IN_MANA_SALE = 67;
    public const int IN_GRID_RUNE = 68;
    public const int GRID_RUNE_COMPLETE = 69;
    public const int IN_MEDAL_EXCHANGE = 70;
    public const int MEDAL_EXCHANGE_CHECK_WINDOW = 71;
    public const int MEDAL_EXCHANGE_COMPLETE = 72;
    public const int IN_PACK_SALE = 73;
    public const int BEFORE_FIRST_LOTTERY = 88;
    public const int AFTER_FIRST_LOTTERY = 89;
    public const int WELCOME = 90;
}
