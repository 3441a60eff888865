/*
 * Freezes the attacker in mid-motion and sends rings from an anchor at him to the target. The
 * particles are children of that anchor, so moving and scaling it moves and scales them.
 */
namespace Productions;

/// <summary>It screams, and one sees it: rings of sound run through whoever hears them.</summary>
public class ch9004_command1 : BeastAttack
{
    readonly ObjectListID par_scream = PARTICLE + 50, oth_mouth = OTHER + 20;

    protected override void Preparation_Se() => LoadSE(1018, 7007, 7042, 9009);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        LookCloser();
        PlaySkelAnime(attacker, "attack2", speed: 0.7f, mixDuration: F(5));
        PlaySE(9009, SE_VOLUME_MAX);
        PlaySE(7007, 0.5f, 1.8f);
        Move(attacker, -0.3f * FindDirection() + V(0, 0.25f, 0), F(24), Down30);
        yield return WaitFrame(20);

        // Holds the pose through the whole scream; nothing before Rest sets the motion going
        // again.
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(8);

        PutAnchor(oth_mouth, attacker, V(0, 0.55f, 0));
        ScaleAbs(oth_mouth, S(0.4f));
        ObjectShake(attacker, V(0.03f, 0, 0), F(40), F(2));
        PlaySE(7042, SE_VOLUME_MAX, 2);
        PlaySE(7042, 0.7f, 1.7f);
        CreateParticle(par_scream, oth_mouth, "ch9004/scream", isParent: true);
        MoveToRelativePos(oth_mouth, oth_hit_rot, V(0, 0, 0), F(30));
        ScaleAbs(oth_mouth, S(1.5f), F(30));
        CameraShake(0.05f, 0.03f, F(40), F(1), NO_CURVE);
        yield return WaitFrame(16);

        // The targets give way after 16 of the 30 frames the rings travel, about half way. Burst
        // and number follow at frame 32, when the rings have arrived.
        BlowTargetAll();
        yield return WaitFrame(16);

        EndEmission(par_scream);
        PlaySE(1018, SE_VOLUME_MAX, 0.9f);
        Burst("E012_0001", 0.7f, 0.1f);
        ShowDamageTargetAll(100);
        yield return WaitFrame(26);

        Rest(10);
        GoBack(isJump: false);
        Retreat(F(16), Down20);
        yield return WaitFrame(18);

        Exit();
    }
}
