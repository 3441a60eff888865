/*
 * Polls the synced server clock on frame steps and rewrites the text only when the clock's second
 * differs from the one shown.
 */
namespace Game.UI.Kit;

/// <summary>Shows the server's time, for developers.</summary>
public sealed class ServerSyncWatch : Component
{
    public Text DisplayText = null!;

    /// <summary>
    /// -1 is no second of a clock, so the first reading is written.
    /// </summary>
    int shownSecond = -1;

    protected override void FrameStep()
    {
        if (ServerSyncTime.Instance is not { } clock || clock.DateTimeNow.Second == shownSecond)
            return;
        shownSecond = clock.DateTimeNow.Second;
        DisplayText.Value = clock.DateTimeNow.ToString("HH:mm:ss");
    }
}
