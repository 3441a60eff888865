using System.Globalization;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>
/// Scenes of dialogue. Who speaks for the first time comes in by themselves, at the first free place; when all three
/// are taken, the one who has been silent longest makes room.
/// </summary>
sealed class Stories(Tables tables, Units units, Places places)
{
    const string Narrator = "旁白";

    /// <summary>The guild master speaks without being seen.</summary>
    const string Player = "會長";

    /// <summary>Left, right, middle: in this order the places are taken.</summary>
    static readonly int[] Positions = [1, 3, 2];

    /// <summary>The light on those who listen.</summary>
    const string Listening = "9fa6c8";

    static readonly string[] Faces = ["calm", "happy", "angry", "sad", "amazed", "hurt"];

    /// <summary>The marks over a character's head, by their number.</summary>
    static readonly string[] Marks = ["", "", "shadow", "confused", "angry", "sad", "excited", "surprised", "flash", "heart", "!", "?"];

    public void Read(string number, Node source)
    {
        var story = new Story { story_no = number, title = source.Get("title").Text };
        var cast = new List<Actor>();
        var pages = source.List("pages").ToList();
        foreach (var (index, page) in pages.Index())
            story.speaks.Add(Page(page, index == 0 ? source : page, index + 1, cast));
        tables.Add(story, source);
    }

    // "緋鈴: 會長！" comes first, how it is said may follow.
    Story.Speak Page(Node source, Node scenery, int number, List<Actor> cast)
    {
        var (name, text) = source.Entries.FirstOrDefault((source, source));
        source.AllowOnly("a page", name.Text, "face", "mark", "as", "leave", "place", "music", "sound");

        cast.RemoveAll(actor => actor.HasLeft);
        foreach (var leaving in source.List("leave"))
            cast.FindAll(actor => actor.Name == leaving.Text).ForEach(actor => actor.HasLeft = true);
        if (Find(name, number, cast) is { } speaker)
        {
            speaker.LastWords = number;
            speaker.Face = Number(Faces, source.Find("face"));
        }

        return new Story.Speak
        {
            id = number.ToString(),
            body = text.Text,
            name_plate = name.Text == Narrator ? "" : source.Get("as", name.Text),
            background_id = scenery.Find("place") is { } place ? places.Find(place) : 0,
            bgm_no = scenery.Get("music", 0),
            se_no = source.Get("sound", 0),
            controller_mode = number == 1 ? 1 : 0,
            chars = [.. cast.Select(actor => actor.On(number, Number(Marks, source.Find("mark"))))],
        };
    }

    Actor? Find(Node name, int number, List<Actor> cast)
    {
        if (name.Text is Narrator or Player)
            return null;
        if (cast.Find(actor => actor.Name == name.Text) is { } known)
            return known;
        if (units.Find(name) is not { } unit)
            return null;
        if (cast.Count == Positions.Length)
            cast.Remove(cast.MinBy(actor => actor.LastWords)!);
        var actor = new Actor(name.Text, unit.id, Positions.First(position => cast.All(other => other.Position != position)), number);
        cast.Add(actor);
        return actor;
    }

    static int Number(string[] words, Node? word)
    {
        var number = word == null ? 0 : Array.IndexOf(words, word.Text);
        return number >= 0 ? number : word!.Wrong($"{word.Text} is none of {string.Join(' ', words)}", 0);
    }

    sealed class Actor(string name, int unit, int position, int entrance)
    {
        public string Name => name;
        public int Position => position;
        public int LastWords { get; set; }
        public int Face { get; set; }
        public bool HasLeft { get; set; }

        /// <summary>How the actor appears on a page: sliding in, standing, or sliding out.</summary>
        public Story.Speak.Character On(int page, int mark) => new()
        {
            id = unit.ToString(CultureInfo.InvariantCulture),
            pos = position,
            look = position == 1 ? 1 : 0,
            face = Face,
            feeling = LastWords == page ? mark : 0,
            on = LastWords == page ? 1 : 0,
            color = LastWords == page ? "" : Listening,
            effect = HasLeft ? position == 1 ? 6 : 5 : page == entrance ? position == 1 ? 3 : 2 : 0,
        };
    }
}
