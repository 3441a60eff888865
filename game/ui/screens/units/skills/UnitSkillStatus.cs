namespace Game.UI.Screens.Units;

/// <summary>A skill in full: what it does, the squares that it reaches, and what each level adds.</summary>
public sealed class UnitSkillStatus : Component
{
    readonly List<UnitSkillLvItem> ItemList = [];

    public Text SkillName = null!;
    public Text Description = null!;

    public ScrollView Levels = null!;

    /// <summary>Holds a row for each level.</summary>
    public SceneNode Conent = null!;

    public UnitSkillDispRange SkillRange = null!;

    /// <summary>What every row is a copy of.</summary>
    public SceneNode Prefab = null!;

    public void InitData(CommonSkillOfActiveAndPassive? skill)
    {
        SkillName.Value = skill?.CommonParam.name ?? "";
        Description.Value = skill?.CommonParam.Description ?? "";
        SkillRange.SetSquare(skill?.Range?.range);
        var rows = skill?.EffectLvParamList.Count ?? 0;
        while (ItemList.Count < rows)
            ItemList.Add(Live.Instantiate(Prefab, Conent)!.GetComponent<UnitSkillLvItem>()!);
        for (var i = 0; i < ItemList.Count; i++)
        {
            ItemList[i].Node.Active = i < rows;
            if (i < rows)
                ItemList[i].SetData(i, skill!);
        }
        ScrollTo(skill?.EffectLvParamList.Count(row => row.lv < skill.CommonParam.lv) ?? 0, rows);
    }

    /// <summary>Colours the numbers that a level has changed.</summary>
    public void DiffSetData(CommonSkillOfActiveAndPassive oldData, CommonSkillOfActiveAndPassive newData) =>
        Description.Value = CommonSkillOfActiveAndPassive.DiffSetData(oldData, newData);

    /// <summary>What the skill has learned last stands first, and below it what comes next.</summary>
    void ScrollTo(int row, int rows)
    {
        var pitch = Prefab.AddRect().Size.Y + Conent.GetComponent<Column>()!.Spacing;
        Levels.Stop();
        Levels.Scrolled = Math.Clamp(row * pitch, 0, Math.Max(0, rows * pitch - Levels.Node.AddRect().Size.Y));
    }
}
