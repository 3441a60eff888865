/*
 * Recolours the corners of a graphic's mesh. For each corner, Change works out a share from 0 to 1
 * along the chosen direction, takes the colour at that share between the first and the second, and
 * lets Mix join it with the corner's own. The setters only store a value and mark the graphic
 * stale.
 */
namespace Game.UI;

/// <summary>Paints two colours over a graphic, one running into the other.</summary>
public sealed class GradientColor : MeshEffect
{
    GradientMode mode;
    GradientDirection direction;
    ColorMode colors;
    Color first = Color.White;
    Color second = Color.White;
    bool usesAlpha;

    /// <summary>What one run of the colours spans.</summary>
    public enum GradientMode
    {
        /// <summary>Each letter, or each part of a picture.</summary>
        Local,
        GlobalTextArea,
        GlobalFullRect,
    }

    public enum GradientDirection
    {
        Vertical,
        Horizontal,
    }

    public enum ColorMode
    {
        Override,
        Additive,
        Multiply,
    }

    [Setting]
    public GradientMode gradientMode
    {
        get => mode;
        set => Change(ref mode, value);
    }

    [Setting]
    public GradientDirection gradientDirection
    {
        get => direction;
        set => Change(ref direction, value);
    }

    [Setting]
    public ColorMode colorMode
    {
        get => colors;
        set => Change(ref colors, value);
    }

    /// <summary>At the top or at the left.</summary>
    [Setting]
    public Color firstColor
    {
        get => first;
        set => Change(ref first, value);
    }

    [Setting]
    public Color secondColor
    {
        get => second;
        set => Change(ref second, value);
    }

    /// <summary>Keeps what is transparent in the graphic as transparent as it was.</summary>
    [Setting]
    public bool useGraphicAlpha
    {
        get => usesAlpha;
        set => Change(ref usesAlpha, value);
    }

    protected override void Change(Span<UiVertex> corners, Vector2 min, Vector2 max)
    {
        // The text area is the box around the corners themselves; GlobalFullRect keeps the bounds
        // that were passed in.
        if (mode == GradientMode.GlobalTextArea)
            (min, max) = Bounds(corners);
        for (var i = 0; i < corners.Length; i++)
        {
            // Local mode relies on four corners in a row for each letter or part. The clamp gives
            // corners outside the bounds the nearest end colour.
            var share = mode == GradientMode.Local ? LocalShare(i % 4) : Math.Clamp(Share(corners[i].Position, min, max), 0, 1);
            corners[i].Color = Mix(corners[i].Color, Color.Lerp(first, second, share));
        }
    }

    /// <summary>Corners go round from the upper left one.</summary>
    float LocalShare(int corner) => direction == GradientDirection.Vertical ? corner / 2 : corner is 1 or 2 ? 1 : 0;

    /// <summary>
    /// Y grows upwards, so the vertical share is measured from max.Y: between 0 and 100, a corner
    /// at 75 gets 0.25.
    /// </summary>
    float Share(Vector2 place, Vector2 min, Vector2 max) =>
        direction == GradientDirection.Vertical ? (max.Y - place.Y) / (max.Y - min.Y) : (place.X - min.X) / (max.X - min.X);

    Color Mix(Color own, Color gradient)
    {
        // Additive stops at 1, so 0.7 and 0.6 give 1. Override drops the graphic's own colour.
        var mixed = colors switch
        {
            ColorMode.Additive => (Color)Vector4.Min((Vector4)own + gradient, Vector4.One),
            ColorMode.Multiply => own * gradient,
            _ => gradient,
        };
        // With Override, a gradient alpha of 0.5 on a corner of 0.4 gives 0.2.
        return usesAlpha ? mixed.WithAlpha(mixed.A * own.A) : mixed;
    }

    static (Vector2 Min, Vector2 Max) Bounds(ReadOnlySpan<UiVertex> corners)
    {
        // Starts inside out, so that the first corner sets both ends.
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var corner in corners)
            (min, max) = (Vector2.Min(min, corner.Position), Vector2.Max(max, corner.Position));
        return (min, max);
    }

    /// <summary>
    /// Shared by the setters, and apart from the override that paints; it marks the graphic stale
    /// even when the value stays the same.
    /// </summary>
    void Change<T>(ref T field, T value)
    {
        field = value;
        MarkStale();
    }
}
