using Game.Battle;

namespace Game.Production;

/// <summary>
/// What productions must know of a figure that stands in one of their places. Its node, which they move, has the size
/// <see cref="Size"/>, with a negative x for one who faces right; the drawing lies below it.
/// </summary>
public interface IStageFigure
{
    const float Size = 0.6f;

    Character_status Status { get; }

    /// <summary>The unit of a battle that it shows; none elsewhere.</summary>
    Character? Unit => null;

    bool FacesRight { get; }

    /// <summary>Whoever has fallen, or isn't there yet: productions that end don't bring him back.</summary>
    bool IsShowDisabled { get; set; }

    void SetShadowVisible(bool visible);
}
