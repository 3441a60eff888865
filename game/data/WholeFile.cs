namespace Game.Data;

/// <summary>Writes files so that whoever reads them meets the old content or the new one, never a part of it.</summary>
public static class WholeFile
{
    /// <param name="isPrecious">Whether it must outlive a power cut too; that takes the disk some milliseconds.</param>
    /// <param name="beside">Where the content grows until it is whole. What a killed game has left there is of no use.</param>
    public static void Write(string path, Action<Stream> fill, bool isPrecious = true, string? beside = null)
    {
        beside ??= path + ".new";
        File.Delete(beside);
        try
        {
            using (var file = PrivateFile.Create(beside))
            {
                fill(file);
                file.Flush(flushToDisk: isPrecious);
            }
            File.Move(beside, path, overwrite: true);
        }
        catch
        {
            // A full disk needs what a part of a file would take.
            File.Delete(beside);
            throw;
        }
    }

    /// <summary>Writes or deletes something that the game can go on without, should the disk be full or another program hold the file.</summary>
    /// <returns>Whether it is done.</returns>
    public static bool Try(string what, Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{what} stays as it is: {error.Message}");
            return false;
        }
    }

    /// <summary>Keeps a damaged file under another name, beside whatever was put aside before.</summary>
    public static void PutAside(string path)
    {
        var kept = path + ".damaged";
        for (var i = 2; File.Exists(kept); i++)
            kept = $"{path}.damaged{i}";
        File.Move(path, kept);
    }
}
