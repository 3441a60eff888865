namespace Engine;

/// <summary>A word to a player who isn't looking at the game, some time from now.</summary>
public sealed record Notice(string Title, string Text, TimeSpan Delay);
