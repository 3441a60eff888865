/*
 * Leads a player through the steps of the tutorial with tutoj calls and checks what is left of
 * them in the party, the cards, the deck and the missions. MoveTo asks for a step and returns the
 * one the server settles on, Draw returns the units of one draw, and both read their answer
 * through Of. The tests about draws go to step 6 before they draw. Each test has a server of its
 * own.
 */
using System.Text.Json.Nodes;
using Server;

namespace Tests;

/// <summary>A new player's first day, as the server sees it.</summary>
public class FirstDayTests
{
    [Fact]
    public void Whoever_answered_to_the_last_draw_stays_and_fights_beside_the_guide()
    {
        using var server = new TestServer(NewPlayer.New).Enter();
        MoveTo(server, 6);

        var first = Draw(server);
        var last = Draw(server);

        Assert.Equal(4, last.Length);
        // The second draw replaces the first: none of the first four may turn up again, and party
        // and cards consist of 1001011 followed by the last four, in that order.
        Assert.Empty(first.Intersect(last));
        Assert.Equal(["1001011", .. last], server.Ask("tutoj/party")["extra"]!["party"]!.AsArray().Select(id => (string)id!));
        var cards = server.Ask("mycardj/index")["replace"]![0]!["t_member_cards"]!.AsArray();
        Assert.Equal(["1001011", .. last], cards.Select(card => card!["m_card_id"]!.ToString()));
        var deck = server.Ask("deckj/index")["replace"]![0]!["t_member_decks"]![0]!["t_member_card_id"]!.AsArray();
        // The deck names cards by the player's own card number, "id", not by the m_card_id
        // compared above.
        Assert.Equal(cards.Select(card => (int)card!["id"]!), deck.Select(id => (int)id!));
    }

    [Fact]
    public void The_first_lanterns_count_for_the_missions_and_once_however_often_they_are_lit()
    {
        using var server = new TestServer(NewPlayer.New).Enter();
        MoveTo(server, 6);

        Draw(server);
        Draw(server);

        // Two draws of four units would make eight; the count stays at 4 because the repeated draw
        // isn't counted again.
        var missions = server.Ask("missionj/index")["replace"]![0]!["t_member_mission_totals"]!.AsArray();
        Assert.Equal(4, (int)missions.Single(mission => (int)mission!["mission_type"]! == 104)!["cnt"]!);
    }

    [Theory]
    [InlineData(NewPlayer.New, 3, 4, 4)]
    [InlineData(NewPlayer.New, 8, 10, 9)]       // the film comes before the end
    [InlineData(NewPlayer.New, 9, 10, 10)]
    [InlineData(NewPlayer.Ready, 1, 2, 99)]
    public void The_server_says_which_step_follows(NewPlayer player, int step, int wanted, int expected)
    {
        using var server = new TestServer(player).Enter();
        // Sets the starting point; the answer that counts is that of the second move. From step 8
        // a wish for 10 leads to 9, and from 9 the same wish is granted.
        MoveTo(server, step);

        Assert.Equal(expected, MoveTo(server, wanted));
    }

    /// <summary>
    /// The state returned can differ from the step asked for.
    /// </summary>
    static int MoveTo(TestServer server, int step) => (int)Of(server.Ask($"tutoj/update/{step}"))["state"]!;

    /// <summary>
    /// The units arrive as one text with commas between them.
    /// </summary>
    static string[] Draw(TestServer server) => ((string)Of(server.Ask("tutoj/gacha"))["unit_id"]!).Split(',');

    static JsonNode Of(JsonObject answer) => answer["replace"]![0]!["t_pre_member"]![0]!;
}
