namespace Game.UI.Screens.Units;

/// <summary>How many stones there are that stand for those of any unit.</summary>
public sealed class StoneCnt : Component
{
    public PictureSlot StoneIcon = null!;
    public Text StoneText = null!;

    /// <param name="unitRare">Rarities have stones of their own.</param>
    public void SetStoneCnt(int unitRare)
    {
        if (DataStorageWhenChangeScenePrefab.Instance!.Item.GetSummonStoneExData(unitRare) is not { } stones)
            return;
        StoneIcon.Show(stones.IconPath);
        StoneText.Value = NumberText.Of(stones.GetHaveNum());
    }
}
