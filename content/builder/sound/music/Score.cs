/*
 * Reads a piece from its text files into parts, sections and an order of play. Load runs Read on
 * the shared patterns and then on the score itself, and Arrange comes last, when all sections are
 * known. Within a file, lines before the first bracketed title go to Head, a title goes to Open,
 * and the lines below it go to Row. Abbreviations and section names gather in two dictionaries
 * that both files fill.
 */
namespace Builder.Sound;

/// <summary>A player: what sounds, how far in front, and where on the stage.</summary>
public sealed record Part(string Name, Instrument[] Instruments, double Level, double Place, int Low, int High)
{
    public Instrument Lead => Instruments[0];
}

/// <summary>A stretch of music: chords and each part's bars as text.</summary>
public sealed class Section
{
    public string Name = "";
    public double Tempo, Beats;
    public double From = 80, To = 80;
    /// <summary>
    /// Semitones added to written notes; the chords need the same shift to stay in tune with them.
    /// </summary>
    public int Up;
    /// <summary>
    /// Bars as text, by part name, with the harmony under "chords". A list shorter than the section
    /// is played again from its start.
    /// </summary>
    public Dictionary<string, List<string>> Bars = [];

    /// <summary>
    /// The chords decide how long a section is, so each one needs a row of them, its own or copied.
    /// </summary>
    public int Length => Bars["chords"].Count;
}

/// <summary>A piece as its text file tells it. The README in content/sound explains the signs.</summary>
public sealed class Score
{
    public const string Folder = "sound/scores";

    public string Name = "";
    public double Tempo = 100;
    public double Beats = 4;
    public double Swing;
    public double Room = 2.2;
    public List<Part> Parts = [];
    public List<Section> Intro = [];
    public List<Section> Loop = [];

    readonly Dictionary<string, string> words = [];
    readonly Dictionary<string, Section> sections = [];
    string form = "";

    public static string[] FilesOf(string name) => [$"{Folder}/{name}.txt", $"{Folder}/patterns.txt"];

    public static Score Load(Folders folders, string name)
    {
        // The files are read in reverse, patterns first, because Row replaces abbreviations while
        // it reads. The score can also define a word again for itself.
        var score = new Score { Name = name };
        foreach (var file in FilesOf(name).Reverse())
            score.Read(folders.Source(file));
        score.Arrange();
        return score;
    }

    void Read(string path)
    {
        Section? section = null;
        // Names that already have a row under the current title: the first row replaces bars
        // copied from a model, later ones add to them.
        var fresh = new HashSet<string>();
        var number = 0;
        foreach (var raw in File.ReadLines(path))
        {
            number++;
            // A sharp follows its note at once; a comment stands apart.
            var line = (" " + raw).Split(" #")[0].Trim();
            if (line == "")
                continue;
            // Parsing reports mistakes by throwing: a missing word shows up as an index out of
            // range, an unknown section as a missing key. All leave here as one kind of exception,
            // with file name and line number.
            try
            {
                if (line[0] == '[')
                    (section, fresh) = (Open(line.Trim('[', ']')), []);
                else if (section is null)
                    Head(line);
                else
                    Row(section, line, fresh);
            }
            catch (Exception fault) when (fault is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new FormatException($"{Path.GetFileName(path)}, line {number}: {fault.Message}");
            }
        }
    }

    void Head(string line)
    {
        var (word, rest) = Cut(line);
        switch (word)
        {
            case "picture": break; // what the composer saw, for whoever reads the file
            case "tempo": Tempo = double.Parse(rest); break;
            case "beats": Beats = double.Parse(rest); break;
            case "swing": Swing = double.Parse(rest); break;
            case "room": Room = double.Parse(rest); break;
            case "form": form = rest; break;
            case "part": Parts.Add(ReadPart(Words(rest))); break;
            // Only the first equals sign divides, so the text of an abbreviation may contain "="
            // as a word to play.
            case "let": words[rest.Split('=', 2)[0].Trim()] = rest.Split('=', 2)[1].Trim(); break;
            default: throw new FormatException($"'{word}' is not known here");
        }
    }

    // part NAME INSTRUMENT[+INSTRUMENT] LEVEL PLACE [LOW HIGH]
    static Part ReadPart(string[] words)
    {
        var instruments = words[1].Split('+').Select(Instrument.Find).ToArray();
        // Without both LOW and HIGH, the first instrument's range holds for the whole part,
        // whatever else doubles it.
        var (low, high) = words.Length > 5
            ? (Pitch.Key(words[4]), Pitch.Key(words[5]))
            : (instruments[0].Low, instruments[0].High);
        // The place is written from -100, far left, to 100, far right, and kept as -1 to 1.
        return new(words[0], instruments, double.Parse(words[2]), double.Parse(words[3]) / 100, low, high);
    }

    // [B], or [B2 = B up 2] for a section that begins as a copy of another.
    Section Open(string title)
    {
        // "B2 = B up 2" becomes the four words B2, B, up and 2, so the model is the second and the
        // shift the fourth.
        var parts = Words(title.Replace("=", " "));
        var section = new Section { Name = parts[0], Tempo = Tempo, Beats = Beats };
        if (parts.Length > 1)
        {
            // The model must stand above its copy and is taken as it is at this moment.
            var model = sections[parts[1]];
            section.Bars = model.Bars.ToDictionary(b => b.Key, b => b.Value.ToList());
            (section.Tempo, section.Beats, section.From, section.To, section.Up) = (model.Tempo, model.Beats, model.From, model.To, model.Up);
        }
        // Adds to the model's own shift: a copy "up 2" of a section already up 3 ends at 5.
        if (parts.Length > 3)
            section.Up += int.Parse(parts[3]);
        return sections[section.Name] = section;
    }

    void Row(Section section, string line, HashSet<string> fresh)
    {
        var (word, rest) = Cut(line);
        if (word == "tempo")
            section.Tempo = double.Parse(rest);
        else if (word == "beats")
            section.Beats = double.Parse(rest);
        else if (word == "loud")
            (section.From, section.To) = (double.Parse(Words(rest)[0]), double.Parse(Words(rest)[^1]));
        else if (word == "chords" || Parts.Exists(p => p.Name == word))
        {
            // Lets a long part run over several rows, while a copied section needs rows only for
            // what differs.
            if (fresh.Add(word))
                section.Bars[word] = [];
            // Outer bar lines are optional: "| D | A |" and "D | A" both give two bars.
            // Abbreviations are replaced before the split, so one word can stand for several bars.
            section.Bars[word].AddRange(Expand(rest).Trim('|', ' ').Split('|').Select(b => b.Trim()));
        }
        else
            throw new FormatException($"no part is called '{word}'");
    }

    /// <summary>
    /// Replaces whole words and only once: an abbreviation inside another's text stays as it is.
    /// </summary>
    string Expand(string text) => string.Join(' ', Words(text).Select(w => words.TryGetValue(w, out var known) ? known : w));

    void Arrange()
    {
        // "A : B C" plays A once and loops B and C. Without a colon everything is intro and the
        // loop stays empty.
        var halves = form.Split(':');
        Intro = [.. Words(halves[0]).Select(n => sections[n])];
        Loop = [.. Words(halves.Length > 1 ? halves[1] : "").Select(n => sections[n])];
        // Checks every section, even those the form leaves out. Under eight chords a pattern of
        // two bars passes, three bars fail, and a melody needs all eight.
        foreach (var section in sections.Values)
            foreach (var (part, bars) in section.Bars)
                if (section.Length % bars.Count != 0 || bars.Count < section.Length && bars.Any(IsMelody))
                    throw new FormatException($"{Name}, section {section.Name}: {part} has {bars.Count} bars, the chords {section.Length}");
    }

    // A pattern may be shorter than its section and begins again; a melody that does so has lost a bar.
    static bool IsMelody(string bar) => Words(bar).Any(w => w.TrimStart('(')[0] is >= 'a' and <= 'g');

    static string[] Words(string text) => text.Split((char[])[' ', '\t'], StringSplitOptions.RemoveEmptyEntries);

    static (string Word, string Tail) Cut(string line)
    {
        // A word alone gets an empty tail, so a number missing after "tempo" fails in parsing and
        // is reported with its line.
        var end = line.IndexOfAny([' ', '\t']);
        return end < 0 ? (line, "") : (line[..end], line[end..].Trim());
    }
}
