namespace Engine;

public enum Axis
{
    Horizontal,
    Vertical,
}

/// <summary>What sliders and scroll bars have in common: something that lies on a track.</summary>
static class Tracks
{
    /// <summary>Where a pointer is along a track, as a share of it, which may lie outside 0 to 1.</summary>
    public static float? ShareOn(this PointerEvent pointer, SceneNode track, Axis axis)
    {
        if (track.Rect is not { } rect || pointer.PointOn(track) is not { } point)
            return null;
        var share = (point - rect.Min) / Vector2.Max(rect.Size, Vector2.One);
        return axis == Axis.Horizontal ? share.X : share.Y;
    }

    /// <summary>Reaches over a part of the track.</summary>
    public static void Cover(this UiRect rect, Axis axis, float from, float to)
    {
        if (axis == Axis.Horizontal)
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = from }, rect.AnchorMax with { X = to });
        else
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { Y = from }, rect.AnchorMax with { Y = to });
    }
}
