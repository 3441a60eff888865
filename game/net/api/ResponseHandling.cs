namespace Game.Net.Api;

/// <summary>
/// Whom to tell how a request went. Exactly one side is called, once, each callback in the order of adding. A routine can
/// wait for it in place of a callback.
/// </summary>
public sealed class ResponseHandling<T> : IPending
{
    readonly List<(Action<T> OnSucceeded, Action<T> OnFailed)> callbackList = [];

    public bool IsDone { get; private set; }

    public bool HasSucceeded { get; private set; }

    /// <summary>Nothing more comes of the request: it is done, or has ended without an answer, and the player is led elsewhere.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The answer, once it has come.</summary>
    public T? Response { get; private set; }

    public static ResponseHandling<T> Create(Action<T> onSucceeded, Action<T> onFailed) =>
        new ResponseHandling<T>().Add(onSucceeded, onFailed);

    /// <summary>For requests whose outcome interests nobody.</summary>
    public static ResponseHandling<T> CreateAsNoHandling() => new();

    public ResponseHandling<T> Add(Action<T> onSucceeded, Action<T> onFailed)
    {
        callbackList.Add((onSucceeded, onFailed));
        return this;
    }

    internal void Call(T response, bool hasSucceeded)
    {
        (Response, HasSucceeded, IsDone, IsOver) = (response, hasSucceeded, true, true);
        // A screen that has gone in the meantime must not keep the others from their answer.
        foreach (var (onSucceeded, onFailed) in callbackList)
            Guard.Run(this, () => (hasSucceeded ? onSucceeded : onFailed)(response));
    }

    internal void GiveUp() => IsOver = true;
}
