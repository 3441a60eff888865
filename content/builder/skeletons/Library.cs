namespace Builder.Skeletons;

/// <summary>All written motions, who moves how, and by which further names a motion is asked for.</summary>
sealed class Library
{
    public const string Folder = "motions";

    readonly Score[] scores;
    readonly (string Motion, string[] Kinds, string[] Names)[] further;

    public Library(Folders folders)
    {
        var files = Directory.GetFiles(folders.Source(Folder), "*.txt").Order(StringComparer.Ordinal).ToLookup(file => Path.GetFileName(file) == "names.txt");
        scores = [.. files[false].SelectMany(Score.Read)];
        further = [.. files[true].SelectMany(File.ReadLines).Where(line => line is not ("" or ['#', ..])).Select(ReadNames)];
    }

    /// <summary>How somebody stands who does nothing; motions begin from here.</summary>
    public Score StanceOf(string kind) => Find("stance", kind) ?? throw new InvalidDataException($"content/{Folder}: {kind} has no stance");

    /// <summary>One score for each motion: the one for this kind, else the one for everybody like it.</summary>
    public IEnumerable<Score> MotionsOf(string kind, string group) =>
        scores.Select(score => score.Name).Distinct().Where(name => name != "stance").Select(name => Find(name, kind) ?? Find(name, group)).OfType<Score>();

    /// <summary>Names under which a motion is found besides its own.</summary>
    public string[] FurtherNamesOf(string motion, string kind, string group) =>
        (further.FirstOrDefault(row => row.Motion == motion && row.Kinds.Contains(kind)).Names ?? further.FirstOrDefault(row => row.Motion == motion && row.Kinds.Contains(group)).Names) ?? [];

    Score? Find(string name, string kind) => Array.Find(scores, score => score.Name == name && score.Kinds.Contains(kind));

    /// <summary>Reads "attack1 person = attack4 attack-unique22".</summary>
    static (string, string[], string[]) ReadNames(string line)
    {
        var sides = line.Split('=').Select(side => side.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        return (sides[0][0], sides[0][1..], sides[1]);
    }
}
