namespace Game.UI.Kit;

/// <summary>Opens one page of the game's web server, such as the terms that a shop has to show.</summary>
public sealed class SctButton : Component
{
    public Button SCTButton = null!;
    public Text SCTText = null!;

    /// <param name="url">Path of the page on the server.</param>
    public void Init(string btnText, string url)
    {
        SCTText.Value = btnText;
        SCTButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(btnText, url));
    }
}
