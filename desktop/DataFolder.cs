using Engine;

namespace Desktop;

/// <summary>The folder that holds a player's things, for one game at a time: two would write over each other's saves.</summary>
sealed class DataFolder : IDisposable
{
    /// <summary>What Linux, macOS and Windows say of a file that somebody else has claimed.</summary>
    static readonly int[] Claimed = [11, 35, unchecked((int)0x80070020)];

    readonly FileStream claim;

    /// <exception cref="HostException">There can be no game in this folder now.</exception>
    public DataFolder(string path)
    {
        try
        {
            Directory.CreateDirectory(path);
            claim = new FileStream(Path.Combine(path, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (Claimed.Contains(error.HResult))
        {
            throw new HostException($"The game is running already with the player in {path}. To play as another one at the same time, name a folder of their own with --data.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new HostException($"The game can't keep anything in {path}: {error.Message} Make room there, or name another folder with --data.");
        }
    }

    public void Dispose() => claim.Dispose();
}
