namespace Server.Areas;

/// <summary>How much of the news a player has read: whoever opens the page reads all of it.</summary>
static class NoticeBoard
{
    const string Count = "notices read";

    public static int CountUnread(MasterData master, Player player) =>
        Math.Max(0, master.Notices.Rows.Count - (player.Counters.Find(Count)?.total ?? 0));

    public static void Read(MasterData master, Player player) =>
        player.Counters.Put(new Counter { id = Count, total = master.Notices.Rows.Count });
}
