namespace Game.Http;

public enum Verb
{
    Get = 1,
    Post = 2,
}

/// <summary>What one request sends, and how long it waits for its answer.</summary>
public sealed class RequestSetting(Verb verb, string url)
{
    public const double TimeOutSecond = 180;

    public Verb Verb => verb;

    public string Url => url;

    /// <summary>Names count with their letter case; a later value replaces an earlier one.</summary>
    public Dictionary<string, string> Header { get; init; } = [];

    public Dictionary<string, string> FormParam { get; } = [];

    /// <summary>Goes in place of the form, for services that want it so.</summary>
    public string? Json { get; init; }

    /// <summary>Seconds for one attempt, however fast the game runs.</summary>
    public double Timeout { get; init; } = TimeOutSecond;
}
