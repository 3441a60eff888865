using System.Xml;

namespace Engine;

/// <summary>A template file holds something that can't be: an unknown component, field or reference. Names file and line.</summary>
public sealed class TemplateException(string file, int line, string problem) : Exception($"{file}({line}): {problem}");

/// <summary>One XML element with its place in the file.</summary>
sealed class TemplateElement(string file, int line, string name)
{
    /// <summary>Far more than a screen needs, and far less than breaks whoever walks down through it.</summary>
    const int MostDepth = 100;

    public string Name => name;

    public List<(string Name, string Value)> Attributes { get; } = [];

    public List<TemplateElement> Children { get; } = [];

    public string? this[string attribute] => Attributes.Find(entry => entry.Name == attribute).Value;

    /// <summary>Another element that stands at the same place in the file, for formats that are read as templates.</summary>
    public TemplateElement As(string otherName, params (string Name, string Value)[] attributes)
    {
        var other = new TemplateElement(file, line, otherName);
        other.Attributes.AddRange(attributes);
        return other;
    }

    public TemplateException Fail(string problem) => new(file, line, problem);

    public static TemplateElement Parse(string file, string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), new XmlReaderSettings { IgnoreComments = true, IgnoreWhitespace = true });
        try
        {
            reader.MoveToContent();
            return Read(reader, file);
        }
        catch (XmlException error)
        {
            throw new TemplateException(file, error.LineNumber, error.Message);
        }
    }

    static TemplateElement Read(XmlReader reader, string file)
    {
        var element = new TemplateElement(file, ((IXmlLineInfo)reader).LineNumber, reader.Name);
        if (reader.Depth > MostDepth)
            throw element.Fail("elements stand too deep in each other");
        var isEmpty = reader.IsEmptyElement;
        while (reader.MoveToNextAttribute())
            element.Attributes.Add((reader.Name, reader.Value));
        if (isEmpty)
            return element;
        while (reader.Read() && reader.NodeType != XmlNodeType.EndElement)
            if (reader.NodeType == XmlNodeType.Element)
                element.Children.Add(Read(reader, file));
            else
                throw element.Fail($"text \"{reader.Value.Trim()}\" stands outside an attribute");
        return element;
    }
}
