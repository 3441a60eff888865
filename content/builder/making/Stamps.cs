namespace Builder;

/// <summary>
/// What stands in the build folder and what it was made from: a file with one line a step, its key and its outputs, each
/// with its length and time. What was damaged since is none of its work any more.
/// </summary>
sealed class Stamps
{
    readonly Folders folders;
    readonly string file;
    readonly Dictionary<string, string> lines;

    public Stamps(Folders folders)
    {
        this.folders = folders;
        file = folders.Output("stamps.txt");
        lines = File.Exists(file) ? File.ReadLines(file).ToDictionary(line => OutputsOf(line).First()) : [];
        CompleteOldLines();
    }

    public bool Holds(Step step, string key) => lines.GetValueOrDefault(step.Outputs[0]) == LineOf(key, step.Outputs);

    public void Add(Step step, string key)
    {
        lock (lines)
        {
            lines[step.Outputs[0]] = LineOf(key, step.Outputs);
            Save();
        }
    }

    /// <summary>Forgets what no step makes any longer, and tells which files that were.</summary>
    public IReadOnlyList<string> Prune(IReadOnlySet<string> outputs)
    {
        var gone = lines.Values.SelectMany(OutputsOf).Where(output => !outputs.Contains(output)).ToList();
        foreach (var name in lines.Keys.Where(name => !outputs.Contains(name)).ToList())
            lines.Remove(name);
        if (gone.Count > 0)
            Save();
        return gone;
    }

    void Save()
    {
        File.WriteAllLines(file + ".new", lines.Values);
        File.Move(file + ".new", file, overwrite: true);
    }

    string LineOf(string key, IEnumerable<string> outputs) => $"{key}\t{string.Join('\t', outputs.Select(Describe))}";

    string Describe(string output) =>
        new FileInfo(Path.Combine(folders.Build, output)) is { Exists: true } there
            ? $"{output}|{there.Length}|{new DateTimeOffset(there.LastWriteTimeUtc).ToUnixTimeSeconds()}"
            : $"{output}|missing";

    /// <summary>Earlier builders wrote down the outputs' names alone.</summary>
    void CompleteOldLines()
    {
        var old = lines.Where(entry => !entry.Value.Contains('|')).ToList();
        foreach (var (name, line) in old)
            lines[name] = LineOf(line.Split('\t')[0], OutputsOf(line));
        if (old.Count > 0)
            Save();
    }

    static IEnumerable<string> OutputsOf(string line) => line.Split('\t').Skip(1).Select(output => output.Split('|')[0]);
}
