/*
 * Keeps five shared cloth tones, each built once from a single hex colour; Legends takes Cream and
 * White by bare name.
 */
namespace Builder.Characters;

/// <summary>Colours of cloth that many people wear.</summary>
static class Dyes
{
    public static readonly Tone Cream = Tone.Of("#fbf1dd");
    public static readonly Tone White = Tone.Of("#f7f4f2");
    public static readonly Tone Coral = Tone.Of("#ee6a56");
    public static readonly Tone Night = Tone.Of("#37447a");
    public static readonly Tone Coal = Tone.Of("#454a68");
}
