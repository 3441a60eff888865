/*
 * Plays a breath attack: a short charge, a snort that flies forward, and three hits while the
 * targets slide back. Everything happens in Action, which starts the long movements without
 * waiting for them and then lets the hit loop keep the time. Smoke IDs are counted by target
 * index, so the loop that ends the smoke must run over the same indices as the one that creates
 * it.
 */
namespace Productions;

/// <summary>He snorts, as his horse used to. Nobody in front of him sees anything for a while.</summary>
public class ch6013_command1 : CommandProduction
{
    readonly ObjectListID ef_charge_0 = EFFECT, ef_snort_0 = EFFECT + 1, par_breath_0 = PARTICLE, par_smoke_0 = PARTICLE + 1, oth_attack_center = OTHER;

    protected override void Preparation_Se() => LoadSE(1009, 6001, 6004, 6007, 9028);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0004", "E091_0058");
        PutAnchor(oth_attack_center, attacker, V(-0.2f, 0.8f, 0.1f));
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 7, F(24), Down30);
        yield return WaitFrame(12);

        SetVolumeSEFade(PlaySE(6004, pitch: 1.3f), 0, F(40));
        PlaySkelAnime(attacker, "attack-unique20", speed: 0.5f, mixDuration: F(10));
        CreateEffect(ef_charge_0, oth_attack_center, "E022_0004", scale: S(0.5f), speed: 1.5f, isBillboard: true);
        CameraSetDistance(5, F(30), Up30);
        yield return WaitFrame(30);

        SetEffectColorA(ef_charge_0, 0, F(4));
        PlaySE(9028, pitch: 1.4f);
        PlaySE(6001);
        SetVolumeSEFade(PlaySE(6007), 0, F(90));
        PlaySkelAnime(attacker, "attack-unique21", startTime: F(20), speed: 0.4f, mixDuration: F(5));
        CreateEffect(ef_snort_0, attacker, "E091_0058", V(-0.7f, 1.1f, 0), scale: Readable(0.08f), duration: F(60), isBillboard: true);
        SetEffectZOffset(ef_snort_0, 4);
        // The snort starts at 0.08 and swells to 0.42 while it is still flying, since the move
        // lasts longer than the scaling.
        ScaleAbs(ef_snort_0, Readable(0.42f), F(14), Down30);
        Move(ef_snort_0, V(-0.9f, 0.7f, 0), F(40), Down30);
        CameraMovePivotAndCamera(V(-1.9f, 0, 0), F(15), Down30);
        CameraSetDistance(8.5f, F(8), Down30);
        CameraShake(0, 0.05f, F(90), F(2), NO_CURVE);
        CreateParticle(par_breath_0, attacker, $"ch6013/ch6013_1_breath_{hueName}", V(-0.5f, 0.7f, 0), V(65, 0, 0));
        BlowTargetAll();
        foreach (var i in PresentTargets())
        {
            // Negative x leads away from the attacker. The smoke is a child of its target and so
            // follows the slide.
            Move(target + i, V(-0.4f, 0, 0), F(90), Down30);
            CreateParticle(par_smoke_0 + i, target + i, "common_brake_smoke", isParent: true);
        }
        // Three hits 22 frames apart: the first two pass 25, the last one 100.
        for (var i = 0; i < 3; i++)
        {
            yield return WaitFrame(22);

            PlaySE(1009, 0.6f);
            ShowDamageTargetAll(i < 2 ? 25 : 100);
        }
        EndEmission(par_breath_0);
        foreach (var i in PresentTargets())
            EndEmission(par_smoke_0 + i);
        // 66 frames of hits and these 40 make 106, so the F(90) slide is over before the targets
        // are sent back to their default places.
        yield return WaitFrame(40);

        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        yield return Finish();
    }
}
