/*
 * Opens windows that ask the player something, lets them come into place, then taps controls by
 * name and checks what comes of it. The outcome is read from a callback, from the saved sorting or
 * from the device's clipboard.
 */
using Game.UI;
using Game.UI.Screens.Items;
using Game.UI.Screens.Units;
using static Game.Data.UnitOrder;

namespace Tests;

public sealed class QuestionWindowTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void Another_tap_on_the_chosen_sorting_turns_it_round_and_the_back_key_takes_it()
    {
        (List<UICharacter>? Units, SortType Type, OrderType Order) chosen = default;
        UnitSortController.Open(null, guild.Units, (units, type, order) => chosen = (units, type, order));
        Wait();

        // The first tap chooses Hp and the second turns its order round, which ends at Asc. The
        // callback's result is read after the back key.
        guild.Tap("Hp");
        guild.Tap("Hp");
        guild.PressBackKey();

        Assert.Equal((SortType.Hp, OrderType.Asc), (chosen.Type, chosen.Order));
        // Rising order puts the smallest hp first. Comparing hp instead of units leaves room for
        // two units with equal values.
        Assert.Equal(guild.Units.Min(unit => unit.StatusDataInEquip.hp), chosen.Units![0].StatusDataInEquip.hp);
        Assert.Equal(((int)SortType.Hp, (int)OrderType.Asc), (CharaSortLocalSaveData.Instance.SortType, CharaSortLocalSaveData.Instance.OrderType));
    }

    [Fact]
    public void What_must_be_ticked_can_only_be_answered_with_no_before()
    {
        var log = new List<string>();
        var window = ItemUsageConfirmationWindow.Create();
        window.SetChecBoxActive(true);
        window.Open("?", ItemUsageConfirmationWindow.ButtonMode.DEFAULT, new([new ItemData(new Item(), null)], [1], okCallback: () => log.Add("yes"), cancelCallback: () => log.Add("no")));
        Wait();

        // Without the tick the button leaves the log empty. After the tick the same button logs
        // "yes", and the back key that follows must not add a "no".
        guild.Tap("OKButton");
        Assert.Empty(log);
        guild.Tap("checkBox");
        guild.Tap("OKButton");
        guild.PressBackKey();

        Assert.Equal(["yes"], log);
        Assert.True(window.IsAccepted);
    }

    /// <summary>
    /// A web address is taken whole, with its query. A mail link is cut down to what stands between
    /// the scheme and the question mark.
    /// </summary>
    [Theory]
    [InlineData("https://guild.example/news?id=3", "https://guild.example/news?id=3")]
    [InlineData("mailto:post@guild.example?subject=%E9%B4%89", "post@guild.example")]
    public void Where_nothing_opens_an_address_the_player_can_take_it_along(string address, string taken)
    {
        guild.Stage.Device.HasBrowser = false;
        Browser.Open(address);
        Wait();

        guild.Tap("YesButton");

        Assert.Equal(taken, guild.Stage.Device.Clipboard);
    }

    /// <summary>Until the window has come into its place.</summary>
    void Wait() => guild.Stage.Step(20);
}
