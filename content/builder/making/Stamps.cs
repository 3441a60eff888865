namespace Builder;

/// <summary>
/// What stands in the build folder and what it was made from: a file with one line a step, its key and its outputs.
/// </summary>
sealed class Stamps
{
    readonly string file;
    readonly Dictionary<string, string> lines;

    public Stamps(Folders folders)
    {
        file = folders.Output("stamps.txt");
        lines = File.Exists(file) ? File.ReadLines(file).ToDictionary(NameOf) : [];
    }

    public bool Holds(Step step, string key) => lines.GetValueOrDefault(step.Outputs[0]) == LineOf(step, key);

    public void Add(Step step, string key)
    {
        lock (lines)
        {
            lines[step.Outputs[0]] = LineOf(step, key);
            Save();
        }
    }

    /// <summary>Forgets what no step makes any longer, and tells which files that were.</summary>
    public IReadOnlyList<string> Prune(IReadOnlySet<string> outputs)
    {
        var gone = lines.Values.SelectMany(line => line.Split('\t').Skip(1)).Where(output => !outputs.Contains(output)).ToList();
        foreach (var line in lines.Values.Where(line => !outputs.Contains(NameOf(line))).ToList())
            lines.Remove(NameOf(line));
        if (gone.Count > 0)
            Save();
        return gone;
    }

    void Save()
    {
        File.WriteAllLines(file + ".new", lines.Values);
        File.Move(file + ".new", file, overwrite: true);
    }

    static string LineOf(Step step, string key) => $"{key}\t{string.Join('\t', step.Outputs)}";

    static string NameOf(string line) => line.Split('\t')[1];
}
