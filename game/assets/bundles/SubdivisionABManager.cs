namespace Korvid.Asset;

/// <summary>Knows which bundles there are and which of them lie on this machine.</summary>
public sealed class SubdivisionABManager : Korvid.SingletonBehaviour<SubdivisionABManager>;
