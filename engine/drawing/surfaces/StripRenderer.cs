namespace Engine;

/// <summary>Shows one picture of a run at a time, on a surface that its heirs lay out.</summary>
public abstract class StripRenderer : SurfaceRenderer
{
    Sprite[] pictures = [];
    (Atlas?, string) pickedFrom;

    [Setting]
    public Atlas? Strip { get; set; }

    /// <summary>What the names of its pictures begin with, before their numbers: a strip may hold several runs.</summary>
    [Setting]
    public string Run { get; set; } = "";

    /// <summary>The run's picture that shows, counted from 0; outside the run nothing does.</summary>
    [Setting]
    public int Frame { get; set; }

    /// <summary>After the run's last picture comes its first one again.</summary>
    [Setting]
    public bool IsEndless { get; set; }

    protected sealed override Surface? Shown
    {
        get
        {
            if (!pickedFrom.Equals((Strip, Run)))
                (pickedFrom, pictures) = ((Strip, Run), Pick());
            if (Frame < 0 || pictures.Length == 0 || Frame >= pictures.Length && !IsEndless)
                return null;
            var sprite = pictures[Frame % pictures.Length];
            return Lay(sprite.Texture, new Vector4(sprite.UvMin, sprite.UvMax.X - sprite.UvMin.X, sprite.UvMax.Y - sprite.UvMin.Y));
        }
    }

    private protected override Texture? Source => Strip?.Sprites.FirstOrDefault()?.Texture;

    private protected abstract Surface Lay(Texture texture, Vector4 cell);

    Sprite[] Pick() =>
        [.. (Strip?.Sprites ?? []).Where(sprite => sprite.Name.StartsWith(Run, StringComparison.Ordinal) && sprite.Name.AsSpan(Run.Length).IndexOfAnyExceptInRange('0', '9') < 0)];
}
