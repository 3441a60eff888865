namespace Game.Battle.UI;

/// <summary>The picture of a skill: in full colour when it can be used, and with the turns that it still needs when not.</summary>
public sealed class BattleStatusDisplaySkillItem : Component
{
    const float WaitingSize = 18;

    static readonly Color DisabledIconColor = Color.FromBytes(128, 128, 128);

    public PictureSlot IconImage = null!;
    public SceneNode SealImage = null!;
    public Text CooltimeText = null!;
    public Button SelectButton = null!;

    public static BattleStatusDisplaySkillItem Create(SceneNode parent) =>
        Template.Create<BattleStatusDisplaySkillItem>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplaySkillItem", parent);

    public void Show(SkillEntry skill)
    {
        IconImage.Show(skill.Icon);
        if (!skill.IsReady)
            IconImage.Image.Color = DisabledIconColor;
        SealImage.Active = skill.IsSealed;
        CooltimeText.Value = skill.IsSealed ? "" : skill.Wait > 0 ? $"{skill.Wait}" : skill.Charge;
        if (skill.Wait > 0)
            (CooltimeText.Align, CooltimeText.Size) = (Alignment.Center, WaitingSize);
        SelectButton.Enabled = skill.Name != "";
        SelectButton.SetButtonOnClick(() => BattleStatusDisplayStateDetail.Open(skill));
    }
}
