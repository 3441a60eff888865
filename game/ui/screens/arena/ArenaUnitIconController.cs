namespace Game.UI.Screens.Arena;

/// <summary>One of another guild master's party: the face, and the level.</summary>
public sealed class ArenaUnitIconController : Component
{
    const string TemplatePath = "UI/Arena/Parts/ArenaUnitIcon";
    const int Party = 5;

    public UnitIconController UnitIcon = null!;
    public Text UnitLv = null!;

    /// <summary>Fills the places of a party; the icons are made for the first one.</summary>
    /// <param name="units">Id, rarity and level; id 0 for a free place.</param>
    public static void Show(SceneNode places, IEnumerable<(int Id, int Rare, int Level)> units)
    {
        while (places.Children.Count < Party)
            Template.Create<ArenaUnitIconController>(TemplatePath, places);
        var party = units.ToList();
        for (var i = 0; i < Party; i++)
            places.Children[i].GetComponent<ArenaUnitIconController>()!.SetUnit(party.ElementAtOrDefault(i));
    }

    /// <summary>Somebody whom this game doesn't know has a level only.</summary>
    void SetUnit((int Id, int Rare, int Level) unit)
    {
        Node.Active = unit.Id > 0;
        var known = UICharacter.CreateForShow(unit.Id, unit.Rare, unit.Level);
        UnitIcon.Node.Active = known != null;
        UnitIcon.UpdateItem(known);
        UnitIcon.HideLabel();
        UnitLv.Value = $"{TextManager.Get(TextId.LV_TEXT)}{unit.Level}";
    }
}
