namespace Game.UI.Kit;

/// <summary>What shows an element, by the number that units and equipment have for it.</summary>
public static class ElementSprites
{
    /// <summary>Stones. There is none for what has no element.</summary>
    public static readonly SpriteTable Icons = new(
        "UI/Common/Atlas/CommonAtlas", "", "element-fire", "element-water", "element-wood", "element-light", "element-darkness", "");

    /// <summary>Frames of the icons in lists.</summary>
    public static readonly SpriteTable Frames = new(
        "UI/Common/Atlas/icon_parts_atlas",
        "battle_wf_blank", "battle_wf_fire", "battle_wf_water", "battle_wf_wood", "battle_wf_light", "battle_wf_darkness", "battle_wf_blank");
}
