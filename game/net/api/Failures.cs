namespace Game.Net.Api;

/// <summary>What a request does when it gets no good answer.</summary>
public enum Failures
{
    /// <summary>By status: ask the player to try again, log in anew, or leave for the title or a notice.</summary>
    Standard,

    /// <summary>Nothing: the request was a courtesy.</summary>
    Silent,

    /// <summary>Always offer to send it again: its content must not get lost.</summary>
    AlwaysRetry,

    /// <summary>Whoever asked hears of it, as long as the answer says anything.</summary>
    ToCaller,
}
