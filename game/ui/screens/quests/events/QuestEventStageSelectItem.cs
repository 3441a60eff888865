namespace Game.UI.Screens.Quests;

/// <summary>A stage of an event: its place with its scenes, its name or what opens it, what it costs, and what the first victory brings.</summary>
public sealed class QuestEventStageSelectItem : Component
{
    public PictureSlot Background = null!;
    public SceneNode LockImage = null!;
    public Text Title = null!;
    public Image StatusIcon = null!;
    public Button StartStoryButton = null!, EndStoryButton = null!;
    public SceneNode GreadObj = null!;
    public Text GreadValue = null!;
    public QuestSelectItemCampaignLayout CampaignLayout = null!;
    public QuestReward Reward = null!;

    public void Setup(EventStage stage, bool isOver, Action<EventStage> enter, Action<string> playStory)
    {
        var isOpen = stage.CanSelect() && !isOver;
        Background.Show($"UI/quest/textures/banner/event_stage/floor_{stage.GetBannerId()}_{stage.GetBannerPattern()}");
        Title.Value = isOver ? TextManager.Get(TextId.QUEST_EVENT_REMINDER_FINISH)
            : isOpen ? stage.name
            : TextManager.GetFormat(TextId.QUEST_STAGE_OPEN_CONDITION_F, stage.GetConditionStageName());
        LockImage.Active = !isOpen;
        GetComponent<Button>()!.Interactable = isOpen;
        GetComponent<Button>()!.SetButtonOnClick(() => enter(stage));
        StatusIcon.Show(!stage.IsAvailableStatusDisplay() || !isOpen ? QuestStatus.None : stage.IsCleared() ? QuestStatus.ClearGold : QuestStatus.New);
        QuestStorySelectItem.ShowGrade(GreadObj, GreadValue, isOpen ? stage.grade : 0);
        CampaignLayout.Node.Active = isOpen;
        CampaignLayout.Show(stage.GetOriginAp(), stage.GetCampaignAp(), stage.IsOpenedApCampaign());
        QuestStorySelectItem.Offer(StartStoryButton, stage.IsCleared() ? stage.GetStoryNoOfStart() : "", playStory);
        QuestStorySelectItem.Offer(EndStoryButton, stage.IsCleared() ? stage.GetStoryNoOfEnd() : "", playStory);
        if (stage.GetEventDungeonType() == (int)EventDungeon.Type.Event && stage.stage_clear_item_id != 0)
            Reward.Show(stage.stage_clear_item_type, stage.stage_clear_item_id, stage.stage_clear_item_num, stage.IsCleared());
        else
            Reward.Hide();
    }
}
