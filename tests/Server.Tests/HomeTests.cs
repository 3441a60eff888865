/*
 * Checks what the server tells at home and in the shop: unseen results, daily gifts, passes,
 * scenes, news and packs. A call of homej/notice is the visit that brings the gifts of the day, so
 * several tests make one first, or sleep till tomorrow and make another. Come, NewGifts, DaysLeft
 * and Unread read the parts of such an answer. A purchase answers in the same shape, which lets
 * NewGifts and DaysLeft read it too.
 */
using System.Text;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Server.Master;

namespace Tests;

/// <summary>What a player finds on coming home.</summary>
public sealed class HomeTests
{
    /// <summary>
    /// The "no" of the gift that comes from a pass; number 1 is the gift that comes without one.
    /// </summary>
    const int Pass = 9;

    /// <summary>A draw that was seen, floors below the tower, and a guest.</summary>
    [Fact]
    public void What_was_not_seen_is_told_until_the_game_says_so()
    {
        using var server = new TestServer().Enter();
        // Gives null when nothing is left to tell.
        JsonObject? Unseen() => server.Ask("homej/pre_load")["extra"]!["gacha_reconfirm"]?.AsObject();
        var first = (int)server.Ask("gachaj/lottery", new { id = 1, num = 1 })["result_no"]!;
        server.Ask("explorationj/forward", new { skip_num = 5, deck_no = 1 });
        var guest = server.Ask("presentj/index")["replace"]![0]!["t_member_presents"]!.AsArray().First(present => (int)present!["item_type"]! == ItemType.Invitation)!;
        server.Ask("presentj/receive", new { id = new[] { (int)guest["id"]! } });

        // Confirms the draw alone. The floors and the guest stay unseen and are told together
        // under one result number, which is then confirmed as well.
        server.Ask($"gachaj/result_confirmed/{first}");
        var unseen = Unseen()!;
        server.Ask($"gachaj/result_confirmed/{unseen["result_no"]}");

        Assert.Single(unseen["gacha_results"]!.AsArray());
        // Five floors with one or two things each make 5 to 10.
        Assert.InRange(unseen["things"]!.AsArray().Count, 5, 10);
        Assert.Null(Unseen());
    }

    [Fact]
    public void A_pass_brings_a_gift_at_once_and_one_on_each_day_until_it_ends()
    {
        using var server = new TestServer().Enter();
        // Takes the ordinary gift of today first, so that the pass's own gift is the one new thing
        // after the purchase.
        server.Ask("homej/notice");

        var bought = server.Ask("payment/googleplay", new { product_id = "pass_7", transaction_id = "1" })["replace"]![0]!;

        Assert.Equal(7, DaysLeft(bought));
        Assert.Equal([Pass], NewGifts(bought));
        // A second visit on the same day brings nothing new.
        Assert.Empty(NewGifts(Come(server)));
        // The day of purchase is the first of the seven, so six more follow, with 6 days left on
        // the next day and 1 on the last. On the day after that only gift 1 is new.
        for (var day = 6; day > 0; day--)
        {
            server.SleepTillTomorrow();
            var home = Come(server);
            Assert.Equal(day, DaysLeft(home));
            Assert.Equal([1, Pass], NewGifts(home));
        }
        server.SleepTillTomorrow();
        Assert.Equal([1], NewGifts(Come(server)));
    }

    [Fact]
    public void A_scene_is_told_at_home_until_it_was_seen_and_news_count_until_they_were_read()
    {
        using var server = new TestServer().Enter();
        var member = (int)server.Ask("memberj/index")["replace"]![0]!["t_member_id"]!;
        var first = server.Ask("homej/notice");
        var story = (int)first["extra"]!["home_story"]![0]!;

        server.Ask("homej/end_home_story", new { story_no = story });
        // Fetching the page is what marks the news as read; the path carries the number of the
        // player who reads them.
        server.Download($"info/events/1/1/{member}");

        var second = server.Ask("homej/notice");
        // Other scenes may still be waiting, so only the one that was seen has to be gone.
        Assert.DoesNotContain(story, second["extra"]!["home_story"]!.AsArray().Select(number => (int)number!));
        // Without this, news that were never counted would pass the next check too.
        Assert.True(Unread(first) > 0);
        Assert.Equal(0, Unread(second));
    }

    [Fact]
    public void Each_pass_has_a_page_with_its_own_days()
    {
        using var server = new TestServer().Enter();
        // param2 holds the path of a pack's page and is empty for the second pack, which has none.
        var pages = server.Ask("shopj/index")["replace"]![0]!["m_shop_banners"]!.AsArray().Select(pack => (string)pack!["param2"]!).ToList();

        Assert.Equal(["七日通行證", "", "高級通行證"], pages.Select(page => page == "" ? "" : Titles(server.Download($"{page}/1/1/1")!)));

        // Joins the text of every h2 heading, without its tags, so a page that showed the days of
        // both passes would not match.
        static string Titles(byte[] page) => string.Concat(Regex.Matches(Encoding.UTF8.GetString(page), "(?<=<h2>).*?(?=</h2>)"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_beginners_pack_is_announced_as_long_as_it_is_sold(bool isBought)
    {
        using var server = new TestServer().Enter();
        Assert.NotNull(server.Ask("shopj/index")["extra"]!["campaign"]);

        // The announcement has two ways to end: the pack is bought, or 22 days go by.
        if (isBought)
            server.Ask("payment/googleplay", new { product_id = "beginner_pack", transaction_id = "1" });
        else
            server.Sleep(days: 22);

        Assert.Null(server.Ask("shopj/index")["extra"]!["campaign"]);
    }

    /// <summary>The first seven gifts have one of each kind that is opened on the spot.</summary>
    [Fact]
    public void Gifts_are_taken_out_of_the_box_and_some_of_them_opened()
    {
        using var server = new TestServer().Enter();
        var (visitors, pieces, found) = (0, 0, 0);
        for (var day = 1; day <= 7; day++)
        {
            // Whoever looks at the sheet later on the same day finds no gift stamped that is still to come.
            Assert.Equal(day % 7, (int)Come(server)["login_bonus"]![0]!["next_data"]!["current_day"]!);
            // The visit has just put today's gift in the box, and the newest present has the
            // highest id.
            var id = server.Ask("presentj/index")["replace"]![0]!["t_member_presents"]!.AsArray().Max(present => (int)present!["id"]!);
            var taken = server.Ask("presentj/receive", new { id = new[] { id }, is_all = 0 });
            visitors += taken["extra"]!["ticket_card_gacha_result"]!.AsArray().Count;
            found += taken["extra"]!["t_member_items"]!.AsArray().Count;
            // The table of equipment is missing when no piece came, and that counts as none.
            pieces += taken["replace"]![0]!["t_member_eqs"]?.AsArray().Count ?? 0;
            server.SleepTillTomorrow();
        }

        Assert.Equal((1, 1, 3), (visitors, pieces, found));
    }

    /// <summary>
    /// The visit itself has an effect: the first one on a day hands out the gifts.
    /// </summary>
    static JsonNode Come(TestServer server) => server.Ask("homej/notice")["replace"]![0]!;

    static int DaysLeft(JsonNode home) => (int)home["t_member_passport"]![0]!["days"]!;

    static int Unread(JsonObject answer) => (int)answer["replace"]![0]!["t_member_notice"]!["info_cnt"]!;

    /// <summary>
    /// Gifts received earlier stay in the list with another is_new, so they are filtered out.
    /// </summary>
    static int[] NewGifts(JsonNode home) =>
        [.. home["login_bonus"]!.AsArray().Where(bonus => (int)bonus!["is_new"]! == 1).Select(bonus => (int)bonus!["no"]!)];
}
