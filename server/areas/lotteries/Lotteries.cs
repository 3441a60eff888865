/*
 * Answers the lottery page and carries out draws. Draw checks the period and the day's limit,
 * finds the price, takes the payment, raises the counters and only then gives prizes from the pool
 * that has the lottery's own id. List and Draw both end in WriteAll, which puts today's count and
 * a usable end date into the rows for the client. The limit, the count shown and the free draw
 * share one counter for each lottery, named by CounterOf.
 */
namespace Server.Areas;

/// <summary>Lotteries: chance decides by the weights of a pool. Every draw that costs more than friendship leaves a point for the mileage shop.</summary>
static class Lotteries
{
    /// <summary>
    /// Item id of the mileage points; together with MileageType it makes up the prize that Draw
    /// adds.
    /// </summary>
    const int Mileage = 20101;
    const int MileageType = 16;
    const string FriendPoints = "1501";

    public static void List(Call call)
    {
        call.Answer.Extra["m_gachas"] = WriteAll(call);
        call.Answer.Extra["m_gacha_bonus"] = new JsonArray([.. call.Master.Lotteries.All.Where(LeavesPoints).Select(lottery => MarkBonus(call, lottery))]);
    }

    public static void Draw(Call call)
    {
        var lottery = call.Master.Lotteries.Find(call.Payload.Int("id")) ?? throw new Refusal(ErrorCode.NoLottery);
        var draws = call.Payload.Count("num");
        Refusal.If(!IsOpen(call, lottery), ErrorCode.OutsidePeriod);
        // A limit of 0 means none. The counter rises by one for each request, not for each thing
        // drawn, so with a limit of 1 a single request for ten draws uses up the day.
        Refusal.If(lottery.limit_num > 0 && call.Counters.Today(CounterOf(lottery)) >= lottery.limit_num, ErrorCode.DailyLimit);

        // The number of draws chooses the price and must be one of the two that the lottery
        // offers. With gacha_num 1 and gacha_nums 10, a request for 5 is refused before anything
        // is paid or counted.
        var price = draws == lottery.gacha_num ? lottery.m_item_num : draws == lottery.gacha_nums ? lottery.m_item_nums : throw new Refusal(ErrorCode.ParametersInvalid);
        // The item field can name several ids, parted by #, which are handed over with the highest
        // first: "20#1501" becomes 1501, 20. A free draw skips this, so its item field is never
        // parsed.
        if (price > 0)
            call.Goods.Pay([.. lottery.m_item_id.Split('#').Select(int.Parse).OrderDescending()], price);
        call.Counters.Add(CounterOf(lottery));
        call.Counters.Add(MissionType.Draws, draws);

        var pool = call.Master.LotteryPools.Find(lottery.id)!;
        var results = new JsonArray([.. Enumerable.Range(0, draws).Select(_ => DrawResult.Give(call, pool.Draw(call.Random)))]);
        var bonus = new JsonArray();
        // One point for each draw: ten draws give a prize of ten points, listed apart from the
        // results.
        if (LeavesPoints(lottery))
        {
            var points = new Prize(MileageType, Mileage, draws);
            call.Goods.Give(points);
            bonus.Add(points.ToJson());
        }
        Unseen.Keep(call, results, bonus);
        call.Answer.Extra["gacha_results"] = results;
        call.Answer.Extra["gacha_bonus"] = bonus;
        // Written after the counter was raised, so that the client sees this draw in limit_cnt.
        call.Answer.Extra["m_gachas"] = WriteAll(call);
    }

    /// <summary>Whether a draw can be had for nothing today.</summary>
    public static bool HasFreeDraw(Call call) =>
        call.Master.Lotteries.All.Any(lottery => IsOpen(call, lottery) && lottery.m_item_num == 0 && call.Counters.Today(CounterOf(lottery)) < lottery.limit_num);

    /// <summary>What leaves points is marked from the first draw on.</summary>
    static JsonObject MarkBonus(Call call, Lottery lottery) => new()
    {
        ["id"] = lottery.id,
        ["m_gacha_id"] = lottery.id,
        ["gacha_num"] = 1,
        ["date_from"] = lottery.start_date,
        ["date_to"] = EndOf(call, lottery.end_date),
    };

    /// <summary>
    /// Compares the whole item field, so only a lottery whose sole item is friend points is left
    /// out, besides the free ones.
    /// </summary>
    static bool LeavesPoints(Lottery lottery) => lottery.m_item_num > 0 && lottery.m_item_id != FriendPoints;

    /// <summary>
    /// A lottery without an end date ends with the current week, and so is open again in the next.
    /// </summary>
    static string EndOf(Call call, string date) => date == "" ? ServerClock.Write(call.Clock.WeekEnd) : date;

    // Those without a place on the page belong to other screens.
    static bool IsOpen(Call call, Lottery lottery) =>
        lottery.sort > 0 && ServerClock.Read(lottery.start_date) < call.Clock.Now && call.Clock.Now <= ServerClock.Read(EndOf(call, lottery.end_date));

    static JsonArray WriteAll(Call call)
    {
        var lotteries = call.Master.Lotteries.Rows;
        foreach (var lottery in lotteries)
        {
            lottery!["limit_cnt"] = call.Counters.Today(CounterOf((int)lottery["id"]!));
            lottery["end_date"] = EndOf(call, (string)lottery["end_date"]!);
        }
        return lotteries;
    }

    static string CounterOf(Lottery lottery) => CounterOf(lottery.id);

    /// <summary>
    /// The word in front keeps these apart from the mission counters, whose ids are bare numbers.
    /// </summary>
    static string CounterOf(int lottery) => $"lottery {lottery}";
}
