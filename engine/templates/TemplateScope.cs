namespace Engine;

/// <summary>What an included part knows: the values of its parameters, the project's constants, and what goes into its slot.</summary>
sealed record TemplateScope(
    IReadOnlyDictionary<string, string> Values,
    IReadOnlyDictionary<string, string> Constants,
    IReadOnlyList<TemplateElement> Slot,
    TemplateScope? Outer)
{
    const int DeepestInclude = 32;

    int Depth => Outer is null ? 0 : Outer.Depth + 1;

    /// <summary>Puts in the value of every "{name}" that is known; "{0}" and the like belong to the text.</summary>
    public string Fill(string text)
    {
        if (!text.Contains('{'))
            return text;
        foreach (var (name, value) in Values)
            text = text.Replace("{" + name + "}", value);
        foreach (var (name, value) in Constants)
            text = text.Replace("{" + name + "}", value);
        return text;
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
