using System.Globalization;
using Game.Data.Model;
using Game.Story;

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

    /// <summary>Seconds in which the light changes.</summary>
    const string LightChange = "#1";

    /// <summary>Left, right, middle: in this order the places are taken.</summary>
    static readonly int[] Positions = [1, 3, 2];

    static readonly string[] Faces = ["calm", "happy", "angry", "sad", "amazed", "hurt"];

    /// <summary>The marks over a character's head, by their number.</summary>
    static readonly string[] Marks = ["", "", "shadow", "confused", "angry", "sad", "excited", "surprised", "flash", "heart", "!", "?"];

    /// <summary>How somebody comes in, by the number of the movement.</summary>
    static readonly string[] Ways = ["", "here", "right", "left", "below", "", "", "", "fade", "", "above"];

    /// <summary>The letters and the window of a line.</summary>
    static readonly Dictionary<string, (int Size, int Window)> Voices = new() { [""] = (0, 0), ["quiet"] = (2, 0), ["loud"] = (5, 1), ["big"] = (4, 1) };

    /// <summary>Besides the lights of places, what somebody remembers, and what has lost its colours.</summary>
    static readonly Dictionary<string, string> ScreenColors = new(Lights.Colours) { ["memory"] = "@SEPIATONE", ["grey"] = "@GRAYSCALE" };

    static readonly Dictionary<string, string> Shakes = new()
    {
        [""] = "", ["ground"] = "BG,CHA/0.7/7,9/16/60/0/1/1", ["hit"] = "BG,CHA,STI/0.35/12,4/24/40/0/1/1", ["tremble"] = "BG,CHA/1/2,2/14/90/0/0/-1",
    };

    /// <summary>How the scene is uncovered when a page begins, or covered.</summary>
    static readonly Dictionary<string, int> Opens = new() { ["wing"] = 2, ["mist"] = 25, ["white"] = 23, ["flash"] = 4 };
    static readonly Dictionary<string, int> Closes = new() { ["wing"] = 1, ["mist"] = 24, ["white"] = 22, ["swirl"] = 26 };

    public void Read(string number, Node source)
    {
        source.AllowOnly("a story", "title", "place", "music", "light", "pages");
        var story = new Story { story_no = number, title = source.Get("title").Text };
        var scene = new Scene();
        foreach (var (index, page) in source.List("pages").Index())
            story.speaks.Add(Page(page, index == 0 ? source : null, index + 1, scene));
        tables.Add(story, source);
    }

    // "緋鈴: 會長！" comes first, how it is said may follow.
    Story.Speak Page(Node source, Node? story, int number, Scene scene)
    {
        // The first page begins with what the story says, unless it says something else itself.
        Node? Scenery(string key) => source.Find(key) ?? story?.Find(key);

        var (name, text) = source.Entries.FirstOrDefault((source, source));
        source.AllowOnly("a page", name.Text, "face", "mark", "from", "voice", "others", "as", "leave", "place", "music", "sound",
            "light", "shake", "open", "close", "thing", "glance", "moment", "animation", "turn");

        var cast = scene.Cast;
        cast.RemoveAll(actor => actor.HasLeft);
        foreach (var leaving in source.List("leave"))
            cast.FindAll(actor => leaving.Text == "all" || actor.Name == leaving.Text).ForEach(actor => actor.HasLeft = true);
        var still = Still(source);
        var voice = Word(Voices, source.Find("voice"), "");

        var speaker = Find(name, number, cast);
        if (speaker != null)
        {
            speaker.LastWords = number;
            speaker.Face = Number(Faces, source.Find("face"));
            speaker.Way = Number(Ways, source.Find("from"));
        }
        var marks = new Dictionary<Actor, int>();
        if (speaker != null)
            marks[speaker] = Number(Marks, source.Find("mark"));
        foreach (var (other, looks) in source.Find("others")?.Entries ?? [])
            if (Find(other, number, cast) is { } listener)
                marks[listener] = React(listener, looks);

        var plate = source.Get("as", name.Text == Narrator ? "" : name.Text);
        var isAlone = still?.type == (int)PlayType.FullScreen;
        var page = new Story.Speak
        {
            id = number.ToString(),
            body = text.Text,
            body_size = voice.Size,
            effect_balloone = voice.Window,
            name_plate = plate,
            background_id = scene.Place = Scenery("place") is { } place ? places.Find(place) : scene.Place,
            bgm_no = scene.Music = Scenery("music")?.Number ?? scene.Music,
            se_no = source.Get("sound", 0),
            effect_no = source.Find("open") is { } opens ? Word(Opens, opens, "") : source.Find("close") is { } closes ? Word(Closes, closes, "") : 0,
            screen_color = scene.Light(Word(ScreenColors, Scenery("light"), ""), number),
            shake = Word(Shakes, source.Find("shake"), "")!,
            controller_mode = scene.Controls(isBare: text.Text == "", number),
            auto_interval = source.Get("turn", 0),
            imgs = still == null ? [] : [still],
            anims = source.Find("animation") is { } animation ? [new() { path = $"UI/2DDemo/Prefabs/Animation/{animation.Text}", layer = 1, wait = 1 }] : [],
            chars = isAlone ? [] : [.. cast.Select(actor => actor.On(number, marks.GetValueOrDefault(actor)))],
        };
        // The name of somebody who isn't seen stands in the middle.
        if (speaker == null && plate != "")
            page.chars.Add(new() { pos = 2, on = 1 });
        return page;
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
        var actor = new Actor(name.Text, unit.id, Positions.First(position => cast.All(other => other.Position != position))) { LastWords = -number };
        cast.Add(actor);
        return actor;
    }

    /// <summary>"amazed !": what a listener's face does, and the mark beside it.</summary>
    static int React(Actor listener, Node looks)
    {
        var words = looks.Text.Split(' ', 2);
        listener.Face = Number(Faces, looks, words[0]);
        return words.Length > 1 ? Number(Marks, looks, words[1]) : 0;
    }

    /// <summary>A thing seen from near, somebody's glance, or a great moment in the place of the scene.</summary>
    Story.Speak.StillImage? Still(Node source) =>
        source.Find("thing") is { } thing ? new() { type = 1, name = thing.Text }
        : source.Find("glance") is { } hero ? new() { type = 2, name = units.Find(hero) is { } unit ? $"{unit.phylon}" : "" }
        : source.Find("moment") is { } moment ? new() { type = 3, name = moment.Text }
        : null;

    static int Number(string[] words, Node? word) => word == null ? 0 : Number(words, word, word.Text);

    static int Number(string[] words, Node place, string word)
    {
        var number = Array.IndexOf(words, word);
        return number >= 0 ? number : place.Wrong($"{word} is none of {string.Join(' ', words)}", 0);
    }

    static T? Word<T>(Dictionary<string, T> words, Node? word, string otherwise) =>
        words.TryGetValue(word?.Text ?? otherwise, out var meaning) || word == null ? meaning : word.Wrong($"{word.Text} is none of {string.Join(' ', words.Keys)}", meaning);

    /// <summary>What goes on from page to page.</summary>
    sealed class Scene
    {
        const int Keep = 0, All = 1, NextAlone = 2;

        string light = "";
        bool wasBare = true;

        public List<Actor> Cast { get; } = [];

        // Every page names both, since players also come to it from behind, or past others.
        public int Place { get; set; }
        public int Music { get; set; }

        /// <summary>A page without words has the whole screen.</summary>
        public int Controls(bool isBare, int page)
        {
            var changes = page == 1 || isBare != wasBare;
            wasBare = isBare;
            return !changes ? Keep : isBare ? NextAlone : All;
        }

        /// <summary>The light stays until another one is named, and comes slowly unless the story begins with it.</summary>
        public string Light(string? named, int page)
        {
            var isNew = named != null && named != light;
            if (isNew)
                light = named!;
            return isNew && page > 1 && light[0] != '@' ? light + LightChange : light == "ffffff" ? "" : light;
        }
    }

    sealed class Actor(string name, int unit, int position)
    {
        /// <summary>The light on those who listen.</summary>
        const string Listening = "9fa6c8";

        const int Left = 1;

        int lastSeen;

        public string Name => name;
        public int Position => position;
        public int LastWords { get; set; }
        public int Face { get; set; }
        public int Way { get; set; }
        public bool HasLeft { get; set; }

        /// <summary>How the actor appears on a page: coming in, standing, or going out. Who wasn't seen for a while fades in.</summary>
        public Story.Speak.Character On(int page, int mark)
        {
            var comes = lastSeen == 0 ? Way > 0 ? Way : position == Left ? 3 : 2 : lastSeen < page - 1 ? 8 : 0;
            lastSeen = page;
            return new()
            {
                id = unit.ToString(CultureInfo.InvariantCulture),
                pos = position,
                look = position == Left ? 1 : 0,
                face = Face,
                feeling = mark,
                on = LastWords == page ? 1 : 0,
                color = LastWords == page ? "" : Listening,
                effect = HasLeft ? position == Left ? 6 : 5 : comes,
            };
        }
    }
}
