using System.Runtime.InteropServices;
using Game.Http;

namespace Game.Net;

/// <summary>What every request to the game server says about the player's game.</summary>
public static class WebServer
{
    public const string TokenKey = "X-TOKEN";

    public static readonly string AppVersion = typeof(WebServer).Assembly.GetName().Version!.ToString(3);
    const string Platform = "2", UnknownOS = "1", Nobody = "0";

    static readonly string OsDetail = WithoutBrackets(RuntimeInformation.OSDescription);

    public static string CreateUrl(string path, params IEnumerable<object> values) => ServerCompositor.ComposeOfWeb.CreateUrl(path, values);

    /// <summary>The address of a page for people, which is told who reads it.</summary>
    public static string CreatePageUrl(string path)
    {
        var reader = MemberData.CreateMine();
        return CreateUrl(path, reader.IsUsable() ? [reader.OSType, Platform, reader.Id] : [UnknownOS, Platform, Nobody]);
    }

    /// <param name="masterVersion">Of the master data that the request is about, if not of the data in use.</param>
    public static Dictionary<string, string> CreateHeader(string? masterVersion = null)
    {
        var account = MemberAccount.Instance;
        var header = CreateGatewayHeader();
        header["X-MST-VERSION"] = masterVersion ?? account.GetMasterDataVersion();
        header["X-GAME-VERSION"] = account.GetGameVersions();
        header["X-OS-DETAIL"] = OsDetail;
        header["X-DEVICE"] = "PC";
        return header;
    }

    /// <summary>The gateway wants to know less.</summary>
    public static Dictionary<string, string> CreateGatewayHeader()
    {
        var header = new Dictionary<string, string>
        {
            ["X-APP-VERSION"] = AppVersion,
            ["X-RES-VERSION"] = MemberAccount.Instance.GetResourceVersion(),
            ["X-OS-TYPE"] = Platform,
            ["Accept-Encoding"] = "gzip",
        };
        if (Authentication.Instance?.Token is { } token)
            header[TokenKey] = token;
        return header;
    }

    /// <summary>Brackets part a header's comments from its value.</summary>
    static string WithoutBrackets(string text) => text.Replace("(", "").Replace(")", "");
}
