/*
 * Reads lotteries, shops, missions, home stories, login gifts, exploration and the first day's
 * lottery, each through a public method that adds records to the tables. The methods work alike: a
 * record starts with defaults and computed values, and Row.Fill gets it with the source and the
 * names of the keys that are worked out here. Rewards, units and stages are named in the source
 * and stored as ids, so the tables of units, items, equipment and stages have to be filled first.
 */
using System.Globalization;
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Lotteries, shops, missions and all else that only a server decides on.</summary>
sealed class Services(Tables tables, Units units, Rewards rewards, Drops drops)
{
    const string Always = "2020-01-01 00:00:00";
    const string Forever = "2099-12-31 23:59:59";

    /// <summary>From this year on, nobody is told when something ends.</summary>
    const string Never = "2100-01-01 00:00:00";

    /// <summary>
    /// Takes the place of the item id in a lottery whose price is in ITEM_ID_CRI2.
    /// </summary>
    const string BothDiamonds = "1401#1301";

    /// <summary>Things that strengthen everybody while they are owned.</summary>
    const int FirstMonument = 90, LastMonument = 93;

    /// <summary>Lotteries with what can be drawn. Their pools lie beside the drops of enemies.</summary>
    public void ReadLotteries(Node file)
    {
        foreach (var source in file.Items)
        {
            // One number ties the lottery, its picture, its m_info_id and its pool together, and
            // ten times that number sorts it.
            var id = source.Get("id").Number;
            var lottery = tables.Add(Row.Fill(new Gachas
            {
                pic_id = id,
                sort = 10 * id,
                gacha_type = 1,
                m_info_id = id,
                start_date = Always,
                end_date = Never,
            }, source, "single", "multi", "prizes", "raised"), source);
            (lottery.m_item_id, lottery.m_item_num, lottery.gacha_num) = Price(source.Find("single"), 1);
            // The item of this price is dropped, so ten draws have to be priced in the same item
            // as a single one.
            if (source.Find("multi") is { } multi)
                (_, lottery.m_item_nums, lottery.gacha_nums) = Price(multi, 10);
            // The pool shares the lottery's id, by which the two can be matched.
            tables.Add(new LotteryPool { id = id, name = lottery.name, prizes = drops.Prizes(source.Get("prizes"), source.Find("raised")) }, source);
        }
    }

    /// <summary>A draw without a price is free.</summary>
    (string Item, int Number, int Draws) Price(Node? source, int draws)
    {
        // Item "0" and amount 0 stand for no price, while the number of draws is kept.
        if (source == null)
            return ("0", 0, draws);
        var price = rewards.Read(source);
        return (price.Id == ServerConst.ITEM_ID_CRI2 ? BothDiamonds : price.Id.ToString(), price.Number, draws);
    }

    public void ReadShops(Node file)
    {
        foreach (var source in file.Items)
        {
            var id = source.Get("id").Number;
            // Products come before their banner, which takes its currencies from them, and its
            // picture too if there is no sign. A shop without a sign therefore needs at least one
            // product.
            var products = source.List("products").Numbered().Select(product => ReadProduct(product.Item1, id, product.Item2)).ToList();
            tables.Add(Row.Fill(new ShopBanner
            {
                pic_id = source.Find("sign") is { } sign ? rewards.Read(sign).Id : products[0].pic_id,
                sort = id,
                view_item_ids = string.Join(',', products.SelectMany(Moneys).Distinct()),
                date_from = ShopBanner.PERMANENT_FROM,
                date_to = ShopBanner.PERMANENT_TO,
            }, source, "products", "sign"), source);
        }
    }

    /// <summary>Diamonds are of two kinds, and real money buys them.</summary>
    static IEnumerable<int> Moneys(ShopItems product) => product.m_item_id_money is ShopItems.CONST_ITEM_ID_MONEY or ServerConst.ITEM_ID_CRI1 or ServerConst.ITEM_ID_CRI2
        ? [ServerConst.ITEM_ID_CRI1, ServerConst.ITEM_ID_CRI2]
        : [product.m_item_id_money];

    ShopItems ReadProduct(Node source, int shop, int number)
    {
        var given = source.Get("gives").Items.Select(rewards.Read).ToList();
        // The first gift alone decides whether the product counts as equipment and which picture
        // it has, so "gives" can't be empty. First throws if the equipment isn't in the table.
        var piece = given[0].Type == Rewards.EquipmentType ? tables.All<Equipment>().First(piece => piece.id == given[0].Id.ToString()) : null;
        var item = piece == null ? tables.All<Item>().FirstOrDefault(item => item.id == given[0].Id) : null;
        // What costs money has its price in the shop's own columns.
        var price = source.Find("price") is { } asked ? rewards.Read(asked) : default;
        // The id leaves room for 99 products a shop: product 7 of shop 3 is 307. In text1 the
        // amount of each gift is rewritten, so "得獎的蘿蔔 3" reads "得獎的蘿蔔×3", and a gift written
        // without its amount stays as it is. A description is shown only when there is a single
        // gift, as it would fit just one of several.
        var product = Row.Fill(new ShopItems
        {
            id = shop * 100 + number,
            pic_id = piece?.pic_id ?? item?.pic_id ?? given[0].Id,
            sort = number,
            m_shop_id = shop,
            shop_item_type = piece != null ? ShopItems.ITEM_TYPE_EQUIP : ShopItems.ITEM_TYPE_ITEM,
            eq_rank = piece?.rank ?? 0,
            m_item_id_shop = [.. given.Select(gift => gift.Id)],
            m_item_num_shop = [.. given.Select(gift => gift.Number)],
            m_item_id_money = price.Id,
            m_item_num_money = price.Number,
            buyable = 1,
            text1 = string.Join('、', source.Get("gives").Items.Zip(given, static (gift, thing) => gift.Text.Replace($" {thing.Number}", $"×{thing.Number:N0}"))),
            text2 = given.Count == 1 ? item?.description ?? "" : "",
            date_start = Always,
            date_end = Forever,
        }, source, "gives", "price");
        // Has to wait for Row.Fill, as the price may come from the source's own columns. The
        // invariant culture writes 1200 as "1,200" on every machine.
        product.m_item_num_money_str = product.m_item_num_money.ToString("N0", CultureInfo.InvariantCulture);
        // Monuments show what they add and their description in two further texts; for equipment
        // item is null and the test fails.
        if (item?.item_type is >= FirstMonument and <= LastMonument)
            (product.text3, product.text4) = ($"+{given[0].Number}", item.description);
        return tables.Add(product, source);
    }

    public void ReadMissions(Node file)
    {
        // Totals start at 1001, so their ids stay apart from those of up to 1000 dailies.
        Missions<MemberMissionDailies>(file.Get("daily"), 1);
        Missions<MemberMissionTotals>(file.Get("total"), 1001);
    }

    void Missions<T>(Node list, int first) where T : MemberMissionBase, new()
    {
        // Ids follow the order of the list: the third total mission has id 1003 and no 3. One
        // inserted in the middle shifts the ids of those behind it.
        foreach (var (index, source) in list.Items.Index())
        {
            var (type, id, number) = rewards.Read(source.Get("gives"));
            tables.Add(Row.Fill(new T
            {
                id = first + index,
                no = index + 1,
                item_type = type,
                item_id = id,
                item_num = number,
                limit_date = Forever,
            }, source, "gives"), source);
        }
    }

    public void ReadHomeStories(Node file)
    {
        foreach (var source in file.Items)
        {
            // Without "after" there is no stage, and m_quest_stage_id becomes 0: the scene waits
            // for none.
            var stage = source.Find("after") is { } name ? tables.Find<Stage>(name, stage => stage.IsNormalMode() ? stage.name : "") : null;
            tables.Add(new HomeStory { id = source.Get("story").Number, m_quest_stage_id = int.Parse(stage?.id ?? "0") }, source);
        }
    }

    public void ReadLoginSheets(Node file)
    {
        // Sheets are numbered by their order in the source, and the gifts of a sheet keep the
        // order of its days.
        foreach (var (source, index) in file.Items.Numbered())
            tables.Add(Row.Fill(new LoginSheet { id = index, days = [.. source.List("days").Select(Gift)] }, source, "days"), source);
    }

    Prize Gift(Node source)
    {
        var (type, id, number) = rewards.Read(source);
        return new Prize { item_type = type, item_id = id, item_num = number };
    }

    public void ReadExploration(Node file, Places places)
    {
        foreach (var (source, index) in file.Items.Numbered())
        {
            // Place, enemies and prizes are names in the source and need their own lookups, so
            // they are set here and named to Row.Fill.
            tables.Add(Row.Fill(new ExplorationPlace
            {
                id = index,
                bg_no = places.Find(source.Get("place")),
                enemies = Ids(source.Get("enemies")),
                prizes = drops.Prizes(source.Get("prizes")),
            }, source, "place", "enemies", "prizes"), source);
        }
    }

    /// <summary>
    /// The key of this record is the same for every instance, so the table has room for one such
    /// lottery.
    /// </summary>
    public void ReadTutorialLottery(Node source) => tables.Add(Row.Fill(new TutorialLottery
    {
        units = Ids(source.Get("units")),
        stars = Ids(source.Get("stars")),
        party = Ids(source.Get("party")),
    }, source, "units", "stars", "party"), source);

    /// <summary>
    /// A name without a unit becomes 0 and keeps its place, so the list is as long as that of the
    /// names.
    /// </summary>
    List<int> Ids(Node names) => [.. names.Items.Select(name => units.Find(name)?.id ?? 0)];
}
