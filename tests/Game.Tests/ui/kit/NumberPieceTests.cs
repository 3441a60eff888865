/*
 * Tests the small pieces that show numbers: the number chooser, remaining times and countdowns,
 * digit rows, level gauges and the log of used items. Most are put on the screen of a GuildStage,
 * which supplies texts, master data and frames. Where time matters, a test sets the server clock
 * through ServerSyncTime or steps frames, so it needn't wait for real seconds. MakeRow and
 * MakeGauge build the pieces, and Read turns a digit row back into text.
 */
using System.Globalization;
using Game.UI;
using Game.UI.Kit;

namespace Tests;

public sealed class NumberPieceTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void A_count_stays_in_its_bounds_and_runs_faster_the_longer_a_button_is_held()
    {
        var chooser = Template.Create<ActPointNumberChanger>("UI/Common/Prefabs/NumberChooser", guild.Screen);
        var told = new List<int>();
        chooser.Setup(2, min: 1, max: 30, told.Add);
        Assert.False(chooser.IsMin);

        guild.Tap("NumMinusButton");
        // The count is already 1, so this tap finds the button disabled and reports nothing.
        guild.Tap("NumMinusButton");
        Assert.Equal((1, false), (chooser.Num, chooser.MinusButton.Interactable));
        guild.Press("NumPlusButton");
        guild.Stage.Step(frames: 60);
        var early = chooser.Num;
        guild.Stage.Step(frames: 60);
        // The count stood at 1 when the press began, so early - 1 is the gain of the first 60
        // frames. If that were 4, the next 60 would have to gain more than 8.
        Assert.True(chooser.Num - early > 2 * (early - 1));
        guild.Stage.Step(frames: 60);
        guild.Release("NumPlusButton");

        Assert.Equal((30, false), (chooser.Num, chooser.PlusButton.Interactable));
        // The 1 comes from the first tap on minus and 2 to 30 from the held plus. So the count
        // moves by one each time, no value is told twice, and Setup doesn't report the initial 2.
        Assert.Equal(Enumerable.Range(1, 30), told);
    }

    [Theory]
    [InlineData("1.01:00:00", "QUEST_EVENT_REMINDER_OVER_DAY")]
    [InlineData("0.23:59:59", "QUEST_EVENT_REMINDER_IN_DAY")]
    [InlineData("0.00:01:00", "QUEST_EVENT_REMINDER_IN_HOUR")]
    [InlineData("0.00:00:59", "QUEST_EVENT_REMINDER_IN_MINUTES")]
    [InlineData("0.00:00:00", "QUEST_EVENT_REMINDER_FINISH")]
    [InlineData("-1.00:00:00", "QUEST_EVENT_REMINDER_FINISH")]
    public void Time_is_told_in_its_largest_unit(string left, string text)
    {
        var span = TimeSpan.Parse(left, CultureInfo.InvariantCulture);
        // The first part above zero is the number in the text: 23:59:59 gives 23, and a day and an
        // hour give 1. When nothing is left or the end has passed, no part is positive and it is
        // 0.
        var value = new[] { span.Days, span.Hours, span.Minutes, span.Seconds }.FirstOrDefault(part => part > 0);
        Assert.Equal(TextManager.GetFormat(Enum.Parse<TextId>(text), value), TimeWords.Event.Write(span));
    }

    [Fact]
    public void A_date_of_the_server_is_shown_with_the_same_minute_at_every_look()
    {
        // The server is three hours behind, and the moment of syncing adds some odd fraction to
        // that difference.
        ServerSyncTime.Instance!.SyncWithTimeStamp(DateTimeOffset.UtcNow.AddHours(-3).ToUnixTimeSeconds());
        var end = new DateTime(2026, 12, 27, 23, 59, 59);

        // The shift must be whole minutes, or 23:59:59 could turn into another minute from one
        // look to the next.
        Assert.Equal(0, (TimeComputer.ConvertJSTtoLocal(end) - end).Ticks % TimeSpan.TicksPerMinute);
    }

    [Fact]
    public void A_countdown_ends_once()
    {
        var ended = 0;
        var text = new SceneNode("time").AddComponent<Text>();
        // The clock is set by hand, so the two seconds pass with the second sync and not by
        // waiting.
        ServerSyncTime.Instance!.SyncWithTimeStamp(1_000_000);
        text.Node.AddComponent<Countdown>().RunTo(ServerSyncTime.Instance.DateTimeNow.AddSeconds(2), whenOver: () => ended++);
        Assert.Equal(0, ended);
        ServerSyncTime.Instance.SyncWithTimeStamp(1_000_002);
        // Several frames run after the end, and the callback must not come again in the later
        // ones.
        guild.Stage.Step(frames: 3);
        Assert.Equal((1, TextManager.Get(TextId.QUEST_EVENT_REMINDER_FINISH)), (ended, text.Value));
    }

    [Theory]
    [InlineData(0, true, "0")]
    [InlineData(0, false, "")]
    [InlineData(1200, false, "1200")]
    [InlineData(9223372036854775807, false, "9223372036854775807")]
    public void Digits_grow_to_the_left_and_leave_when_they_are_not_needed(long value, bool showsZero, string expected)
    {
        var row = MakeRow(showsZero);
        // Five digits are shown first, so that a shorter value has to take the surplus ones away.
        row.Value = 55555;
        row.Value = value;
        Assert.Equal(expected, Read(row));
    }

    [Fact]
    public void New_digits_appear_one_after_the_other()
    {
        var row = MakeRow(showsZero: true);
        row.Value = 95;
        row.SecondsBetween = 0.1f;
        row.Play(1200);
        // Two digits were there and two are new. The 1 stands at once while the 2 is still
        // missing, so this is an unfinished 1200 and not the number 100.
        Assert.Equal("100", Read(row));
        // More than the 0.1 seconds set between two digits.
        guild.Stage.Step(frames: 12);
        Assert.Equal("1200", Read(row));
    }

    [Fact]
    public void A_gauge_passes_every_level_on_its_way_and_rests_full_at_the_highest()
    {
        var curve = Levels.GetExpTbl(LevelsType.UnitExp);
        var gauge = MakeGauge();
        var reached = new List<int>();
        gauge.LevelReached.Add(reached.Add);
        gauge.Show(LevelsType.UnitExp, level: 0, points: 0);
        // Level 0 is raised to 1, the lowest level the gauge knows.
        Assert.Equal(1, gauge.Level);

        // The curve counts from 0, so curve[2] belongs to level 3, and the target lies 5 points
        // above its start.
        gauge.Run(level: 3, curve[2].param2 + 5);
        guild.Stage.Step(frames: 200);
        Assert.Equal([2, 3], reached);
        Assert.False(gauge.IsRunning);
        Assert.Equal(curve[2].param2 + 5, gauge.GetComponent<GuageSlider>()!.GetValue());

        gauge.Run(curve.Count, curve[^1].param2);
        guild.Stage.Step(frames: 10);
        gauge.Skip();
        // Skip jumps to the end and tells only the last level, not those between.
        Assert.Equal([2, 3, curve.Count], reached);
        Assert.Equal(1, gauge.GetComponent<Slider>()!.Value);
    }

    [Fact]
    public void Uses_in_a_row_are_one_entry_and_their_order_stays()
    {
        var log = new UseLog<(int, int)>();
        foreach (var item in new[] { 1101, 1101, 8011, 1101 })
            log.Add((1, item));
        // Only neighbours are joined: the last 1101 comes after 8011 and so gets an entry of its
        // own.
        Assert.Equal([((1, 1101), 2), ((1, 8011), 1), ((1, 1101), 1)], log.Entries);
    }

    /// <summary>
    /// The node is switched on last, because the row needs its digit and its pictures from the
    /// start.
    /// </summary>
    DigitRow MakeRow(bool showsZero)
    {
        var node = new SceneNode("row") { Active = false };
        var digit = new SceneNode("digit");
        digit.SetParent(node, keepWorld: false);
        digit.AddRect().Size = new(20, 30);
        var row = node.AddComponent<DigitRow>();
        (row.Digit, row.ShowsZero) = (digit.AddComponent<Image>(), showsZero);
        // Each picture bears its digit as its name, which is how Read knows what is shown.
        row.Pictures = [.. Enumerable.Range(0, 10).Select(number => new Sprite(new Texture(1, 1)) { Name = $"{number}" })];
        node.Active = true;
        return row;
    }

    /// <summary>
    /// Goes by position from left to right and not by the order of the children, and skips digits
    /// that are switched off.
    /// </summary>
    static string Read(DigitRow row) => string.Concat(row.Node.Children.Where(digit => digit.Active)
        .OrderBy(digit => digit.Rect!.Anchored.X).Select(digit => digit.GetComponent<Image>()!.Sprite!.Name));

    LevelGauge MakeGauge()
    {
        var gauge = Live.Instantiate(Live.Resources.Load<SceneNode>("Kit/gauge"), guild.Screen)!;
        gauge.AddComponent<GuageSlider>();
        return gauge.AddComponent<LevelGauge>();
    }
}
