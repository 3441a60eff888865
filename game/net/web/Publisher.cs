namespace Game.Net;

/// <summary>The publisher's web service as the settings name it. Without them its pages are those of the game's own server.</summary>
static class Publisher
{
    public static string Game => Read("KORVID_PUBLISHER_GAME");

    /// <summary>What links to the member page are signed with.</summary>
    public static string MemberKey => Read("KORVID_PUBLISHER_MEMBER_KEY");

    public static string TraceKey => Read("KORVID_PUBLISHER_TRACE_KEY");

    public static string BillingKey => Read("KORVID_PUBLISHER_BILLING_KEY");

    /// <summary>Whether there is a service beside the game's own server.</summary>
    public static bool IsNamed => Read("KORVID_PUBLISHER_URL") != "";

    public static string CreateUrl(string path) =>
        Read("KORVID_PUBLISHER_URL") is { Length: > 0 } address && WebAddress.IsSafe(address)
            ? address.TrimEnd('/') + path
            : WebServer.CreateUrl(path);

    static string Read(string setting) => Environment.GetEnvironmentVariable(setting) ?? "";
}
