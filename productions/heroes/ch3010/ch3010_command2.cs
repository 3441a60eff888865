/*
 * Plays a shot that is charged three times on a separate stage and then strikes the targets in the
 * normal world. Action drives it: BulletCharge draws light in, Flash and Outgrow mark the growth,
 * and Throb runs beside them as a sub-coroutine. They share one anchor, oth_bullet_charge_center:
 * what hangs on it grows and moves with it, and destroying it also stops Throb. Behind the curtain
 * attacker and camera are sent back, and a new bullet particle is created for the hit. The stage,
 * the curtain and the centre anchors are inherited.
 */
namespace Productions;

/// <summary>Three times the bullet grows, until it is larger than the field.</summary>
public class ch3010_command2 : StageProduction
{
    /// <summary>
    /// Two ids stand for rows of three: ef_shot_impact_0 takes EFFECT + 13 to 15 and ef_charge_0
    /// takes EFFECT + 16 to 18. A fourth shot impact would land on the first charge.
    /// </summary>
    readonly ObjectListID ef_impact_0 = EFFECT + 1, ef_impact_1 = EFFECT + 2, ef_bullet_0 = EFFECT + 6, ef_bullet_1 = EFFECT + 7,
        ef_shadow_0 = EFFECT + 9, ef_charge_0 = EFFECT + 16, ef_fire_0 = EFFECT + 11, ef_fire_impact_0 = EFFECT + 12, ef_shot_impact_0 = EFFECT + 13,
        par_chage_0 = PARTICLE, par_chage_1 = PARTICLE + 1, par_after_effect_0 = PARTICLE + 4, oth_bullet_charge_center = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(27, 3002, 3006, 3008, 3021, 3025, 5007, 5014, 5016, 6005, 6006, 6008, 6013, 6014, 7004, 7027, 9071);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0005", "E013_0006", "E013_0003", "E005_0006", "E071_0005", "E021_0008", "E002_0010", "E013_0004");
        PutStage();
        PutAnchorOn(oth_bullet_charge_center, attacker, V(-0.728f, 0.828f, 0));
        yield return WaitFrame(0);

        yield return load;

        yield return LeaveField();

        ToDifferentDimension(attacker);
        MoveToRelativePos(attacker, oth_center, V(0, 0, 0), F(20), isJump: true, jumpHeight: 1);
        PlaySERepeat(6006, 4, F(5), pitch: 2);
        PlaySkelAnime(attacker, "attack-unique30", startTime: F(10), speed: 1.3f);
        OpenCurtain(ef_fade_0, oth_center);
        yield return WaitFrame(20);

        Move(attacker, V(0.5f, -0.25f, 0), F(20), Down30);
        PlaySE(9071);
        yield return WaitFrame(8);

        PlaySkelAnime(attacker, "attack-unique31", loop: true, speed: 2);
        CameraMove(V(0, 0, 1), F(22), Up50);
        BulletCharge(0);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique32", loop: true, speed: 2);
        CameraMove(V(0, 0, -1.5f), F(5), Down30);
        PlaySE(5014);
        // The handle is kept so that the hum can be faded out after the third charge.
        var humming = PlaySE(5007, pitch: 0.3f);
        Flash(30, -45);
        CreateEffect(ef_bullet_0, oth_bullet_charge_center, "E005_0006", rotDeg: V(15, 0, 0), scale: S(0.4f), speed: 3, loop: true, isParent: true);
        ChangeEffectBlendType(ef_bullet_0, BlendType.SUB);
        CreateEffect(ef_bullet_1, oth_bullet_charge_center, "E005_0006", rotDeg: V(60, 0, 60), scale: S(0.4f), startTime: F(30), speed: 3, loop: true, isParent: true);
        ChangeEffectBlendType(ef_bullet_1, BlendType.SUB);
        // par_chage_0 was the charging particle a moment ago; the slot now holds the bullet, and
        // is used again for the flight and the explosion.
        CreateParticle(par_chage_0, oth_bullet_charge_center, "ch3010/yusette3_bullet", V(0, 0.05f, -0.1f), V(15, 0, 0), isParent: true);
        PutBehind(3, ef_bullet_0, ef_bullet_1, par_chage_0);
        // Started but not awaited, so the throbbing goes on beneath the next charges.
        StartSubCoroutine(Throb());
        yield return WaitFrame(12);

        CameraMove(V(0, 0, 1), F(22), Up50);
        BulletCharge(1);
        yield return WaitFrame(22);

        PlaySkelAnime(attacker, "attack-unique33", loop: true, speed: 2);
        CameraMove(V(0, 0, -2.3f), F(5), Down30);
        PlaySE(5014);
        PlaySE(5016);
        Flash(25, -60);
        Outgrow(0.45f);
        yield return WaitFrame(12);

        CameraMove(V(0, 0, 1), F(22), Up50);
        BulletCharge(2);
        yield return WaitFrame(22);

        CameraMove(V(0, 0, -3), F(5), Down30);
        SetVolumeSEFade(humming, 0, F(10));
        Flash(25, -60);
        Outgrow(0.8f);
        yield return WaitFrame(12);

        CameraMove(V(0, 0, 1), F(10), Up50);
        yield return WaitFrame(10);

        DestroyObject(ef_bullet_0);
        DestroyObject(ef_bullet_1);
        PlaySE(3021);
        PlaySE(3025);
        PlaySE(6005);
        PlaySkelAnime(attacker, "attack-unique34");
        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_shadow_0, attacker, "E071_0005", V(0, 0.8f, 0), scale: V(0.3f, 6, 0.3f), startColor: C(1, 1, 1, 0.8f), duration: F(15), loop: true,
            isBillboard: true, isParent: true);
        for (var j = 0; j < 3; j++)
        {
            // From front to back they get larger: j = 0 sits at x 1 with scale (1, 1.5, 1), j = 1
            // at 0.5 with 1.5 times that, j = 2 at 0 with twice.
            CreateEffect(ef_shot_impact_0 + j, attacker, "E013_0003", V(1 - 0.5f * j, 0.6f, 0), V(0, 0, 90), V(1, 1.5f, 1) * (1 + 0.5f * j));
            ChangeEffectBlendType(ef_shot_impact_0 + j, BlendType.SUB);
            Move(ef_shot_impact_0 + j, V(0.5f, 0, 0), F(20));
        }
        // Multiplies the size that Outgrow and Throb have left: x and z a hundredfold, y
        // unchanged.
        ScaleMul(oth_bullet_charge_center, V(100, 1, 100), F(20), Up30);
        // F(50) against 44 frames of waits until the curtain is closed, so the bullet is still
        // moving when the picture goes.
        Move(oth_bullet_charge_center, V(-100, 0, 0), F(50));
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(-10, 0, 0), F(30), Up50);
        yield return WaitFrame(14);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        ToOriginalWorld(attacker);

        CameraMoveReset();
        CameraRotateReset();
        MoveToRelativePos(attacker, oth_center, V(100, 0, 0));
        // This ends Throb too, whose loop asks for the object before each beat.
        DestroyObject(oth_bullet_charge_center);
        yield return WaitFrame(0);

        // The same shot from the targets' side: the bullet waits 10 units away at scale 4.5, and
        // the Move by -10 below brings it over them in F(5).
        CreateParticle(par_chage_0, oth_target_center, "ch3010/yusette3_bullet", V(10, 2, -0.1f), V(65, 0, 0), S(4.5f));
        LookAt(oth_target_center, 40, 8.5f);
        yield return WaitFrame(0);

        CameraMovePivotAndCamera(V(1, 0, 0), F(30));
        yield return AnnounceShot();

        PlaySE(6013);
        yield return WaitFrame(14);

        Move(par_chage_0, V(-10, 0, 0), F(5));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(5));
        yield return WaitFrame(3);

        // Three frames into the five of the flight, so the blow and the glare set in before the
        // bullet has come to rest.
        BlowTargetAll();
        FadeStartFromCurrent(glare, F(5));
        PlaySE(6008, pitch: 1.5f);
        yield return WaitFrame(5);

        DestroyObject(par_chage_0);
        DestroyObject(ef_light_0);
        // The glare has had its five frames to close, so the jump of the camera is hidden.
        CameraMove(V(0, 0, -2));
        CameraRotatePivot(V(-10, 0, 0));
        yield return WaitFrame(0);

        PlaySE(3002);
        PlaySE(3006);
        PlaySE(3008);
        CameraShake(0, 0.3f, F(58), F(1), NO_CURVE);
        FadeStartFromCurrent(noGlare, F(5));
        ShowDamageTargetAll(100);
        CreateEffect(ef_fire_0, oth_target_center, "E002_0010", scale: S(1.5f), isParent: true);
        DestroyChildren(ef_fire_0, "E002_0010en3a_1", "E002_0010en3a_2");
        ChangeEffectBlendType(ef_fire_0, BlendType.SUB);
        SetEffectGrayScale(ef_fire_0);
        // Ten turns in F(200), of which 50 frames pass before the curtain is closed. Fire, impact
        // and bomb are children of this anchor and turn with it.
        RotateAdd(oth_target_center, V(0, 3600, 0), F(200));
        CreateEffect(ef_fire_impact_0, oth_target_center, "E013_0004", scale: S(2.5f), speed: 3, loop: true, isParent: true);
        CreateParticle(par_chage_0, oth_target_center, "ch3010/yusette3_bomb", V(0, 1, 0), scale: S(0.5f), isParent: true);
        ScaleAbs(par_chage_0, S(1.3f), F(25));
        yield return WaitFrame(38);

        FadeStartFromCurrent(curtain, F(12), Up30);
        yield return WaitFrame(12);

        DeleteAllEffects();
        // Placed 10 above the default position behind the curtain; the F(40) move below then
        // brings the attacker down in view.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0));
        CameraSetDistance(8, easingCurve: NO_CURVE);
        CameraRotateReset();
        yield return WaitFrame(0);

        FadeStartFromCurrent(noGlare, F(10), Down30);
        ReturnBlowTargetAll();
        CreateParticle(par_after_effect_0, oth_center, "ch3010/yusette3_afterEffect", isParent: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), Down50, isDefaultPos: true);
        PlaySkelAnime(attacker, "emo-pride", speed: 1.8f);
        yield return WaitFrame(40);

        Retreat(F(20));
        yield return WaitFrame(20);

        End();
    }

    /// <summary>The bullet takes in light, more of it each time.</summary>
    void BulletCharge(int stage)
    {
        // The stage sets number and pitch: stage 0 gives one sound at pitch 1, stage 2 gives three
        // at 1.4.
        PlaySERepeat(6014, stage + 1, F(5), pitch: 1 + 0.2f * stage);
        PlaySE(7027, pitch: 1 + 0.2f * stage);
        for (var k = 0; k <= stage; k++)
        {
            // Speed 0 holds the effect still at F(30), and the shrinking below supplies the
            // movement. Its duration of F(22) is what Action waits after stages 1 and 2.
            CreateEffect(ef_charge_0 + k, oth_bullet_charge_center, "E013_0006", rotDeg: V(-75, 0, 0), scale: S(0.7f), duration: F(22), startTime: F(30),
                speed: 0);
            // Later ones close faster: k = 0, 1, 2 take F(22), F(17) and F(12). A stage of 5 would
            // make the time negative.
            ScaleAbs(ef_charge_0 + k, S(0.01f), F(22 - 5 * k), Up30);
            PutBehind(3, ef_charge_0 + k);
        }
        // Stage 0 gets the first particle, stage 1 the second, stage 2 both. At stage 1
        // par_chage_0 was last given to the bullet, and is left alone.
        if (stage != 1)
            CreateParticle(par_chage_0, oth_bullet_charge_center, "ch3010/yusette3_charge", V(0, 0, -0.1f), duration: F(60));
        if (stage != 0)
            CreateParticle(par_chage_1, oth_bullet_charge_center, "ch3010/yusette3_charge2", V(0, 0, -0.1f), duration: F(60));
        PutBehind(3, par_chage_0, par_chage_1);
    }

    /// <summary>Twice as large, and farther from the gun: who holds it wants to be seen.</summary>
    void Outgrow(float room)
    {
        // The steps are relative, so calls add up: two of them make the anchor four times as
        // large. A room of 0.45 shifts it by (-0.45, 0.09) and the camera by half of that x,
        // -0.225.
        ScaleMul(oth_bullet_charge_center, S(2), F(2));
        Move(oth_bullet_charge_center, V(-room, 0.2f * room, 0), F(6), Down30);
        CameraMovePivotAndCamera(V(-0.5f * room, 0, 0), F(6), Down30);
    }

    /// <summary>
    /// Puts two copies of one effect on the bullet that differ in slot and z angle, first and
    /// second. The slots are the same at the next call.
    /// </summary>
    void Flash(float first, float second)
    {
        foreach (var (flash, angle) in new[] { (ef_impact_0, first), (ef_impact_1, second) })
        {
            CreateEffect(flash, oth_bullet_charge_center, "E013_0006", rotDeg: V(-10, 0, angle), scale: S(0.35f), speed: 5);
            ChangeEffectBlendType(flash, BlendType.SUB);
        }
    }

    /// <summary>
    /// Scales up and down by turns until the anchor is gone. 1.1 times 0.9 is 0.99, so a pair of
    /// beats nearly cancels out, and because it multiplies, the doubling by Outgrow is kept. A beat
    /// of F(2) fits into the wait of 5, so two beats do not overlap.
    /// </summary>
    IEnumerator Throb()
    {
        for (var isGrowing = true; ObjectIsExist(oth_bullet_charge_center); isGrowing = !isGrowing)
        {
            ScaleMul(oth_bullet_charge_center, S(isGrowing ? 1.1f : 0.9f), F(2));
            yield return WaitFrame(5);
        }
    }
}
