/*
 * Checks where layouts put their children. Arrange makes a layout of 100 by 100 with equal
 * children, and Middles gives their middles from the upper left corner, so expected values can be
 * added up from padding, cells and gaps. A layout works in a step of the stage or at once through
 * Run.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class LayoutTests : IDisposable
{
    readonly UiStage ui = new();

    public void Dispose() => ui.Dispose();

    /// <summary>A node of 100 x 100 units in the middle of the canvas, with children of 20 x 10.</summary>
    T Arrange<T>(int children) where T : Layout, new()
    {
        var node = ui.Add("Layout", 190, 350, 100, 100);
        for (var i = 0; i < children; i++)
            ui.Add(i.ToString(), 0, 0, 20, 10, node);
        return node.AddComponent<T>();
    }

    /// <summary>Middles of the children, counted from the upper left corner, downwards.</summary>
    static Vector2[] Middles(Layout layout) => [.. layout.Node.Children.Select(child =>
    {
        // Rect is measured from the child's own position, so that position is added to reach the
        // parent's units.
        var middle = child.Transform.LocalPosition + new Vector3((child.Rect!.Min + child.Rect.Max) / 2, 0);
        return new Vector2(middle.X - layout.Node.Rect!.Min.X, layout.Node.Rect.Max.Y - middle.Y);
    })];

    [Fact]
    public void A_grid_fills_as_many_columns_as_fit_and_leaves_its_children_when_switched_off()
    {
        var grid = Arrange<Grid>(children: 3);
        (grid.CellSize, grid.Spacing, grid.Padding, grid.Once) = (new Vector2(40, 20), new Vector2(10, 6), new Vector4(5, 3, 0, 0), true);

        ui.Stage.Step();
        // Two columns fit beside the padding of 5: 40 + 10 + 40 = 90 of 95. The first middle is at
        // 5 + 20 and 3 + 10, the next row 20 + 6 lower, and the height is 3 + 20 + 6 + 20 = 49.
        Vector2[] expected = [new(25, 13), new(75, 13), new(25, 39)];
        Assert.Equal(expected, Middles(grid));
        Assert.Equal(49, grid.PreferredHeight);
        // Counted from the upper left corner, so that lists can move rows by hand.
        Assert.Equal(new Vector2(5, -23), grid.Node.Children[0].Rect!.Anchored);

        // Once switches the grid off after its first run, so the late child moves none of the
        // others.
        Assert.False(grid.Enabled);
        ui.Add("late", 0, 0, 20, 10, grid.Node);
        ui.Stage.Step();
        Assert.Equal(expected, Middles(grid)[..3]);
    }

    [Fact]
    public void Rows_and_columns_stand_where_they_are_aligned()
    {
        var row = Arrange<Row>(children: 2);
        (row.Spacing, row.Align) = (10, Alignment.BottomRight);
        row.Run();
        Assert.Equal([new Vector2(60, 95), new Vector2(90, 95)], Middles(row));

        var column = Arrange<Column>(children: 2);
        (column.Spacing, column.Stretch, column.Share) = (10, true, true);
        // Share divides what the gap leaves, (100 - 10) / 2 = 45 for each child, and Stretch gives
        // the full width.
        column.Run();
        Assert.Equal([new Vector2(50, 22.5f), new Vector2(50, 77.5f)], Middles(column));
        Assert.Equal(new Vector2(100, 45), column.Node.Children[0].Rect!.Size);
    }

    [Fact]
    public void A_column_grows_with_the_texts_in_it()
    {
        var column = Arrange<Column>(children: 1);
        column.Stretch = true;
        column.Node.AddComponent<FitContent>().Height = true;
        var label = new SceneNode("Label");
        label.SetParent(column.Node, keepWorld: false);
        label.AddComponent<FitContent>().Height = true;
        var text = label.AddComponent<Text>();
        (text.Size, text.Value) = (10, "十個字寬的欄裡有十二字");

        // Eleven letters of size 10 need two lines in a width of 100. One step must settle the
        // label's height and then the column's, which depends on it.
        ui.Stage.Step();

        Assert.Equal(2 * 14.5f, label.Rect!.Height);
        Assert.Equal(10 + 2 * 14.5f, column.Node.Rect!.Height);
    }
}
