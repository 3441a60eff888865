namespace Korvid.Asset;

/// <summary>Loads things out of bundles.</summary>
public sealed class AssetBundleLoadManager : Korvid.SingletonBehaviour<AssetBundleLoadManager>;
