/*
 * Plays a run and a leap of its own in place of Strike, but takes the jaws and the bite from the
 * simpler attack. The jaws open RunUp frames before the blow, as they do there.
 */
namespace Productions;

/// <summary>It circles for a moment, springs, and throws its prey to the ground.</summary>
public class ch9002_command1 : ch9002_command0
{
    readonly ObjectListID ef_dust = EFFECT + 61, par_smoke = PARTICLE + 50;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        LookCloser();
        PlaySE(9028, 0.8f);
        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 2, mixDuration: F(6));
        Move(attacker, -0.5f * FindDirection(), F(18), Down30);
        CreateParticle(par_smoke, attacker, "common_brake_smoke", isParent: true);
        yield return WaitFrame(26);

        // The smoke hangs on the attacker, so it has to end before he springs, or he would trail
        // it through the air.
        EndEmission(par_smoke);
        PlaySkelAnime(attacker, "attack3", startTime: F(8), mixDuration: F(3));
        PlaySE(9044, SE_VOLUME_MAX, 1.2f);
        MoveToRelativePos(attacker, target, V(0.25f, 0, -0.1f), F(17), Up10, isJump: true, jumpHeight: 0.7f);
        // 17 - 8 = 9 frames here and 8 after the jaws open make up the 17 of the jump, so the bite
        // falls on the landing.
        yield return WaitFrame(17 - RunUp);

        OpenJaws();
        yield return WaitFrame(RunUp);

        BlowTargetAll();
        CreateEffect(ef_dust, target, "E041_0012", V(0, 0.05f, -0.1f), scale: S(0.5f), speed: 1.5f, isBillboard: true);
        Bite();
        PlaySE(1004, 0.6f, 1.2f);
        yield return WaitFrame(36);

        Rest(10);
        GoBack(isJump: true);
        Retreat(F(16), Down20);
        yield return WaitFrame(18);

        Exit();
    }
}
