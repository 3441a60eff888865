namespace Game.UI.Screens.Equipment;

/// <summary>A category on the upper edge of a list, and how many of its pieces will be sold.</summary>
public sealed class EquipTab : Component
{
    public Toggle Toggle = null!;
    public SceneNode Counter = null!;
    public Text CountText = null!;

    /// <param name="count">Null while nothing is sold.</param>
    public void UpdateCount(int? count)
    {
        Counter.Active = count != null;
        CountText.Value = NumberText.Of(count ?? 0);
    }
}
