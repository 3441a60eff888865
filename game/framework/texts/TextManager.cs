using System.Globalization;

namespace Game.Framework;

/// <summary>Every text that a player reads, by its id.</summary>
public sealed class TextManager : SingletonBehaviour<TextManager>
{
    const string TablePath = "Text/localize";

    string[] texts = [];

    /// <summary>Languages stand in the table's columns, after the names of the texts.</summary>
    public enum LANGUAGE
    {
        JAPANESE,
        ENGLISH,
    }

    /// <summary>Whether the texts are there.</summary>
    public bool isSetupEnd { get; private set; }

    /// <summary>Loads the texts of a language; run this to its end before any is shown.</summary>
    public IEnumerator Setup(LANGUAGE language)
    {
        isSetupEnd = false;
        var table = Live.Resources.Request<TextResource>(TablePath);
        yield return table;
        if (table.Result is { } loaded)
            texts = Read(loaded.Text, (int)language + 1);
        isSetupEnd = true;
    }

    /// <summary>The text of an id; its name, should the table lack it.</summary>
    public static string Get(TextId id) =>
        Instance is { } manager && (int)id < manager.texts.Length ? manager.texts[(int)id] : id.ToString();

    /// <summary>The text of an id with its places "{0}", "{1}" … filled.</summary>
    public static string GetFormat(TextId id, params object?[] values) =>
        string.Format(CultureInfo.InvariantCulture, Get(id), [.. values.Select(static value => value is int or long ? new Number(Convert.ToInt64(value)) : value)]);

    public static string ColoringText(string colorCode, object? value) => GetFormat(TextId.COLOR_CODE, colorCode, value);

    public static string ColoringText(string colorCode, TextId id) => ColoringText(colorCode, Get(id));

    public static string ChangeFontSizeText(int size, object? value) => GetFormat(TextId.FONT_SIZE, size, value);

    /// <summary>Written as all numbers are, unless its place says how.</summary>
    readonly record struct Number(long Value) : IFormattable
    {
        public string ToString(string? format, IFormatProvider? culture) =>
            string.IsNullOrEmpty(format) ? NumberText.Of(Value) : Value.ToString(format, culture);
    }

    /// <summary>One text a line, its columns parted by commas; a line break inside a text is written as "\n".</summary>
    static string[] Read(string table, int column) =>
        table.ReplaceLineEndings("\n").TrimEnd('\n').Split('\n')
            .Select(line => line.Split(',').ElementAtOrDefault(column)?.Replace("\\n", "\n") ?? "")
            .ToArray();
}
