/*
 * Shows a protection, so it neither blows the targets nor shows a number. The walls rise one after
 * another, which makes the length of the scene depend on how many targets are present.
 */
namespace Productions;

/// <summary>Nobody comes through: a wall of light shuts before everybody whom the guards protect.</summary>
public class ch9003_command1 : CommandProduction
{
    /// <summary>
    /// The ring lies 50 further on because the walls take one slot for each target place, counted
    /// from EFFECT.
    /// </summary>
    readonly ObjectListID ef_wall = EFFECT, ef_ring = EFFECT + 50;

    protected override void Preparation_Se() => LoadSE(134, 1033, 7018);

    protected override IEnumerator Action()
    {
        PlaySkelAnime(attacker, "base-power-up", loop: true, mixDuration: F(6));
        PlaySE(134, 0.6f, 0.8f);
        Approach(V(-0.3f, 0.5f, 0), 35, 8, F(18), Down30);
        CreateEffect(ef_ring, attacker, "E021_0011", V(0, 0, 0.2f), V(25, 0, 0), S(0.8f), C(1, 0.9f, 0.6f), speed: 1.2f);
        yield return WaitFrame(26);

        foreach (var i in PresentTargets())
        {
            CreateEffect(ef_wall + i, target + i, "E032_0005", V(-0.35f, 0.6f, -0.2f), scale: S(0.7f), isBillboard: true);
            SetEffectZOffset(ef_wall + i, 2);
            PlaySE(1033, 0.8f, 1 + 0.1f * i);
            PlaySE(7018, 0.3f, 1.4f);
            CameraShake(0, 0.04f, F(8), F(1), ShakeLimitedDown);
            // Waits inside the loop, so three targets add 18 frames and none adds nothing.
            yield return WaitFrame(6);
        }
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        Retreat(F(16), Down20);
        yield return WaitFrame(18);

        Exit();
    }
}
