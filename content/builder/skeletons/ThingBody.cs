using System.Numerics;
using Builder.Characters;
using Builder.Scenery;

namespace Builder.Skeletons;

/// <summary>One bone and one picture for a thing that stands on the battlefield, with the places that signs and effects ask for.</summary>
static class ThingBody
{
    /// <summary>As wide as most of a square.</summary>
    const float Size = 4.4f;

    public static Body Of(string number)
    {
        var part = new Part("body", null, SKPoint.Empty, canvas => FieldThings.Stand(canvas, number, Size));
        var top = new Vector2(0, -part.Bounds.Top);
        return new Body(
            [
                new("root", null, Vector2.Zero), new("body", "root", Vector2.Zero), new("core", "body", top / 2), new("head", "body", top / 2),
                new("pos-buff", "body", top / 2), new("pos-eye", "body", top / 2), new("pos-head-top", "body", top),
            ],
            [new Piece("body", "body", Vector2.Zero, [("body", part)])],
            [])
        { Face = "" };
    }
}
