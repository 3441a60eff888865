namespace Game;

/// <summary>The server's clock.</summary>
public sealed class ServerSyncTime : Korvid.SingletonBehaviour<ServerSyncTime>;
