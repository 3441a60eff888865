namespace Game.Story;

/// <summary>A picture that a page shows. One that the neighbours show, too, stays; else it comes and goes with its page.</summary>
public sealed class StillImage(PlayType playType, string name, Vector2 offset, float scale)
{
    const string Folder = "UI/2ddemo/textures/stillimage";

    StillImage? previous;

    public PlayType PlayType => playType;

    public string Name => name;

    public Vector2 Offset => offset;

    public float Scale => scale;

    /// <summary>"" for a kind that isn't known.</summary>
    public string Path => PlayType == PlayType.NotPlay ? "" : $"{Folder}/{PlayType.ToString().ToLowerInvariant()}/{Name}";

    /// <summary>Whether it is there already, and needs no entrance.</summary>
    public bool IsKept { get; private set; }

    /// <summary>Whether it goes when its page ends.</summary>
    public bool Leaves { get; private set; }

    /// <summary>Whether the page before shows the same drawing, in whatever way.</summary>
    public bool HasSameNameBefore => (previous?.Name ?? "") == Name;

    public static StillImage Create(Data.Model.Story.Speak.StillImage source) => Enum.IsDefined((PlayType)source.type) && source.type != 0
        ? new((PlayType)source.type, source.name, new Vector2(source.x, source.y), source.scale)
        : new(PlayType.NotPlay, "", Vector2.Zero, 1);

    public void Link(StillImage? before, StillImage? after)
    {
        previous = before;
        IsKept = before?.Path == Path;
        Leaves = after?.Path != Path;
    }
}

public enum PlayType
{
    NotPlay = 0,

    /// <summary>A thing seen from near, over the dimmed scene.</summary>
    PopUp = 1,

    /// <summary>A glance that flashes across the scene.</summary>
    CutIn = 2,

    /// <summary>A moment that takes the place of the background.</summary>
    FullScreen = 3,
}
