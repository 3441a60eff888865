/*
 * Tries the equipment page on a stock of a hundred weapons that the constructor registers before
 * the page is made. The tests scroll, tap and open the page again, then compare the chosen piece
 * and the scroll position with what they were. They cover the memory of each tab, turning to a
 * piece that is asked for, the filters and the warning before a sale.
 */
using Game.UI.Screens.Equipment;

namespace Tests;

public sealed class EquipmentListTests : IDisposable
{
    readonly GuildStage guild = new();
    readonly EquipBasePage page;

    public EquipmentListTests()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        var weapon = mine.GetAll<Equipment>().Values.First(piece => piece.eq_category == 1);
        // Ids run from 1000 to 1099. The even ones are unlocked and the odd ones locked, so 1000
        // can be sold and 1001 can't.
        mine.Register(Enumerable.Range(1000, 100).Select(id => new MemberEquip { id = id.ToString(), m_eq_id = weapon.id, lock_flg = id % 2 }).ToList());
        mine.Register(new EquipNewIdData { NewEquipIdList = ["1050"] });
        // Home has to take in the registered records before the page is opened, since the page
        // shows what home knows.
        guild.Home.Reload();
        page = Template.Create<EquipBasePage>("UI/Equip/Prefabs/EquipBasePage", guild.Screen);
        Open(null);
    }

    RecyclingList List => page.List.InfiniteScroll;

    public void Dispose() => guild.Dispose();

    /// <summary>
    /// Stands for a visit to the page: null asks for nothing in particular, an EquipToShow for one
    /// piece. The frames let the list settle before anything is read from it.
    /// </summary>
    void Open(object? given)
    {
        page.Prepare(given);
        guild.Stage.Step(frames: 30);
    }

    [Fact]
    public void Every_category_is_where_it_was_left()
    {
        List.ScrollTo(40);
        // A frame has to pass after ScrollTo so that the cells around the new place are filled.
        // CardAt(42) would otherwise find no such cell.
        guild.Stage.Step();
        var (piece, scrolled) = (CardAt(42).EquipData!, List.Scroll.Scrolled);
        CardAt(42).Tapped!(CardAt(42));

        // The second tab starts at the top with a scroll of its own. Going back to the first, and
        // then opening the page anew, must bring back both the choice and the place.
        guild.Tap("Tab2");
        Assert.Equal(0, List.Scroll.Scrolled);
        guild.Tap("Tab1");
        Assert.Equal((piece, scrolled), (page.Status.GetEquipData(), List.Scroll.Scrolled));

        Open(null);
        Assert.Equal((piece, scrolled), (page.Status.GetEquipData(), List.Scroll.Scrolled));
    }

    [Fact]
    public void A_piece_that_is_asked_for_is_turned_to_and_is_new_no_more()
    {
        var piece = guild.Home.Equip.SelectById("1050")!;
        Assert.True(piece.IsNew);

        Open(new EquipToShow(piece));

        Assert.Equal((piece, false), (page.Status.GetEquipData(), piece.IsNew));
        Assert.Contains(List.Shown, shown => shown.Cell.GetComponent<EquipListItem>()!.EquipData == piece);
        // Being seen is also written to the user's data, so the piece isn't new again after a
        // reload.
        Assert.Empty(DatabaseUser.CreateAsMyAccount().GetOrNull<EquipNewIdData>("0")!.NewEquipIdList);
    }

    /// <summary>Somebody has got it, and the list shows what nobody wears.</summary>
    [Fact]
    public void The_list_stays_where_it_was_if_it_leaves_out_what_is_asked_for()
    {
        // Two taps lead to the filter that leaves out worn pieces.
        guild.Tap("EquipNarrowingButton");
        guild.Tap("EquipNarrowingButton");
        List.ScrollTo(40);
        guild.Stage.Step();
        var (piece, next, scrolled) = (CardAt(42).EquipData!, CardAt(43).EquipData!, List.Scroll.Scrolled);
        CardAt(42).Tapped!(CardAt(42));

        // Now that it is worn, the piece drops out of the filtered list and its neighbour moves up
        // from 43 to 42. That neighbour becomes the choice and the scroll stays. Ids are compared
        // because the pieces were taken before the reload.
        piece.memberEquip!.t_member_card_id = guild.Units[0].MemberId.ToString();
        guild.Home.Reload();
        Open(new EquipToShow(guild.Home.Equip.SelectById(piece.MemberId)!));

        Assert.Equal((next.MemberId, scrolled), (page.Status.GetEquipData()!.MemberId, List.Scroll.Scrolled));
    }

    [Fact]
    public void What_is_locked_or_worn_is_not_for_sale()
    {
        guild.Tap("SaleShiftButton");
        guild.Tap("EquipNarrowingButton");

        Assert.All(List.Shown, shown => Assert.Equal((Equip.Unlocked, false), (CardAt(shown.Index).EquipData!.LockStatus, CardAt(shown.Index).EquipData!.IsEquipped)));
        // The number on the tab must count what the filter has left, not the whole stock.
        Assert.Equal(List.Count.ToString(), page.List.Tabs[0].CountText.Value);
    }

    [Theory]
    [InlineData(3, "")]
    [InlineData(4, "※包含1件★4以上的裝備。")]     // nothing is rarer
    public void Whoever_sells_something_dear_is_warned(int rarity, string expected)
    {
        var piece = Equip.Create(new Equipment { id = "1", eq_category = 1 }, new MemberEquip { id = "7", rare = rarity });

        Assert.Equal(expected, EquipSaleConfirmationWindow.Open([piece], mana: 0).WarningMessage.Value);
    }

    /// <summary>
    /// Searches the cells on show, not the whole list: an index that is scrolled out of view makes
    /// First throw.
    /// </summary>
    EquipListItem CardAt(int index) => List.Shown.First(shown => shown.Index == index).Cell.GetComponent<EquipListItem>()!;
}
