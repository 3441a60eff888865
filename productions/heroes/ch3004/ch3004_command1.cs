/*
 * Stages a leaping hammer blow: the weapon catches fire, the attacker jumps out of view, and one
 * landing deals the whole damage. Action runs it as a single coroutine in which each wait is
 * matched to the movement before it, so the hit coincides with the landing. Two helper objects
 * carry the effects, one amid the targets and one tied to the weapon, and LeapBack closes the
 * sequence.
 */
namespace Productions;

/// <summary>The smith leaps out of sight and comes down as a hammer does; who was struck is black for a while.</summary>
public class ch3004_command1 : CommandProduction
{
    readonly ObjectListID ef_jump_impact_0 = EFFECT, ef_jump_impact_1 = EFFECT + 1, ef_impact_0 = EFFECT + 2, par_sword_fire_0 = PARTICLE,
        par_wind_0 = PARTICLE + 1, par_explosion_0 = PARTICLE + 2, oth_target_center = OTHER + 1, oth_sword_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1001, 1010, 3001, 3002, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0001", "E011_0005", "E013_0006");
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_sword_center, "oth_sword_center");
        // Follows the weapon's bone, so the fire parented to this object stays on the weapon
        // through each change of animation.
        SetFollowBone(oth_sword_center, attacker, "weapon-back");
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySkelAnime(attacker, "base-power-up", mixDuration: F(10));
        yield return WaitFrame(20);

        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        PlaySE(3001);
        CreateParticle(par_sword_fire_0, oth_sword_center, "ch3004/ch3004_1_sword_fire", V(0, 0.3f, 0), isParent: true);
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "base-entry", mixDuration: 0.2f);
        yield return WaitFrame(8);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(9044);
        CameraShake(0, 0.1f, F(12), F(1), ShakeLimitedDown);
        // The jump takes 12 of the 30 frames waited; for the other 18 the attacker stays 20 above
        // its default position while the camera rests on the targets.
        MoveToRelativePos(attacker, attacker, V(0, 20, 0), F(12), Down10, isDefaultPos: true);
        CreateEffect(ef_jump_impact_0, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        SetEffectZOffset(ef_jump_impact_0, 0.1f);
        CreateEffect(ef_jump_impact_1, attacker, "E011_0005", rotDeg: V(0, 0, 90), scale: S(0.6f), isBillboard: true);
        SetEffectZOffset(ef_jump_impact_1, 0.1f);
        CameraSetDistance(9, F(12), Down10);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f * TILE_SPACE, 0.5f, 0), F(12), Down10);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack3", speed: 4);
        CameraSetDistance(7, F(10), Up20);
        // Comes down 0.8 to the side of the centre, not on it, in exactly the 10 frames waited, so
        // the explosion and the damage start on contact.
        MoveToRelativePos(attacker, oth_target_center, V(0.8f, 0, 0), F(10));
        CreateParticle(par_wind_0, attacker, "ch3004/ch3004_1_wind", isParent: true);
        yield return WaitFrame(10);

        PlaySE(1001, pitch: 0.8f);
        PlaySE(3002);
        CameraShake(0, 0.7f, F(60), F(1), ShakeLimitedDown);
        EndEmission(par_sword_fire_0);
        EndEmission(par_wind_0);
        CreateParticle(par_explosion_0, oth_target_center, "ch3004/ch3004_1_explosion");
        CreateEffect(ef_impact_0, oth_target_center, "E013_0006", speed: 2);
        BlowTargetAll();
        // The full 100 is shown in one call, as there is only one blow.
        ShowDamageTargetAll(100);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        // The 60-frame shake still has 10 frames to run when the leap back begins.
        yield return WaitFrame(50);

        yield return LeapBack();
    }
}
