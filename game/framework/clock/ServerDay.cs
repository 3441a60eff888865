namespace Game.Framework;

/// <summary>The server's day that a page shows.</summary>
public sealed class ServerDay
{
    DateTime day;
    bool hasSlept;

    static ServerSyncTime Clock => ServerSyncTime.Instance!;

    /// <summary>Whether to ask for a new one. After the machine has slept only the server knows: it is asked once, even if it doesn't answer.</summary>
    public bool IsOver => day != Clock.DateTimeNow.Date || Clock.HasSlept && !hasSlept;

    /// <summary>To be called when the server has been asked.</summary>
    public void Begin() => (day, hasSlept) = (Clock.DateTimeNow.Date, Clock.HasSlept);
}
