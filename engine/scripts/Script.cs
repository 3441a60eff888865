using System.Text.RegularExpressions;

namespace Engine;

/// <summary>The script itself is wrong: an unknown step or a missing word.</summary>
public sealed class ScriptException(string message) : Exception(message);

/// <summary>One step of a script: its words, and where it stands.</summary>
public sealed record ScriptLine(int Number, string Text, string[] Words);

/// <summary>What a player does, line by line. "#" begins a comment; texts stand in double quotes, which they keep.</summary>
public sealed partial class Script
{
    Script(IReadOnlyList<ScriptLine> lines) => Lines = lines;

    public IReadOnlyList<ScriptLine> Lines { get; }

    [GeneratedRegex("""\#.*|"[^"]*"|[^\s"#]+""")]
    private static partial Regex Word { get; }

    public static Script Parse(string text) => new(text.Split('\n')
        .Select((line, index) => new ScriptLine(index + 1, line.Trim(), SplitWords(line)))
        .Where(line => line.Words.Length > 0)
        .ToArray());

    static string[] SplitWords(string line) =>
        [.. Word.Matches(line).Select(match => match.Value).TakeWhile(word => !word.StartsWith('#'))];
}
