using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>A piece that a unit could wear. Soul equipment tells what its skill does while the skill's picture is held.</summary>
public sealed class CharaEquipListItem : EquipListItem
{
    HoldInfo? hold;

    /// <summary>Where that is told; for all cards the same.</summary>
    public SkillInfo SkillPanel
    {
        set => Hold.Panel = value;
    }

    /// <summary>The place of the first enchantment, which soul equipment doesn't have.</summary>
    PictureSlot SkillIcon => EnchantDisplay.EnchantIcons[0].Icon;

    HoldInfo Hold => hold == null ? hold = SkillIcon.Node.AddComponent<HoldInfo>() : hold;

    protected override void DataUpdate()
    {
        base.DataUpdate();
        var skill = EquipData?.GetSkill();
        Hold.SetSkill(skill);
        // Everywhere else a finger means the card.
        SkillIcon.Image.TakesTouches = skill != null;
    }
}
