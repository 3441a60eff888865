namespace Engine;

/// <summary>The game's letters in their weights, and the pictures of those in use.</summary>
public sealed class FontSet
{
    readonly Resources resources;
    readonly FontFace?[] faces = new FontFace?[Enum.GetValues<FontWeight>().Length];
    readonly bool[] wereAsked = new bool[Enum.GetValues<FontWeight>().Length];

    internal FontSet(Resources resources)
    {
        this.resources = resources;
        Setter = new TextSetter(this);
        Writer = new LetterWriter(this);
    }

    internal GlyphAtlas Atlas { get; } = new();

    internal TextSetter Setter { get; }

    internal LetterWriter Writer { get; }

    /// <summary>The font file of a weight, "Font/Bold" and the like; none where the game brings none, as in small tests.</summary>
    public FontFace? this[FontWeight weight]
    {
        get
        {
            if (!wereAsked[(int)weight])
            {
                wereAsked[(int)weight] = true;
                faces[(int)weight] = resources.Load<FontFace>(PathOf(weight));
            }
            return faces[(int)weight];
        }
    }

    static string PathOf(FontWeight weight) => $"Font/{weight}";

    /// <summary>Reads all weights beside the game, so that no frame does when the first text of a weight is seen.</summary>
    public void LoadAhead()
    {
        foreach (var weight in Enum.GetValues<FontWeight>())
            resources.Request<FontFace>(PathOf(weight)).Then(read => (faces[(int)weight], wereAsked[(int)weight]) = (read.Result, true));
    }

    /// <summary>A letter's place in its font and its width in em. Without a font letters are as wide as they mostly are.</summary>
    internal FontFace.Letter Measure(int character, FontWeight weight) =>
        this[weight] is { } face ? face[character] : new FontFace.Letter(0, character < 0x2E80 ? 0.55f : 1);
}
