namespace Korvid;

/// <summary>Plays music, effects and voices.</summary>
public sealed class AudioManager : Korvid.SingletonBehaviour<AudioManager>;
