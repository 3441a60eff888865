using System.Numerics;
using Engine;

namespace Tests;

public sealed class TextTests : IDisposable
{
    readonly UiStage ui = new();

    public void Dispose() => ui.Dispose();

    /// <summary>A text with letters 10 units high: without a font, Chinese ones are 10 wide and Latin ones 5.5.</summary>
    Text Write(string value, float width = 1000, float height = 100)
    {
        var node = new SceneNode("Text");
        node.SetParent(ui.Canvas.Node, keepWorld: false);
        node.AddRect().Size = new Vector2(width, height);
        var text = node.AddComponent<Text>();
        (text.Size, text.Value) = (10, value);
        return text;
    }

    [Theory]
    [InlineData("燈火", 20)]
    [InlineData("<color=#ff0000>燈</color>火", 20)]
    [InlineData("<size=20>燈</size><b>火</b>", 30)]
    [InlineData("<size=20>燈<size=30>火</size>火", 70)]
    [InlineData("燈<colo", 10)] // typed out up to the middle of a tag
    [InlineData("燈<color=#ff", 10)]
    [InlineData("燈</color", 10)]
    [InlineData("</size>燈", 10)]
    [InlineData("1<2", 16.5f)]
    [InlineData("<color=nope>", 66)]
    public void Tags_take_no_room_and_half_ones_draw_nothing(string value, float width) =>
        Assert.Equal(width, Write(value).PreferredWidth, 0.01f);

    [Fact]
    public void Half_a_character_draws_nothing() => Assert.Equal(10, Write("燈🔥"[..2]).PreferredWidth);

    [Theory]
    [InlineData("燈火通明", 25, 2)]
    [InlineData("燈火。通", 20, 3)] // no full stop at a line's start: 燈, 火。, 通
    [InlineData("燈「火通", 20, 3)] // no opening bracket at a line's end
    [InlineData("go home now", 33, 3)]
    [InlineData("lanterns", 22, 2)] // only a word that is longer than the line is cut
    [InlineData("燈\n\n火", 100, 3)]
    public void Lines_break_where_readers_expect_it(string value, float width, int lines) =>
        Assert.Equal(lines * 14.5f, Write(value, width).PreferredHeight, 0.01f);

    [Theory]
    [InlineData(false, 1, 15)] // four letters side by side
    [InlineData(true, 2, 17)] // two lines of two
    public void Best_fit_takes_the_largest_size_that_has_room(bool wrap, int lines, float size)
    {
        var text = Write("燈火通明", width: 62, height: 50);

        (text.Wrap, text.BestFit, text.MinSize, text.MaxSize) = (wrap, true, 8, 30);

        Assert.Equal(lines * size * 1.45f, text.PreferredHeight, 0.01f);
    }
}
