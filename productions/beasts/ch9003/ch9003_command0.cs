/*
 * Thrusts along a direction that is taken once, before the attacker moves, so that drawing back,
 * lunging and the line of light agree.
 */
namespace Productions;

/// <summary>A guard asks for the password and thrusts before anybody can answer. The spear reaches two squares.</summary>
public class ch9003_command0 : SpearAttack
{
    readonly ObjectListID ef_line = EFFECT + 60, ef_through = EFFECT + 61;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        var way = FindDirection();
        PlaySkelAnime(attacker, "attack3", mixDuration: F(5));
        Move(attacker, -0.2f * way, F(16), Down30);
        yield return WaitFrame(20);

        PlaySE(2020, SE_VOLUME_MAX);
        // From 0.2 behind his place this carries him to 0.3 in front of it.
        Move(attacker, 0.5f * way, F(4), Down50);
        yield return WaitFrame(4);

        BlowTargetAll();
        CreateEffect(ef_line, oth_hit_rot, "E014_0008", 0.5f * way, scale: V(1.2f, 0.2f, 1), startColor: effectBaseColor, speed: 2);
        RotateToPosition(ef_line, ef_line, -2 * way, easingCurve: NO_CURVE);
        HitEffect(0);
        // Passes over the first present target; with only one, nothing is created. The number is
        // still the target's own place, so slots and targets stay paired.
        foreach (var i in PresentTargets().Skip(1))
            CreateEffect(ef_through + i, target + i, "E012_0003", V(0, 0.6f, -0.1f), scale: S(0.6f), speed: 1.5f, isBillboard: true);
        ShowDamageTargetAll(100);
        yield return WaitFrame(28);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(14);

        Exit();
    }
}
