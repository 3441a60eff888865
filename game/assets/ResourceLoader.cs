namespace Korvid;

/// <summary>The one door to everything that is loaded by path, built in or from a bundle.</summary>
public sealed class ResourceLoader : Korvid.SingletonBehaviour<ResourceLoader>;
