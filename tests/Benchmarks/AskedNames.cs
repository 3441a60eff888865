using System.Text;

namespace Benchmarks;

/// <summary>Takes from the log of timelines what they want to show and to be heard.</summary>
sealed class AskedNames : TextWriter
{
    const int Operation = 5;

    /// <summary>Where an operation names what it wants, and where that lies.</summary>
    static readonly Dictionary<string, (int Argument, Func<string, string> Path)> Wanted = new()
    {
        ["CreateEffect"] = (3, name => "Effect/3DEffect/Prefabs/" + name),
        ["CreateParticle"] = (3, name => "Effect/Particle/Prefabs/" + name),
        ["PlaySE"] = (1, id => $"sound/se/se_{int.Parse(id):000000}"),
        ["PlaySERepeat"] = (1, id => $"sound/se/se_{int.Parse(id):000000}"),
        ["PlaySkelAnime"] = (2, name => name),
    };

    readonly HashSet<(string Operation, string Path)> asked = [];

    public override Encoding Encoding => Encoding.UTF8;

    public override void WriteLine(string? line)
    {
        var fields = line!.Split('\t');
        if (Wanted.TryGetValue(fields[Operation], out var wanted) && fields[Operation + wanted.Argument] is not "" and var name)
            asked.Add((fields[Operation], wanted.Path(name)));
    }

    /// <summary>What neither a file nor a general stand-in serves.</summary>
    public IEnumerable<string> FindUnserved(string content)
    {
        var figures = Directory.GetDirectories(Path.Combine(content, "builtin/SkelModel")).Select(Path.GetFileName)
            .Select(name => Live.Resources.Load<SkeletonPlan>($"SkelModel/{name}/{name}")!).ToList();
        return asked.Where(entry => !(entry.Operation switch
        {
            "PlaySkelAnime" => figures.Exists(figure => figure.HasMotion(entry.Path)),
            "PlaySE" or "PlaySERepeat" => File.Exists(Path.Combine(content, "bundles", entry.Path)),
            _ => Live.Resources.Load<SceneNode>(entry.Path) != null,
        })).Select(entry => $"{entry.Operation} {entry.Path}").Order();
    }
}
