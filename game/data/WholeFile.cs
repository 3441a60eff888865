namespace Game.Data;

/// <summary>Writes files so that whoever reads them meets the old content or the new one, never a part of it.</summary>
public static class WholeFile
{
    public static void Write(string path, Action<Stream> fill)
    {
        // The content grows beside the old one until it is whole. What a killed game leaves there is never read.
        var beside = path + ".new";
        using (var file = Create(beside))
        {
            fill(file);
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    // Only the player may read what the game keeps.
    static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }
}
