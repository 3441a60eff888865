/*
 * Holds the options as plain fields and turns some of them into what callers use: a scaled music
 * volume, and one repeat type made from two flags. A new record has only the field defaults, with
 * empty deck lists; Init fills in the full starting state. The methods change the record in memory
 * only, so a change lasts beyond this run only once the record is saved.
 */
namespace Game.Data;

/// <summary>The player's options, and the deck that the game begins with.</summary>
public sealed class MainLocalSaveData() : SaveRecord<MainLocalSaveData>("Main")
{
    public const int BATTLE_SPEED_MAX = 3;
    public const int BATTLE_SPEED_DEFAULT = 2;
    public const float BGM_VOLUME_DEFAULT = 0.8f;
    public const float SE_VOLUME_DEFAULT = 0.8f;
    public const float VOICE_VOLUME_DEFAULT = 1;
    public const int BATTLE_REPEAT_TYPE_OFF = 0;
    public const int BATTLE_REPEAT_TYPE_ON = 1;
    public const int BATTLE_REPEAT_TYPE_ON_WHEN_LOSE = 2;

    const int SAVE_DATA_VERSION = 1;
    const int Decks = 10;

    // The music plays more quietly than the option says.
    const float MusicShare = 0.8f;

    public int version;
    public int Id;
    public string name = "";
    public bool FirstActivation;
    public float option_bgm_volume = BGM_VOLUME_DEFAULT;
    public float option_se_volume = SE_VOLUME_DEFAULT;
    public float option_voice_volume = VOICE_VOLUME_DEFAULT;
    public bool option_battle_auto;
    public bool option_battle_production_skip;
    public bool option_battle_repeat;
    public bool option_battle_repeat_extra_when_lose;
    public bool option_battle_auto_trading;
    public int option_battle_speed = BATTLE_SPEED_DEFAULT;
    public bool option_etc_push_notification;
    public bool option_etc_push_notification_ap;
    public bool option_etc_power_saving = true;
    public bool option_etc_graphics = true;
    public int UserDeckNum;
    public List<int> DeckId = [];
    public List<int> DeckLearderCharaIdx = [];
    public List<int> UserCharaId = [];
    public List<int> CharaId = [];
    /// <summary>
    /// True until Init or ForceInitialize has run, which lets the forced change happen a single
    /// time.
    /// </summary>
    public bool isForceInitialize_v103 = true;

    /// <summary>
    /// At the default option of 0.8 this gives 0.8 * 0.8 = 0.64; the stored option itself stays
    /// unscaled.
    /// </summary>
    public float GetBGMVolume => option_bgm_volume * MusicShare;

    /// <summary>
    /// Overwrites the player's choices too. Both push options become true here, though a new record
    /// has them false.
    /// </summary>
    public void Init()
    {
        version = SAVE_DATA_VERSION;
        Id = 0;
        name = "";
        FirstActivation = false;
        option_bgm_volume = BGM_VOLUME_DEFAULT;
        option_se_volume = SE_VOLUME_DEFAULT;
        option_voice_volume = VOICE_VOLUME_DEFAULT;
        option_battle_auto = false;
        option_battle_production_skip = false;
        option_battle_repeat = false;
        option_battle_repeat_extra_when_lose = false;
        option_battle_auto_trading = false;
        option_battle_speed = BATTLE_SPEED_DEFAULT;
        option_etc_push_notification = true;
        option_etc_push_notification_ap = true;
        option_etc_power_saving = true;
        option_etc_graphics = true;
        UserDeckNum = Decks;
        // Both deck lists get one entry for each of the ten decks, matching UserDeckNum.
        DeckId = Enumerable.Repeat(1, Decks).ToList();
        DeckLearderCharaIdx = Enumerable.Repeat(0, Decks).ToList();
        UserCharaId = [0, 1, 2, 3, 4];
        CharaId = [5001011, 5002015, 3015013, 3006014, 1001011];
        isForceInitialize_v103 = false;
    }

    /// <summary>Switches 60 frames a second on, once, for players from before there was the choice.</summary>
    public void ForceInitialize()
    {
        // After the first pass the player's own choice stands, even if it is off.
        if (!isForceInitialize_v103)
            return;
        isForceInitialize_v103 = false;
        option_etc_power_saving = true;
    }

    public int GetBattleRepeatType()
    {
        // The lose flag counts only while repeating is on; alone it still gives OFF.
        if (!option_battle_repeat)
            return BATTLE_REPEAT_TYPE_OFF;
        return option_battle_repeat_extra_when_lose ? BATTLE_REPEAT_TYPE_ON_WHEN_LOSE : BATTLE_REPEAT_TYPE_ON;
    }

    public void SetBattleRepeatType(int type)
    {
        // A type outside 0 to 2 leaves both flags as they were. Type 2 sets both, 1 only the
        // first, and 0 clears both, so GetBattleRepeatType returns the type that was set.
        if (type is < BATTLE_REPEAT_TYPE_OFF or > BATTLE_REPEAT_TYPE_ON_WHEN_LOSE)
            return;
        option_battle_repeat = type != BATTLE_REPEAT_TYPE_OFF;
        option_battle_repeat_extra_when_lose = type == BATTLE_REPEAT_TYPE_ON_WHEN_LOSE;
    }
}
