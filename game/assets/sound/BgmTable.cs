namespace Game.Assets;

/// <summary>The pieces of music with the places where they repeat. They come with the bundles, not with the master data.</summary>
public static class BgmTable
{
    const string AssetPath = "Sound/Bgm/bgm_master";

    /// <summary>Loads the table into the database. Without it the game goes on in silence.</summary>
    public static IEnumerator LoadTableFromAsset() => ResourceLoader.Instance!.LoadCoroutineImpl<TextResource>(AssetPath, true, static table =>
    {
        ResourceLoader.Instance!.UnLoadAsset(AssetPath, true);
        if (table != null)
            DataBaseManagerUtility.GetDBUser().Register(RecordJson.Read<MasterRows<Bgm>>(table.Text).master);
    });
}
