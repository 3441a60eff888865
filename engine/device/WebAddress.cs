namespace Engine;

public static class WebAddress
{
    static readonly string[] Schemes = [Uri.UriSchemeHttp, Uri.UriSchemeHttps, Uri.UriSchemeMailto];

    /// <summary>Whether an address leads to a web page or a letter; anything else could start a program.</summary>
    public static bool IsSafe(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && Schemes.Contains(uri.Scheme))
            return true;
        Log.Warn($"Not opened, since it is no web address: {address}");
        return false;
    }
}
