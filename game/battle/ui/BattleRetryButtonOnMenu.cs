using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>A button that begins the running battle anew, or tells why that can't be.</summary>
public sealed class BattleRetryButtonOnMenu : Component
{
    public Button Button = null!;
    public Text Reason = null!;

    BattleRetryHandler handler = null!;

    /// <summary>The window that the button lies in can close: the battle begins anew.</summary>
    public event Action? Accepted;

    /// <summary>Asks by itself, and takes silence for a yes; does nothing if the battle can't begin anew.</summary>
    public void AskWithCountDown()
    {
        if (handler.CanRetry)
            StartRoutine(Ask(countsDown: true));
    }

    protected override void OnCreated()
    {
        handler = new BattleRetryHandler(BattleScene.Instance!.Battle!);
        Button.Interactable = handler.CanRetry;
        Reason.Value = handler.Refusal;
        Button.SetButtonOnClick(() => StartRoutine(Ask(countsDown: false)));
    }

    IEnumerator Ask(bool countsDown)
    {
        var question = BattleRetryConfirmationWindow.Open(handler, countsDown);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        Accepted?.Invoke();
        BattleKeeper.Instance!.Retry(handler);
    }
}
