namespace Builder.Master;

static class Counting
{
    /// <summary>Each with its number, from 1 on, as rows and columns of the game's data are counted.</summary>
    public static IEnumerable<(T Item, int Number)> Numbered<T>(this IEnumerable<T> items) =>
        items.Select((item, index) => (item, index + 1));
}
