/*
 * Plays a piece once through an orchestra of sampled instruments, packs it as Ogg and writes the
 * same bytes under each number.
 */
using MeltySynth;

namespace Builder.Sound;

/// <summary>One piece of music under all its numbers.</summary>
sealed class MusicFile(string piece, int[] numbers) : Step
{
    static SoundFont? instruments;

    public override IReadOnlyList<string> Outputs => [.. numbers.Select(number => $"builtin/Sound/Bgm/bgm_{number:000000}.ogg")];

    public override IReadOnlyList<string> Sources => [.. Score.FilesOf(piece), "builder/sound/music", "builder/sound/audio"];

    public override void Make(Folders folders)
    {
        // Steps share one bank; if two threads arrive together, both may load it, but only one is
        // kept.
        var bank = LazyInitializer.EnsureInitialized(ref instruments, () => new SoundFont(folders.Package("@coderline/alphatab/dist/soundfont/sonivox.sf2")));
        var file = Ogg.Pack(folders, [new Orchestra(bank).Record(Score.Load(folders, piece))])[0];
        foreach (var output in Outputs)
            File.WriteAllBytes(folders.Output(output), file);
    }
}
