using System.Security.Cryptography;

namespace Server.Store;

/// <summary>A second copy of the database's file, with a checksum at its end. While the game doesn't run, both are the same; while it runs, the copy is a minute old at most.</summary>
sealed class DatabaseCopy(string path, Action<string> log)
{
    readonly string copy = path + ".copy";

    /// <summary>Makes sure that the file is whole before it is opened. A damaged one is kept under another name.</summary>
    /// <param name="isSound">Tells of a file that has no copy of the same moment whether it can be read.</param>
    public void Prepare(Func<bool> isSound)
    {
        // An orderly end leaves no journal beside the file.
        var wasKilled = File.Exists(path + "-wal");
        var content = Read();
        if (content != null && !wasKilled)
        {
            if (!File.Exists(path) || !content.AsSpan().SequenceEqual(File.ReadAllBytes(path)))
                Restore(content);
        }
        // Where there is no file, an empty one would pass for sound, and for the player's.
        else if ((content == null || new FileInfo(path) is { Exists: true, Length: > 0 }) && isSound())
            Take();
        else
            Restore(content);
    }

    /// <summary>Copies the file as it is; nobody may write to it meanwhile.</summary>
    public void Take()
    {
        try
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            var content = new byte[file.Length];
            file.ReadExactly(content);
            File.WriteAllBytes(copy + ".new", [.. content, .. SHA256.HashData(content)]);
            File.Move(copy + ".new", copy, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log($"server: {path} has no copy now: {error.Message}");
        }
    }

    public void Delete() => File.Delete(copy);

    void Restore(byte[]? content)
    {
        log($"server: {path} is damaged and was put aside; {(content == null ? "all begins anew" : "its copy takes its place")}");
        if (File.Exists(path))
            File.Move(path, $"{path}.damaged-{DateTime.UtcNow:yyyyMMddHHmmssfff}");
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        if (content != null)
            File.WriteAllBytes(path, content);
    }

    byte[]? Read() =>
        File.Exists(copy) && File.ReadAllBytes(copy) is { Length: > SHA256.HashSizeInBytes } file
            && SHA256.HashData(file.AsSpan(..^SHA256.HashSizeInBytes)).AsSpan().SequenceEqual(file.AsSpan(^SHA256.HashSizeInBytes..))
            ? file[..^SHA256.HashSizeInBytes]
            : null;
}
