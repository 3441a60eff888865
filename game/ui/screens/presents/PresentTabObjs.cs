namespace Game.UI.Screens.Presents;

/// <summary>A tab of the present box, with how many presents wait in it.</summary>
public sealed class PresentTabObjs : Component
{
    const int MostShown = 99;

    /// <summary>Of the things that belong here.</summary>
    public int Category;

    public Toggle toggle = null!;
    public SceneNode batchObj = null!;
    public Text batchCnt = null!;

    public void SetPresentBatchNum(int count)
    {
        batchObj.Active = count > 0;
        batchCnt.Value = Math.Min(count, MostShown).ToString();
    }
}
