namespace Game.UI.Screens.Units;

/// <summary>A unit's skills side by side, first its commands, then what works by itself. The chosen one is told in full.</summary>
public sealed class SkillTabs : Component
{
    /// <summary>As many stand side by side in their full size.</summary>
    const float RoomForTabs = 6.3f;

    public List<UnitSkillToggle> SkillTab = [];

    /// <summary>Stands over the chosen one.</summary>
    public SceneNode TabCursor = null!;

    public UnitSkillStatus SkillStatus = null!;

    /// <summary>Told when the player has chosen another skill.</summary>
    public Signal Chosen { get; } = new();

    public UnitSkillToggle TargetSkillTab { get; private set; } = null!;

    /// <summary>A unit's skills in the order of its slots; null for empty slots and for what it hasn't learned.</summary>
    public static IEnumerable<CommonSkillOfActiveAndPassive?> SkillsOf(UICharacter unit)
    {
        var (master, data) = (unit.charaData.charaMaster, unit.charaData);
        foreach (var id in master.GetActiveCommandIdList())
            yield return data.ActiveSkillList.TryGetValue(id, out var skill) ? new(skill) : null;
        foreach (var id in master.GetPassiveSkillIDList())
            yield return data.PassiveSkillList.TryGetValue(id, out var passive) ? new(passive) : null;
    }

    /// <param name="keepsTab">Whether the same place stays chosen.</param>
    public void Show(UICharacter unit, bool keepsTab = false)
    {
        var skills = SkillsOf(unit).ToList();
        for (var i = 0; i < SkillTab.Count; i++)
        {
            SkillTab[i].Node.Active = i < skills.Count;
            SkillTab[i].Setup(skills.ElementAtOrDefault(i), Choose);
        }
        SkillTab[0].Node.Parent!.Transform.LocalScale = new Vector3(Math.Min(1, RoomForTabs / skills.Count));
        Open(keepsTab && TargetSkillTab != null ? TargetSkillTab : SkillTab[0]);
    }

    /// <summary>Shows that the chosen skill has learned something.</summary>
    public void ShowGain(CommonSkillOfActiveAndPassive old, CommonSkillOfActiveAndPassive next)
    {
        TargetSkillTab.DiffSetData(old, next);
        SkillStatus.InitData(next);
        SkillStatus.DiffSetData(old, next);
    }

    void Choose(UnitSkillToggle tab)
    {
        if (tab.SkillData == null || tab == TargetSkillTab)
            return;
        TargetSkillTab.ResetText();
        Open(tab);
        Chosen.Invoke();
    }

    void Open(UnitSkillToggle tab)
    {
        TargetSkillTab = tab;
        tab.toggle.IsOn = true;
        TabCursor.SetParent(tab.Node, keepWorld: false);
        SkillStatus.InitData(tab.SkillData);
    }
}
