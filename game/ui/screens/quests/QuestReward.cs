namespace Game.UI.Screens.Quests;

/// <summary>Something that waits at the end of a stage or an episode.</summary>
public sealed class QuestReward : Component
{
    public CommonIcon Icon = null!;

    // What only some have.
    public Text? RewardName;
    public SceneNode? GetMark;

    public void Show(int type, int id, int count, bool isReceived = false)
    {
        Node.Active = true;
        Icon.CreateIcon(id, type, count);
        if (RewardName != null)
            RewardName.Value = Icon.GetTargetName();
        if (GetMark != null)
            GetMark.Active = isReceived;
    }

    public void Hide() => Node.Active = false;
}
