namespace Builder.Scenery;

static class UnitShadow
{
    /// <summary>The soft round shadow under a unit, as flat as the ground is seen.</summary>
    public static void Paint(SKCanvas canvas, SKPoint feet, float width, float flat = 0.62f)
    {
        canvas.Save();
        canvas.Translate(feet.X, feet.Y);
        canvas.Scale(1, flat);
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(0, 0), width / 2, [Palette.Ink.WithAlpha(125), Palette.Ink.WithAlpha(105), Palette.Ink.WithAlpha(0)], [0, 0.62f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, width / 2, paint);
        canvas.Restore();
    }
}
