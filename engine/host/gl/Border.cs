namespace Engine;

/// <summary>What a window shows around a screen of another shape: the scene goes on beyond the screen's edges, dark and soft.</summary>
sealed class Border
{
    /// <summary>Pixels of the window that one of the border takes: it is too soft to need more.</summary>
    const int Grain = 8;

    /// <summary>The share of the screen that is drawn out over each side.</summary>
    const float Reach = 0.25f;

    /// <summary>Down to a few pixels, then back: what is enlarged in steps shows no squares.</summary>
    readonly RenderTarget[] steps = [new(120, 200), new(30, 50), new(8, 14), new(16, 28), new(32, 56)];

    readonly Material plain = new() { Blend = BlendMode.Opaque };
    readonly Material dark = new() { Blend = BlendMode.Opaque, Color = new Color(0.32f, 0.32f, 0.4f) };
    RenderTarget? whole;

    /// <summary>A small picture of the whole window. Its middle is empty, since the screen lies there.</summary>
    public RenderTarget Around(Texture screen, int windowWidth, int windowHeight, GlDevice device)
    {
        var (width, height) = (windowWidth / Grain + 1, windowHeight / Grain + 1);
        if (whole is null || whole.Width != width || whole.Height != height)
        {
            whole?.DestroyNow();
            whole = new RenderTarget(width, height);
        }
        var soft = screen;
        foreach (var step in steps)
        {
            device.Copy(soft, step, plain);
            soft = step;
        }
        // A little of each side lies under the screen, so that no gap shows.
        var (aside, above) = (Share(windowWidth, screen.Width, width), Share(windowHeight, screen.Height, height));
        Side(new Vector4(0, 0, aside, height), new Vector4(Reach, 0, -Reach, 1));
        Side(new Vector4(width - aside, 0, aside, height), new Vector4(1, 0, -Reach, 1));
        Side(new Vector4(0, 0, width, above), new Vector4(0, Reach, 1, -Reach));
        Side(new Vector4(0, height - above, width, above), new Vector4(0, 1, 1, -Reach));
        return whole;

        void Side(Vector4 place, Vector4 part)
        {
            if (place is { Z: > 0, W: > 0 })
                device.Copy(soft, whole, dark, place, part);
        }
    }

    /// <summary>How much of the small picture one side takes.</summary>
    static int Share(int window, int screen, int length) => window > screen ? (window - screen) * length / window / 2 + 2 : 0;
}
