namespace Server.Areas;

/// <summary>What is easier on some days of each week, so that every day has something of its own.</summary>
sealed class Campaigns(ServerClock clock)
{
    public const int OfStory = 0;

    const int Training = 2;
    const int Events = 4;

    static readonly Campaign[] Weekly = [new("1", Training, 50, FirstDay: 0, Days: 5), new("2", OfStory, 50, FirstDay: 5, Days: 2), new("3", Events, 80, FirstDay: 5, Days: 2)];

    DateTime Monday => ServerClock.Read($"{clock.ThisWeek} 00:00:00");

    /// <summary>Whoever goes out at the weekend learns half as much again.</summary>
    public bool TeachesMore => clock.Now >= Monday.AddDays(5);

    /// <summary>An adventure that ends is open for a week, and then again.</summary>
    public void WritePeriod(JsonNode game) => Write(game, firstDay: 0, days: 7);

    /// <summary>What a stage costs now.</summary>
    /// <param name="kind">0 for the story, or the tab on which the stage's event is shown.</param>
    public int Lower(int actPoints, int kind)
    {
        var running = Weekly.Where(campaign => campaign.Kind == kind && clock.Now >= Monday.AddDays(campaign.FirstDay) && clock.Now < Monday.AddDays(campaign.FirstDay + campaign.Days));
        return running.Select(campaign => (actPoints * campaign.Rate + 99) / 100).Append(actPoints).Min();
    }

    public JsonArray List(bool ofStory) => [.. Weekly.Where(campaign => campaign.Kind == OfStory == ofStory).Select(campaign =>
    {
        var row = new JsonObject { ["id"] = campaign.Id, ["type"] = campaign.Kind, ["rate"] = campaign.Rate };
        Write(row, campaign.FirstDay, campaign.Days);
        return row;
    })];

    void Write(JsonNode row, int firstDay, int days)
    {
        row["date_from"] = ServerClock.Write(Monday.AddDays(firstDay));
        row["date_to"] = ServerClock.Write(Monday.AddDays(firstDay + days));
    }

    /// <param name="Rate">The cost in percent of the usual one.</param>
    sealed record Campaign(string Id, int Kind, int Rate, int FirstDay, int Days);
}
