using Game.Data.Model;
using Game.UI;
using Game.UI.Extensions;

namespace Game.Battle.UI;

/// <summary>What was found, what the player owns now, and the ways on.</summary>
public sealed class ClearGetItemPage : Component
{
    public Animator Motion = null!;
    public Text coinNumText = null!, coinAddNumText = null!, manaNumText = null!, manaAddNumText = null!;
    public Text retryApNumText = null!, retryRemainderNumText = null!, retryEquipLimitText = null!;
    public TextAndButton RetryButton = null!, NextButton = null!;
    public List<RewardIcon> resultItemList = [];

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
            resultItemList[i].Node.Active = i < shown;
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

    /// <param name="playsLeft">Null where they aren't counted.</param>
    /// <returns>Whether the same battle can be fought again.</returns>
    public bool ShowRetry(int points, int cost, int? playsLeft, bool isBagFull)
    {
        var canRetry = points >= cost && playsLeft is null or > 0 && !isBagFull;
        retryApNumText.Value = TextManager.GetFormat(points < cost ? TextId.BATTLE_RESULT_RETRY_AP_RED : TextId.BATTLE_RESULT_RETRY_AP, points, points - cost);
        retryRemainderNumText.Value = playsLeft is { } left ? TextManager.GetFormat(TextId.BATTLE_RESULT_RETRY_REMAINDER, left) : "";
        retryEquipLimitText.Value = isBagFull ? TextManager.Get(TextId.BATTLE_RESULT_RETRY_OVER_LIMIT_EQUIP) : "";
        RetryButton.interactable = canRetry;
        return canRetry;
    }

    /// <summary>After a first victory there is only the way on.</summary>
    public void HideRetry()
    {
        RetryButton.SetActive(false);
        retryRemainderNumText.Value = "";
        NextButton.Node.Transform.LocalPosition *= new Vector3(0, 1, 1);
    }
}
