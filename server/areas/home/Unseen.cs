namespace Server.Areas;

/// <summary>
/// What a deed has brought waits until the game says that the player has seen it. Should the game end before, it is told at
/// the next visit.
/// </summary>
static class Unseen
{
    const string Count = "results";

    /// <param name="results">Whoever was drawn is shown again, with the bonus.</param>
    /// <param name="things">What came without a draw is listed.</param>
    public static void Keep(Call call, JsonArray? results = null, JsonArray? bonus = null, JsonArray? things = null)
    {
        if ((results?.Count ?? 0) + (things?.Count ?? 0) == 0)
            return;
        call.Counters.Add(Count);
        var kept = call.Player.UnseenResults.Put(new UnseenResult { id = call.Counters.Total(Count) });
        kept.results = results?.ToJsonString() ?? kept.results;
        kept.bonus = bonus?.ToJsonString() ?? kept.bonus;
        kept.things = things?.ToJsonString() ?? kept.things;
        call.Answer.ResultNumber = kept.id;
    }

    public static void Write(Call call)
    {
        var kept = call.Player.UnseenResults.All.OrderBy(result => result.id).ToList();
        if (kept.Count == 0)
            return;
        call.Answer.Extra["gacha_reconfirm"] = new JsonObject
        {
            ["gacha_results"] = Join(result => result.results),
            ["gacha_bonus"] = Join(result => result.bonus),
            ["things"] = Join(result => result.things),
            ["result_no"] = kept[^1].id,
        };

        JsonArray Join(Func<UnseenResult, string> part) =>
            [.. kept.SelectMany(result => JsonNode.Parse(part(result))!.AsArray()).Select(thing => thing!.DeepClone())];
    }

    /// <summary>The game names the last one that was seen. Whatever came after it still waits, however late this arrives.</summary>
    public static void Confirm(Call call)
    {
        var last = int.TryParse(call.Payload.Segment(0), out var number) ? number : int.MaxValue;
        foreach (var seen in call.Player.UnseenResults.All.Where(result => result.id <= last).ToList())
            call.Player.UnseenResults.Remove(seen);
    }
}
