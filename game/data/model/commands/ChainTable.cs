namespace Game.Data.Model;

/// <summary>The chain patterns. They are built into the game and never downloaded.</summary>
public static class ChainTable
{
    const string AssetPath = "TextData/Dummy/chain_master";

    public static List<Chain> Load() => Live.Resources.Load<TextResource>(AssetPath) is { } asset
        ? RecordJson.Read<MasterRows<Chain>>(asset.Text).master
        : [];
}
