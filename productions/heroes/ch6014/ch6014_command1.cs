/*
 * Opens a great eye over the targets, lets it weep, and shares the blows out among the drops.
 * Action sets the anchors and plays OpenEye and then Weep, which calls Hit once per drop;
 * afterwards it shuts the eye and puts the targets back. The eye is a child of oth_eye_group and
 * its lid is worked by scaling the height of that anchor, so Action, OpenEye and Weep all depend
 * on the anchor's scale.
 */
namespace Productions;

/// <summary>He looks up, and something looks down. It is moved, and its tear falls on everybody.</summary>
public class ch6014_command1 : CommandProduction
{
    /// <summary>
    /// The ids set the limit: ef_hit_0 + drop runs from EFFECT + 10 to EFFECT + 19, and ef_hit_B_0
    /// begins at EFFECT + 20. An eleventh drop would reach into the second row.
    /// </summary>
    const int Drops = 10;

    readonly ObjectListID ef_eye_0 = EFFECT, ef_tear_0 = EFFECT + 3, ef_dark_impact_0 = EFFECT + 4, ef_hit_0 = EFFECT + 10, ef_hit_B_0 = EFFECT + 20,
        par_smoke_0 = PARTICLE, oth_target_center = OTHER + 1, oth_eye_group = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1018, 4005, 7006, 7020, 7022, 7033, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0019", "E014_0002", "E071_0017", "E012_0003", "E012_0010");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_eye_group, oth_target_center, V(0, 3.4f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        CameraSetDistance(4, F(30), Up30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        PlaySE(7033);
        CameraSetDistance(7, F(10), Down50);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(5));
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_dark_impact_0, attacker, "E071_0017", V(0, 0.6f, 0.5f), scale: S(0.4f), speed: 2, isBillboard: true);
        yield return WaitFrame(45);

        yield return OpenEye();

        yield return Weep();

        // Shuts within 10 frames, and the wait is just as long, so the eye is destroyed only when
        // it is flat.
        ScaleAbs(oth_eye_group, V(1, 0.01f, 1), F(10), Down30);
        yield return WaitFrame(10);

        DestroyObject(ef_eye_0);
        ReturnBlowTargetAll();
        yield return Finish();
    }

    IEnumerator OpenEye()
    {
        SetMapColor(C(0.25f, 0.22f, 0.35f), F(30));
        CameraSetRotatePivot(V(12, 0, 0), F(25), Down30);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 2, 0), F(25), Down30);
        CameraSetDistance(8.5f, F(25), Down30);
        yield return WaitFrame(15);

        PlaySE(7022);
        PlaySE(7006, 0.5f, 0.6f);
        // Without a duration this works at once. It comes before the eye is hung on the anchor, so
        // the eye is shut when it first appears.
        ScaleAbs(oth_eye_group, V(1, 0.01f, 1));
        CreateEffect(ef_eye_0, oth_eye_group, "E091_0019", scale: S(1.6f), loop: true, isParent: true);
        Dye(ef_eye_0);
        ScaleAbs(oth_eye_group, S(1), F(14), Down30);
        yield return WaitFrame(24);
    }

    /// <summary>Its lid grows heavy, and then it can't hold it any more.</summary>
    IEnumerator Weep()
    {
        ScaleAbs(oth_eye_group, V(1, 0.7f, 1), F(25), UpToDown);
        ObjectMoveShake(oth_eye_group, V(0.02f, 0, 0), F(30));
        yield return WaitFrame(28);

        PlaySE(4005);
        PlaySE(9038);
        CreateEffect(ef_tear_0, oth_eye_group, "E014_0002", V(0, -0.2f, 0.1f), V(180, 0, 0), V(0.7f, 0.9f, 0.7f), speed: 0.7f);
        yield return WaitFrame(8);

        BlowTargetAll();
        CreateParticle(par_smoke_0, oth_target_center, "ch6014/ch6014_1_smoke");
        // Ten drops at 9 frames each take 90 frames. The shake in Hit also lasts 9, so each one
        // runs into the next.
        for (var i = 0; i < Drops; i++)
        {
            Hit(i);
            yield return WaitFrame(9);
        }
        ScaleAbs(ef_tear_0, V(0.01f, 0.9f, 0.01f), F(30), Down30);
        SetEffectColorA(ef_tear_0, 0, F(30));
        EndEmission(par_smoke_0);
        yield return WaitFrame(40);
    }

    void Hit(int drop)
    {
        PlaySE(1018, 0.7f, Between(0.9f, 1.2f));
        PlaySE(7020, 0.4f);
        CameraShake(0, 0.15f, F(9), F(1), ShakeLimitedDown);
        foreach (var struck in StruckBy(drop, Drops))
        {
            // Drawn once for both effects, so that they burst at the same spot on the target.
            var place = V(Between(-0.4f, 0.4f), Between(0.2f, 0.7f), 0);
            CreateEffect(ef_hit_0 + drop, target + struck, "E012_0003", place, V(0, 0, Between(0, 360)), S(0.6f), elementColor, isBillboard: true);
            CreateEffect(ef_hit_B_0 + drop, target + struck, "E012_0010", place, scale: S(0.5f), startColor: elementColor, speed: 1.5f, isBillboard: true);
            SetEffectZOffset(ef_hit_0 + drop, 3);
            SetEffectZOffset(ef_hit_B_0 + drop, 3);
        }
        // Takes the same two numbers as StruckBy above, which keeps the blow and its effects on
        // the same drop.
        StrikeInTurn(drop, Drops);
    }
}
