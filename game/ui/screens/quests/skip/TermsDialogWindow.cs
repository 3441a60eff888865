namespace Game.UI.Screens.Quests;

/// <summary>Says what has to be done before a stage can be skipped.</summary>
public sealed class TermsDialogWindow : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/BattleSkip/TermsDialogWindow";

    public Button CloseButton = null!;

    public static TermsDialogWindow Open() => Open<TermsDialogWindow>(TemplatePath);

    protected override void Start() => CloseButton.SetButtonOnClick(Close);
}
