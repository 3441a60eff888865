namespace Game.UI.Screens.Quests;

/// <summary>Tells news one after the other; a touch anywhere leads on.</summary>
public sealed class ResultMessageWindow : Component
{
    public Button NextButton = null!;
    public Text MessageWindowText = null!;

    /// <summary>Ends when all were read.</summary>
    public IEnumerator Tell(IReadOnlyList<string> messages)
    {
        foreach (var message in messages)
        {
            var isRead = false;
            // It pops up anew each time.
            Node.Active = false;
            Node.Active = true;
            MessageWindowText.Value = message;
            NextButton.SetButtonOnClick(() => isRead = true);
            SoundPlayer.PlaySE(SoundPlayer.SE_WINDOW);
            yield return Delay.Until(() => isRead);
        }
        Node.Active = false;
    }
}
