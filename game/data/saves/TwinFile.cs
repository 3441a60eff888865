using System.Security.Cryptography;

namespace Game.Data;

/// <summary>A small file that must not be lost: it carries a checksum, and a copy lies beside it that is read when the first can't be.</summary>
static class TwinFile
{
    internal const string Copy = ".copy";

    public static bool Exists(string path) => File.Exists(path) || File.Exists(path + Copy);

    public static void Write(string path, byte[] content) => Write(path, content, content);

    /// <param name="copy">The same content, should the copy have another key.</param>
    public static void Write(string path, byte[] content, byte[] copy)
    {
        WriteOne(path, content);
        WriteOne(path + Copy, copy);
    }

    /// <summary>What the first readable of the two holds. It takes the place of the other if that is damaged, which is put aside.</summary>
    /// <param name="open">Throws <see cref="InvalidDataException"/> for what it can't read.</param>
    public static T? Read<T>(string path, Func<byte[], T> open) where T : class
    {
        var (first, second) = (TryRead(path, open), TryRead(path + Copy, open));
        if (first == null && second != null)
            Replace(path, path + Copy);
        else if (first != null && second == null)
            Replace(path + Copy, path);
        return first ?? second;
    }

    public static void Delete(string path)
    {
        // The copy first: alone it would bring back what was deleted.
        File.Delete(path + Copy);
        File.Delete(path);
    }

    /// <summary>Adds the checksum.</summary>
    public static void WriteOne(string path, byte[] content) => WholeFile.Write(path, file =>
    {
        file.Write(content);
        file.Write(SHA256.HashData(content));
    });

    /// <summary>What the file holds. A damaged one counts as missing, and is kept under another name.</summary>
    public static T? TryRead<T>(string path, Func<byte[], T> open) where T : class
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return open(WithoutChecksum(File.ReadAllBytes(path)));
        }
        catch (InvalidDataException error)
        {
            Log.Error($"{path} can't be read and was put aside: {error.Message}");
            WholeFile.PutAside(path);
            return null;
        }
    }

    // Files of earlier versions have none. What is damaged keeps its wrong one, which no reader takes for content.
    static byte[] WithoutChecksum(byte[] file) =>
        file.Length > SHA256.HashSizeInBytes && SHA256.HashData(file.AsSpan(..^SHA256.HashSizeInBytes)).AsSpan().SequenceEqual(file.AsSpan(^SHA256.HashSizeInBytes..))
            ? file[..^SHA256.HashSizeInBytes]
            : file;

    static void Replace(string path, string by) => WholeFile.Try(path, () => WholeFile.Write(path, file => file.Write(File.ReadAllBytes(by))));
}
