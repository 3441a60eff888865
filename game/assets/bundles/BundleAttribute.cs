namespace Game.Assets;

/// <summary>A bundle as the asset server's lists name it.</summary>
public sealed class BundleAttribute
{
    public string name = "";                // its resource path in lower case
    public string asset_file_hash = "";     // the first half of the file's SHA-256
    public uint bytes;
    public bool isDownloadComplete;         // this very file lies on this machine

    /// <summary>The form of a whole list, on the server and here.</summary>
    public sealed class List
    {
        public long version = 1;
        public List<BundleAttribute> list = [];
        public long all_data_size;
    }
}
