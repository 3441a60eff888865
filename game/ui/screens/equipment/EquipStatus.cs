namespace Game.UI.Screens.Equipment;

/// <summary>
/// Everything about one piece of equipment: its values, who wears it, its lock, and its enchantments or its skill. What a
/// change would do to it is shown in colours.
/// </summary>
public sealed class EquipStatus : Component
{
    const string Nothing = "-";

    public EquipItem EquipItem = null!;
    public Image OutFrameImage = null!;
    public Image StatusFrameImage = null!;
    /// <summary>Said where a stone is compared that makes a set with others.</summary>
    public Text SetBonusText = null!;
    public UnitIconController UnitIcon = null!;
    public SceneNode EquipEffectObj = null!;
    public EquipAddSkill AddSkillObj = null!;
    public EquipLockStatusSwitcher LockSwitcher = null!;
    public List<EquipEnchantStatusItem> EnchantItemList = [];

    /// <summary>The values in the order of <see cref="Equip.VariableParameter.Values"/>.</summary>
    public List<Text> ValueList = [];

    /// <summary>Equipment changes no range; the line is there so that units and equipment look alike.</summary>
    public Text Range = null!;

    EquipData? targetData;
    Action<EquipStatus>? actionOnClickedUnitIcon;

    public EquipData? GetEquipData() => targetData;

    /// <param name="isSoulEquip">Which of the two empty panels is shown when there is no piece.</param>
    public void SetData(EquipData? piece, bool isSoulEquip = false)
    {
        targetData = piece;
        if (piece is null)
            foreach (var value in ValueList)
                value.Color = ChangeColors.Normal;
        var isSoul = piece?.IsSoulEquip ?? isSoulEquip;
        var wearer = UICharacter.FindEquippedCharacter(piece);
        EquipEffectObj.Active = !isSoul;
        AddSkillObj.Node.Active = isSoul;
        AddSkillObj.DataUpdate(piece);
        for (var i = 0; i < EnchantItemList.Count; i++)
            EnchantItemList[i].Setup(piece is null || isSoul ? null : piece.EnchantList.ElementAtOrDefault(i) ?? EquipEnchantData.CreateInEffective(i));
        ShowValues(piece);
        ShowWearer(wearer);
        LockSwitcher.Setup(piece);
        SetBonusText.Node.Active = false;
        EquipItem.SetEquipData(piece);
    }

    public void Reload() => SetData(targetData);

    /// <param name="onLock">Told after the piece was locked or unlocked.</param>
    /// <param name="onUnitIcon">Told when the wearer was tapped.</param>
    public void AssignCallback(Action<EquipData, bool>? onLock, Action<EquipStatus>? onUnitIcon)
    {
        LockSwitcher.actionOnChangeStatus = onLock;
        actionOnClickedUnitIcon = onUnitIcon;
        UnitIconButtonEnabled(onUnitIcon != null);
    }

    public void UnitIconButtonEnabled(bool isEnabled) => UnitIcon.SetButtonEnabled(isEnabled);

    public void SetVisibleOfFrameImage(bool isShown) => (OutFrameImage.Enabled, StatusFrameImage.Enabled) = (isShown, isShown);

    public void SetVisibleOfLockStatusSwitch(bool isShown) => LockSwitcher.SetVisible(isShown);

    /// <summary>Colours each value and enchantment by what a change would do to it.</summary>
    public void LookUpChanging(Equip.VariableParameter changes, IReadOnlyList<EquipEnchantData> enchantChanges)
    {
        if (targetData is null)
            return;
        for (var i = 0; i < ValueList.Count; i++)
            ValueList[i].Color = ChangeColors.Of(changes.Values[i]);
        for (var i = 0; i < EnchantItemList.Count; i++)
            EnchantItemList[i].ShowChange(enchantChanges.ElementAtOrDefault(i)?.GetValue() ?? 0);
    }

    public void ResetChangingLooks()
    {
        LookUpChanging(Equip.VariableParameter.Zero, []);
        foreach (var line in EnchantItemList)
            line.ResetDiff();
    }

    /// <summary>Shows beside each enchantment what it becomes.</summary>
    public void DiffEnchant(IReadOnlyList<EquipEnchantData> old, IReadOnlyList<EquipEnchantData> next)
    {
        for (var i = 0; i < EnchantItemList.Count && i < old.Count && i < next.Count; i++)
            if (old[i].IsEffective() && next[i].IsEffective())
                EnchantItemList[i].SetUpDiff(old[i], next[i]);
    }

    protected override void OnCreated()
    {
        UnitIconButtonEnabled(false);
    }

    void ShowValues(EquipData? piece)
    {
        Range.Value = piece == null ? Nothing : "0";
        var values = piece == null ? null : EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece).Values;
        var isShare = piece?.IsEqualUnitType(Equip.NumberUnit) == false;
        for (var i = 0; i < ValueList.Count; i++)
        {
            var isPercent = Equip.VariableParameter.IsPercent(i) || isShare && values?[i] > 0;
            ValueList[i].Value = values == null ? Nothing : values[i] + (isPercent ? "%" : "");
        }
    }

    void ShowWearer(UICharacter? wearer)
    {
        UnitIcon.Node.Active = wearer != null;
        if (wearer == null)
            return;
        UnitIcon.UpdateItem(wearer.StatusData.CharId, wearer, callback: _ => OnClickedUnitIcon());
        UnitIcon.InfoTextLabel.Clear();
    }

    void OnClickedUnitIcon() => actionOnClickedUnitIcon?.Invoke(this);
}
