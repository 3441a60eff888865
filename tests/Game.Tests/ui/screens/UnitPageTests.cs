/*
 * Checks which unit the detail page shows and where it stands among those the arrows leaf through.
 * Most tests prepare one page, built in the constructor, with a unit or with null and read the
 * arrows' count and page; the last opens the window for another player's party instead.
 */
using Game.UI.Screens.Units;

namespace Tests;

public sealed class UnitPageTests : IDisposable
{
    readonly GuildStage guild = new();
    readonly UnitDetailCanvas page;

    /// <summary>
    /// Field initializers run before the constructor, so guild.Screen exists here.
    /// </summary>
    public UnitPageTests() => page = Template.Create<UnitDetailCanvas>("UI/Unit/Prefabs/UnitDetailCanvas", guild.Screen);

    public void Dispose() => guild.Dispose();

    [Fact]
    public void Whoever_was_seen_last_is_there_when_the_player_comes_back()
    {
        page.Prepare(guild.Units[0]);
        page.Arrows.Turn(1);
        // Null asks for whoever was seen last. That is unit 1 after the turn, not unit 0 with whom
        // the page was opened.
        page.Prepare(null);

        Assert.Equal((1, guild.Units[1].StatusData.fullName), (page.Arrows.Page, page.unitStatus.chara_name_text.Value));
    }

    /// <summary>The last list may have been one of those who can carry a sword.</summary>
    [Fact]
    public void Somebody_who_was_not_in_the_last_list_stands_among_all()
    {
        guild.Home.SetOrderOfUnitIdList([guild.Units[0], guild.Units[1]]);

        // Unit 2 isn't in the list of two, so the arrows must go over all units, where its index
        // is 2.
        page.Prepare(guild.Units[2]);

        Assert.Equal((guild.Units.Count, 2), (page.Arrows.Count, page.Arrows.Page));
    }

    /// <summary>Each element has its own.</summary>
    [Fact]
    public void The_ground_behind_a_unit_is_never_missing_while_the_next_one_is_loaded()
    {
        // One unit for each ground is enough. The sprite is checked right after Prepare, with no
        // frame stepped in between, so loading can't leave a gap.
        foreach (var unit in guild.Units.DistinctBy(unit => unit.GroundPath))
        {
            page.Prepare(unit);
            Assert.NotNull(page.Ground!.Image.Sprite);
        }
    }

    /// <summary>The next one is not the party's second.</summary>
    [Fact]
    public void Somebody_elses_party_is_leafed_through_from_whoever_was_tapped()
    {
        var leader = new MemberFriend();
        var party = guild.Units.ConvertAll(unit => new SupportData(leader, unit));

        var window = UnitDetailWindow.Open(party[2], party);

        Assert.Equal((guild.Units.Count, 2), (window.Arrows.Count, window.Arrows.Page));
    }
}
