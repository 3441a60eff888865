/*
 * Gives a test one player to work with: nodes for saving, database, shared objects and clock, then
 * account 7. Property initializers run before the constructor body, so Engine exists before the
 * first node is made, and Dispose ends it.
 */
namespace Tests;

/// <summary>A player with an account and an empty database, at 1970-01-01 08:00:00 by the server's clock.</summary>
sealed class PlayerStage : IDisposable
{
    public PlayerStage()
    {
        var services = new SceneNode("services");
        services.AddComponent<LocalSaveDataManager>();
        services.AddComponent<DatabaseManager>();
        services.AddComponent<ShareObjectManager>();
        services.AddComponent<ServerSyncTime>().SyncWithTimeStamp(0);
        MemberAccount.Reset("7");
    }

    public TestStage Engine { get; } = new();

    public DatabaseUser Mine { get; } = DatabaseUser.CreateAsMember("7");

    public DataStorageWhenChangeScenePrefab OpenHome() => new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();

    public void Dispose() => Engine.Dispose();
}
