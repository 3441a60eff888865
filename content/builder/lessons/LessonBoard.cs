using Builder.Scenery;

namespace Builder.Lessons;

/// <summary>A battlefield as players see it, with the squares that a lesson speaks of.</summary>
static class LessonBoard
{
    /// <summary>What a letter shows, by the place of its cell.</summary>
    static readonly Dictionary<char, (int Column, int Row)> Cells = new()
    {
        ['.'] = (0, 0), ['m'] = (1, 0), ['x'] = (2, 0), ['o'] = (3, 0), ['v'] = (1, 1), ['g'] = (2, 1), ['+'] = (3, 3),
    };

    /// <summary>The whole field, 480 wide. Squares are written as rows of letters from the far side on; a blank has none.</summary>
    public static void Field(SKCanvas canvas, SKRect box, string place, string squares)
    {
        World.Place(canvas, place, box);
        Squares(canvas, box, squares);
    }

    public static void Squares(SKCanvas canvas, SKRect box, string squares)
    {
        var rows = squares.Split('/');
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Concat(BattleView.Ground(box.Width / 960));
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
                if (Cells.TryGetValue(rows[row][column], out var cell))
                    RangeCells.Paint(canvas, cell.Column, cell.Row, SKRect.Create(column - rows[row].Length / 2f, row - rows.Length / 2f, 1, 1));
        canvas.Restore();
    }

    /// <summary>A part of the field, so near that its squares are large.</summary>
    public static void Near(SKCanvas canvas, SKRect box, string place, string squares, float left, float top, float scale)
    {
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Translate(box.Left - left * scale, box.Top - top * scale);
        canvas.Scale(scale);
        Field(canvas, new(0, 0, 480, 800), place, squares);
        canvas.Restore();
    }
}
