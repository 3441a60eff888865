namespace Builder.Master;

/// <summary>What is wrong in the sources; all of it is reported at once.</summary>
public sealed class Problems
{
    readonly SortedSet<(string File, int Line, string Text)> found = [];

    public void Add(Node at, string text) => found.Add((at.File, at.Line, text));

    public void ThrowIfAny()
    {
        if (found.Count > 0)
            throw new SourceException(string.Join('\n', found.Select(problem => $"{problem.File}:{problem.Line}: {problem.Text}")));
    }
}

/// <summary>A message for whoever writes the sources: where the program found it is of no use to them.</summary>
public sealed class SourceException(string message) : Exception(message)
{
    public override string ToString() => $"mistakes in the sources\n{Message}";
}
