namespace Game.UI.Kit;

/// <summary>What cards of a party are made of.</summary>
public static class DeckSprites
{
    const string Atlas = "UI/Deck/Atlas/deck_list_atlas";

    /// <summary>Of an ordinary unit, and of the ace.</summary>
    public static readonly SpriteTable Frames = new(Atlas, "char_frame", "char_frame_ace");

    public static readonly SpriteTable LevelPlates = new(Atlas, "char_information", "char_information_ace");

    static readonly SpriteTable Vanguard = new(
        Atlas, "formation_vanguard_char1", "formation_vanguard_char2", "formation_vanguard_char3", "formation_vanguard_char4", "formation_vanguard_char5");

    static readonly SpriteTable Rearguard = new(
        Atlas, "formation_rearguard_char1", "formation_rearguard_char2", "formation_rearguard_char3", "formation_rearguard_char4", "formation_rearguard_char5");

    /// <summary>A square where nobody stands.</summary>
    public static Sprite? EmptyPlace => Live.Resources.Load<Sprite>(Atlas, "formation_square");

    /// <summary>The sign of each place, by the line in which it fights: 0 in front, 1 behind.</summary>
    public static SpriteTable Places(int line) => line == 0 ? Vanguard : Rearguard;
}
