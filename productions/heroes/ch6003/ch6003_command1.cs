/*
 * Plays one healing scene as a coroutine whose waits, counted in frames, set its timing. Action
 * starts loading first and waits for it only after the opening moves, so the scene is already
 * under way while assets load. Camera, tree, leaves and rays are placed around dmy_target_center,
 * so that anchor has to be put down before them. The healing follows 40 frames later, and the
 * looping happy animation is replaced by idling before Finish.
 */
using Game.Framework;

namespace Productions;

/// <summary>A tree grows behind everybody as if it had always stood there. Leaves and light come down through its crown, and for a moment nobody is in a hurry.</summary>
public class ch6003_command1 : CommandProduction
{
    /// <summary>
    /// Between ef_ray_0 and ef_tree_0 lie three ids, one for each entry of Gaps; a fourth ray would
    /// take the id of the tree.
    /// </summary>
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_ray_0 = EFFECT + 2, ef_tree_0 = EFFECT + 5, ef_heal_0 = EFFECT + 10,
        par_heal_0 = PARTICLE, par_leaves_0 = PARTICLE + 50, dmy_target_center = OTHER + 1;

    /// <summary>Where light comes through the leaves, and how wide.</summary>
    static readonly (Vector3 Place, float Width)[] Gaps = [(V(-1.6f, 4, 0.8f), 0.5f), (V(0.2f, 4, -0.5f), 0.8f), (V(1.5f, 4, 0.5f), 0.4f)];

    protected override void Preparation_Se() => LoadSE(6002, 7001, 7004, 7009, 9002);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0002", "E021_0019", "E091_0022");
        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 50, 9, F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, attacker);
        yield return WaitFrame(40);

        PlaySE(6002, 0.5f, 0.8f);
        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.5f, 0), F(24), Down30);
        SetMapColor(C(0.42f, 0.62f, 0.45f), F(30), Down30);
        PlaySE(9002, 0.4f, 1.4f);
        CameraShake(0, 0.1f, F(30), F(2), ShakeLimitedDown);
        CreateEffect(ef_tree_0, dmy_target_center, "E091_0022", V(0, 0, 0.8f), scale: S(0.95f), isBillboard: true);
        SetEffectSortingOrder(ef_tree_0, SortingOrderList.SKEL_CHARA - 1);
        CreateParticle(par_leaves_0, dmy_target_center, "ch6003/ch6003_1_leaves", V(0, 3.2f, 0));
        foreach (var (k, (place, width)) in Gaps.Index())
        {
            CreateEffect(ef_ray_0 + k, dmy_target_center, "E021_0019", place, scale: V(width, 1.2f, width), startColor: C(1, 1, 0.8f, 0), loop: true,
                isBillboard: true);
            // Created at alpha 0, a ray needs this to be seen at all. Its drift lasts 150 frames,
            // more than the 120 waited before Finish, so it is still moving when the scene closes.
            SetEffectColorA(ef_ray_0 + k, 0.5f, F(30));
            Move(ef_ray_0 + k, V(0.4f, 0, 0), F(150), UpToDown);
        }
        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "emo-happy", loop: true, mixDuration: F(15));
        yield return WaitFrame(40);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        ShowDamageTargetAll(100);
        yield return WaitFrame(80);

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: F(15));
        yield return Finish();
    }
}
