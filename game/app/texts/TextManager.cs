namespace Game;

/// <summary>Every text that a player reads, by its id.</summary>
public sealed class TextManager : Korvid.SingletonBehaviour<TextManager>;
