using System.Reflection;
using System.Runtime.InteropServices;
using Game.Member;

namespace Game.Network;

/// <summary>What every request to the game server says about the player's game.</summary>
public static class WebServer
{
    public const string TokenKey = "X-TOKEN";

    static readonly string AppVersion = typeof(WebServer).Assembly.GetName().Version!.ToString(3);
    static readonly string OsDetail = WithoutBrackets(RuntimeInformation.OSDescription);

    public static string CreateUrl(string path, params IEnumerable<object> values) => ServerCompositor.ComposeOfWeb.CreateUrl(path, values);

    public static Dictionary<string, string> CreateHeader()
    {
        var account = MemberAccount.Instance;
        var header = new Dictionary<string, string>
        {
            ["X-APP-VERSION"] = AppVersion,
            ["X-RES-VERSION"] = account.GetResourceVersion(),
            ["X-MST-VERSION"] = account.GetMasterDataVersion(),
            ["X-GAME-VERSION"] = account.GetGameVersions(),
            ["X-OS-TYPE"] = "2",
            ["X-OS-DETAIL"] = OsDetail,
            ["X-DEVICE"] = "PC",
            ["Accept-Encoding"] = "gzip",
        };
        if (Trellis.Authentication.Instance?.Token is { } token)
            header[TokenKey] = token;
        return header;
    }

    /// <summary>Brackets part a header's comments from its value.</summary>
    static string WithoutBrackets(string text) => text.Replace("(", "").Replace(")", "");
}
