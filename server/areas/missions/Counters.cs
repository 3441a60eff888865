/*
 * Keeps one record for each id, with a lifetime total and the counts of one day and one week.
 * Nothing resets them at midnight: Add starts afresh when the stored day or week has passed, and
 * the readers take an outdated count for 0.
 */
namespace Server.Areas;

/// <summary>Remembers how often a player has done what missions and limits ask about.</summary>
sealed class Counters(RecordTable<Counter> counters, ServerClock clock)
{
    public void Add(string id, int times = 1)
    {
        var counter = Find(id) ?? counters.Put(new Counter { id = id });
        counter.total += times;
        // The stored day must be compared before it is overwritten. With 3 from yesterday, adding
        // 2 leaves 2 for today, while the total grows by 2.
        counter.today = (counter.day == clock.Today ? counter.today : 0) + times;
        counter.day = clock.Today;
        counter.this_week = (counter.week == clock.ThisWeek ? counter.this_week : 0) + times;
        counter.week = clock.ThisWeek;
    }

    public void Add(int missionType, int times = 1) => Add(missionType.ToString(), times);

    public int Total(string id) => Find(id)?.total ?? 0;

    public int Today(string id) => Find(id) is { } counter && counter.day == clock.Today ? counter.today : 0;

    public int ThisWeek(string id) => Find(id) is { } counter && counter.week == clock.ThisWeek ? counter.this_week : 0;

    Counter? Find(string id) => counters.Find(id);
}
