/*
 * Indexes entry names once, when constructed; each Read then unpacks its entry anew, by the full
 * name that FilesAt gives.
 */
using System.IO.Compression;

namespace Engine;

/// <summary>Resources inside a zip file, read in place and never unpacked to disk.</summary>
public sealed class ZipStore : IResourceStore, IDisposable
{
    /// <summary>No resource unpacks to more.</summary>
    const long MostBytes = 256 << 20;

    readonly ZipArchive archive;
    readonly FileIndex index;
    readonly Lock gate = new();

    public ZipStore(Stream content)
    {
        archive = new ZipArchive(content, ZipArchiveMode.Read);
        // Folder entries have no length and drop out here, and empty files with them.
        index = new FileIndex(archive.Entries.Where(entry => entry.Length > 0).Select(entry => entry.FullName));
    }

    public IEnumerable<string> Paths => index.Paths;

    public IReadOnlyList<string> FilesAt(string path) => index[path];

    public byte[] Read(string file)
    {
        // Entries are read through the archive's one stream, so threads must take turns.
        lock (gate)
        {
            var entry = archive.GetEntry(file) ?? throw new FileNotFoundException(file);
            // Tested before the array is allocated; exactly 268,435,456 bytes still pass.
            if (entry.Length > MostBytes)
                throw new InvalidDataException($"{file} is too large.");
            var content = new byte[entry.Length];
            using var stream = entry.Open();
            // Throws if the entry ends early, so no half-filled array is returned.
            stream.ReadExactly(content);
            return content;
        }
    }

    public void Dispose() => archive.Dispose();
}
