using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Lotteries, shops, missions and all else that only a server decides on.</summary>
sealed class Services(Tables tables, Units units, Rewards rewards, Drops drops)
{
    const string Always = "2020-01-01 00:00:00";
    const string Forever = "2099-12-31 23:59:59";

    /// <summary>Lotteries with what can be drawn. Their pools lie beside the drops of enemies.</summary>
    public void ReadLotteries(Node file)
    {
        foreach (var source in file.Items)
        {
            var id = source.Get("id").Number;
            var lottery = tables.Add(Row.Fill(new Gachas
            {
                pic_id = id,
                sort = id,
                gacha_type = 1,
                start_date = Always,
                end_date = Forever,
            }, source, "single", "multi", "prizes"), source);
            (lottery.m_item_id, lottery.m_item_num, lottery.gacha_num) = Price(source.Get("single"), 1);
            if (source.Find("multi") is { } multi)
                (_, lottery.m_item_nums, lottery.gacha_nums) = Price(multi, 10);
            tables.Add(new LotteryPool { id = id, name = lottery.name, prizes = drops.Prizes(source.Get("prizes")) }, source);
        }
    }

    (string Item, int Number, int Draws) Price(Node source, int draws)
    {
        var price = rewards.Read(source);
        return (price.Id.ToString(), price.Number, draws);
    }

    public void ReadShops(Node file)
    {
        foreach (var source in file.Items)
        {
            var id = source.Get("id").Number;
            tables.Add(Row.Fill(new ShopBanner
            {
                pic_id = id,
                sort = id,
                date_from = ShopBanner.PERMANENT_FROM,
                date_to = ShopBanner.PERMANENT_TO,
            }, source, "products"), source);
            foreach (var (product, number) in source.List("products").Numbered())
                ReadProduct(product, id, number);
        }
    }

    void ReadProduct(Node source, int shop, int number)
    {
        var given = source.Get("gives").Items.Select(rewards.Read).ToList();
        // What costs money has its price in the shop's own columns.
        var price = source.Find("price") is { } asked ? rewards.Read(asked) : default;
        tables.Add(Row.Fill(new ShopItems
        {
            id = shop * 100 + number,
            pic_id = given[0].Id,
            sort = number,
            m_shop_id = shop,
            shop_item_type = ShopItems.ITEM_TYPE_ITEM,
            m_item_id_shop = [.. given.Select(gift => gift.Id)],
            m_item_num_shop = [.. given.Select(gift => gift.Number)],
            m_item_id_money = price.Id,
            m_item_num_money = price.Number,
            buyable = 1,
            text1 = string.Join('、', source.Get("gives").Items.Select(gift => gift.Text.Replace(' ', '×'))),
            text2 = given.Count == 1 ? tables.All<Item>().FirstOrDefault(item => item.id == given[0].Id)?.description ?? "" : "",
            date_start = Always,
            date_end = Forever,
        }, source, "gives", "price"), source);
    }

    public void ReadMissions(Node file)
    {
        Missions<MemberMissionDailies>(file.Get("daily"), 1);
        Missions<MemberMissionTotals>(file.Get("total"), 1001);
    }

    void Missions<T>(Node list, int first) where T : MemberMissionBase, new()
    {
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
            var stage = source.Find("after") is { } name ? tables.Find<Stage>(name, stage => stage.IsNormalMode() ? stage.name : "") : null;
            tables.Add(new HomeStory { id = source.Get("story").Number, m_quest_stage_id = int.Parse(stage?.id ?? "0") }, source);
        }
    }

    public void ReadLoginSheets(Node file)
    {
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
            tables.Add(Row.Fill(new ExplorationPlace
            {
                id = index,
                bg_no = places.Find(source.Get("place")),
                enemies = Ids(source.Get("enemies")),
                prizes = drops.Prizes(source.Get("prizes")),
            }, source, "place", "enemies", "prizes"), source);
        }
    }

    public void ReadTutorialLottery(Node source) => tables.Add(Row.Fill(new TutorialLottery
    {
        units = Ids(source.Get("units")),
        party = Ids(source.Get("party")),
    }, source, "units", "party"), source);

    List<int> Ids(Node names) => [.. names.Items.Select(name => units.Find(name)?.id ?? 0)];
}
