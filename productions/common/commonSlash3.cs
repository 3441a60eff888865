/*
 * Varies commonSlash2: the attacker steps forward first, leaps backward, and draws back further
 * during the leap.
 */
namespace Productions;

public class commonSlash3 : commonSlash2
{
    protected override string FirstMotion => "attack3";

    protected override (float Start, float Leap) Way => (0.3f, -0.3f);

    protected override void DrawBack(Vector3 toTargetPos) => Move(attacker, -0.6f * toTargetPos, F(10), Down30);
}
