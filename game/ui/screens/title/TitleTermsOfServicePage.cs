/*
 * Shows the terms and registers the player once they are accepted. The agree button follows the
 * check box, OnAgree runs the registration, and success hands over to the controller, which closes
 * the windows and asks for the name.
 */
namespace Game.UI.Screens.Title;

/// <summary>The player agrees to the terms, and then becomes known to the server.</summary>
public sealed class TitleTermsOfServicePage : TitlePage
{
    const string TermsPage = "info/terms";

    public Toggle CheckBox = null!;

    Button agreeButton = null!;

    protected override void Start()
    {
        Bind("Button_01_Terms", () => Browser.Open(WebServer.CreatePageUrl(TermsPage)), TextId.TITLE_TERMS_BUTTON_TERMS);
        agreeButton = Bind("Button_02_Agree", OnAgree, TextId.TITLE_TERMS_BUTTON_START);
        Bind("Button_03_Disagree", OnBack, TextId.TITLE_TERMS_BUTTON_BACK);
        SetText("Text_001", TextId.TITLE_TERMS_PAGE_TITLE);
        SetText("Text_003", TextId.TITLE_TERMS_DESC);
        SetText("Text_004", TextId.TITLE_TERMS_AGREE);
        // Each tap copies the box's state to the button, so taking the tick away locks it again.
        CheckBox.SetToggleOnClick(() => agreeButton.Interactable = CheckBox.IsOn);
    }

    /// <summary>Whoever comes back is asked again.</summary>
    protected override void OnDisabled() => CheckBox.IsOn = false;

    void OnAgree()
    {
        MinimumProgressDisplay.ShowAsConnection();
        TemporaryRegistration.Execute(hasSucceeded =>
        {
            MinimumProgressDisplay.Hide();
            // After a failure this page stays open, so the player can agree again.
            if (hasSucceeded)
                Controller.AskForName();
        });
    }
}
