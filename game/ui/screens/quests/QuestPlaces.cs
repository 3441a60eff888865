namespace Game.UI.Screens.Quests;

/// <summary>Where the pictures of places lie, by their number.</summary>
public static class QuestPlaces
{
    public static string Background(int place) => $"UI/2ddemo/textures/background/stage_image_{place:D4}";

    /// <summary>By day and at night the same one.</summary>
    public static string Badge(int place) => $"UI/quest/textures/realm_icon/realm_icon_{place % 10:D3}";
}
