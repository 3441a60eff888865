using System.Collections.Concurrent;
using System.IO.Enumeration;

namespace Builder;

/// <summary>Runs the steps whose sources have changed, on all cores.</summary>
public sealed class Build
{
    const string ListFile = "builtin.txt";
    const string ListedFolder = "builtin/";

    /// <summary>While some wait for the sound encoder, no others begin: each holds a whole piece of music.</summary>
    static readonly ParallelOptions Workers = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };

    readonly Folders folders;
    readonly IReadOnlyList<Step> steps;
    readonly Dictionary<string, Step> makers = [];
    readonly Dictionary<Step, string> keys = [];
    readonly SourceHashes sources;
    readonly ConcurrentDictionary<Step, Exception> failed = [];

    public Build(Folders folders, IReadOnlyList<Step> steps)
    {
        (this.folders, this.steps) = (folders, steps);
        sources = new SourceHashes(folders);
        foreach (var step in steps)
            foreach (var output in step.Outputs)
                if (!makers.TryAdd(output, step))
                    throw new InvalidDataException($"Two steps make {output}");
    }

    /// <summary>How many steps are made, and of how many; told on any thread.</summary>
    public event Action<int, int>? Advanced;

    /// <summary>One line for each step that failed; the others were made all the same.</summary>
    public IReadOnlyCollection<string> Failures => [.. failed.Select(pair => $"{pair.Key.Outputs[0]}: {pair.Value}")];

    /// <summary>Makes everything, or only what matches one of the patterns, and returns how many steps had to run.</summary>
    public int Run(IReadOnlyCollection<string> patterns)
    {
        using var turn = WaitForTurn();
        var stamps = new Stamps(folders);
        foreach (var old in stamps.Prune(makers.Keys.ToHashSet()))
            File.Delete(folders.Output(old));

        var due = Chosen(patterns).Where(step => !stamps.Holds(step, KeyOf(step))).ToList();
        if (due.Count > 0)
            Packages.Install(folders);
        // What needs other steps comes after all that need fewer.
        var made = 0;
        Advanced?.Invoke(made, due.Count);
        foreach (var wave in due.GroupBy(Depth).OrderBy(wave => wave.Key))
            Parallel.ForEach(Partitioner.Create(wave, EnumerablePartitionerOptions.NoBuffering), Workers, step =>
            {
                Make(step, stamps);
                Advanced?.Invoke(Interlocked.Increment(ref made), due.Count);
            });
        WriteList();
        return due.Count;
    }

    /// <summary>Two builds of the same folder come one after the other.</summary>
    FileStream WaitForTurn()
    {
        while (true)
        {
            try
            {
                return new FileStream(folders.Output("lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(folders.Output("lock")))
            {
                Thread.Sleep(100);
            }
        }
    }

    IEnumerable<Step> Chosen(IReadOnlyCollection<string> patterns)
    {
        if (patterns.Count == 0)
            return steps;
        var chosen = new HashSet<Step>();
        foreach (var step in steps.Where(step => step.Outputs.Any(output => patterns.Any(pattern => Matches(output, pattern)))))
            AddWithNeeds(step);
        return steps.Where(chosen.Contains);

        void AddWithNeeds(Step step)
        {
            if (chosen.Add(step))
                foreach (var need in NeededBy(step))
                    AddWithNeeds(need);
        }
    }

    static bool Matches(string output, string pattern) => FileSystemName.MatchesSimpleExpression($"*{pattern}*", output);

    IEnumerable<Step> NeededBy(Step step) => step.Needs.Select(need =>
        makers.TryGetValue(need, out var maker) ? maker : throw new InvalidDataException($"{step.Outputs[0]} needs {need}, which no step makes"));

    int Depth(Step step) => NeededBy(step).Select(need => Depth(need) + 1).DefaultIfEmpty(0).Max();

    string KeyOf(Step step)
    {
        if (!keys.TryGetValue(step, out var key))
            keys[step] = key = SourceHashes.OfText(string.Join('\n', [step.Settings, .. step.Sources.Select(sources.Of), .. NeededBy(step).Select(KeyOf)]));
        return key;
    }

    void Make(Step step, Stamps stamps)
    {
        try
        {
            if (NeededBy(step).FirstOrDefault(failed.ContainsKey) is { } missing)
                throw new InvalidOperationException($"{missing.Outputs[0]} could not be made");
            step.Make(folders);
            stamps.Add(step, keys[step]);
        }
        catch (Exception e)
        {
            failed[step] = e;
        }
    }

    /// <summary>The game reads this list in place of walking through the folders.</summary>
    void WriteList()
    {
        var list = makers.Keys.Where(output => output.StartsWith(ListedFolder) && File.Exists(Path.Combine(folders.Build, output)))
            .Select(output => output[ListedFolder.Length..]).Order(StringComparer.Ordinal).ToArray();
        var file = folders.Output(ListFile);
        if (!File.Exists(file) || !list.SequenceEqual(File.ReadLines(file)))
            File.WriteAllLines(file, list);
    }
}
