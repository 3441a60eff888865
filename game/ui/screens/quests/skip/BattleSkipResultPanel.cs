using Game.Battle.UI;
using Game.Net.Api.Battlej;

namespace Game.UI.Screens.Quests;

/// <summary>What one run has brought.</summary>
public sealed class BattleSkipResultPanel : Component
{
    public Text CntText = null!;
    public Text MessageText = null!;
    public Text ExpText = null!;
    public SceneNode Items = null!;
    public SceneNode IconPrefab = null!;

    public void SetResult(int run, Skip.Reward reward)
    {
        CntText.Value = TextManager.GetFormat(TextId.EXPLORATION_SKIP_NUM, run);
        MessageText.Value = TextManager.Get(TextId.BATTLE_SKIP_REWARD_TITLE);
        ExpText.Value = TextManager.GetFormat(TextId.BATTLE_SKIP_REWARD_EXP, reward.player_exp);
        SetIcons(reward.drop_reward_items);
    }

    public void SetBonus(List<RewardItem> items)
    {
        (CntText.Value, ExpText.Value) = ("", "");
        MessageText.Value = TextManager.Get(TextId.BATTLE_SKIP_REWARD_BONUS_TITLE);
        SetIcons(items);
    }

    void SetIcons(List<RewardItem> items)
    {
        foreach (var item in RewardIcon.Sort(items))
            Live.Instantiate(IconPrefab, Items)!.GetComponent<RewardIcon>()!.SetItemData(item);
    }
}
