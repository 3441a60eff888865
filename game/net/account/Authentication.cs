namespace Game.Network.Trellis;

/// <summary>The player's account at the gateway.</summary>
public sealed class Authentication : Korvid.SingletonBehaviour<Authentication>;
