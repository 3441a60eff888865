namespace Game.UI.Kit;

/// <summary>Opens a feature's tips again. A page with several sides says which are meant.</summary>
public sealed class TutorialTipsButton : Component
{
    public TutorialTipsCanvas.Category Category = TutorialTipsCanvas.Category.Home;

    public Button PlayButton = null!;

    protected override void OnCreated() => PlayButton.SetButtonOnClick(() => StartRoutine(SubTutorialPlayer.Play(Category)));
}
