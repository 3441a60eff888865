/*
 * Shakes the ground, then drops a rock on each present target, 8 frames apart. The damage isn't
 * tied to the loop: WhenStrikes calls Hit when a rock lands, while Action goes on waiting.
 */
namespace Productions;

/// <summary>Rocks fall onto everybody who has stayed where the ground had warned them.</summary>
public class ch7008_command0 : CommandProduction
{
    readonly ObjectListID ef_rock = EFFECT, ef_ring = EFFECT + 10;

    protected override void Preparation_Se() => LoadSE(1004);

    protected override IEnumerator Action()
    {
        yield return Preload("ch7008_rock", "E013_0004");

        CameraShake(0, 0.03f, F(30), F(2), NO_CURVE);
        yield return WaitFrame(8);

        foreach (var i in PresentTargets())
        {
            // Rocks use the numbers EFFECT to EFFECT + 9 and rings the ten after them, so target 3
            // gets EFFECT + 3 and EFFECT + 13 and neither replaces the other.
            CreateEffect(ef_rock + i % 10, target + i, "ch7008_rock", V(0, 0, -0.1f), isBillboard: true);
            // Each round of the loop has its own i, so a late strike still hits the right target.
            WhenStrikes(ef_rock + i % 10, () => Hit(i));
            yield return WaitFrame(8);
        }
        // Leaves the last rock time to strike before the targets are put back and the effects
        // deleted.
        yield return WaitFrame(45);

        ReturnBlowTargetAll();
        DeleteAllEffects();
        Exit();
    }

    void Hit(int i)
    {
        CreateEffect(ef_ring + i % 10, target + i, "E013_0004", rotDeg: V(90, 0, 0), scale: S(0.5f), speed: 2);
        PlaySE(1004);
        CameraShake(0, 0.12f, F(12), F(1), ShakeLimitedDown);
        BlowTarget(i);
        ShowDamage(i, 100);
    }
}
