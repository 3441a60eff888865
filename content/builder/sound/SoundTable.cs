/*
 * Turns the sound table into build steps. Names are checked first, music against its source file
 * and effects against the known ones, and grouped so that one name can serve several numbers. Each
 * piece of music becomes its own step, while all effects share one.
 */
using Builder.Master;

namespace Builder.Sound;

/// <summary>Which sound the game means by which number, as content/sound/sounds.yaml tells it.</summary>
public static class SoundTable
{
    public const string Path = "sound/sounds.yaml";

    public static IEnumerable<Step> All(Folders folders)
    {
        var problems = new Problems();
        var table = Read(folders, problems);
        var music = Names(table.Get("music"), piece => File.Exists(folders.Source(Score.FilesOf(piece)[0])));
        var effects = Names(table.Get("effects"), name => Array.Exists(Effect.All, effect => effect.Name == name));
        // ToLookup runs at once, so both name checks are over by now, and no step is built once a
        // problem is noted.
        problems.ThrowIfAny();
        return [.. music.Select(piece => new MusicFile(piece.Key, [.. piece])), new EffectFiles(effects.SelectMany(numbers => numbers, (numbers, number) => (Name: numbers.Key, Number: number)).Concat(Calls.Numbers).ToLookup(entry => entry.Name, entry => entry.Number))];
    }

    public static Node Read(Folders folders, Problems problems) => Node.Read(folders.Source(Path), "content/" + Path, problems);

    /// <summary>Every name with its numbers.</summary>
    static ILookup<string, int> Names(Node numbers, Predicate<string> exists) => numbers.Entries.ToLookup(
        entry => exists(entry.Value.Text) ? entry.Value.Text : entry.Value.Wrong($"there is no sound \"{entry.Value.Text}\"", ""),
        entry => entry.Key.Number);
}
