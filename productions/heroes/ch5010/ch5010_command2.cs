/*
 * Plays an attack in which the attacker dissolves into bats, a giant figure swallows the targets
 * in another setting, and a bat brings him back. Action is one long coroutine with two hidden
 * scene changes, the first behind a curtain fade and the second behind a glare. The first hangs
 * the targets on oth_enemy_group and carries them off; the second undoes this and restores colours
 * and camera. What the first change alters has to be put back in the second, before the picture
 * opens again.
 */
namespace Productions;

/// <summary>Good night, dear bats. They take him along, and over the patient something opens its mouth.</summary>
public class ch5010_command2 : CommandProduction
{
    readonly ObjectListID ef_emperor_0 = EFFECT, ef_bat_0 = EFFECT + 1, ef_impact_0 = EFFECT + 10, par_smoke_0 = PARTICLE, par_bat_0 = PARTICLE + 1,
        par_bat_1 = PARTICLE + 2, par_erase_0 = PARTICLE + 10, oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(22, 1017, 3015, 7013, 7022, 9009, 9028, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0008", "E091_0007_01", "E013_0006");
        // Two anchors start at the same spot: oth_enemy_group will travel with the targets, while
        // oth_target_center stays behind to mark the way back.
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, oth_target_center);
        Approach(V(0, 0.5f, 0), 45, 8, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySE(7022);
        PlaySkelAnime(attacker, "base-idling-magic");
        CreateParticle(par_smoke_0, attacker, "ch5010/ch5010_2_smoke");
        yield return WaitFrame(10);

        PlaySE(9009);
        CreateParticle(par_bat_0, attacker, "ch5010/ch5010_2_bat_front");
        // The wait below matches the 20 given here. The attacker remains in use as a reference
        // point for effects and camera while he is unseen.
        Vanish(20);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(0, 7, 0), F(40), Up30);
        // The fade starts 10 frames before the F(40) camera move ends, and its 12 frames of
        // waiting bring the total to 42, so the move finishes unseen.
        yield return WaitFrame(30);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);

        // Must come before the group is moved, since the targets follow the anchor only as its
        // children.
        SetParentTargetAll(oth_enemy_group);
        MoveToRelativePos(oth_enemy_group, attacker, V(0, 2.4f, 0));
        ToDifferentDimension(oth_enemy_group);
        CameraMoveReset();
        CameraRotateReset();
        CameraSetRotatePivot(V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 5, 0));
        CreateParticle(par_bat_1, attacker, "ch5010/ch5010_2_bat_back");
        // Created transparent and with speed 0, so it does not play by itself. The later
        // SetEffectAnimeTime calls pick its pose by hand, switching between time 0 and F(2).
        CreateEffect(ef_emperor_0, attacker, "E091_0008", V(0, 5, 1), startColor: C(1, 1, 1, 0), speed: 0, isBillboard: true);
        ChangeEffectBlendType(ef_emperor_0, BlendType.BLEND);
        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(20);

        PlaySE(9038);
        SetEffectColorA(ef_emperor_0, 1, F(20));
        yield return WaitFrame(20);

        CameraSetDistance(13, F(25), Up50);
        yield return WaitFrame(25);

        PlaySE(9028);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        SetEffectAnimeTime(ef_emperor_0, F(2));
        yield return WaitFrame(25);

        CameraSetDistance(11, F(20), Down30);
        SetEffectAnimeTime(ef_emperor_0, 0);
        yield return WaitFrame(22);

        PlaySE(3015);
        PlaySE(9028, pitch: 0.7f);
        BlowTargetAll();
        SetSkelColorTargetAll(black, F(5));
        CameraShake(0.05f, 0.15f, F(80), F(2), NO_CURVE);
        CameraSetDistance(17, F(5), Up50);
        SetEffectAnimeTime(ef_emperor_0, F(2));
        SetBgColorFade(elementColor, elementColor, C(1, 0.75f, 0.9f), C(1, 0.75f, 0.9f), F(10));
        for (var i = 0; i < 3; i++)
        {
            // These loop and would go on without end; DeleteAllEffects stops them behind the
            // glare.
            CreateEffect(ef_impact_0 + i, ef_emperor_0, "E013_0006", rotDeg: V(90, 0, 0), scale: S(2), speed: 5, loop: true, isBillboard: true);
            yield return WaitFrame(10);
        }

        PlaySE(7013);
        foreach (var i in PresentTargets())
        {
            SetSkelColorA(target + i, 0, F(20));
            CreateParticle(par_erase_0 + i, target + i, "ch5010/ch5010_2_erase");
        }
        yield return WaitFrame(40);

        FadeStart(noGlare, glare, F(20));
        yield return WaitFrame(22);

        // Comes before ef_bat_0 is created, which would otherwise be deleted along with the figure
        // and the impacts.
        DeleteAllEffects();
        ToOriginalWorld(oth_enemy_group);
        // The group goes back to the marked centre first and the targets are released after it;
        // released earlier, they would stay where the group had taken them.
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(0, 0, 0));
        RemoveParentTargetAll();
        // The targets were turned black and then transparent, so both are reset here, while the
        // glare still covers them.
        SetSkelColorTargetAll(white);
        CameraMoveReset();
        CameraRotateReset();
        CreateEffect(ef_bat_0, attacker, "E091_0007_01", V(0, 5, 0), loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_bat_0, -1);
        CameraMovePivotAndCamera(V(-TILE_SPACE, 0.5f, 0));
        // The angle of 45 and the distance of 8 repeat the values given to Approach, so the scene
        // comes back in the view it began with.
        CameraSetRotatePivot(V(45, 0, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(10);

        PlaySE(1017);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
            CreateParticle(par_erase_0 + i, target + i, "ch5010/ch5010_1_impact", V(0, 0.5f, 0));
        yield return WaitFrame(35);

        PlaySE(9009);
        MoveToRelativePos(ef_bat_0, attacker, V(0, 0.5f, 0), F(30), Down20);
        yield return WaitFrame(30);

        PlaySE(22);
        CreateParticle(par_smoke_0, attacker, "ch5010/ch5010_2_smoke_2", V(0, 0.5f, 0));
        // Started alongside and not waited for, so that the attacker returns while the bat fades
        // over the same 10 frames. The 25 frames below cover both.
        StartSubCoroutine(Reappear(10));
        SetEffectColorA(ef_bat_0, 0, F(10));
        yield return WaitFrame(25);

        yield return Finish();
    }
}
