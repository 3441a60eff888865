/*
 * Carries a cloud of spores from the attacker to the other side, in one coroutine. The cloud hangs
 * on the empty anchor oth_cloud, so the anchor alone is moved, and blow, damage and spores on the
 * targets follow once it arrives. Pose, colour and place are then put back before Exit.
 */
namespace Productions;

/// <summary>Spores drift out of the dead wood and settle on everybody who stands there.</summary>
public class ch9005_command1 : CommandProduction
{
    /// <summary>
    /// par_spores comes last because it opens a run of ids, one per target index: index 2 takes
    /// PARTICLE + 3.
    /// </summary>
    readonly ObjectListID par_cloud = PARTICLE, par_spores = PARTICLE + 1, oth_cloud = OTHER;

    protected override void Preparation_Se() => LoadSE(6002, 7001, 7039, 1023);

    protected override IEnumerator Action()
    {
        PutAnchor(oth_cloud, attacker, V(-0.1f, 1.1f, 0));
        PlaySkelAnime(attacker, "attack2", speed: 0.6f, mixDuration: F(6));
        Approach(V(-1, 0.5f, 0), 40, 8.5f, F(20), Down30);
        PlaySE(6002, 0.8f, 0.7f);
        yield return WaitFrame(30);

        PlaySE(7001, 0.5f, 0.6f);
        CreateParticle(par_cloud, oth_cloud, "ch9005/spores", isParent: true);
        yield return WaitFrame(14);

        MoveB_Sprine(oth_cloud, base_point, V(0.6f, 1.6f, 0), V(0, 0.5f, 0), F(44), UpToDown);
        // Equals the length of the cloud's flight; a shorter wait would let the hit land before
        // the cloud.
        yield return WaitFrame(44);

        EndEmission(par_cloud);
        PlaySE(7039, 0.8f, 0.8f);
        PlaySE(1023, 0.4f, 0.7f);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
        {
            CreateParticle(par_spores + i, target + i, "ch9005/spores", V(0, 0.4f, -0.1f));
            SetSkelColor(target + i, C(0.75f, 0.9f, 0.5f), F(10));
        }
        yield return WaitFrame(24);

        foreach (var i in PresentTargets())
            EndEmission(par_spores + i);
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(20));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        Retreat(F(20), Down20);
        // Outlasts the 20 frames of retreat and fading colour.
        yield return WaitFrame(26);

        Exit();
    }
}
