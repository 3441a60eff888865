namespace Engine;

/// <summary>What the machine around the game does for it.</summary>
public interface IDevice
{
    /// <summary>Folder for saves and caches; it exists.</summary>
    string DataFolder { get; }

    /// <summary>Free bytes on the drive that holds the data folder.</summary>
    long FreeSpace { get; }

    string Clipboard { get; set; }

    /// <summary>Has the system show a web page, or begin a letter. False where nothing opens; other addresses never do.</summary>
    Pending<bool> OpenPage(string address);

    /// <summary>Whether the screen may dim while nobody touches it.</summary>
    bool MaySleep { get; set; }

    /// <summary>What the player is told while the game is out of sight. There is one at a time; none takes it back.</summary>
    Notice? Notice { get; set; }

    /// <summary>Where push messages reach this device; empty where none do.</summary>
    string PushToken { get; }

    /// <summary>Asks by which id advertisers know the player; empty where they don't, or the player doesn't want it.</summary>
    Pending<string> AskAdvertisingId();

    /// <summary>Ends the game after this frame.</summary>
    void Quit();
}
