namespace Korvid;

/// <summary>Touches and gestures.</summary>
public sealed class InputManager : Korvid.SingletonBehaviour<InputManager>;
