namespace Game.UI.Screens.WorldBoss;

/// <summary>A place of a party against the world boss, and who stands there.</summary>
public sealed class WorldBossDeckCharaIcon : Component
{
    public Image Place = null!;
    public UnitIconController iconParent = null!;
    public Text lvText = null!;

    /// <param name="tap">Told who was tapped; without it, taps go to what the icon lies on.</param>
    public void SetData(UICharacter? unit, bool showsLevel, Action<UICharacter>? tap)
    {
        iconParent.Node.Active = unit != null;
        iconParent.UpdateItem(0, unit, callback: tap);
        iconParent.HideLabel();
        iconParent.SetButtonActive(tap != null);
        lvText.Value = showsLevel && unit != null ? $"Lv.{unit.StatusData.lv}" : "";
    }
}
