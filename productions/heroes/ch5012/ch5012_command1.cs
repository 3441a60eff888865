/*
 * Drops a pillow on each present target and follows it with feathers. Action starts one DropPillow
 * per target, 2 frames apart, as sub coroutines, so the drops overlap while Action goes on
 * counting frames. Its waits are matched to those in DropPillow, so that the feathers, the damage
 * call and the return to idling come after the landings.
 */
namespace Productions;

/// <summary>The pillow with goose feathers: everybody gets one from above, and then the feathers.</summary>
public class ch5012_command1 : CommandProduction
{
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_feather_0 = EFFECT + 10, ef_pillow_0 = EFFECT + 20,
        par_heal_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(28, 7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0006", "E091_0051");
        PlaySkelAnime(attacker, "base-idling-magic", mixDuration: F(10));
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(24);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, attacker);
        yield return WaitFrame(40);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        CameraMovePivotAndCameraToRelativePos(base_point, V(0, 0.5f, 0), F(20), Down30);
        foreach (var i in PresentTargets())
        {
            StartSubCoroutine(DropPillow(i));
            yield return WaitFrame(2);
        }
        // The last drop began 2 frames before this wait, so it is 18 frames old at the end: its
        // landing at 12 and its squeeze up to 16 are over.
        yield return WaitFrame(16);

        foreach (var i in PresentTargets())
        {
            // The 10 passed to At equals the distance from ef_feather_0 to ef_pillow_0.
            var feathers = At(ef_feather_0, i, 10);
            CreateEffect(feathers, target + i, "E031_0006", rotDeg: V(20, 0, 0), scale: S(0.8f), isParent: true);
            SetEffectZOffset(feathers, 2);
            CreateParticle(par_heal_0 + i, target + i, "ch5012/ch5012_1_feather", isParent: true);
            ThinOut(par_heal_0 + i);
        }
        yield return WaitFrame(30);

        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: F(15));
        yield return Finish();
    }

    IEnumerator DropPillow(int index)
    {
        var (pillow, friend) = (At(ef_pillow_0, index, 50), target + index);
        CreateEffect(pillow, friend, "E091_0051", V(0, 4, 0), scale: S(0.2f), loop: true, isBillboard: true);
        SetEffectZOffset(pillow, 2);
        // Falls from height 4 to 1.35, and the hop at the end takes it on to 0.1, so these three
        // numbers have to be changed together.
        Move(pillow, V(0, -2.65f, 0), F(12), Up30);
        yield return WaitFrame(12);

        PlaySE(28, 0.3f, 1.3f + 0.05f * index);
        PlaySkelAnime(friend, "emo-enjoy", loop: true, mixDuration: F(6));
        ScaleAbs(pillow, V(0.25f, 0.12f, 0.2f), F(4), Down30);
        yield return WaitFrame(4);

        ScaleAbs(pillow, S(0.2f), F(8), Down30);
        Move(pillow, V(0, -1.25f, 0), F(16), isJump: true, jumpHeight: 0.7f);
    }
}
