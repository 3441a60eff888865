/*
 * Plays an attack in which a bullet opens a hole that swallows the targets and gives them back in
 * an explosion. Action is a single coroutine: charge in mid-air, shot, collapse, a full-screen
 * glare, then the blast and the damage display. The collapse is done with one anchor,
 * oth_charge_center, which holds the targets and the first hole as children and is spun and
 * shrunk. Behind the glare that anchor is turned upright and brought to full size again before the
 * targets are released.
 */
using Game.Framework;

namespace Productions;

/// <summary>The shot opens a hole; everybody vanishes in it, and comes back with a bang.</summary>
public class ch3010_command1 : CommandProduction
{
    readonly ObjectListID ef_charge_0 = EFFECT, ef_hole_0 = EFFECT + 2, ef_hole_1 = EFFECT + 3, ef_impact_0 = EFFECT + 4, ef_impact_1 = EFFECT + 5,
        ef_fire_0 = EFFECT + 6, par_chage_0 = PARTICLE, par_chage_1 = PARTICLE + 1, par_bullet_0 = PARTICLE + 2, par_bullet_trace_0 = PARTICLE + 3,
        oth_center = OTHER, oth_bullet_charge_center = OTHER + 1, oth_charge_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 3010, 3016, 3021, 3027, 7019, 7026, 7033, 7036);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E071_0007", "E002_0009", "E013_0003", "E013_0006", "E002_0005");
        PutAnchor(oth_center, attacker);
        PutAnchorOn(oth_bullet_charge_center, attacker, V(-0.91f, 0.4f, 0.67f));
        PutAnchorAmongTargets(oth_charge_center, V(0, 0.75f, 0));
        yield return WaitFrame(0);

        SetMapColor(gray, F(18));
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        yield return load;

        PlaySE(27, pitch: 1.5f);
        PlaySkelAnime(attacker, "attack-unique20");
        MoveToRelativePos(attacker, oth_center, V(3, 3, 0), F(12), Down30, isJump: true, jumpHeight: 1);
        RotateAdd(attacker, V(0, 0, 15), F(12), Down30);
        CameraMovePivotAndCameraToRelativePos(oth_center, V(2.5f, 3, 0), F(12), Down30);
        CameraSetDistance(5, F(12), Down30);
        yield return WaitFrame(12);

        PlaySE(7026, pitch: 1.5f);
        CreateEffect(ef_charge_0, oth_bullet_charge_center, "E022_0006", startTime: F(10), speed: 2, isBillboard: true, isParent: true);
        ChangeEffectBlendType(ef_charge_0, BlendType.SUB);
        SetEffectGrayScale(ef_charge_0);
        CreateParticle(par_chage_0, oth_bullet_charge_center, "ch3010/yusette2_charge", rotDeg: V(40, 0, 0), isParent: true);
        CreateParticle(par_bullet_0, oth_bullet_charge_center, "ch3010/yusette2_bullet", scale: S(0.1f), isParent: true);
        // From a tenth to full size in F(35), as long as the wait below, so the bullet is fired
        // just when it is full grown.
        ScaleAbs(par_bullet_0, S(1), F(35), Up30);
        MoveToRelativePos(attacker, attacker, V(0.25f, 0.25f, 0), F(35));
        yield return WaitFrame(35);

        PlaySkelAnime(attacker, "attack-unique21", mixDuration: 0.1f);
        yield return WaitFrame(3);

        EndEmission(par_chage_0);
        // Charge and bullet were children of the anchor on the attacker. Set free, they are not
        // tied to the attacker's next move, and the bullet can fly on its own.
        RemoveParent(ef_charge_0);
        RemoveParent(par_bullet_0);
        PlaySE(3010, pitch: 0.7f);
        PlaySE(3027);
        PlaySE(7019);
        // The trace is a child of the bullet, so it needs no move of its own.
        CreateParticle(par_bullet_trace_0, par_bullet_0, "ch3010/yusette2_bullet_trace", isParent: true);
        CreateEffect(ef_impact_0, oth_bullet_charge_center, "E013_0003", rotDeg: V(0, -15, -90), scale: S(0.7f), speed: 3);
        ChangeEffectBlendType(ef_impact_0, BlendType.SUB);
        SetEffectZOffset(ef_impact_0, 5);
        CameraShake(0, 0.2f, F(10), F(1), NO_CURVE);
        MoveToRelativePos(attacker, attacker, V(1, 1, 0), F(10), Down50);
        MoveToRelativePos(par_bullet_0, oth_charge_center, V(0, 0, 0), F(20), Down30);
        // The camera takes F(30) against the bullet's F(20), so the targets are hit while the view
        // is still closing in.
        CameraMovePivotAndCameraToRelativePos(oth_charge_center, V(0, 0, 0), F(30), Up50);
        yield return WaitFrame(20);

        EndEmission(par_bullet_0);
        EndEmission(par_bullet_trace_0);
        BlowTargetAll();
        // As children of the anchor the targets turn and shrink with it below; at a scale of 0.01
        // they are as good as gone.
        SetParentTargetAll(oth_charge_center);
        CreateEffect(ef_hole_0, oth_charge_center, "E071_0007", scale: S(2), speed: 2.5f, isBillboard: true, isParent: true);
        // One below SKEL_CHARA in the sorting order, so that the characters are drawn over the
        // hole.
        SetEffectSortingOrder(ef_hole_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_hole_0, -5);
        yield return WaitFrame(15);

        // 15 frames at speed 2.5 are 37.5 frames of animation; there it stops, and the hole stays
        // open until it is destroyed.
        SetEffectAnimeSpeed(ef_hole_0, 0);
        PlaySE(7033);
        PlaySE(7036);
        CreateEffect(ef_hole_1, oth_charge_center, "E002_0009", scale: S(0.3f), speed: 2.5f);
        ChangeEffectBlendType(ef_hole_1, BlendType.SUB);
        SetEffectGrayScale(ef_hole_1);
        CreateParticle(par_chage_1, oth_charge_center, "ch3010/yusette2_charge2", rotDeg: V(90, 0, 0));
        // Two turns and the shrinking take F(60), the sum of the two waits of 30 below; the
        // shadows are switched off halfway.
        RotateAdd(oth_charge_center, V(0, 720, 0), F(60), Up50);
        ScaleAbs(oth_charge_center, S(0.01f), F(60), Up50);
        CameraMove(V(0, 0, 2), F(60), Up50);
        yield return WaitFrame(30);

        SetCharacterShasowVisibleTargetAll(false);
        EndEmission(par_chage_1);
        yield return WaitFrame(30);

        CreateEffect(ef_impact_1, oth_charge_center, "E013_0006", scale: S(0.3f), speed: 3);
        ChangeEffectBlendType(ef_impact_1, BlendType.SUB);
        yield return WaitFrame(5);

        // From glare to glare with no duration: the screen is covered at once and stays so through
        // the clean-up, until FadeStartFromCurrent.
        FadeStart(glare, glare);
        CameraMove(V(0, 0, -5), easingCurve: Down30);
        yield return WaitFrame(0);

        DestroyObject(ef_hole_0);
        DestroyObject(ef_impact_1);
        // Rotation and scale go back first and get a frame to take hold. Released from a parent at
        // 0.01, the targets could keep that tiny size.
        RotateAbs(oth_charge_center, V(0, 0, 0));
        ScaleAbs(oth_charge_center, S(1));
        // Placed 10 above the default position while nobody can see it, so that the attacker can
        // come down from there after the blast.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        RotateAbs(attacker, V(0, 0, 0));
        yield return WaitFrame(0);

        RemoveParentTargetAll();
        yield return WaitFrame(5);

        FadeStartFromCurrent(noGlare);
        CameraShake(0, 1, F(60), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        PlaySE(3021);
        PlaySE(3016);
        CreateEffect(ef_fire_0, oth_charge_center, "E002_0005", scale: S(1.5f), startTime: F(15), isBillboard: true);
        SetEffectZOffset(ef_fire_0, 10);
        Dye(ef_fire_0);
        SetCharacterShasowVisibleTargetAll(true);
        yield return WaitFrame(55);

        ReturnBlowTargetAll();
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(50), Down50, isDefaultPos: true);
        PlaySkelAnime(attacker, "emo-pride", speed: 1.8f);
        yield return WaitFrame(40);

        Retreat(F(30));
        yield return WaitFrame(30);

        End();
    }
}
