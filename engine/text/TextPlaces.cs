namespace Engine;

/// <summary>Where the letters of a single line stand, for carets. Places count in 16 bit letters, x from the node's pivot.</summary>
static class TextPlaces
{
    public static float StartOf(this Text text, int place)
    {
        var rect = text.Node.AddRect();
        var start = rect.Min.X + (rect.Width - text.Layout.Width) * text.Align.Shares().X - text.Slide;
        var letters = text.Layout.Letters;
        for (int i = 0, at = 0; i < letters.Length && at < place; i++, at += char.IsHighSurrogate(text.Value[at]) ? 2 : 1)
            start += letters[i].Advance;
        return start;
    }

    /// <summary>The place between two letters that is nearest to a point.</summary>
    public static int PlaceAt(this Text text, float x)
    {
        var nearest = 0;
        for (var i = 1; i <= text.Value.Length; i++)
            if (MathF.Abs(text.StartOf(i) - x) < MathF.Abs(text.StartOf(nearest) - x))
                nearest = i;
        return nearest;
    }

    /// <summary>Slides a line that is too long until a place in it is to be seen.</summary>
    public static void ShowPlace(this Text text, int place)
    {
        var (rect, start) = (text.Node.AddRect(), text.StartOf(place));
        text.Slide = text.Layout.Width <= rect.Width ? 0 : text.Slide + Math.Max(0, start - rect.Max.X) + Math.Min(0, start - rect.Min.X);
    }
}
