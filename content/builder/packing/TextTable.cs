/*
 * Checks the table of texts against the `TextId` enum and writes it out parted by commas.
 * `Constants` reads through the same `Read`, so a mistake in the table stops both steps.
 */
using Game.Framework;

namespace Builder.Packing;

/// <summary>The game's texts as it reads them: a line for each id, in the order of the ids, parted by commas.</summary>
sealed class TextTable : Step
{
    public const string Source = "texts.tsv";

    public override IReadOnlyList<string> Outputs => ["builtin/Text/localize.csv"];

    public override IReadOnlyList<string> Sources => [Source, "builder/packing", "../game/framework/texts"];

    public override void Make(Folders folders) =>
        File.WriteAllLines(folders.Output(Outputs[0]), Read(folders).Select(row => $"{row.Id},{row.Text}"));

    public static IEnumerable<(string Id, string Text)> Read(Folders folders)
    {
        var rows = File.ReadLines(folders.Source(Source)).Skip(1).Select(line => line.Split('\t')).ToArray();
        var ids = Enum.GetNames<TextId>();
        for (var i = 0; i < Math.Max(rows.Length, ids.Length); i++)
            if (rows.ElementAtOrDefault(i) is not [var number, var name, var text, ..] || number != i.ToString() || name != ids.ElementAtOrDefault(i) || text.Contains(','))
                throw new InvalidDataException($"{Source}, line {i + 2}: must be text {i}, {ids.ElementAtOrDefault(i) ?? "which is one too many"}, without a comma");
        return rows.Select(row => (row[1], row[2]));
    }
}
