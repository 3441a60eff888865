namespace Game.UI.Kit;

/// <summary>What shows how rare something is.</summary>
public static class RaritySprites
{
    const string Parts = "UI/Common/Atlas/icon_parts_atlas";

    /// <summary>The star of which cards show as many as the rarity says.</summary>
    static readonly SpriteTable Star = new(
        Parts, "", "char_rarity01", "char_rarity02", "char_rarity02", "char_rarity03", "char_rarity03", "char_rarity04");

    /// <summary>All stars in one picture.</summary>
    public static readonly SpriteTable Rows = new(
        Parts, "", "char_rarity_wf_01", "char_rarity_wf_02", "char_rarity_wf_03", "char_rarity_wf_04", "char_rarity_wf_05",
        "char_rarity_wf_06", "char_rarity_wf_07", "char_rarity_wf_08");

    /// <summary>Shows as many stars as the unit has.</summary>
    public static void Fill(IReadOnlyList<Image> stars, int rare)
    {
        for (var i = 0; i < stars.Count; i++)
        {
            stars[i].Sprite = Star[rare];
            stars[i].Node.Active = i < rare;
        }
    }
}
