/*
 * Lists shops and products and sells them, either for goods of the game in Buy or for a payment
 * made elsewhere in TakePayment. Both end in Deliver, which gives the items, counts the purchase,
 * extends a pass and sends the product's new counts. Those counters tie the class together: IsLeft
 * reads them for limits, Write for display, and EndOfBeginning, through IsLeft, to see whether the
 * beginner's pack is gone. The two refill methods sell points for diamonds and use neither
 * products nor counters.
 */
namespace Server.Areas;

/// <summary>Shops: what they sell, for which currency, and how often.</summary>
static class Shops
{
    const int RealMoney = 1001;
    const int BeginnerPack = 11;

    /// <summary>For so long the beginner's pack is sold. The client knows the number, too: its button at home goes by itself.</summary>
    const int BeginnerDays = 21;

    /// <summary>These are bought by themselves, from home and from banners.</summary>
    static readonly int[] Packs = [9, BeginnerPack, 27];

    /// <summary>The end of a shop that begins anew with the week.</summary>
    const string Weekly = "weekly";

    const int Equipment = 2;
    const int ActPointsADrink = 100;
    const int PriceOfDrink = 50;
    const int PriceOfBattlePoints = 100;
    const int ShopAction = 1;
    const int LongestTransaction = 64;

    public static void List(Call call)
    {
        call.Answer.Replace["m_shops"] = new JsonArray([.. call.Master.Shops.Rows.Where(shop => !Packs.Contains((int)shop!["id"]!)).Select(shop => WriteShop(call, shop!))]);
        call.Answer.Replace["m_shop_banners"] = WriteBanners(call);
        // Once no pack is left to buy, EndOfBeginning is the earliest DateTime, so this is false.
        if (call.Clock.Now <= EndOfBeginning(call))
            call.Answer.Extra["campaign"] = Announce(FindBeginnerPack(call), "新手禮包");
        var limited = call.Master.Products.All.Where(product => product.total_max_count > 0 && !Packs.Contains(product.m_shop_id) && IsLeft(call, product, 1));
        // One notice for each shop, made from its first limited product that can still be bought.
        call.Answer.Extra["campaign_shoplist"] = new JsonArray([.. limited.DistinctBy(product => product.m_shop_id).Select(product => Announce(product, "限量商品"))]);
    }

    public static void ListProducts(Call call)
    {
        call.Answer.Replace["m_shop_banners"] = WriteBanners(call);
        call.Answer.Replace["m_shop_items"] = Write(call, _ => true);
    }

    public static void ListProductsOfShop(Call call)
    {
        var shop = call.Payload.Int("id");
        call.Answer.Extra["t_member_id"] = call.Player.Id;
        call.Answer.Extra["m_shop_items"] = Write(call, product => (int)product["m_shop_id"]! == shop);
        // A shop that closes tells how long it is open instead.
        var closes = call.Master.Shops.Rows.Any(row => (int)row!["id"]! == shop && (string)row["date_to"]! == Weekly);
        call.Answer.Extra["campaign_limit"] = closes ? "" : TellLimits([.. call.Master.Products.All.Where(product => product.m_shop_id == shop)]);
    }

    public static void Buy(Call call)
    {
        var number = call.Payload.Count("num");
        var product = call.Master.Products.Find(call.Payload.Int("id")) ?? throw new Refusal(ErrorCode.NoProduct);
        // A product with currency 0 or real money can't be paid from the player's goods, so it is
        // refused before anything is paid or delivered.
        Refusal.If(product.m_item_id_money is RealMoney or 0, ErrorCode.ParametersInvalid);
        Refusal.If(call.Clock.Now < ServerClock.Read(product.date_start) || call.Clock.Now > ServerClock.Read(product.date_end), ErrorCode.OutsidePeriod);
        Refusal.If(!IsLeft(call, product, number), ErrorCode.SoldOut);

        // An overflowing price throws here; unchecked, a huge number could wrap round to a small
        // or negative price.
        call.Goods.Pay(product.m_item_id_money, checked(product.m_item_num_money * number));
        Deliver(call, product, number);
    }

    /// <summary>The store behind this server takes no money: whatever was bought there is delivered, but only once.</summary>
    public static void TakePayment(Call call)
    {
        var (bought, transaction) = (call.Payload.Text("product_id"), call.Payload.Text("transaction_id"));
        Refusal.If(transaction.Length is 0 or > LongestTransaction, ErrorCode.ParametersInvalid);
        // The second condition keeps an empty product_id from matching a product without a
        // store_id.
        var product = call.Master.Products.All.FirstOrDefault(product => product.store_id == bought && bought != "") ?? throw new Refusal(ErrorCode.NoProduct);
        var payment = $"payment {transaction}";
        Refusal.If(call.Counters.Total(payment) > 0, ErrorCode.PaymentTaken);
        // Counted under the transaction id before delivery; a repeat of the same id finds a total
        // above 0 and is refused.
        call.Counters.Add(payment, 1);
        Deliver(call, product, 1);
    }

    public static void RefillActPoints(Call call)
    {
        var member = call.Player.Member;
        // The whole drink must fit: it is refused as soon as fewer than 100 points are missing to
        // the maximum.
        Refusal.If(Stamina.ActPoints(member, call.Clock.Now) + ActPointsADrink > Stamina.MostActPoints, ErrorCode.ActPointsFull);
        call.Goods.Pay(ItemId.Diamonds, PriceOfDrink);
        Stamina.AddActPoints(member, ActPointsADrink, call.Clock.Now);
    }

    public static void RefillBattlePoints(Call call)
    {
        var member = call.Player.Member;
        Refusal.If(ArenaCalendar.State(call) != ArenaCalendar.Open, ErrorCode.ArenaNotOpen);
        Refusal.If(Stamina.BattlePoints(member, call.Clock.Now) > 0, ErrorCode.BattlePointsLeft);
        call.Goods.Pay(ItemId.Diamonds, PriceOfBattlePoints);
        Stamina.FillBattlePoints(member, call.Clock.Now);
    }

    static void Deliver(Call call, Product product, int number)
    {
        // Items and counts are paired by position; a count of 10 bought 3 times gives 30.
        foreach (var (item, count) in product.m_item_id_shop.Zip(product.m_item_num_shop))
            call.Goods.Give(product.shop_item_type == Equipment ? ItemType.Equipment : ItemType.Other, item, count * number);
        // Must precede Write below, or the answer would show the counts from before this purchase.
        call.Counters.Add(CounterOf(product.id), number);
        call.Counters.Add(MissionType.Purchases, number);
        // Does nothing for a shop without a login sheet, so it can be called for any product.
        Passports.Extend(call, product.m_shop_id);
        call.Answer.Replace["m_shop_items"] = Write(call, row => (int)row["id"]! == product.id);
    }

    /// <summary>
    /// A maximum below 1 means no limit, and all three limits must hold. With daily_max_count 5 and
    /// 3 bought today, 2 more pass, as 3 + 2 is 5, and 3 more are refused.
    /// </summary>
    static bool IsLeft(Call call, Product product, int number)
    {
        var counter = CounterOf(product.id);
        return (product.total_max_count < 1 || call.Counters.Total(counter) + number <= product.total_max_count)
            && (product.daily_max_count < 1 || call.Counters.Today(counter) + number <= product.daily_max_count)
            && (product.weekly_max_count < 1 || call.Counters.ThisWeek(counter) + number <= product.weekly_max_count);
    }

    /// <summary>Products with how often the player has bought them.</summary>
    static JsonArray Write(Call call, Func<JsonNode, bool> isAsked)
    {
        // Cloned so that the player's counts are written into copies, which can then join a new
        // array.
        var products = call.Master.Products.Rows.Where(product => isAsked(product!)).Select(product => product!.DeepClone()).ToList();
        foreach (var product in products)
        {
            var counter = CounterOf((int)product["id"]!);
            product["total_count"] = call.Counters.Total(counter);
            product["daily_count"] = call.Counters.Today(counter);
            product["weekly_count"] = call.Counters.ThisWeek(counter);
            product["passport_days"] = Passports.DaysLeft(call, (int)product["m_shop_id"]!);
        }
        return [.. products];
    }

    static JsonNode WriteShop(Call call, JsonNode shop)
    {
        // The dates of this week replace the mark Weekly in the copy only; the row passed in keeps
        // it.
        shop = shop.DeepClone();
        if ((string)shop["date_to"]! == Weekly)
            call.Campaigns.WritePeriod(shop);
        return shop;
    }

    /// <summary>
    /// One product with a limit is enough for its text to appear; total limits aren't told.
    /// </summary>
    static string TellLimits(List<Product> products) => (products.Exists(product => product.daily_max_count > 0), products.Exists(product => product.weekly_max_count > 0)) switch
    {
        (true, true) => "每日、每週的購買次數會重新計算",
        (true, false) => "購買次數每天重新計算",
        (false, true) => "購買次數每週一重新計算",
        _ => "",
    };

    /// <summary>
    /// The product's first item supplies the picture, so m_item_id_shop must not be empty.
    /// </summary>
    static JsonObject Announce(Product product, string message) =>
        new() { ["pic_id"] = product.m_item_id_shop[0].ToString(), ["msg"] = message, ["m_shop_id"] = product.m_shop_id.ToString() };

    // Packs are found by the number of their shop.
    static JsonArray WriteBanners(Call call) => [.. call.Master.Shops.Rows.Where(shop => Packs.Contains((int)shop!["id"]!)).Select(shop => new JsonObject
    {
        ["id"] = (int)shop!["id"]!,
        ["pic_id"] = (int)shop["pic_id"]!,
        ["priority"] = (int)shop["sort"]!,
        ["date_from"] = (string)shop["date_from"]!,
        ["date_to"] = (int)shop["id"]! == BeginnerPack ? ServerClock.Write(EndOfBeginning(call)) : (string)shop["date_to"]!,
        ["type"] = ShopAction,
        ["param1"] = shop["id"]!.ToString(),
        // What the beginner's pack holds stands on it.
        ["param2"] = (int)shop["id"]! == BeginnerPack ? "" : $"info/pass-{shop["id"]}",
        ["limit_cnt"] = -1,
    })];

    /// <summary>Until then the beginner's pack is offered. For whoever has bought it, that is long ago.</summary>
    static DateTime EndOfBeginning(Call call) =>
        IsLeft(call, FindBeginnerPack(call), 1) ? ServerClock.Read(call.Player.Member.created).AddDays(BeginnerDays) : default;

    /// <summary>
    /// First throws when no product belongs to the pack's shop, so List and the banners depend on
    /// one being there.
    /// </summary>
    static Product FindBeginnerPack(Call call) => call.Master.Products.All.First(product => product.m_shop_id == BeginnerPack);

    /// <summary>
    /// Deliver, IsLeft and Write must build the same key, as it ties a product to its counts.
    /// </summary>
    static string CounterOf(int product) => $"product {product}";
}
