namespace Game.Network;

/// <summary>Says when the home screen's data is old enough to be asked for again.</summary>
public sealed class HomeAPIChecker : Korvid.SingletonBehaviour<HomeAPIChecker>;
