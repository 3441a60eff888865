/// <summary>Screen, frame rate, and what happens when the game is paused, resumed or closed.</summary>
public sealed class ApplicationManager : Korvid.SingletonBehaviour<ApplicationManager>;
