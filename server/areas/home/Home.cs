namespace Server.Areas;

/// <summary>What the guild hall shows: badges, news, banners and what is open.</summary>
static class Home
{
    const int EveningsNamed = 8;
    const string Always = "2020-01-01 00:00:00";
    const string Forever = "2099-12-31 23:59:59";

    public static void Preload(Call call)
    {
        WriteCommon(call);
        call.Answer.Send(call.Player.AutoSale, call.Player.WorldBossDecks);
        Unseen.Write(call);
    }

    public static void Notice(Call call)
    {
        LoginBonus.Give(call);
        Friends.TakeThanks(call);
        WriteCommon(call);
        call.Answer.Extra["home_info"] = WriteNews(call);
        call.Answer.Extra["home_story"] = HomeStories.List(call);
    }

    /// <summary>Every evening the lanterns are lit. The client asks once: it is told of all evenings of the week.</summary>
    public static void SendThemes(Call call) => call.Answer.Replace["m_home_backgrounds"] =
        new JsonArray([.. Enumerable.Range(-1, EveningsNamed).Select(day => Evening(call.Clock.Now.Date.AddDays(day)))]);

    static JsonObject Evening(DateTime day) => new()
    {
        ["id"] = day.Year * 10000 + day.Month * 100 + day.Day,
        ["name"] = "evening",
        ["bgm_id"] = 0,
        ["date_from"] = ServerClock.Write(day.AddHours(18)),
        ["date_to"] = ServerClock.Write(day.AddHours(30).AddSeconds(-1)),
    };

    /// <summary>The numbers on the badges. Every answer to a deed brings them, so that none is wrong until the next visit.</summary>
    public static JsonObject CountNews(Call call)
    {
        // A boss that has gone leaves a present, which counts.
        var attacks = WorldBosses.Standing(call).left_attack_num;
        return new JsonObject
        {
            ["info_cnt"] = NoticeBoard.CountUnread(call.Master, call.Player),
            ["present_cnt"] = Presents.Count(call),
            ["mission_cnt"] = Missions.CountDone(call),
            ["mission_open"] = 1,
            ["exploration_base"] = call.Player.Explorations.Only is { starting: 1 } exploration ? exploration.base_date_time : "",
            ["boss_atk_num"] = attacks,
            ["follow_like"] = Friends.CanLike(call) ? 1 : 0,
            ["free_gacha"] = Lotteries.HasFreeDraw(call) ? 1 : 0,
        };
    }

    static void WriteCommon(Call call)
    {
        call.Answer.Replace["t_member_notice"] = CountNews(call);
        call.Answer.Replace["m_banners"] = call.Master.Banners.Rows;
        Passports.Write(call);
        call.Answer.Send(call.Player.Activations);

        var extra = call.Answer.Extra;
        extra["arena_open"] = ArenaSeasons.SignOnButton(call);
        extra["arena_result"] = ArenaSeasons.HasNews(call) ? 1 : 0;
        extra["arena_msg"] = ArenaSeasons.TellEnd(call);
        extra["close_rebirth"] = 0;
        extra["close_soul_eq"] = 0;
        extra["close_soul_eq_enh_item"] = 0;
        // While the boss is away, its page tells when the next one comes, and what the last one was worth.
        extra["worldboss_in_session"] = 1;
        // And whoever stood against it is free to leave the guild.
        extra["m_world_boss_id"] = WorldBossCalendar.IsThere(call) ? WorldBosses.Boss(call).m_world_boss_id : "";
    }

    // The first notice is the headline.
    static JsonNode? WriteNews(Call call) => call.Master.Notices.Rows.FirstOrDefault() is { } headline
        ? new JsonObject { ["title"] = (string)headline["title"]!, ["message"] = (string)headline["body"]!, ["date_from"] = Always, ["date_to"] = Forever }
        : null;
}
