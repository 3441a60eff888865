namespace Game.Http;

/// <summary>The servers that this run talks to. Whoever starts the game says where they are; a developer may have chosen another one since.</summary>
public static class ServerCompositor
{
    [ThreadStatic] static ServerComposition? web, assets;

    /// <summary>The game's own server; the account gateway answers at the same address.</summary>
    public static ServerComposition ComposeOfWeb =>
        ServerCompositionSaveData.Chosen is { Length: > 0 } chosen ? ServerComposition.Of(new Uri(chosen)) : web ?? throw new InvalidOperationException("No server was named.");

    /// <summary>The service that binds players to the maker's accounts.</summary>
    public static ServerComposition ComposeOfParrowId =>
        ServerCompositionSaveData.ChosenParrowId is { Length: > 0 } chosen ? ServerComposition.Of(new Uri(chosen)) : ComposeOfWeb;

    /// <summary>The server that files are downloaded from.</summary>
    public static ServerComposition ComposeOfAssetDeployment => ServerCompositionSaveData.Chosen == "" && assets is not null ? assets : ComposeOfWeb;

    public static void Use(Uri webAddress, Uri? assetAddress = null) =>
        (web, assets) = (ServerComposition.Of(webAddress), assetAddress is null ? null : ServerComposition.Of(assetAddress));
}
