namespace Game.UI.Screens.Equipment;

/// <summary>The enchantments of a piece in a row of small pictures, the latest first; for soul equipment its skill.</summary>
public sealed class EquipEnchantIconDisplay : Component
{
    public List<EnchantIcon> EnchantIcons = [];

    public void Setup(List<EquipEnchantData> enchants)
    {
        var next = enchants.Count - 1;
        foreach (var icon in EnchantIcons)
        {
            while (next >= 0 && !enchants[next].IsEffective())
                next--;
            if (next >= 0)
                icon.SetIconImage(enchants[next--]);
            else
                icon.Clear();
        }
    }

    public void Setup(Passive? skill)
    {
        Hide();
        if (skill != null)
            EnchantIcons[0].SetSkill(skill);
    }

    public void Hide()
    {
        foreach (var icon in EnchantIcons)
            icon.Clear();
    }
}
