/*
 * Fills one row of the stage list, either with the stars and the mission button or, for a cleared
 * normal stage, with buttons for its scenes. Setup does all of it and reports taps through the
 * callbacks it is given. The scroll can fill the same row again for another stage, so Setup sets
 * each part for both cases. ShowGrade and Offer depend only on their arguments and can be called
 * from outside the row.
 */
namespace Game.UI.Screens.Quests;

/// <summary>A stage of the story: how far one is with it, its stars or its scenes, and what it costs.</summary>
public sealed class QuestStorySelectItem : Component
{
    /// <summary>A recommendation that nobody is to know.</summary>
    const int GreadUnknown = 1000;

    public Image Background = null!;

    /// <summary>The ground of hard stages.</summary>
    public Sprite HardSprite = null!;

    public Text Title = null!;
    public Image StatusIcon = null!;
    public Button MissionInfoButton = null!;
    public QuestMissionStars MissionStar = null!;
    public Button StartStoryButton = null!, EndStoryButton = null!;
    public SceneNode GreadObj = null!;
    public Text GreadValue = null!;
    public QuestSelectItemCampaignLayout CampaignLayout = null!;
    public SceneNode FreeApObj = null!;

    Sprite? normalSprite;

    /// <param name="showsStories">Whether scenes that are known stand in place of the stars.</param>
    public void Setup(Stage stage, bool showsStories, Action<Stage> enter, Action<string> playStory)
    {
        // The row's own sprite is kept once, before a hard stage can replace it. Taken later, it
        // could be the hard one, and normal stages would then get the wrong ground.
        if (normalSprite == null)
            normalSprite = Background.Sprite;
        Background.Sprite = stage.IsHardMode() ? HardSprite : normalSprite;
        Title.Value = stage.name;
        StatusIcon.Show(StatusOf(stage));
        GetComponent<Button>()!.SetButtonOnClick(() => enter(stage));
        FreeApObj.Active = stage.IsFreeAp();
        CampaignLayout.Node.Active = !stage.IsFreeAp();
        CampaignLayout.Show(stage.GetOriginAp(), stage.GetCampaignAp(), stage.IsOpenedApCampaign());
        ShowGrade(GreadObj, GreadValue, stage.grade);

        // All three must hold: a hard or uncleared stage keeps its mission button even when scenes
        // are asked for, and both story buttons then get an empty string, which hides them.
        var tellsStories = showsStories && stage.IsCleared() && stage.IsNormalMode();
        MissionInfoButton.Node.Active = !tellsStories;
        MissionInfoButton.SetButtonOnClick(() => QuestStageMissionInfoWindow.Open(stage));
        MissionStar.Show(stage.GetClearMissionNoList());
        Offer(StartStoryButton, tellsStories ? stage.GetStoryNoOfStart() : "", playStory);
        Offer(EndStoryButton, tellsStories ? stage.GetStoryNoOfEnd() : "", playStory);
    }

    /// <summary>
    /// A grade of 0 or less hides the group, 1000 is written as "???", and 250 as its number.
    /// </summary>
    internal static void ShowGrade(SceneNode group, Text value, int grade)
    {
        group.Active = grade > 0;
        value.Value = grade == GreadUnknown ? "???" : NumberText.Of(grade);
    }

    /// <summary>
    /// An empty story means there is no scene, so the button vanishes instead of playing nothing.
    /// </summary>
    internal static void Offer(Button button, string story, Action<string> play)
    {
        button.Node.Active = story != "";
        button.SetButtonOnClick(() => play(story));
    }

    /// <summary>
    /// The first match wins, so the order is part of the rule: a cleared stage with its missions
    /// completed shows Complete only because that is asked before IsCleared.
    /// </summary>
    static QuestStatus StatusOf(Stage stage) => stage switch
    {
        _ when stage.IsNew() => QuestStatus.New,
        _ when stage.IsCompletedMission() => QuestStatus.Complete,
        _ when stage.IsCleared() => QuestStatus.ClearGold,
        _ => QuestStatus.None,
    };
}
