using Engine;

namespace Desktop;

/// <summary>The folder that holds a player's things, for one game at a time: two would write over each other's saves.</summary>
sealed class DataFolder : IDisposable
{
    readonly FileStream claim;

    /// <exception cref="HostException">There can be no game in this folder now.</exception>
    public DataFolder(string path)
    {
        var sign = Path.Combine(path, "lock");
        try
        {
            Directory.CreateDirectory(path);
            claim = new FileStream(sign, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(sign))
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
