/*
 * Keeps contents under their exact file names, beside an index that turns a path without ending
 * into those names.
 */
using System.Text;

namespace Engine;

/// <summary>Resources held in memory, for tests and generated things.</summary>
public sealed class MemoryStore : IResourceStore
{
    readonly Dictionary<string, byte[]> contents = [];
    readonly FileIndex index = new([]);

    public MemoryStore Add(string file, byte[] content)
    {
        // A name added again only swaps its bytes; indexing it twice would make FilesAt list it
        // twice.
        if (contents.TryAdd(file, content))
            index.Add(file);
        else
            contents[file] = content;
        return this;
    }

    public MemoryStore Add(string file, string text) => Add(file, Encoding.UTF8.GetBytes(text));

    public IEnumerable<string> Paths => index.Paths;

    public IReadOnlyList<string> FilesAt(string path) => index[path];

    public byte[] Read(string file) => contents[file];
}
