namespace Game;

/// <summary>Notices that the machine shows while the game is closed.</summary>
public sealed class NotificationController : Korvid.SingletonBehaviour<NotificationController>;
