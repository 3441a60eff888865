namespace Game.UI.Screens.Title;

/// <summary>For somebody who plays here for the first time: a new game, or one that was begun elsewhere.</summary>
public sealed class TitleSignUpPage : TitlePage
{
    protected override void Start()
    {
        Bind("Button_SignUp", Controller.TermsOfServicePage.Open, TextId.TITLE_SIGNUP_BUTTON_NEW);
        Bind("Button_Inheritance", TitleSuccessionCodeInputPage.Open, TextId.TITLE_SIGNUP_BUTTON_CONTINUE);
        Bind("Bg_Black", OnBack);
    }
}
