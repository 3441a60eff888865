using System.Numerics;

namespace Builder.Skeletons;

/// <summary>Puts a body into the pose that a score asks for at a frame.</summary>
interface IPoser
{
    Pose At(Score score, float frame);

    /// <summary>How strongly the wind blows to the back and upwards; 1 lifts hair.</summary>
    Vector2 WindAt(Score score, float frame);
}
