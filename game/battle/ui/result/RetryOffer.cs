namespace Game.Battle.UI;

/// <summary>The ways on from a stage: the same battle again, if the player can, or home.</summary>
public sealed class RetryOffer : Component
{
    public Text retryApNumText = null!, retryRemainderNumText = null!, retryEquipLimitText = null!;
    public TextAndButton RetryButton = null!, NextButton = null!;

    /// <param name="playsLeft">Null where they aren't counted.</param>
    /// <returns>Whether the same battle can be fought again.</returns>
    public bool Show(int points, int cost, int? playsLeft, bool isBagFull)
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
        foreach (var node in (SceneNode[])[NextButton.Node, retryEquipLimitText.Node])
            node.Transform.LocalPosition *= new Vector3(0, 1, 1);
    }
}
