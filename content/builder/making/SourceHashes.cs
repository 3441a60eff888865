/*
 * Boils a source down to a hash for the step keys in Build, and keeps the answer for this object's
 * life, so later changes to a path go unnoticed.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Builder;

/// <summary>Tells whether a source file or a whole folder of them is still the same.</summary>
sealed class SourceHashes(Folders folders)
{
    readonly ConcurrentDictionary<string, string> known = [];

    public string Of(string source) => known.GetOrAdd(source, Read);

    public static string OfText(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..32];

    string Read(string source)
    {
        var path = folders.Source(source);
        if (!Directory.Exists(path))
            return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path)));
        var files = Directory.GetFiles(path, "*", SearchOption.AllDirectories);
        // The file system promises no order, and another order would give another hash.
        Array.Sort(files, StringComparer.Ordinal);
        // The relative path goes in as well, so a renamed file counts as a change.
        return OfText(string.Join('\n', files.Select(file => Path.GetRelativePath(path, file) + Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file))))));
    }
}
