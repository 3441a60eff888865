namespace Engine;

/// <summary>A place that holds resource files: a folder, a bundle, or memory. Read from several threads.</summary>
public interface IResourceStore
{
    /// <summary>Everything that can be asked for, where that is known beforehand.</summary>
    IEnumerable<string> Paths => [];

    /// <summary>The files at a resource path, with their endings; letter case doesn't matter.</summary>
    IReadOnlyList<string> FilesAt(string path);

    byte[] Read(string file);
}
