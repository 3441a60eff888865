/// <summary>Somebody talks and talks. She asks for quiet, and what was said comes down on them, in stone.</summary>
public class ch3011_command2 : CommandProduction
{
    static readonly Color hush = C(0.28f, 0.24f, 0.46f);

    readonly ObjectListID ef_speech_0 = EFFECT, ef_hush_0 = EFFECT + 1, ef_stone_0 = EFFECT + 2, ef_impact_0 = EFFECT + 3, ef_hit_0 = EFFECT + 4, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(29, 1003, 1004, 1006, 3016, 7036);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E041_0012", "E091_0037", "E091_0038", "E091_0063");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 6.5f, F(20), Down30);
        yield return WaitFrame(16);

        yield return load;

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.6f, 1.1f, 0), F(20), Down30);
        for (var i = 0; i < 4; i++)
        {
            PlaySE(29, 0.6f, 1.3f + 0.25f * (i % 2) + 0.1f * i);
            DestroyObject(ef_speech_0);
            CreateEffect(ef_speech_0, oth_target_center, "E091_0037", V(0, 0.7f, -0.1f), V(0, 0, i % 2 == 0 ? 7 : -7), Readable(0.18f + 0.09f * i), isBillboard: true);
            SetEffectSortingOrder(ef_speech_0, 1);
            foreach (var k in PresentTargets())
                Move(target + k, V(0, 0, 0), F(9), isJump: true, jumpHeight: 0.12f + 0.04f * i);
            yield return WaitFrame(11);
        }

        PlaySkelAnime(attacker, "attack-unique30", speed: 1.5f, mixDuration: F(5));
        yield return WaitFrame(12);

        PlaySE(3016, pitch: 1.6f);
        CreateEffect(ef_hush_0, attacker, "E091_0063", V(0.75f, 1.7f, -0.2f), scale: Readable(0.3f), duration: F(40), isBillboard: true);
        SetEffectSortingOrder(ef_hush_0, 2);
        SetMapColor(hush, F(6));
        yield return WaitFrame(14);

        PlaySE(1006, 0.7f, 0.7f);
        DestroyObject(ef_speech_0);
        CreateEffect(ef_stone_0, oth_target_center, "E091_0038", V(0, 0.7f, -0.1f), scale: S(0.45f), isBillboard: true);
        SetEffectSortingOrder(ef_stone_0, 1);
        MoveToRelativePos(ef_stone_0, oth_target_center, V(0, 1.2f, -0.1f), F(20), Down50);
        ScaleAbs(ef_stone_0, S(0.55f), F(20), Down50);
        yield return WaitFrame(28);

        MoveToRelativePos(ef_stone_0, oth_target_center, V(0, 0.15f, -0.1f), F(6), Up50);
        yield return WaitFrame(6);

        PlaySE(1003);
        PlaySE(1004, pitch: 0.8f);
        CameraShake(0, 0.5f, F(24), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, oth_target_center, "E041_0012", scale: S(1.2f), isBillboard: true);
        CreateEffect(ef_hit_0, oth_target_center, "E013_0004", scale: S(0.4f), speed: 2);
        RotateAdd(ef_stone_0, V(0, 0, 9), F(8), Down30);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
            ScaleMul(target + i, V(1.25f, 0.5f, 1), F(3));
        yield return WaitFrame(28);

        PlaySE(7036, 0.4f);
        SetEffectColorA(ef_stone_0, 0, F(16));
        yield return WaitFrame(12);

        foreach (var i in PresentTargets())
            ScaleMul(target + i, V(0.8f, 2, 1), F(6));
        yield return Finish();
    }
}
