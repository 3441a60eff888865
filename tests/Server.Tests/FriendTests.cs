/*
 * Tests following, liking, searching and listing other guild masters through the friendj calls,
 * and what they do in return as days pass. Time is moved on with Sleep and SleepTillTomorrow, so a
 * test reads what it needs of today before it sleeps. Targets, Target and Id take the people out
 * of an answer. The ids below stand for people with a known way of answering, and the tests depend
 * on it.
 */
using System.Text.Json.Nodes;
using Server;

namespace Tests;

/// <summary>The other guild masters answer as people do.</summary>
public sealed class FriendTests
{
    /// <summary>
    /// Error codes that Ask is told to expect when a follow, a like or a search is refused.
    /// </summary>
    const int AlreadyFollowed = 700025, FollowsMost = 700024, LikedMost = 700009, Oneself = 700030;

    // Whom a new player isn't followed by: one answers at once, one on the next day, one never.
    const string Prompt = "900017", Slow = "900014", Silent = "900016";

    [Fact]
    public void Some_follow_back_at_once_some_on_the_next_day_and_some_never()
    {
        using var server = new TestServer().Enter();
        // The order here is the order of the expected lists below. A relation of 1 means that only
        // the player follows, 3 that both do.
        string[] people = [Prompt, Slow, Silent];

        int[] today = [.. people.Select(id => (int)Target(server.Ask("friendj/follow", new { t_member_id = id }))["relation"]!)];
        server.SleepTillTomorrow();
        // Looked up by id, so the order of the friend list doesn't matter.
        var tomorrow = Targets(server.Ask("friendj/index")).ToDictionary(Id, friend => (int)friend!["relation"]!);

        Assert.Equal([3, 1, 1], today);
        Assert.Equal([3, 3, 1], people.Select(id => tomorrow[id]));
        // Refused although Slow has followed back by now: what counts is that the player follows
        // already.
        server.Ask("friendj/follow", new { t_member_id = Slow }, AlreadyFollowed);
    }

    [Fact]
    public void Likes_come_back_as_one_present_a_day()
    {
        using var server = new TestServer().Enter();
        // Four likes on one day bring one present of 10, not four presents.
        foreach (var id in new[] { Prompt, Slow, Silent, "900013" })
            server.Ask("friendj/like", new { t_member_id = id });
        var today = Thanks();
        // Another like before the next visit at home doesn't make anybody forget the first.
        server.SleepTillTomorrow();
        server.Ask("friendj/like", new { t_member_id = Slow });

        Assert.Equal([10], today);
        // The like of the second day brings a present of its own: the box holds 10 and 5, not one
        // present of 15.
        Assert.Equal([10, 5], Thanks());

        // Reads the box anew on each call and leaves out presents of other items.
        List<int> Thanks() => [.. server.Ask("presentj/index/0")["replace"]![0]!["t_member_presents"]!.AsArray()
            .Where(present => (int)present!["item_id"]! == 1501).Select(present => (int)present!["item_num"]!)];
    }

    [Fact]
    public void They_get_on_from_week_to_week()
    {
        using var server = new TestServer().Enter();
        var before = Rank();
        server.Sleep(days: 28);

        // 28 days are four weeks, so eight ranks come to two a week for this guild master.
        Assert.Equal(before + 8, Rank());

        int Rank() => (int)Target(server.Ask("friendj/search", new { type = 1, input = "900003" }))["t_members"]!["lv"]!;
    }

    [Fact]
    public void A_player_of_many_years_follows_and_likes_as_many_as_anybody_can()
    {
        using var server = new TestServer(NewPlayer.Master).Enter();

        var like = server.Ask("friendj/like_all")["extra"]!["like"]!;
        var followers = new HashSet<string>();
        int total;
        do
        {
            // The last id received asks for the page after it, and "0" for the first page.
            var page = server.Ask("friendj/followeds", new { t_member_id = followers.LastOrDefault("0"), next_num = 0 });
            total = (int)page["extra"]!["total_num"]!;
            followers.UnionWith(Targets(page).Select(Id));
        }
        while (followers.Count < total && followers.Count % 20 == 0);

        // A hundred likes bring 1000 points, ten for each. They use up the day's likes, which is
        // why the single like further down is refused.
        Assert.Equal((100, 1000), ((int)like["daily_now"]!, (int)like["get_point"]!));
        // The set drops ids that come twice, so equal numbers mean that the pages left nobody out.
        Assert.True(total >= 300 && followers.Count == total, $"{followers.Count} of {total}");
        server.Ask("friendj/follow", new { t_member_id = Prompt }, FollowsMost);
        server.Ask("friendj/like", new { t_member_id = Prompt }, LikedMost);
        var me = (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["id"]!;
        server.Ask("friendj/search", new { type = 1, input = me }, Oneself);
    }

    static JsonArray Targets(JsonNode answer) => answer["replace"]![0]!["targets"]!.AsArray();

    static JsonNode Target(JsonNode answer) => Targets(answer)[0]!;

    /// <summary>
    /// Takes a nullable node because that is what a JsonArray yields, and can so be handed straight
    /// to Select.
    /// </summary>
    static string Id(JsonNode? friend) => (string)friend!["t_members"]!["id"]!;
}
