namespace Game.UI.Screens.Equipment;

/// <summary>An enchantment in words; while two are compared, the new value stands beside the old one.</summary>
public sealed class EquipEnchantStatusItem : Component
{
    static readonly string[] TypeNames =
        ["", "Hp", "Hp", "Atk", "Atk", "Def", "Def", "Spd", "Cri Per", "Cri Dmg", "Move", "Coin", "Mana", "Exp"];

    public EnchantIcon Icon = null!;
    public Text Label = null!;
    public Text NewValue = null!;

    EquipEnchantData? EnchantData;

    /// <summary>Without an enchantment there is no line.</summary>
    public void Setup(EquipEnchantData? enchant)
    {
        EnchantData = enchant;
        Node.Active = enchant != null;
        NewValue.Node.Active = false;
        if (enchant is null)
            Icon.Clear();
        else
            Icon.SetIconImage(enchant);
        Label.Value = Describe(enchant);
        ShowChange(0);
    }

    /// <summary>Shows what an enchantment was, and what it becomes.</summary>
    public void SetUpDiff(EquipEnchantData old, EquipEnchantData next)
    {
        Setup(next);
        if (old.GetValue() == next.GetValue())
            return;
        Label.Value = Describe(old);
        NewValue.Node.Active = true;
        (NewValue.Value, NewValue.Color) = (Write(next, next.GetValue()), ChangeColors.Of(next.GetValue() - old.GetValue()));
    }

    public void ResetDiff()
    {
        if (NewValue.Node.Active)
            Setup(EnchantData);
    }

    /// <summary>Colours the line by what a change would do to it.</summary>
    public void ShowChange(int change) => Label.Color =
        EnchantData?.IsEffective() != true ? ChangeColors.Locked
        : change != 0 ? ChangeColors.Of(change)
        : GradeColors.Of(EnchantData.BuildUpCnt);

    static string Describe(EquipEnchantData? enchant)
    {
        if (enchant is null)
            return "";
        if (!enchant.IsEffective())
            return TextManager.GetFormat(TextId.ENCHANT_OPEN_WITH, enchant.GetReleaseLevel());
        var sign = enchant.GetValue() switch { > 0 => " + ", < 0 => " - ", _ => "" };
        return TypeNames.ElementAtOrDefault(enchant.GetParamType()) + sign + Write(enchant, Math.Abs(enchant.GetValue()));
    }

    static string Write(EquipEnchantData enchant, int value) => value + (enchant.ShouldUseAsPercentage() ? "%" : "");
}
