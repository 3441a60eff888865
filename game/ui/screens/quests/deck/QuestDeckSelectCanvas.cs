/*
 * Prepares the departure into the chosen story or event stage. StartScene draws what depends on
 * the stage, and ShowReadiness decides whether the party may go; it runs again when action points
 * or the helper change and after a skip. Depart sends the deck and the helper through
 * QuestSetupProcessToBattle and then goes to the battle, stays here or returns home. The stage
 * must already be chosen in Selection, since both kinds are read without a null check.
 */
using Game.Battle.Scene;
using Game.Story;
using Game.UI.Screens.ActPoints;
using Game.UI.Screens.Decks;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Quests;

/// <summary>The last page before a quest: who goes, in which formation, and off.</summary>
public sealed class QuestDeckSelectCanvas : QuestPage
{
    public PictureSlot Background = null!;
    public Text HeaderTitle = null!;
    public ActPointDisplay ActPoint = null!;
    public DeckListViewWithSupportController DeckList = null!;
    public PartyChooser Party = null!;
    public Text RemainderNumText = null!;
    public Text AttributeText = null!;

    /// <summary>Tells where new action points are to be had.</summary>
    public SceneNode TiredText = null!;

    public Button StartButton = null!;
    public QuestSelectItemCampaignLayout CampaignLayout = null!;
    public SceneNode APUsageFreeObject = null!;
    public Button SupportButton = null!;
    public Button DeckOrganizationButton = null!;
    public Button AutoSaleButton = null!;
    public BattleSkipButton BattleSkipButton = null!;
    public Button RepeatButton = null!;

    /// <summary>How a battle is repeated: not at all, until it is lost, or always.</summary>
    public List<Sprite> RepeatSprites = [];

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static bool IsCleared => Selection.IsSelectingEvent() ? Selection.Event.Stage!.IsCleared() : Selection.Story.Stage!.IsCleared();

    static MainLocalSaveData Options => MainLocalSaveData.Instance;

    protected override IEnumerator? StartScene()
    {
        var stage = Selection.MakeStageInfo();
        HeaderTitle.Value = stage.Name;
        Background.Show(QuestPlaces.Background(Selection.IsSelectingEvent() ? Selection.Event.Stage!.secen_id : Selection.Story.Episode!.GetSceneId()));
        CampaignLayout.Node.Active = !stage.IsFree;
        CampaignLayout.Show(stage.Ap, stage.CampaignAp, stage.IsAppliedApCampaign);
        APUsageFreeObject.Active = stage.IsFree;

        Party.Show();
        // Story stages pass an empty list, which ShowReadiness also reads as no limit on elements.
        DeckList.SetOnlyAttribute(Selection.IsSelectingEvent() ? Selection.GetEventStageAttributes() : []);
        ShowRepeat();
        return null;
    }

    protected override void Start()
    {
        ActPoint.Changed.Add(ShowReadiness);
        DeckList.SupportChanged.Add(ShowReadiness);
        StartButton.SetButtonOnClick(() => StartRoutine(Depart()));
        SupportButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.SelectSupport, given: DeckList.Shown));
        DeckOrganizationButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.DeckCustom, given: DeckList.Shown));
        RepeatButton.SetButtonOnClick(ChangeRepeat);
        WhyNot.Explain(RepeatButton, () => TextManager.Get(TextId.QUEST_DECK_REPEAT_NOT_YET));
        AutoSaleButton.SetButtonOnClick(() => AutoSaleWindow.Open());
        BattleSkipButton.Skipped.Add(() =>
        {
            ActPoint.Reload();
            ShowReadiness();
        });
    }

    /// <summary>Whoever leaves this way has no use for a helper any more.</summary>
    protected override void OnBack()
    {
        ForgetSupport();
        base.OnBack();
    }

    /// <summary>Only what was won once can be fought again and again.</summary>
    void ShowRepeat()
    {
        RepeatButton.Interactable = IsCleared;
        // The stored repeat type is the index into RepeatSprites, so the order of the pictures
        // must match the types. A stage not yet won shows the picture for off, while the stored
        // choice stays as it is.
        RepeatButton.GetComponent<Image>()!.Sprite = RepeatSprites[IsCleared ? Options.GetBattleRepeatType() : MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF];
    }

    void ChangeRepeat()
    {
        // Goes round the pictures: with three of them, 0, 1, 2 and then 0 again.
        Options.SetBattleRepeatType((Options.GetBattleRepeatType() + 1) % RepeatSprites.Count);
        ShowRepeat();
    }

    /// <summary>Says what keeps the party from leaving, if something does.</summary>
    void ShowReadiness()
    {
        var stage = Selection.MakeStageInfo();
        // -1 stands for no limit, as on story stages, and hides the number; 0 shows it in red and
        // blocks the start.
        var plays = Selection.IsSelectingEvent() ? Selection.GetEventStageRemainderNum(Selection.Event.Event, Quests.MakeAllList<MemberEventStage>()) : -1;
        RemainderNumText.Node.Active = plays >= 0;
        RemainderNumText.Value = TextManager.ColoringText(
            plays > 0 ? ColorCodeConst.STRING_YELLOW : ColorCodeConst.STRING_RED, TextManager.GetFormat(TextId.BATTLE_RESULT_RETRY_REMAINDER, plays));

        var elements = Selection.IsSelectingEvent() ? Selection.GetEventStageAttributes() : [];
        AttributeText.Node.Active = elements.Count > 0;
        AttributeText.Value = TextManager.GetFormat(TextId.QUEST_DECK_ONLY_ATTRIBUTE, string.Join(
            TextManager.Get(TextId.QUEST_DECK_ATTRIBUTE_SEPARATOR), elements.Select(element => ElementAttribute.GetAttributeString((ElementAttribute.Type)element))));

        // A party without fighters never fits. With elements 1 and 3 allowed, a single fighter of
        // element 2 is enough to make this false.
        var isFitting = DeckList.HasFighters && (elements.Count == 0 || DeckList.Fighters.All(unit => elements.Contains(unit.charaData.charaMaster.attribute)));
        var me = MemberData.CreateMine();
        // The points are brought up to date before they are compared with the cost.
        me.ReloadActNow();
        var canPay = stage.IsFree || me.ActNow >= stage.UseAp;
        // The hint appears only where plays are unlimited; on a stage with counted plays the start
        // button is disabled without it.
        TiredText.Active = !canPay && plays < 0;
        // Testing for anything but 0 lets -1 through, so unlimited stages can start.
        StartButton.Interactable = canPay && plays != 0 && isFitting;
        BattleSkipButton.Show(plays, isFitting);
    }

    /// <summary>
    /// Clears both the other members' stored data and the helper shown in the deck list.
    /// </summary>
    void ForgetSupport()
    {
        DatabaseManager.Instance!.UnregisterExceptMe();
        DeckList.SetSupport(null);
    }

    IEnumerator Depart()
    {
        // Too much equipment stops the departure before anything is sent; the player stays on this
        // page.
        if (PartyChooser.TellOfTooMuchEquipment() is { } telling)
        {
            yield return telling;
            yield break;
        }
        var deck = DeckList.Shown;
        // The helper's deck is counted from 1 here, so position 0 is sent as 1, and 0 together
        // with the id "0" means no helper.
        var battle = new QuestSetupProcessToBattle(new(
            Selection.GetStageId(), Selection.Category, deck.GetDeckNo(), deck.memberDeck.t_member_formation_id, IsCleared,
            Home.SupportMemberID is "" ? "0" : Home.SupportMemberID, Home.SupportMemberID is "" ? 0 : Home.SupportDeckPos + 1));
        // Page changes are held off only while the setup runs, and must be allowed again before
        // the way home below.
        Pages.DisableSceneControl();
        yield return battle.Run();
        Pages.EnableSceneControl();
        // Comes after the setup, which needs the helper, and happens however it ended. After a
        // helper error the player therefore stays here with none chosen.
        ForgetSupport();
        if (battle.IsSuccess)
        {
            // The story before the battle keeps the screen covered, so this page isn't seen again
            // before the battle scene loads.
            yield return DemoScriptPlayer.Show(battle.Setup!.StoryBefore, staysCovered: true);
            NowLoading.Instance!.LeaveFor(SceneList.BATTLESCENE);
        }
        else if (!battle.IsSupportError)
        {
            // What the player knows of this quest is out of date.
            HomeAPIChecker.Instance!.InitializeLastAPITime();
            Pages.ChangeSceneAndDeleteOldScene(ScenePrefab.Home);
        }
    }
}
