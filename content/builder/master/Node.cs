using System.Globalization;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Builder.Master;

/// <summary>One value of a source file. It knows where it stands, so that a mistake in it can be found.</summary>
public sealed class Node
{
    readonly Problems problems;
    readonly YamlNode value;

    Node(string file, long line, YamlNode value, Problems problems) =>
        (File, Line, this.value, this.problems) = (file, (int)line, value, problems);

    public string File { get; }

    public int Line { get; }

    /// <summary>A text or a number, not a group of values.</summary>
    public bool IsPlain => value is YamlScalarNode;

    public string Text => value is YamlScalarNode plain ? plain.Value ?? "" : Wrong("a text belongs here", "");

    public int Number => (int)LongNumber;

    public long LongNumber => long.TryParse(Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
        ? number
        : Wrong($"\"{Text}\" is no number", 0L);

    /// <summary>The values of a list; a single value counts as a list of one.</summary>
    public IEnumerable<Node> Items => value is YamlSequenceNode list ? list.Select(At) : [this];

    public IEnumerable<(Node Key, Node Value)> Entries => value is YamlMappingNode map
        ? map.Select(entry => (At(entry.Key), At(entry.Value)))
        : Wrong("names with values belong here", Enumerable.Empty<(Node, Node)>());

    public static Node Read(string path, string name, Problems problems)
    {
        using var text = System.IO.File.OpenText(path);
        var stream = new YamlStream();
        try
        {
            stream.Load(text);
        }
        catch (YamlException e)
        {
            throw new SourceException($"{name}:{e.Start.Line}: {e.Message}");
        }
        return new Node(name, 1, stream.Documents is [var only] ? only.RootNode : new YamlMappingNode(), problems);
    }

    public Node? Find(string key) =>
        value is YamlMappingNode map && map.Children.TryGetValue(key, out var found) ? At(found) : null;

    /// <summary>A value that must be there.</summary>
    public Node Get(string key) => Find(key) ?? Wrong($"{key} is missing", new Node(File, Line, new YamlScalarNode(""), problems));

    public string Get(string key, string otherwise) => Find(key)?.Text ?? otherwise;

    public int Get(string key, int otherwise) => Find(key)?.Number ?? otherwise;

    /// <summary>The values of a list that may be missing.</summary>
    public IEnumerable<Node> List(string key) => Find(key)?.Items ?? [];

    /// <summary>Finds the names that nothing reads: they are typing mistakes.</summary>
    public void AllowOnly(string what, params string[] names)
    {
        foreach (var (key, _) in Entries.Where(entry => !names.Contains(entry.Key.Text)))
            key.Wrong($"{what} has no {key.Text}", 0);
    }

    public T Wrong<T>(string text, T otherwise)
    {
        problems.Add(this, text);
        return otherwise;
    }

    Node At(YamlNode other) => new(File, other.Start.Line, other, problems);
}
