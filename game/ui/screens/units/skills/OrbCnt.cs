/*
 * Fills three pictures and counts from the stored items each time Reload is called; nothing here
 * updates by itself.
 */
namespace Game.UI.Screens.Units;

/// <summary>How many orbs of each colour there are, which teach skills.</summary>
public sealed class OrbCnt : Component
{
    /// <summary>
    /// The order matches OrbIcon and HaveCnt, which both need an entry for every id.
    /// </summary>
    static readonly int[] ItemIdList = [ServerConst.ITEM_ID_RED_ORB, ServerConst.ITEM_ID_BLUE_ORB, ServerConst.ITEM_ID_YELLOW_ORB];

    public List<PictureSlot> OrbIcon = [];
    public List<Text> HaveCnt = [];

    public void Reload()
    {
        for (var i = 0; i < ItemIdList.Length; i++)
        {
            var orbs = DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(ItemIdList[i])!;
            OrbIcon[i].Show(orbs.IconPath);
            HaveCnt[i].Value = NumberText.Of(orbs.GetHaveNum());
        }
    }
}
