namespace Game.Story;

/// <summary>A page of a story: everything that the player sees and hears from one tap to the next.</summary>
public sealed class Scenario(Data.Model.Story.Speak speak)
{
    /// <summary>From this size on a line is there at once.</summary>
    const int FirstSizeAtOnce = 10;

    public string Subtitle => speak.body;

    /// <summary>Whether the line is written letter by letter.</summary>
    public bool IsTyped => speak.body_size < FirstSizeAtOnce;

    public Font Font => speak.body_size == 0 ? Font.Normal : (Font)(speak.body_size % 10);

    /// <summary>The frame around the line, see <see cref="SubtitleDisplay.WindowSprites"/>.</summary>
    public int SubtitleWindow => speak.effect_balloone;

    public string NamePlate => speak.name_plate;

    /// <summary>Where the foremost character stands; the middle while nobody is there.</summary>
    public int NamePlatePosition => CharacterList.MaxBy(character => character.SortOrder)?.PosIndex ?? 1;

    /// <summary>0 leaves the music as it is, -1 stops it.</summary>
    public int Bgm => speak.bgm_no;

    public int Se => speak.se_no;

    /// <summary>0 leaves the background as it is, -1 takes it away.</summary>
    public int Background => speak.background_id;

    public ControlMode Control => (ControlMode)speak.controller_mode;

    /// <summary>Seconds of game time after which the page turns by itself; 0 for never.</summary>
    public int AutoInterval => speak.auto_interval;

    public ScreenEffect Effect => (ScreenEffect)speak.effect_no;

    public ScreenColor Color { get; } = ScreenColor.Parse(speak.screen_color);

    public List<Character> CharacterList { get; } = speak.chars.ConvertAll(Character.Create);

    public List<AnimEffect> AnimEffectList { get; } = speak.anims.ConvertAll(AnimEffect.Create);

    public List<Shake> Shakes { get; } = Shake.Parse(speak.shake);

    /// <summary>A page shows one picture, the first of its list.</summary>
    public StillImage? StillImage { get; } = speak.imgs.Count > 0 ? StillImage.Create(speak.imgs[0]) : null;

    /// <summary>Makes the pages of a story, each of which knows whether its neighbours show the same picture.</summary>
    public static List<Scenario> MakeList(Data.Model.Story story)
    {
        var pages = story.speaks.ConvertAll(speak => new Scenario(speak));
        for (var i = 0; i < pages.Count; i++)
            pages[i].StillImage?.Link(pages.ElementAtOrDefault(i - 1)?.StillImage, pages.ElementAtOrDefault(i + 1)?.StillImage);
        return pages;
    }
}

/// <summary>How the letters of a line look.</summary>
public enum Font
{
    Micro = 1,
    Small = 2,
    Normal = 3,
    Large = 4,
    Normal2 = 5,
}

/// <summary>What the player can do from a page on.</summary>
public enum ControlMode
{
    /// <summary>The same as on the page before.</summary>
    Keep = 0,
    Normal = 1,

    /// <summary>Nothing but go on.</summary>
    Hidden = 2,

    /// <summary>Nothing at all: the page turns by itself.</summary>
    Uncontrollable = 3,
    NotSkipNotBack = 4,
}
