/*
 * Builds small HTML pages out of the game's data and fixed texts. Find takes a page name, picks
 * the sections for it and writes them behind one shared head into UTF-8 bytes. Many sections are
 * lazy sequences, so their queries run only while Find's loop writes them. Section does the HTML
 * encoding, so the methods that build sections hand it plain text, with \n for a line break. No
 * page is kept: each call builds it anew.
 */
using System.Net;
using System.Text;

namespace Server.Pages;

/// <summary>The pages that the game opens in its web view: news, help, who is who, and what a lottery holds.</summary>
sealed class InfoPages(MasterData master)
{
    /// <summary>
    /// Leaves html and body unclosed, and mostly unopened: an HTML parser supplies them by itself,
    /// so sections can simply be appended.
    /// </summary>
    const string Head = """
        <!DOCTYPE html>
        <html lang="zh-Hant">
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>渡鴉公會</title>
        <style>
          body { margin: 0; padding: 16px; background: #1c2340; color: #f4ead2; font: 16px/1.6 sans-serif }
          section { max-width: 40em; margin: 0 auto 16px; padding: 12px 16px; border: 1px solid #c9a35c; border-radius: 8px }
          h2 { margin: 0; color: #ffd449; font-size: 18px }
          p { margin: 4px 0 0 }
          table { width: 100% }
          td + td { text-align: right }
        </style>
        """;

    /// <summary>A page of one event, lottery, hero or pass; its number follows, or that of the shop that sells it.</summary>
    const string EventPage = "event-";

    const string LotteryPage = "lottery-";

    const string HeroPage = "hero-";

    const string PassPage = "pass-";

    static readonly Section[] Terms =
    [
        new("遊戲資料", "你的名字、隊伍與進度只保存在這台電腦上。\n沒有人收集這些資料，也不會傳送給任何人。"),
        new("鑽石與道具", "所有道具都能在遊戲中取得，不需要花錢購買。"),
        new("其他玩家", "在競技場與追隨者中遇見的人都是虛構的。"),
    ];

    /// <summary>
    /// Shown for the name "member"; "help" lists the tips of the master data instead.
    /// </summary>
    static readonly Section[] Help =
    [
        new("客服", "這裡沒有客服人員：伺服器就在你的電腦上，只為你一個人工作。"),
        new("遊戲出了問題", "存檔所在的資料夾裡有一份 log.txt，記下了遊戲最後做的事；\n上一次的記錄則在 log.last.txt。\n重新啟動遊戲，通常就能接著玩。"),
        new("想從頭開始", "用另一個資料夾啟動遊戲，就會遇見一位新的會長。原來的進度不會消失。"),
    ];

    static readonly Section[] Board =
    [
        new("徵求：一個安靜的下午", "請不要再在屋頂上試射了。\n——葉月"),
        new("回覆：一個安靜的下午", "那不是試射，那是煙火！只是時間不對、地點不對，還有方向不對。\n——緋鈴"),
        new("失物招領", "後院撿到一隻左手的鐵手套，會自己握拳。\n請失主帶著右手來認領。\n——鐵苓"),
        new("今日菜單", "蘑菇湯、烤蘑菇、蘑菇。\n昨天去採蘑菇的人請不要抱怨。\n——岳磊"),
        new("餅乾", "餅乾。\n——墨丸（爪印）"),
        new("關於上面那則留言", "墨丸不會寫字。請代筆的人到櫃檯來一趟，並帶上餅乾的錢。\n——洛書"),
        new("夜班交換", "今晚的月亮很適合站崗，想換班的人請在日落前告訴我。\n不想換也可以來喝茶。\n——夜璃"),
    ];

    /// <summary>Absent for a page that there isn't.</summary>
    public ReadOnlyMemory<byte>? Find(string name)
    {
        // Fixed names are tried first, then prefixes. A prefix arm also needs its row to be found:
        // "event-12" looks up the key "12", and an unknown number falls through to null. Two arms
        // ask for more. A hero must pass IsHero, so monsters and low-numbered doubles have no
        // page. A pass is matched by its shop's number, and sheets with shop 0 are left out, so
        // "pass-0" finds nothing.
        var sections = name switch
        {
            "events" => master.Notices.Rows.Select(notice => new Section((string)notice!["title"]!, (string)notice["body"]!, (string)notice["picture"]!)),
            "help" => master.Tips.Rows.Select(tip => new Section((string)tip!["title"]!, (string)tip["body"]!)),
            "books" => master.Units.All.Where(unit => unit.IsHero).Select(Introduce),
            "community" => Board,
            "terms" => Terms,
            "member" => Help,
            "arena" => RulePages.TellOfArena(master),
            "world-boss" => RulePages.TellOfWorldBoss(master),
            _ when name.StartsWith(EventPage, StringComparison.Ordinal) && master.Events.Find(name[EventPage.Length..]) is { } game => Describe(game),
            _ when name.StartsWith(LotteryPage, StringComparison.Ordinal) && master.Lotteries.Find(name[LotteryPage.Length..]) is { } lottery =>
                [new Section(lottery.name, lottery.description), .. ListChances(lottery)],
            _ when name.StartsWith(HeroPage, StringComparison.Ordinal) && master.Units.Find(name[HeroPage.Length..]) is { IsHero: true } hero => [Introduce(hero), .. TellWhereToMeet(hero)],
            _ when name.StartsWith(PassPage, StringComparison.Ordinal) && master.LoginSheets.All.FirstOrDefault(sheet => sheet.shop != 0 && name == PassPage + sheet.shop) is { } pass =>
                [new Section(pass.name, ListDays(pass))],
            _ => null,
        };
        if (sections == null)
            return null;

        var page = new StringBuilder(Head);
        if (name == "events")
            page.Append("<body onload=\"new_info_count(0)\">\n");
        // Lazy sections are worked out here, so bad data throws from this loop and no half page is
        // returned.
        foreach (var section in sections)
            section.WriteTo(page);
        return Encoding.UTF8.GetBytes(page.ToString());
    }

    IEnumerable<Section> Describe(GameEvent game)
    {
        yield return new Section(game.name, game.message);
        if (game.num > 0)
            yield return new Section("挑戰次數", $"每天可以挑戰{game.num}次。\n用開放之鑰，可以再多挑戰{game.num_recovery}次。");
        var stages = master.EventStages.All.Where(stage => stage.m_event_dungeon_id == game.m_event_dungeon_id);
        // Without stages the joined text is empty, and WriteTo then shows the title alone.
        yield return new Section("首次通關獎勵", string.Join('\n', stages.Select(stage =>
            $"{stage.name}　{master.NameOf(stage.stage_clear_item_type, stage.stage_clear_item_id)} ×{stage.stage_clear_item_num:N0}")));
    }

    /// <summary>
    /// The picture's name pads its numbers with zeros: phylon 12, version 1 and attribute 3 end in
    /// 0012_01_03. The rarity is the count of stars, so a negative one would throw.
    /// </summary>
    static Section Introduce(Unit unit) => new(unit.name, $"{new string('★', unit.rare)}\n{unit.description}",
        $"Chara/Textures/chara_long/chara_long_{unit.phylon:0000}_{unit.version:00}_{unit.attribute:00}") { IsPortrait = true };

    /// <summary>Stones bear the number of the unit that they call.</summary>
    IEnumerable<Section> TellWhereToMeet(Unit hero)
    {
        // The match is by number alone, whatever the item type. Lotteries with sort 0 or less are
        // passed over before their pool is looked up; the others must have a pool, or this throws.
        string[] ways =
        [
            .. master.Stages.All.Where(stage => stage.stage_clear_item_id == hero.id).Select(stage => $"首次通關「{stage.name}」　召喚石×{stage.stage_clear_item_num:N0}"),
            .. master.EventStages.All.Where(stage => stage.stage_clear_item_id == hero.id).Select(stage => $"首次通關「{stage.name}」　召喚石×{stage.stage_clear_item_num:N0}"),
            .. master.Lotteries.All.Where(lottery => lottery.sort > 0 && master.LotteryPools.Find(lottery.id)!.prizes.Exists(prize => prize.item_id == hero.id))
                .Select(lottery => $"轉蛋「{lottery.name}」"),
        ];
        // A hero that no stage or lottery gives gets no section, rather than an empty one.
        if (ways.Length > 0)
            yield return new Section("在哪裡遇見", string.Join('\n', ways));
    }

    string ListDays(LoginSheet sheet) =>
        $"{sheet.message}\n\n{string.Join('\n', sheet.days.Select((gift, index) => $"第{index + 1}天　{master.NameOf(gift.item_type, gift.item_id)}×{gift.item_num:N0}"))}";

    /// <summary>The rarest first, and among them the likeliest.</summary>
    IEnumerable<Section> ListChances(Lottery lottery)
    {
        var prizes = master.LotteryPools.Find(lottery.id)!.prizes;
        // A double, so that the divisions below keep their fractions: weights 30 and 70 give
        // 30.00% and 70.00%, where whole numbers would give 0.
        double all = prizes.Sum(prize => prize.weight);
        // A group's title shows the sum of its chances. Prizes without a rarity have the key 0 and
        // so no stars; TrimStart then removes the wide space that would begin their title.
        foreach (var equals in prizes.GroupBy(RareOf).OrderByDescending(equals => equals.Key))
            yield return new Section(
                $"{new string('★', equals.Key)}　{equals.Sum(prize => prize.weight) / all:0.0%}".TrimStart(),
                "") { Rows = [.. equals.OrderByDescending(prize => prize.weight).Select(prize => (master.NameOf(prize.item_type, prize.item_id), $"{prize.weight / all:0.00%}"))] };
    }

    /// <summary>
    /// Other kinds of prize, and units or equipment whose row is missing, count as 0 and so are
    /// listed behind those with stars.
    /// </summary>
    int RareOf(Prize prize) => prize.item_type switch
    {
        ItemType.Unit => master.Units.Find(prize.item_id)?.rare ?? 0,
        ItemType.Equipment => master.Equipment.Find(prize.item_id)?.rare ?? 0,
        _ => 0,
    };
}

/// <summary>One thing that a page tells of, with a picture of the game if it has one.</summary>
sealed record Section(string Title, string Body, string Picture = "")
{
    /// <summary>Shows a person, not a place.</summary>
    public bool IsPortrait { get; init; }

    /// <summary>Names, and a number for each.</summary>
    public IReadOnlyList<(string Name, string Number)> Rows { get; init; } = [];

    /// <summary>
    /// Parts that are empty are left out, except the title.
    /// </summary>
    public void WriteTo(StringBuilder page)
    {
        page.Append($"<section><h2>{WebUtility.HtmlEncode(Title)}</h2>");
        // Encoding covers quotes too, so a quote in the path can't end the src attribute early.
        if (Picture != "")
            page.Append($"<img{(IsPortrait ? " class=\"portrait\"" : "")} src=\"{WebUtility.HtmlEncode(Picture)}\">");
        // Encoded first, then broken into lines: the other way round, the br tags would be encoded
        // too and show as text.
        if (Body != "")
            page.Append($"<p>{WebUtility.HtmlEncode(Body).Replace("\n", "<br>")}</p>");
        if (Rows.Count > 0)
            page.Append($"<table>{string.Concat(Rows.Select(row => $"<tr><td>{WebUtility.HtmlEncode(row.Name)}</td><td>{WebUtility.HtmlEncode(row.Number)}</td></tr>"))}</table>");
        page.Append("</section>\n");
    }
}
