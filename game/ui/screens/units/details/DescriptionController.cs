namespace Game.UI.Screens.Units;

/// <summary>
/// Tells beside a board of places how they are changed; then, of whoever is touched there, the values and the skills, each in
/// full while it is held.
/// </summary>
public sealed class DescriptionController : Component
{
    public Text Title = null!;

    /// <summary>The explanation comes first.</summary>
    public List<SceneNode> Pages = [];

    public UnitStatusPage1 UnitStatusPage = null!;
    public List<UnitSkillButton> UnitSkillButtons = [];

    /// <summary>Arrows and flicks, as long as there is somebody to tell about.</summary>
    public WrapPager Arrows = null!;

    public UnitSkillStatus SkillWindow = null!;

    /// <summary>Null for nobody.</summary>
    public UICharacter? TargetChara { get; private set; }

    public void SetCharaData(UICharacter? unit)
    {
        TargetChara = unit;
        Arrows.Setup(unit == null ? 0 : Pages.Count, unit == null ? 0 : Arrows.Page, ChangePage);
        ChangePage(Arrows.Page);
        if (unit == null)
            return;
        UnitStatusPage.UpdateStatus(unit.StatusDataInEquip);
        var skills = SkillTabs.SkillsOf(unit).ToList();
        for (var i = 0; i < UnitSkillButtons.Count; i++)
        {
            UnitSkillButtons[i].Node.Active = i < skills.Count;
            UnitSkillButtons[i].Setup(skills.ElementAtOrDefault(i), ShowSkill, () => SkillWindow.Node.Active = false);
        }
    }

    /// <summary>After the unit has changed, or is gone.</summary>
    public void Reload()
    {
        if (TargetChara != null)
            SetCharaData(DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.GetValueOrDefault(TargetChara.MemberId));
    }

    protected override void OnCreated() => ChangePage(0);

    void ChangePage(int page)
    {
        for (var i = 0; i < Pages.Count; i++)
            Pages[i].Active = i == page;
        Title.Value = page == 0 ? TextManager.Get(TextId.WORLDBOSS_CHARA_SET_SUB_TITLE_HINT) : TargetChara!.StatusDataInEquip.fullName;
    }

    void ShowSkill(UnitSkillButton button)
    {
        if (SkillWindow.Node.Active)
            return;
        SkillWindow.InitData(button.SkillData);
        SkillWindow.Node.Active = true;
    }
}
