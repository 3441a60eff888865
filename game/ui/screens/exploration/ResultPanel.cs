namespace Game.UI.Screens.Exploration;

/// <summary>What the explorers met on a floor, and what they brought back from it.</summary>
public sealed class ResultPanel : Component
{
    public Text FloorText = null!;

    /// <summary>Nobody of the guild was that far down before.</summary>
    public SceneNode NewText = null!;

    public Text AdvanceFloorText = null!;
    public Text MessageText = null!;
    public Text ExpText = null!;
    public SceneNode Items = null!;
    public SceneNode IconPrefab = null!;

    /// <param name="advanceFloor">How many floors further they have come; 0 is not mentioned.</param>
    /// <param name="isBonus">The last thing was given on top.</param>
    public void SetResult(ExplorationResult result, int advanceFloor, bool isBonus)
    {
        foreach (var old in Items.Children.ToList())
            old.Destroy();
        foreach (var item in result.items)
            Live.Instantiate(IconPrefab, Items)!.GetComponent<ExplorationResultIcon>()!.SetItemData(item, isBonus && item == result.items[^1]);
        FloorText.Value = TextManager.GetFormat(TextId.EXPLORATION_RESULT_FLOOR, result.floor_no);
        NewText.Active = result.is_new == 1;
        AdvanceFloorText.Node.Active = advanceFloor > 0;
        AdvanceFloorText.Value = TextManager.GetFormat(TextId.EXPLORATION_RESULT_ADVANCE_FLOOR, advanceFloor);
        MessageText.Value = result.is_win == 1 ? result.message : TextManager.GetFormat(TextId.EXPLORATION_RESULT_LOSE_MESSAGE_COLOR, result.message);
        ExpText.Value = TextManager.GetFormat(TextId.EXPLORATION_RESULT_EXP, result.exp, result.exp_evo);
    }
}
