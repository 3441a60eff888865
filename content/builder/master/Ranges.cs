/*
 * Reads the named shapes that commands hit and numbers the small pictures drawn from them. Read
 * stores shapes relative to the square aimed at; Picture moves such a shape to the command's
 * distance, adds the squares within reach and asks the private overload for an id. The pictures
 * dictionary is shared by all callers, so one Ranges object must serve a whole build.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>The squares that commands reach, and the small pictures of them on the skill screens.</summary>
sealed class Ranges(Tables tables)
{
    /// <summary>
    /// 'O' is in both sets: it is aimed at and hit, while 'o' is aimed at but not hit.
    /// </summary>
    const string AimedAt = "oO";
    const string Hit = "xO";

    /// <summary>The pictures show three squares in every direction.</summary>
    const int Sight = 3;

    readonly Dictionary<string, int> pictures = [];

    /// <summary>
    /// These numbers are written as the type of a picture's square, so the order of the names is
    /// part of the data.
    /// </summary>
    enum Colour { Aim = 1, Reach, Hit, AllAllies, AllEnemies, None }

    public void Read(Node file)
    {
        foreach (var source in file.Items)
        {
            var squares = Drawing.Read(source.Get("squares")).ToList();
            var (_, x, y) = squares.Find(square => AimedAt.Contains(square.Letter));
            // Positions count from the aimed square: with the aim at (2, 1), an x drawn at (3, 1)
            // is stored as (1, 0).
            tables.Add(new CharaCommandRange
            {
                id = source.Get("id").Number,
                m_command_range_id = source.Get("id").Number,
                name = source.Get("name").Text,
                range = [.. squares.Where(square => Hit.Contains(square.Letter))
                    .Select(square => new CharaCommandRange.Position { x = square.X - x, y = square.Y - y })],
            }, source);
        }
    }

    public CharaCommandRange? Find(Node name) => tables.Find<CharaCommandRange>(name, range => range.name);

    /// <summary>What the skill screens draw for a command; the same picture serves all that reach alike.</summary>
    public int Picture(CharaCommandRange range, int distance, bool isForAllies, Node at)
    {
        if (range.m_command_range_id == CharaCommand.ALL_RANGE_ID)
            return Picture([(0, 0, isForAllies ? Colour.AllAllies : Colour.AllEnemies)], at);
        // The owner stands at (0, 0) and aims towards negative x, so with distance 2 the aimed
        // square is drawn at (-2, 0).
        var hit = range.range.Select(square => (square.x - distance, square.y, Colour.Hit));
        // Steps are counted without diagonals: distance 1 gives the centre and its four
        // neighbours.
        var reach = from x in Enumerable.Range(-Sight, 2 * Sight + 1)
                    from y in Enumerable.Range(-Sight, 2 * Sight + 1)
                    where Math.Abs(x) + Math.Abs(y) <= distance
                    select (x, y, Colour.Reach);
        return Picture([(0, 0, Colour.Aim), .. hit, .. reach], at);
    }

    /// <summary>For skills that reach nobody but their owner.</summary>
    public int NoPicture(Node at) => Picture([(0, 0, Colour.None)], at);

    int Picture(IEnumerable<(int X, int Y, Colour Colour)> squares, Node at)
    {
        // The first colour of a square is kept, so the aim covers a hit and a hit covers the
        // reach.
        var drawn = squares.DistinctBy(square => (square.X, square.Y)).ToList();
        var look = string.Join(' ', drawn);
        if (pictures.TryGetValue(look, out var id))
            return id;
        // The count is taken before the new entry goes in, so ids run from 1 without gaps.
        pictures[look] = id = pictures.Count + 1;
        tables.Add(new UISkillRange
        {
            id = id,
            range = [.. drawn.Select(square => new UISkillRange.Position { x = square.X, y = square.Y, type = (int)square.Colour })],
        }, at);
        return id;
    }
}
