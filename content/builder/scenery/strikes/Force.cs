namespace Builder.Scenery;

/// <summary>What a stroke of force is painted in, from its contour to its white core.</summary>
readonly record struct Force(string Ink, string Edge, string Light)
{
    /// <summary>Nearly white, so that it takes any colour that it is given.</summary>
    public static readonly Force Air = new("#2a3270", "#8fabf4", "#d6e4ff");

    public static readonly Force Blow = new("#5a1a30", "#ff9430", "#ffe27c");
    public static readonly Force Energy = new("#18246e", "#3f92ff", "#a8ecff");
    public static readonly Force Charm = new("#5c3410", "#f5b83c", "#fff0a8");

    /// <summary>Paints one shape in layers; it is asked for the shape at sizes from 1 down.</summary>
    public void Paint(SKCanvas canvas, Func<float, SKPath> shape, float ink = 5, float light = 0.72f, float core = 0.42f)
    {
        using var whole = shape(1);
        Brush.Line(canvas, whole, Colours.Hex(Ink, 0.92f), ink * 2);
        Brush.Fill(canvas, whole, Colours.Hex(Edge));
        Brush.Fill(canvas, shape(light), Colours.Hex(Light));
        Brush.Fill(canvas, shape(core), SKColors.White);
    }
}
