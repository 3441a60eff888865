namespace Game.UI.Kit;

/// <summary>
/// A screen asks the server: it sends a request, waits here, and reads the answer. Meanwhile nothing can be tapped, and
/// the back key rests.
/// </summary>
public static class Connection
{
    /// <summary>
    /// Sends a request and waits for the answer. A refusal is told to the player, in the words that the screen has for its code.
    /// </summary>
    /// <param name="send">Sends it at once, with whom to tell.</param>
    /// <param name="asked">Has the answer, once the wait is over.</param>
    /// <param name="about">Whom or what the words of a refusal name.</param>
    public static IEnumerator Ask<T>(
        Action<ResponseHandling<T>> send, out ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals = null, string about = "")
        where T : ApiResponse
    {
        send(asked = new());
        return WaitAndTell(asked, refusals, about);
    }

    /// <summary>Asks for something that changes what the player has: once the wait is over, the pages know of it.</summary>
    public static IEnumerator Change<T>(
        Action<ResponseHandling<T>> send, out ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals = null, string about = "")
        where T : ApiResponse => Follow(Ask(send, out asked, refusals, about), asked);

    public static IEnumerator Change<T>(Action<ResponseHandling<T>> send, Action succeeded, IReadOnlyDictionary<int, TextId>? refusals = null)
        where T : ApiResponse
    {
        yield return Change(send, out var asked, refusals);
        if (asked.HasSucceeded)
            succeeded();
    }

    /// <summary>Sends a request and waits for the answer alone: what it means is the screen's own matter.</summary>
    public static IEnumerator Wait<T>(Action<ResponseHandling<T>> send, out ResponseHandling<T> asked)
    {
        send(asked = new());
        return Wait(asked);
    }

    /// <summary>Tells the player of a refusal, if there was one.</summary>
    public static IEnumerator Tell<T>(ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals = null, string about = "") where T : ApiResponse
    {
        if (asked is { HasSucceeded: false, Response: { } refusal })
            yield return MessageDialogCanvas.Tell(TextManager.GetFormat(TextOf(refusal.error_cd, refusals), about));
    }

    static IEnumerator Follow<T>(IEnumerator asking, ResponseHandling<T> asked) where T : ApiResponse
    {
        yield return asking;
        if (asked.HasSucceeded)
            DataStorageWhenChangeScenePrefab.Instance!.Follow(asked.Response!);
    }

    static IEnumerator WaitAndTell<T>(ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals, string about) where T : ApiResponse
    {
        yield return Wait(asked);
        yield return Tell(asked, refusals, about);
    }

    static IEnumerator Wait<T>(ResponseHandling<T> asked)
    {
        MinimumProgressDisplay.ShowAsConnection();
        try
        {
            yield return Delay.Until(() => asked.IsOver);
        }
        finally
        {
            // Also when the screen that asks is gone by then.
            MinimumProgressDisplay.Hide();
        }
    }

    static TextId TextOf(int code, IReadOnlyDictionary<int, TextId>? refusals) =>
        refusals != null && refusals.TryGetValue(code, out var text) ? text : TextId.ERROR_TEXT_DATA_RECEIVE_FAILED;
}
