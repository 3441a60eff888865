/*
 * Feeds hand-written answers to single endpoints and checks their side effects on the client's
 * tables: what is removed, kept, merged or ignored. Each test may register some records, then
 * passes a fetch and a body to RecordedServer.Ask, and reads the result through Mine or through
 * another member's DatabaseUser. The answer has been handled when Ask returns, so the assertions
 * follow directly. Bodies hold "replace" for records that arrive, "delete" for those that go and
 * "extra" for the rest.
 */
using Game.Net.Api.App;

namespace Game.Net.Api;

/// <summary>What answers do beside storing their records.</summary>
public sealed class AnswerTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so each gets its own server and
    /// disposes it afterwards.
    /// </summary>
    readonly RecordedServer server = new();

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public void Dispose() => server.Dispose();

    [Fact]
    public void Events_that_are_over_are_forgotten_with_their_stages()
    {
        server.Ask(() => Questj.Sp.Request.Fetch(new()), """{"replace":[{"m_events":[{"id":1},{"id":2}],"t_member_event_stages":[{"id":5}]}]}""");
        // Event 1 is left out and the stage list is empty. Both lists stand for the whole, so what
        // they do not name has to go; merging would keep event 1 and stage 5.
        server.Ask(() => Questj.Sp.Request.Fetch(new()), """{"replace":[{"m_events":[{"id":2}],"t_member_event_stages":[]}]}""");

        Assert.Equal(["2"], Mine.GetAll<Event>().Keys);
        Assert.Empty(Mine.GetAll<MemberEventStage>());
    }

    [Fact]
    public void A_sold_unit_goes_and_a_sold_out_banner_too()
    {
        Mine.Register(new MemberCard { id = 5 });
        Mine.Register(new MemberCardRebirth { id = 5 });

        // The answer names only the card, yet its rebirth record under the same id has to go with
        // it.
        server.Ask(() => MyCardj.ChangeEq.Request.Fetch(new(), "5", 1), """{"delete":[{"t_member_cards":[5]}]}""");
        // Banner 12 arrives and is deleted in one answer. Deletions must therefore be applied
        // after replacements, or the banner would stay. Here the entry is an object with an id,
        // above it was a bare number.
        server.Ask(() => Shopj.Exchange.Request.Fetch(new(), 1), """{"replace":[{"m_banners":[{"id":12}]}],"delete":[{"m_banners":[{"id":12}]}]}""");

        Assert.Empty(Mine.GetAll<MemberCard>());
        Assert.Empty(Mine.GetAll<MemberCardRebirth>());
        Assert.Empty(Mine.GetAll<MemberBannerHome>());
    }

    [Fact]
    public void Equipment_is_new_until_it_is_sold()
    {
        // The test keeps this reference and reads it at the end, so the answers must change the
        // registered object itself.
        var news = new EquipNewIdData();
        Mine.Register(news);

        server.Ask(() => Battlej.Result.Request.Fetch(new(), new()), """{"replace":[{"t_member_eqs":[{"id":"5"},{"id":"6"}]}]}""");
        // Selling 5 takes it from the equipment and from the list of new ids, which leaves 6 in
        // both.
        server.Ask(() => Eqj.Sell.Request.Fetch(new(), ["5"], []), """{"delete":[{"t_member_eqs":["5"]}]}""");

        Assert.Equal(["6"], news.NewEquipIdList);
        Assert.Equal(["6"], Mine.GetAll<MemberEquip>().Keys);
    }

    [Fact]
    public void A_file_that_another_program_holds_costs_only_what_is_in_it()
    {
        Mine.Register(new EquipNewIdData());
        // A directory at the file's path makes every attempt to write the file fail. The equipment
        // and the stage of the same answer must be stored all the same.
        Directory.CreateDirectory(MasterDataFile.GetFilePath(MasterDataFile.EXTRA_EQUIP_NEW_IDS));

        server.Ask(() => Battlej.Result.Request.Fetch(new(), new()), """{"replace":[{"t_member_eqs":[{"id":"5"}],"t_member_stage":{"id":"1"}}]}""");

        Assert.Equal(["5"], Mine.GetAll<MemberEquip>().Keys);
        Assert.Equal(["1"], Mine.GetAll<MemberStage>().Keys);
    }

    [Fact]
    public void A_world_boss_keeps_its_equipment_apart_from_all_decks()
    {
        // Two sets, for decks 3 and 4. The same text goes to two endpoints that treat it
        // differently.
        const string Sets = """{"replace":[{"t_member_deck_worldboss_eqs":[{"id":1,"t_member_deck_id":3},{"id":2,"t_member_deck_id":4}]}]}""";

        server.Ask(() => Eqj.Sell.Request.Fetch(new(), [], []), Sets);
        // Sell keeps a single set under -1, a key that neither deck in the answer has.
        Assert.Equal(["-1"], Mine.GetAll<MemberDeckEquip>().Keys);

        server.Ask(() => Worldbossj.SetEqs.Request.Fetch(new()), Sets);
        // SetEqs also stores the second set under its own deck, 4. Key 3 turns up in neither case,
        // as the first set is the one kept under -1.
        Assert.Equal(["-1", "4"], Mine.GetAll<MemberDeckEquip>().Keys);
    }

    [Fact]
    public void Passes_that_the_player_lacks_leave_those_they_have()
    {
        Mine.Register(new MemberPassport { days = 3 });

        // The border lies between -1 and 0: -1 stores nothing, so the 3 days known before remain,
        // while 0 is a value like any other and is stored.
        server.Ask(() => Homej.PreLoad.Request.Fetch(new()),
            """{"replace":[{"t_member_passport":{"days":-1},"t_member_passport_2":{"days":0}}]}""");

        Assert.Equal(3, Mine.GetOrNull<MemberPassport>(MemberPassport.DataKey)!.days);
        Assert.Equal(0, Mine.GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey)!.days);
    }

    [Fact]
    public void The_home_screen_shows_only_what_its_last_answer_says()
    {
        server.Ask(() => Homej.Notice.Request.Fetch(new()),
            """
            {"replace":[{"rookie_bonus":[{"btn_message":"b"}]}],
            "extra":{"home_info":{"title":"a"},"arena_open":3,"worldboss_in_session":1,"m_world_boss_id":"4","close_soul_eq":1}}
            """);
        Assert.Equal((3, true, true, true, true), State());

        // Whatever is left out falls back: arena_open to 0, the soul seal to false, and the home
        // info is removed. The empty bonus list removes the bonus, and 2 does not count as a world
        // boss in session.
        server.Ask(() => Homej.Notice.Request.Fetch(new()), """{"replace":[{"rookie_bonus":[]}],"extra":{"worldboss_in_session":2}}""");
        Assert.Equal((0, false, false, false, false), State());

        // The first two records must exist after each answer, even one that does not mention them;
        // without them this throws.
        static (int Arena, bool WorldBoss, bool SoulSealed, bool HasInfo, bool IsBeginner) State() => (
            Mine.GetOrNull<ArenaButtonText>("0")!.arena_open,
            Mine.GetOrNull<WorldBossInSession>("0")!.world_boss_in_session,
            SealedData.ShouledSealeSoulEquip(),
            Mine.GetOrNull<HomeInfo>(HomeInfo.Key) != null,
            Mine.GetOrNull<RookieBonus>(RookieBonus.KEY) != null);
    }

    /// <summary>
    /// An empty gacha_bonus is enough, but without the key the draw counts as incomplete and is not
    /// kept.
    /// </summary>
    [Theory]
    [InlineData("""{"gacha_results":[{"m_card_id":1}],"gacha_bonus":[]}""", true)]
    [InlineData("""{"gacha_results":[{"m_card_id":1}]}""", false)]
    public void Only_a_whole_draw_is_shown_again(string drawn, bool isKept)
    {
        server.Ask(() => Homej.PreLoad.Request.Fetch(new()), $$$"""{"extra":{"gacha_reconfirm":{{{drawn}}}}}""");

        Assert.Equal(isKept, Mine.GetOrNull<GachaReconfirm>("0") != null);
    }

    [Fact]
    public void Likes_and_relations_change_only_in_friends_that_are_known()
    {
        // Registered under the friend's id, not the player's. The assertions read this same
        // object, so it has to be updated in place.
        var friend = new MemberFriend { relation = 1, t_members = new() { id = "9", name = "渡鴉" } };
        DatabaseUser.CreateAsMember("9").Register(friend);
        const string News =
            """{"replace":[{"targets":[{"relation":3,"is_done_like":1,"t_members":{"id":9}},{"t_members":{"id":10}}]}],"extra":{"like":{"daily_now":4}}}""";

        server.Ask(() => Friendj.Like.Request.Fetch(new(), "9"), News);
        // Like takes over is_done_like only: relation stays 1 although the answer says 3.
        Assert.Equal((1, 1), (friend.relation, friend.is_done_like));
        server.Ask(() => Friendj.Follow.Request.Fetch(new(), 9), News);

        // Follow takes over the relation. The answer has no name for member 9, and the known one
        // must survive.
        Assert.Equal((3, "渡鴉"), (friend.relation, friend.t_members.name));
        // Member 10 is in the answer too but was never registered as a friend, and must not be
        // created by it.
        Assert.Empty(DatabaseUser.CreateAsMember("10").GetAll<MemberFriend>());
        Assert.Equal(4, Mine.GetOrNull<LikeData>("LikeData")!.daily_now);
    }

    [Fact]
    public void A_shops_sales_end_with_the_answer_that_leaves_them_out()
    {
        server.Ask(() => Shopj.Index.Request.Fetch(new()), """{"extra":{"campaign":{"msg":"a"},"campaign_shoplist":[{"msg":"b"}]}}""");
        Assert.Equal("b", Mine.GetOrNull<ShopCampaignList>(ShopCampaignList.DataKey)!.list[0].message);

        // No campaign_shoplist this time, so the list from the first answer has to go, while the
        // campaign itself is replaced.
        server.Ask(() => Shopj.Index.Request.Fetch(new()), """{"extra":{"campaign":{"msg":"c"}}}""");
        Assert.Equal("c", Mine.GetOrNull<ShopCampaign>(ShopCampaign.DataKey)!.message);
        Assert.Empty(Mine.GetAll<ShopCampaignList>());
    }

    [Fact]
    public void A_lent_unit_stands_in_its_owners_tables()
    {
        const string Battle =
            """{"replace":[{"t_follow_member_card":{"id":5},"t_follow_member_eqs":[{"id":6}],"battle":{"battle_id":3,"follow_member_id":"{0}"}}]}""";
        BattleSetup? setup = null;
        // Replace fills in the owner because string.Format would trip over the braces of the JSON.
        // The callback runs before server.Ask returns, so setup is set afterwards.
        void Ask(string owner) => server.Ask(
            () => Battlej.Ready.Request.Fetch(ResponseHandling<Battlej.Ready.Response>.Create(answer => setup = answer.Setup, _ => { }), new()),
            Battle.Replace("{0}", owner));

        // Owner 0 stands for no lender: the battle is delivered, but no table is filled for a
        // member "0".
        Ask("0");
        Assert.Equal(3, setup!.battle.battle_id);
        Assert.Empty(DatabaseUser.CreateAsMember("0").GetAll<MemberCard>());
        Ask("9");

        Assert.NotNull(DatabaseUser.CreateAsMember("9").GetOrNull<MemberCard>("5"));
        Assert.NotNull(DatabaseUser.CreateAsMember("9").GetOrNull<MemberEquip>("6"));
    }

    /// <summary>
    /// With aces in play, 9 is not among cards 4 and 5, so the first card, 4, takes its place.
    /// Without bonuses the ace is not checked and stays 9.
    /// </summary>
    [Theory]
    [InlineData(5, "[{}]", 5)]      // in the deck
    [InlineData(9, "[{}]", 4)]      // no longer
    [InlineData(9, "[]", 9)]        // an arena without aces
    public void An_ace_that_left_the_deck_is_replaced(int ace, string bonuses, int expected)
    {
        server.Ask(() => Arenaj.Ready.Request.Fetch(new(), "1", 1, 1),
            $$$"""{"replace":[{"t_member_cards":[{"id":4},{"id":5}],"battle":{"stage_id":3,"t_member_ace_card_id":{{{ace}}},"m_ace_bonuses":{{{bonuses}}}}}]}""");

        // The battle is stored under its stage_id, 3.
        Assert.Equal(expected, Mine.GetOrNull<BattleReady>(3)!.t_member_ace_card_id);
    }

    [Fact]
    public void A_battle_log_is_kept_for_the_last_attack_and_for_the_last_question()
    {
        // A log counts as available if it has a config. Both pairs of calls send the full log
        // first and the empty one second, to show which record lets itself be overwritten.
        const string Log = """{"extra":{"battle_log":{"empty_msg":"a","config":{}}}}""";
        const string NoLog = """{"extra":{"battle_log":{"empty_msg":"b"}}}""";

        server.Ask(() => Worldbossj.Practice.Request.Fetch(new(), "1"), Log);
        server.Ask(() => Worldbossj.BattleStart.Request.Fetch(new(), "1", 1), NoLog);
        server.Ask(() => Worldbossj.BattleLog.Request.Fetch(new(), "1"), Log);
        server.Ask(() => Worldbossj.BattleLog.Request.Fetch(new(), "1"), NoLog);

        // The empty log of BattleStart did not replace the one from Practice.
        Assert.True(Mine.GetAll<WorldBossBattleLogInstant>().Values.Single().log.IsAvailable());
        // Here the last answer wins, even if it brings no log.
        Assert.False(Mine.GetAll<WorldBossBattleLogCache>().Values.Single().log.IsAvailable());
    }

    [Fact]
    public void Failures_leave_the_account_as_it_was()
    {
        MemberAccount.Instance.SetResourceVersion("01.00.00");

        // An answer with an error code must not change who the player is, though it names member
        // 8.
        server.Ask(() => Entryj.Entry.Request.Fetch(new()), """{"replace":[{"t_member_id":8}]}""", errorCode: 700001);
        // A successful answer without a version leaves the known one alone.
        server.Ask(() => Versionj.Resouce.Request.Fetch(new()), "{}");

        Assert.Equal((RecordedServer.Me, "01.00.00"), (MemberAccount.Instance.GetMemberId(), MemberAccount.Instance.GetResourceVersion()));
    }

    [Theory]
    [InlineData(403, """{"error":"不對"}""", "不對")]
    [InlineData(401, """{"error":"不對"}""", "不對")]
    [InlineData(403, "", null)]
    public void A_refused_take_over_says_why_if_the_server_does(int status, string body, string? expected)
    {
        (server.Status, server.Body) = (status, body);
        string? reason = null;

        server.Ask(() => TakeOver.Request.Fetch(
            ResponseHandling<TakeOver.Response>.Create(_ => { }, answer => reason = answer.error),
            TakeOver.Purpose.Link, DisplayId.Of("12").ToString(), "secret"));

        Assert.Equal(expected, reason);
    }

    /// <summary>
    /// Only host and path of the base address count: port 9 gives way to the game's port, or the
    /// request would not reach the server. By the usual rules for relative addresses "files/" stays
    /// in the path, while "files" without the slash is replaced by the file's own path.
    /// </summary>
    [Theory]
    [InlineData("", "master/data1.json")]
    [InlineData("http://127.0.0.1", "master/data1.json")]
    [InlineData("http://127.0.0.1/files/", "files/master/data1.json")]
    [InlineData("http://127.0.0.1:9/files", "master/data1.json")]
    public void Files_come_from_the_host_that_is_named_at_the_games_port(string baseUrl, string expected) =>
        Assert.Equal($"GET {expected}", server.Ask(() => FileRequest.Fetch("master/data1.json", _ => { }, baseUrl)));

    [Theory]
    [InlineData("1")]
    [InlineData("123456")]
    public void Players_find_each_other_by_the_number_they_see(string memberId) =>
        Assert.Equal(memberId, DisplayId.ToMemberId(DisplayId.Of(memberId).ToString()));
}
