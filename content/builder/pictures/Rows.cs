namespace Builder.Pictures;

/// <summary>A table of pictures that people fill in: words apart by spaces, the last one may hold spaces; # begins a comment.</summary>
static class Rows
{
    public static IEnumerable<string[]> Of(Folders folders, string name, int columns) =>
        from line in File.ReadLines(folders.Source($"pictures/{name}.txt"))
        where line.Trim() is { Length: > 0 } text && text[0] != '#'
        let words = line.Split(' ', columns, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        select words.Length == columns ? words : throw new InvalidDataException($"content/pictures/{name}.txt: \"{line}\" must have {columns} words");
}
