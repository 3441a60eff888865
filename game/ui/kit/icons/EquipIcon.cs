/*
 * Draws one piece of equipment, or an empty place, by setting the images and the text of a
 * template. SetEquipData and SetEquipBlankData switch the same parts, so one icon can be filled
 * again and again. Showing and hiding act on ScalingObject, not on the icon's own node, which its
 * owner can switch separately.
 */
namespace Game.UI.Kit;

/// <summary>The square picture of one piece of equipment, with its rank, its stars and, for soul equipment, its level.</summary>
public sealed class EquipIcon : Component
{
    const string TemplatePath = "UI/Equip/Prefabs/Parts/EquipIcon";

    public SceneNode ScalingObject = null!;
    public Image Background = null!;
    public Image Frame = null!;
    public PictureSlot Icon = null!;
    public Image Rank = null!;
    public Image Rare = null!;
    public Text AwakeCntText = null!;

    public EquipData? EquipData { get; private set; }

    public static EquipIcon Create(SceneNode parent) => Template.Create<EquipIcon>(TemplatePath, parent);

    public static EquipIcon Instantiate(SceneNode parent, EquipData? data)
    {
        var icon = Create(parent);
        icon.SetEquipData(data);
        return icon;
    }

    /// <summary>Without a piece nothing is seen.</summary>
    public void SetEquipData(EquipData? data)
    {
        // Stored before the null check, so that a hidden icon doesn't go on reporting its former
        // piece.
        EquipData = data;
        if (data is null)
        {
            Hide();
            return;
        }
        Show();
        Icon.Show(data.IconPath);
        // An empty place may have left the frame translucent; only the alpha is reset, and a tint
        // stays.
        Frame.Color = Frame.Color with { A = 1 };
        if (data.IsSoulEquip)
            ElementSprites.Frames.Show(Frame, (int)data.Attribute);
        else
            EquipSprites.Frames.Show(Frame, data.Rare);
        EquipSprites.Ranks.Show(Rank, (int)data.Rank);
        // Soul equipment and rank 0 show no rank.
        Rank.Enabled = !data.IsSoulEquip && data.Rank != 0;
        EquipSprites.Rarities.Show(Rare, data.Rare);
        // A soul piece with BuildUpNum 3 reads "+3"; with 0 the text is empty.
        AwakeCntText.Value = data.IsSoulEquip ? NumberText.Gain(data.BuildUpNum) : "";
    }

    /// <summary>Shows a place where nothing is worn yet.</summary>
    public void SetEquipBlankData(float opacity)
    {
        Show();
        Icon.Clear();
        EquipSprites.Frames.Show(Frame, 0);
        Frame.Color = Frame.Color with { A = opacity };
        (Rank.Enabled, Rare.Enabled, AwakeCntText.Value) = (false, false, "");
    }

    public void Show() => ScalingObject.Active = true;

    public void Hide() => ScalingObject.Active = false;

    public void SetScale(CommonIcon.ScaleType type) => SetScale(CommonIcon.ScaleOf(type));

    public void SetScale(Vector3 scale) => ScalingObject.Transform.LocalScale = scale;

    /// <summary>
    /// Replaces the frame's alpha too, so a call after SetEquipBlankData overrides the opacity
    /// given there.
    /// </summary>
    public void ChangeImageColor(Color color) => (Rank.Color, Rare.Color, Icon.Image.Color, Frame.Color) = (color, color, color, color);

    public void SetRaycastTarget(bool takesTouches) => Background.TakesTouches = takesTouches;
}
