/*
 * Builds the outline of a word from hand-made letters, as one path that the caller can fill or
 * stroke. Word looks up each letter in Table, has Outline parse its strokes, unites them, and
 * appends the result at its place on the line. A letter that isn't in the table, lower case
 * included, makes the lookup throw.
 */
namespace Builder.Interface;

/// <summary>The game's own capital letters, 100 units high: broad stems with blade-like ends, a lantern-shaped O.</summary>
public static class LogoLetters
{
    /// <summary>
    /// A foot and a head 38 wide with a waist of 24, from 7 to 31; letters that start with it add
    /// their other strokes to its right side.
    /// </summary>
    const string Stem = "M0 0H38Q31 9 31 25V75Q31 91 38 100H0Q7 91 7 75V25Q7 9 0 0Z";

    /// <summary>Each letter: its width and the strokes that are joined to one outline.</summary>
    static readonly Dictionary<char, (float Width, string[] Strokes)> Table = new()
    {
        ['K'] = (100, [Stem, "M26 56L62 12Q67 4 60 0H98Q86 3 78 13L44 55Z", "M34 50L54 36L86 82Q96 96 112 104Q90 108 74 97Q68 93 64 88Z"]),
        ['O'] = (98, ["M49 -6Q98 6 98 50Q98 94 49 106Q0 94 0 50Q0 6 49 -6ZM49 17Q27 26 27 50Q27 74 49 83Q71 74 71 50Q71 26 49 17Z"]),
        ['R'] = (92, [Stem, "M16 0H50Q86 2 86 30Q86 56 52 60H26V47H44Q60 45 60 30Q60 15 44 13H16Z", "M40 54L62 50L80 82Q88 96 102 104Q82 107 68 96Q63 92 60 86Z"]),
        ['V'] = (94, ["M0 0H40Q33 4 36 14L56 68L48 106Q43 102 41 96L11 15Q8 4 0 0Z", "M48 106L52 66L70 15Q73 4 64 0H96Q87 4 83 15L57 92Q53 104 48 106Z"]),
        ['I'] = (38, [Stem]),
        ['D'] = (92, [Stem, "M16 0H44Q94 5 94 50Q94 95 44 100H16V87H42Q68 82 68 50Q68 18 42 13H16Z"]),
        ['T'] = (84, ["M0 -4Q5 2 14 0H70Q79 2 84 -4L82 30Q77 16 62 15H22Q7 16 2 30Z", "M30 6H54V75Q54 91 62 100H22Q30 91 30 75Z"]),
        ['A'] = (96, ["M-4 100Q8 95 12 85L42 4Q46 -6 54 -6L56 16L28 85Q25 96 33 100Z", "M42 4Q46 -6 54 -6L90 85Q94 96 102 100H62Q69 96 66 86L40 20Z", "M22 62H72L76 74H18Z"]),
        ['C'] = (86, ["M82 4L84 36Q74 14 56 14Q27 17 27 50Q27 83 56 87Q76 86 88 66L83 95Q70 106 49 106Q0 98 0 50Q0 2 49 -6Q68 -6 82 4Z"]),
        ['E'] = (82, [Stem, "M16 0H66Q74 2 80 -4L78 29Q72 16 56 16H16Z", "M20 42H50Q58 42 62 35V66Q58 59 50 59H20Z", "M16 84H58Q73 84 80 70L82 104Q76 98 66 100H16Z"]),
        ['G'] = (94, ["M82 4L84 36Q74 14 56 14Q27 17 27 50Q27 83 54 87Q62 87 62 80V66Q62 58 54 56H98Q90 58 90 66V92Q74 106 49 106Q0 98 0 50Q0 2 49 -6Q68 -6 82 4Z"]),
        ['L'] = (78, [Stem, "M16 84H54Q69 84 76 68L78 104Q72 98 62 100H16Z"]),
        ['N'] = (96, ["M0 0H26L24 18V76Q24 92 32 100H0Q7 91 7 76V16Q7 6 0 0Z", "M0 0H32L90 78V106Q84 104 78 96L10 14Q6 6 0 0Z", "M62 0H98Q90 9 90 25V106L72 84V25Q72 9 62 0Z"]),
        [' '] = (26, []),
        ['S'] = (74, ["M66 2L66 32Q56 12 39 12Q27 12 27 22Q27 31 43 38Q76 51 76 75Q76 106 37 106Q16 106 3 98L2 66Q14 89 35 89Q49 89 49 79Q49 69 31 61Q0 48 0 25Q0 -6 37 -6Q54 -6 66 2Z"]),
    };

    /// <summary>A word around a middle at a height, with room between the letters in units of the letters.</summary>
    public static SKPath Word(string word, SKPoint middle, float height, float room)
    {
        // Room counts only between letters: "KO" with a room of 10 is 100 + 98 + 10 = 208 units
        // wide.
        var width = word.Sum(letter => Table[letter].Width) + room * (word.Length - 1);
        var scale = height / 100;
        using var path = new SKPathBuilder();
        // The pen moves in letter units and starts half the width to the left, so the word is
        // centred; the scale is applied only when a letter is placed.
        var x = -width / 2;
        foreach (var letter in word)
        {
            var (advance, strokes) = Table[letter];
            // The space has no strokes, and Aggregate throws on an empty sequence; it only moves
            // the pen on.
            if (strokes.Length > 0)
            {
                // Strokes overlap where they join. Without the union, the even-odd rule would turn
                // those overlaps into holes.
                var whole = strokes.Select(Outline).Aggregate((one, other) => one.Op(other, SKPathOp.Union));
                // Letters are appended, not united, so a room that makes two of them overlap would
                // cut holes there. Some strokes pass 0 and 100, as those of the O do, and reach a
                // little beyond the height.
                path.AddPath(whole, SKMatrix.CreateScaleTranslation(scale, scale, middle.X + x * scale, middle.Y - height / 2), SKPathAddMode.Append);
            }
            x += advance + room;
        }
        path.FillType = SKPathFillType.EvenOdd;
        return path.Detach();
    }

    /// <summary>
    /// Even-odd has to be set before the union, so that the inner contour of the O counts as an
    /// opening whichever way it is drawn.
    /// </summary>
    static SKPath Outline(string stroke)
    {
        var path = Shapes.Path(stroke);
        path.FillType = SKPathFillType.EvenOdd;
        return path;
    }
}
