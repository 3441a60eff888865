namespace Builder.Master;

/// <summary>Squares drawn with letters, a line a row. Blanks between the letters are for the eye.</summary>
static class Drawing
{
    public static IEnumerable<(char Letter, int X, int Y)> Read(Node source) => source.Text
        .Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .SelectMany((line, y) => line.Where(letter => letter != ' ').Select((letter, x) => (letter, x, y)));
}
