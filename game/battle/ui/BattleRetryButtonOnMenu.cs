using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>A button that begins the running battle anew, or tells why that can't be.</summary>
public sealed class BattleRetryButtonOnMenu : Component
{
    public Button Button = null!;
    public Text Reason = null!;

    BattleRetryHandler? handler;

    /// <summary>The window that the button lies in can close: the battle begins anew.</summary>
    public event Action? Accepted;

    BattleRetryHandler Handler => handler ??= new(BattleScene.Instance!.Battle!);

    /// <summary>Asks by itself, and takes silence for a yes; does nothing if the battle can't begin anew.</summary>
    public void AskWithCountDown()
    {
        if (Handler.CanRetry)
            StartRoutine(Ask(countsDown: true));
    }

    protected override void Start()
    {
        Button.Interactable = Handler.CanRetry;
        Reason.Value = Handler.Refusal;
        Button.SetButtonOnClick(() => StartRoutine(Ask(countsDown: false)));
    }

    IEnumerator Ask(bool countsDown)
    {
        var question = BattleRetryConfirmationWindow.Open(Handler, countsDown);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        Accepted?.Invoke();
        BattleKeeper.Instance!.Retry(Handler);
    }
}
