namespace Engine;

/// <summary>A machine without a screen: keeps what it is told, opens nothing. For tests and hidden runs.</summary>
public sealed class HeadlessDevice(string dataFolder) : IDevice
{
    public string DataFolder { get; } = Directory.CreateDirectory(dataFolder).FullName;

    public long FreeSpace { get; set; } = long.MaxValue;

    public string Clipboard { get; set; } = "";

    public List<string> OpenedPages { get; } = [];

    public bool MaySleep { get; set; } = true;

    public Notice? Notice { get; set; }

    public string PushToken { get; set; } = "";

    /// <summary>What the player's system answers, when it does.</summary>
    public Func<Pending<string>> AdvertisingId { get; set; } = static () => Pending<string>.Of("");

    public bool HasQuit { get; private set; }

    public bool HasBrowser { get; set; } = true;

    public Pending<bool> OpenPage(string address)
    {
        var isOpened = HasBrowser && WebAddress.IsSafe(address);
        if (isOpened)
            OpenedPages.Add(address);
        return Pending<bool>.Of(isOpened);
    }

    public Pending<string> AskAdvertisingId() => AdvertisingId();

    public void Quit() => HasQuit = true;
}
