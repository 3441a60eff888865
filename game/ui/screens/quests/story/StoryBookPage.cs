namespace Game.UI.Screens.Quests;

/// <summary>A scene that one may hear again, or that is still to come.</summary>
/// <param name="StoryNumber">Which one it is.</param>
public sealed record StoryBookPage(string StoryNumber, bool IsPlayable);
