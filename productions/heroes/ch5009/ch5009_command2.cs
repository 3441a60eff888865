/*
 * Plays a treatment in which a ring of nine light balls bursts out from the attacker, closes in
 * again over the targets, cracks them and turns into healing. Action hangs the ring on the anchor
 * oth_charge_center, so turning or moving that one anchor carries the whole ring. CreateBall fills
 * the ring and Crack handles one target at the moment of contact. The anchors have to be placed
 * before CreateBall runs, and the balls are destroyed as the cracks begin.
 */
namespace Productions;

/// <summary>Everybody's bones are set at once. One hears it; then nothing hurts any more.</summary>
public class ch5009_command2 : CommandProduction
{
    /// <summary>
    /// The count is tied to other numbers: the 40 degree step is 360 / 9, and the ball ids start at
    /// EFFECT + 20 and + 30 with + 40 already taken by the cracks. More than ten balls would run
    /// into the next block.
    /// </summary>
    const int Balls = 9;

    readonly ObjectListID ef_aura_0 = EFFECT, ef_light_0 = EFFECT + 1, ef_impact_0 = EFFECT + 6, ef_impact_1 = EFFECT + 7, ef_large_heal_0 = EFFECT + 8,
        ef_light_ball_0 = EFFECT + 20, ef_light_ball_1 = EFFECT + 30, ef_crack_0 = EFFECT + 40, ef_heal_0 = EFFECT + 50, par_large_heal_0 = PARTICLE + 1,
        par_light_cross_0 = PARTICLE + 2, par_heal_0 = PARTICLE + 20, oth_target_center = OTHER + 1, oth_charge_center = OTHER + 2,
        oth_light_ball_rot = OTHER + 10;

    protected override void Preparation_Se() => LoadSE(1006, 1030, 7001, 7004, 7009, 7018, 7023);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0008", "E021_0003", "E012_0001", "E013_0002", "E031_0001", "E031_0002", "E005_0010", "E091_0057");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_charge_center, attacker, V(0, 0.6f, 0));
        for (var k = 0; k < Balls; k++)
        {
            PutAnchorOn(oth_light_ball_rot + k, oth_charge_center, name: "oth_light_ball_rot");
            // Gives the balls their directions: k = 0 points at 0 degrees, k = 1 at 40 and k = 8
            // at 320, which closes the circle. A ball later moves along its own x axis, so this
            // turn alone spreads them out.
            RotateAbs(oth_light_ball_rot + k, V(0, 0, 40 * k));
        }
        Approach(V(0, 0.5f, 0), 45, 7, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySE(7004);
        PlaySkelAnime(attacker, "attack-unique30", loop: true, mixDuration: F(5));
        foreach (var (light, effect) in new[] { (ef_aura_0, "E021_0008"), (ef_light_0, "E021_0003") })
            CreateEffect(light, oth_charge_center, effect, scale: S(0.5f), loop: true, isBillboard: true);
        PutBehind(1, ef_aura_0, ef_light_0);
        Dye(ef_aura_0, ef_light_0);
        yield return WaitFrame(45);

        PlaySE(7018);
        PlaySkelAnime(attacker, "attack-unique31", loop: true, mixDuration: F(2));
        // The charging lights are looped and would not end by themselves, so they are faded out as
        // the burst begins.
        SetEffectColorA(ef_aura_0, 0, F(5));
        SetEffectColorA(ef_light_0, 0, F(5));
        CreateEffect(ef_impact_0, oth_charge_center, "E012_0001", scale: S(2), startColor: C(1, 1, 1, 0.3f), isBillboard: true);
        SetEffectZOffset(ef_impact_0, 5);
        CreateEffect(ef_impact_1, oth_charge_center, "E013_0002", scale: S(1), isBillboard: true);
        SetEffectZOffset(ef_impact_1, 5);
        ScaleAbs(oth_charge_center, S(0.7f));
        for (var k = 0; k < Balls; k++)
        {
            CreateBall(k);
            Move(ef_light_ball_0 + k, V(12, 0, 0), F(45), Up30);
        }
        RotateAdd(oth_charge_center, V(0, 0, 360), F(45));
        yield return WaitFrame(40);

        PlaySE(7023);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down30);
        CameraSetRotatePivot(V(45, 0, 0), F(20), Down30);
        CameraSetDistance(8, F(20), Down30);
        // The ring's centre jumps from the attacker to the targets while the balls are far out.
        // The same balls then come back along their spokes, but now close in on the targets;
        // without the jump they would return to the attacker.
        MoveToRelativePos(oth_charge_center, oth_target_center, V(0, 1, 0));
        // The ring is tilted by the same 45 degrees as the camera pivot above.
        RotateAbs(oth_charge_center, V(45, 0, 0));
        RotateAdd(oth_charge_center, V(0, 0, 360), F(45));
        // Takes back exactly the 12 units of the outward move, which brings the balls to the
        // centre.
        for (var k = 0; k < Balls; k++)
            Move(ef_light_ball_0 + k, V(-12, 0, 0), F(45), Down50);
        // Three frames less than the F(45) flight, so the cracks and the removal of the balls come
        // just before the balls would come to rest.
        yield return WaitFrame(42);

        CameraShake(0, 0.4f, F(12), F(1), ShakeLimitedDown);
        foreach (var i in PresentTargets())
            Crack(i);
        for (var k = 0; k < Balls; k++)
        {
            DestroyObject(ef_light_ball_0 + k);
            DestroyObject(ef_light_ball_1 + k);
        }
        yield return WaitFrame(26);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        CreateEffect(ef_large_heal_0, oth_charge_center, "E031_0001", scale: S(2), isBillboard: true);
        CreateParticle(par_large_heal_0, oth_charge_center, "ch5009/ch5009_2_large_heal");
        ShowHealing(ef_heal_0, par_heal_0);
        yield return WaitFrame(15);

        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        yield return Finish();
    }

    void Crack(int index)
    {
        var crack = At(ef_crack_0, index, 10);
        // The cracks start in the same frame, so two alternating sounds and a rising pitch (0.8,
        // 0.88, 0.96 and so on) keep them apart to the ear.
        PlaySE(index % 2 == 0 ? 1006 : 1030, 0.7f, 0.8f + 0.08f * index);
        ObjectMoveShake(target + index, V(0.1f, 0, 0), F(14));
        // Lives for F(34) while Action waits 26 frames, so the crack is still seen for the first 8
        // frames of the healing.
        CreateEffect(crack, target + index, "E091_0057", V(0.1f, 1.15f, 0), scale: Readable(0.2f), duration: F(34), isBillboard: true);
        SetEffectZOffset(crack, 4);
        SetEffectSortingOrder(crack, 1);
    }

    /// <summary>
    /// Builds a ball from the outside in: the glow sits on the ring's anchor, and the core and the
    /// particle are its children. The glow must therefore come first, and moving it is enough to
    /// move the rest. With speed 0 both effects stand still at their start time.
    /// </summary>
    void CreateBall(int k)
    {
        CreateEffect(ef_light_ball_0 + k, oth_light_ball_rot + k, "E021_0008", startTime: F(10), speed: 0, isBillboard: true, isParent: true);
        Dye(ef_light_ball_0 + k);
        CreateEffect(ef_light_ball_1 + k, ef_light_ball_0 + k, "E005_0010", scale: S(0.3f), startColor: C(0.8f, 0.8f, 0.8f, 0.8f), startTime: F(30), speed: 0,
            isParent: true);
        SetEffectGrayScale(ef_light_ball_1 + k);
        // About 2.4 degrees a frame on each axis. The ball exists for some 40 + 42 = 82 frames, so
        // it is gone long before the F(900) turn could end.
        RotateAdd(ef_light_ball_1 + k, V(2160, 2160, 2160), F(900));
        CreateParticle(par_light_cross_0 + k, ef_light_ball_0 + k, "ch5009/ch5009_2_light_ball", isParent: true);
    }
}
