/// <summary>They have sat here long enough: one after another jumps up as if it were morning.</summary>
public class ch6003_command2 : CommandProduction
{
    const int Room = 25;

    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_healA_0 = EFFECT + 10, ef_healB_0 = EFFECT + 35,
        ef_healC_0 = EFFECT + 60, par_leaves_0 = PARTICLE, dmy_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7023, 7025, 7042);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E013_0010", "E013_0011", "E021_0012");
        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 50, 9, F(24), Down30);
        yield return WaitFrame(4);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, attacker);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.5f, 0), F(24), Down30);
        CreateParticle(par_leaves_0, dmy_target_center, "ch6003/ch6003_1_leaves", V(0, 3.2f, 0));
        foreach (var i in PresentTargets())
        {
            Strengthen(i);
            yield return WaitFrame(5);
        }
        yield return WaitFrame(50);

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: F(15));
        yield return Finish();
    }

    void Strengthen(int index)
    {
        var (ef_healA, ef_healB, ef_healC, friend) = (At(ef_healA_0, index, Room), At(ef_healB_0, index, Room), At(ef_healC_0, index, Room), target + index);
        PlaySE(7023, 0.6f);
        PlaySE(7042, 0.6f);
        PlaySE(7025, 0.6f);
        PlaySE(7001, 0.6f, 1 + 0.06f * index);
        CreateEffect(ef_healA, friend, "E013_0010", V(0, 0.5f, 0), scale: S(0.3f), isBillboard: true);
        CreateEffect(ef_healB, friend, "E013_0011", V(0, 0.5f, 0), scale: S(0.3f), speed: 0.6f, isBillboard: true);
        CreateEffect(ef_healC, friend, "E021_0012", scale: V(0.25f, 0.35f, 0.25f), startColor: C(1, 1, 1, 0.7f), speed: 1.5f, isBillboard: true);
        Dye(ef_healB, ef_healC);
        SetEffectZOffset(ef_healC, -5);
        PlaySkelAnime(friend, "emo-happy", loop: true, mixDuration: F(5));
        Move(friend, V(0, 0, 0), F(20), isJump: true, jumpHeight: 0.7f);
    }
}
