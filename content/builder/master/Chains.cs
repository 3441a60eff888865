using Game.Data.Model;

namespace Builder.Master;

/// <summary>Patterns of units that attack together, drawn around their target.</summary>
static class Chains
{
    /// <summary>Who may stand on a square: anybody, or only those who fight from afar.</summary>
    static readonly Dictionary<char, int> Parts = new()
    {
        ['T'] = ChainPositionType.TARGERT,
        ['E'] = ChainPositionType.EXECUTOR,
        ['e'] = ChainPositionType.EXECUTOR + 200,
        ['H'] = ChainPositionType.HELPER,
        ['h'] = ChainPositionType.HELPER + 200,
    };

    public static void Read(Node file, Tables tables)
    {
        foreach (var (index, source) in file.Items.Index())
        {
            var squares = Drawing.Read(source.Get("squares")).Where(square => Parts.ContainsKey(square.Letter)).ToList();
            var (_, x, y) = squares.Find(square => square.Letter == 'T');
            tables.Add(Row.Fill(new Chain
            {
                id = index + 1,
                chain_type = index,
                position = [.. squares.Select(square => new Chain.Position(square.X - x, square.Y - y) { type = Parts[square.Letter] })],
            }, source, "squares"), source);
        }
    }
}
