namespace Game.UI.Screens.Units;

/// <summary>What a unit is: its element, sex and people, its weapon and range, and how it moves.</summary>
public sealed class UnitStatusPage2 : Component
{
    public Text AttributeText = null!;
    public Text SexText = null!;
    public Text PhylonsText = null!;
    public Text ChangeSoulEqText = null!;
    public Text WeaponText = null!;
    public Text RangeText = null!;
    public Text MoveText = null!;

    /// <summary>Away as long as there is no soul equipment in the game; its place stays.</summary>
    public SceneNode ChangeSoulEqRow = null!;

    public void SetStatus(UICharacter unit)
    {
        var (status, master) = (unit.StatusDataInEquip, unit.charaData.charaMaster);
        AttributeText.Value = ElementAttribute.GetAttributeString((ElementAttribute.Type)status.attribute);
        SexText.Value = TextManager.Get(master.sex switch
        {
            1 => TextId.SEX_MALE,
            2 => TextId.SEX_FEMALE,
            9 => TextId.SEX_UNKNOWN,
            _ => TextId.NONE,
        });
        PhylonsText.Value = unit.CharaPhylons;
        ChangeSoulEqText.Value = TextManager.Get(unit.IsTargetChangeSoulEq ? TextId.CHANGE_SOUL_OK : TextId.CHANGE_SOUL_NG);
        WeaponText.Value = status.atktype is >= AttackType.SWORD and <= AttackType.BOOK
            ? TextManager.Get(TextId.EQUIPMENT_TYPE_SWORD + (status.atktype - AttackType.SWORD))
            : "";
        RangeText.Value = NumberText.Of(status.range);
        MoveText.Value = TextManager.Get(master.fly_flg == 1 ? TextId.MOVE_FLYING : TextId.MOVE_WALKING);
        ChangeSoulEqRow.Transform.LocalScale = new Vector3(SealedData.ShouledSealeSoulEquip() ? 0 : 1);
    }
}
