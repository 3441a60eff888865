namespace Game.Battle.UI;

/// <summary>What was found, and what the player owns now.</summary>
public sealed class ClearGetItemPage : Component
{
    public Animator Motion = null!;
    public Text coinNumText = null!, coinAddNumText = null!, manaNumText = null!, manaAddNumText = null!;
    public List<RewardIcon> resultItemList = [];

    /// <summary>A tray below each find.</summary>
    public SceneNode Trays = null!;

    int shown;

    /// <summary>Whether the last chest has opened.</summary>
    public bool IsOver => Motion.Played(shown == 0 ? "battle_result_treasurebox" : $"battle_result_item{shown}") >= 1;

    /// <summary>What finds no place is in the bag all the same.</summary>
    public void ShowFinds(IEnumerable<RewardItem> finds)
    {
        var list = RewardIcon.Sort(finds).Take(resultItemList.Count).ToList();
        shown = list.Count;
        for (var i = 0; i < resultItemList.Count; i++)
        {
            resultItemList[i].Node.Active = Trays.Children[i].Active = i < shown;
            if (i < shown)
                resultItemList[i].SetItemData(list[i]);
        }
    }

    public void ShowMoney((int Before, int Gained) coins, (int Before, int Gained) mana)
    {
        coinNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_COIN_NUM, coins.Before);
        coinAddNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_ADD_COIN_NUM, coins.Gained);
        manaNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_MANA_NUM, mana.Before);
        manaAddNumText.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_ADD_MANA_NUM, mana.Gained);
    }
}
