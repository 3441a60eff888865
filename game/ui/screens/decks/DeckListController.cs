/*
 * Shows the parties through the shared chooser and leads on to the pages that edit members or
 * formation. Both buttons read the shown party at the moment of the click, so the page opened gets
 * the one last turned to.
 */
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Decks;

/// <summary>The player's parties, with their formation and what they wear.</summary>
public sealed class DeckListController : BasePagePrefab
{
    public PartyChooser Party = null!;
    public Button DeckCustomButton = null!;
    public Button FormationButton = null!;

    protected override IEnumerator? StartScene()
    {
        Party.Show();
        return null;
    }

    public override IEnumerator? DidShow()
    {
        // Runs as a routine of its own; null is returned at once, so the tutorial holds nothing up
        // here.
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Party));
        return null;
    }

    protected override void Start()
    {
        DeckCustomButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.DeckCustom, deleteFlg: true, Party.DeckList.Shown));
        FormationButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.Formation, deleteFlg: true, Party.DeckList.Shown));
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);
}
