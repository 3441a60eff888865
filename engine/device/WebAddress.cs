namespace Engine;

public static class WebAddress
{
    /// <summary>Whether an address leads to a web page; anything else could start a program.</summary>
    public static bool IsSafe(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps))
            return true;
        Log.Warn($"Not opened, since it is no web address: {address}");
        return false;
    }
}
