namespace Builder;

/// <summary>
/// Templates are copied as they stand. One with "{element}" or "{hue}" in its name becomes five, one for each element; in
/// it those words and "{color}", the colour of the element's lights, stand for what that element has.
/// </summary>
public static class Templates
{
    static readonly (string Element, string Hue, string Color)[] Elements =
        [("fire", "red", "Orange"), ("water", "blue", "Blue"), ("tree", "green", "Green"), ("light", "yellow", "Gold"), ("dark", "purple", "Violet")];

    public static IEnumerable<Step> All(Folders folders) =>
        from copy in FileCopy.Folder(folders, "templates", "builtin")
        let output = copy.Outputs[0]
        from step in Fill(output, Elements[0]) == output ? [copy] : Elements.Select(Step (element) => new OfElement(copy.Sources[0], output, element))
        select step;

    static string Fill(string text, (string Element, string Hue, string Color) of) =>
        text.Replace("{element}", of.Element).Replace("{hue}", of.Hue).Replace("{color}", of.Color);

    sealed class OfElement(string source, string output, (string Element, string Hue, string Color) element) : Step
    {
        public override IReadOnlyList<string> Outputs => [Fill(output, element)];

        public override IReadOnlyList<string> Sources => [source];

        public override string Settings => element.ToString();

        public override void Make(Folders folders) =>
            File.WriteAllText(folders.Output(Outputs[0]), Fill(File.ReadAllText(folders.Source(source)), element));
    }
}
