namespace Korvid.Network.Http;

/// <summary>The queue that every request goes through.</summary>
public sealed class Http : Korvid.SingletonBehaviour<Http>;
