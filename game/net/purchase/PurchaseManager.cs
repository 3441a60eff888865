namespace Purchase;

/// <summary>Buying with real money.</summary>
public sealed class PurchaseManager : Korvid.SingletonBehaviour<PurchaseManager>;
