namespace Engine;

/// <summary>What the machine around the game does for it.</summary>
public interface IDevice
{
    /// <summary>Folder for saves and caches; it exists.</summary>
    string DataFolder { get; }

    /// <summary>Free bytes on the drive that holds the data folder.</summary>
    long FreeSpace { get; }

    string Clipboard { get; set; }

    /// <summary>Opens a web page in the system's browser. Only http and https addresses are opened.</summary>
    void OpenPage(string address);

    /// <summary>Whether the screen may dim while nobody touches it.</summary>
    bool MaySleep { get; set; }

    /// <summary>Ends the game after this frame.</summary>
    void Quit();
}
