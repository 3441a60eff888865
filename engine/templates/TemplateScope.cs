namespace Engine;

/// <summary>What an included part knows: the values of its parameters, the project's constants, and what goes into its slot.</summary>
sealed record TemplateScope(
    IReadOnlyDictionary<string, string> Values,
    IReadOnlyDictionary<string, string> Constants,
    IReadOnlyList<TemplateElement> Slot,
    TemplateScope? Outer)
{
    const int DeepestInclude = 32;
    const int DeepestValue = 4;

    int Depth => Outer is null ? 0 : Outer.Depth + 1;

    /// <summary>
    /// Puts in the value of every "{name}" that is known, also where a value names others; "{0}" and the like belong to
    /// the text.
    /// </summary>
    public string Fill(string text) => Fill(text, DeepestValue);

    string Fill(string text, int depth)
    {
        if (!text.Contains('{'))
            return text;
        var filled = new System.Text.StringBuilder();
        var done = 0;
        for (var start = text.IndexOf('{'); start >= 0; start = text.IndexOf('{', start + 1))
        {
            var end = text.IndexOf('}', start);
            if (end < 0)
                break;
            var name = text[(start + 1)..end];
            if (!Values.TryGetValue(name, out var value) && !Constants.TryGetValue(name, out value))
                continue;
            filled.Append(text, done, start - done).Append(depth > 0 ? Fill(value, depth - 1) : value);
            (start, done) = (end, end + 1);
        }
        return done == 0 ? text : filled.Append(text, done, text.Length - done).ToString();
    }

    /// <summary>Opens the scope of an included part: its own parameters, filled by the attributes of the include.</summary>
    public TemplateScope Enter(TemplateElement part, TemplateElement include)
    {
        if (Depth > DeepestInclude)
            throw include.Fail($"{include["template"]} includes itself");
        var values = part.Children.Where(child => child.Name == "param")
            .ToDictionary(param => param["name"]!, param => param["default"]);
        foreach (var (name, value) in include.Attributes)
        {
            if (name == "template")
                continue;
            if (!values.ContainsKey(name))
                throw include.Fail($"{include["template"]} has no parameter \"{name}\"");
            values[name] = Fill(value);
        }
        if (values.FirstOrDefault(entry => entry.Value is null).Key is { } missing)
            throw include.Fail($"{include["template"]} needs the parameter \"{missing}\"");
        return new TemplateScope(values!, Constants, include.Children, this);
    }
}
