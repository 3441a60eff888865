namespace Game.UI;

/// <summary>The way out of the game, to a web page or to a letter.</summary>
public static class Browser
{
    const string Letter = "mailto:";

    /// <summary>Where nothing on the machine shows it, the player gets the address.</summary>
    /// <param name="then">What follows when it is open, or the player has read why not.</param>
    public static void Open(string address, Action? then = null) => Live.Device.OpenPage(address).Then(opening =>
    {
        if (opening.Result)
            then?.Invoke();
        else
            Offer(address, then);
    });

    static void Offer(string address, Action? then)
    {
        var shown = address.StartsWith(Letter) ? address[Letter.Length..].Split('?')[0] : address;
        var offer = MessageDialogCanvas.Create();
        offer.SetLabel(TextManager.Get(TextId.COPY), TextManager.Get(TextId.CLOSE));
        offer.ShowSelectDialog(TextManager.GetFormat(TextId.BROWSER_MISSING, shown), answer =>
        {
            if (answer == MessageDialogCanvas.Answer.OK)
                Live.Device.Clipboard = shown;
            then?.Invoke();
        });
    }
}
