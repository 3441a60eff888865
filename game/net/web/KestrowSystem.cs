using System.Buffers.Text;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Game.Http;

namespace Game.Net;

/// <summary>Links to the publisher's pages. They tell who comes, and carry a signature by which the publisher can check it.</summary>
public static class KestrowSystem
{
    const string Billing = "3", BindingPage = "4", MemberPage = "6", Trace = "10";

    // One a thread, as the game is.
    [ThreadStatic] static string? advertisingId;
    [ThreadStatic] static bool hasSentTrace;

    static IEnumerable<(string Name, string Value)> Machine => [("os", RuntimeInformation.OSDescription), ("device", "PC")];

    /// <summary>Whether this run of the game was counted.</summary>
    public static bool HasSentTrace => hasSentTrace;

    /// <summary>The page where the player finds help and looks after their account. It learns their name once the home screen was there.</summary>
    public static string GetKestrowMemberURL() => CreatePageUrl(MemberPage);

    /// <summary>The page on which the player's account is bound to one at the publisher.</summary>
    public static string GetBindingUrl() => CreatePageUrl(BindingPage);

    /// <summary>The page on which the player pays.</summary>
    public static string GetBillingUrl() => CreateHiddenUrl(Describe(Billing, Publisher.BillingKey, MemberData.CreateMine(), page: "0").Concat(Machine));

    /// <summary>The address that counts a visit.</summary>
    public static string KestrowTrace()
    {
        Live.Device.AskAdvertisingId().Then(static answer => advertisingId = answer.Result);
        return CreateHiddenUrl(Describe(Trace, Publisher.TraceKey, MemberData.CreateMine(), page: "0"));
    }

    /// <summary>Asks for an address and doesn't wait for the answer.</summary>
    public static IEnumerator SendTrace(string link)
    {
        Http.Http.Instance!.SendNow(new Visit(link));
        hasSentTrace = true;
        yield return null;
    }

    static string CreatePageUrl(string action)
    {
        var player = hasSentTrace ? MemberData.CreateMine() : new MemberData(null);
        return $"{Publisher.CreateUrl("/member_auth/InfoAuthPageV5")}?{Join(Describe(action, Publisher.MemberKey, player, WebServer.AppVersion).Concat(Machine), Uri.EscapeDataString)}";
    }

    static string CreateHiddenUrl(IEnumerable<(string Name, string Value)> about) =>
        $"{Publisher.CreateUrl("/member_auth/InfoAuthPay")}?act={Base64Url.EncodeToString(Encoding.UTF8.GetBytes(Join(about, static value => value)))}";

    static IEnumerable<(string Name, string Value)> Describe(string action, string key, MemberData player, string page)
    {
        var (account, token) = (MemberAccount.Instance.GetMemberId(), advertisingId ?? "");
        var now = DateTime.UtcNow.AddHours(8).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        const string AccountType = "0";
        return
        [
            ("action", action), ("gamecd", Publisher.Game), ("accttype", AccountType), ("account", account),
            ("clientip", FindAddress()), ("datetime", now), ("token", token),
            ("param1", account), ("param2", "1"), ("param3", "Live"), ("param4", player.Name), ("param5", player.IsUsable() ? player.Rank.ToString() : ""), ("param6", account),
            ("page", page), ("signature", Sign(action + Publisher.Game + AccountType + account + token + key + now)), ("channel", "Android"),
        ];
    }

    static string Join(IEnumerable<(string Name, string Value)> values, Func<string, string> write) =>
        string.Join('&', values.Select(value => $"{value.Name}={write(value.Value)}"));

    static string Sign(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>This machine's address in its own network; nothing where the system doesn't tell.</summary>
    static string FindAddress()
    {
        try
        {
            return NetworkInterface.GetAllNetworkInterfaces()
                .Where(network => network.OperationalStatus == OperationalStatus.Up && network.NetworkInterfaceType != NetworkInterfaceType.Loopback)
                .SelectMany(network => network.GetIPProperties().UnicastAddresses)
                .FirstOrDefault(found => found.Address.AddressFamily == AddressFamily.InterNetwork)?.Address.ToString() ?? "";
        }
        catch (NetworkInformationException error)
        {
            Log.Warn($"No network address: {error.Message}");
            return "";
        }
    }

    sealed class Visit(string link) : Request(nameof(Visit), new RequestSetting(Verb.Get, link))
    {
        public override bool IsAwaited => false;

        protected override bool Handle(HttpAnswer answer) => true;
    }
}
