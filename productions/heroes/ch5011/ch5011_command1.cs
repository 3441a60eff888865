/*
 * Plays an attack in which a pet beside the attacker throws out a bomb that flies to the target
 * and explodes in slow motion. Action does it in one coroutine, with the waits fitted to the
 * bomb's flight so that animation, camera and blast meet on its arrival. The bomb's object also
 * serves as the place where the hit, the explosion and the shock waves are created, so it has to
 * exist until those are made. Time scale and blur are changed for the blast and set back before
 * the attacker leaps home.
 */
namespace Productions;

/// <summary>It has spat one out for you. That means it likes you.</summary>
public class ch5011_command1 : CommandProduction
{
    /// <summary>
    /// Two shock waves are made in a loop from ef_explosion_impact_0 and take EFFECT + 3 and + 4,
    /// which is why the third one has + 5 and the pet + 6.
    /// </summary>
    readonly ObjectListID ef_bomb_0 = EFFECT, ef_pet_0 = EFFECT + 6, ef_hit_0 = EFFECT + 1, ef_explosion_0 = EFFECT + 2, ef_explosion_impact_0 = EFFECT + 3,
        ef_explosion_impact_2 = EFFECT + 5, par_brake_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(27, 28, 30, 3001, 3002, 3007, 6014, 9028);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0009", "E091_0010_01", "E012_0004", "E002_0002", "E013_0004", "E013_0005");
        Approach(V(0, 0.5f, 0), 25, 7, F(24), Down30);
        yield return WaitFrame(12);

        yield return load;

        yield return LeapAway(1.8f, par_brake_0);

        PlaySkelAnime(attacker, "emo-happy", loop: true, mixDuration: F(5));
        // The waits from here to the leap back come to 174 frames, so F(300) keeps the pet in view
        // throughout.
        CreateEffect(ef_pet_0, attacker, "E091_0010_01", V(-0.95f, 0, -0.1f), duration: F(300), isBillboard: true);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.7f, 0.6f, 0), F(20), Down30);
        yield return WaitFrame(32);

        PlaySE(9028, 0.5f, 1.8f);
        PlaySE(3001, 0.6f);
        PlaySkelAnime(attacker, "attack-unique20");
        // A zero offset with isJump makes the pet hop on the spot as it throws.
        Move(ef_pet_0, V(0, 0, 0), F(10), isJump: true, jumpHeight: 0.3f);
        CreateEffect(ef_bomb_0, attacker, "E091_0009", V(-1.3f, 0.75f, 0), scale: S(0.8f), loop: true, isBillboard: true);
        yield return WaitFrame(10);

        PlaySE(6014);
        // The flight of F(70) equals the waits that follow, 30 + 30 + 10, so the bomb is above the
        // target just when the hit effect is created. Changing one of them means changing the
        // others.
        MoveToRelativePos(ef_bomb_0, target, V(0.3f, 1.4f, 0), F(70), isJump: true, jumpHeight: 3);
        CameraMovePivotAndCameraToRelativePos(target, V(1.7f, 1, 0), F(40), Down30);
        CameraSetDistance(9, F(40), Down30);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique21", mixDuration: F(2));
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique22", mixDuration: F(2));
        CameraMovePivotAndCameraToRelativePos(target, V(0.3f, 0.5f, 0), F(10));
        CameraSetDistance(7, F(10));
        yield return WaitFrame(10);

        CreateEffect(ef_hit_0, ef_bomb_0, "E012_0004", scale: V(0.8f, 1, 1), speed: 2, isBillboard: true);
        // A short drop of 3 frames from the height of 1.4 to 0.5, so the blast is centred on the
        // target's body.
        MoveToRelativePos(ef_bomb_0, target, V(0, 0.5f, 0), F(3));
        yield return WaitFrame(3);

        PlaySE(3002);
        PlaySE(3007);
        // The bomb is made invisible and not destroyed, because the effects below still take their
        // position from it.
        SetEffectColorA(ef_bomb_0, 0);
        CreateEffect(ef_explosion_0, ef_bomb_0, "E002_0002", scale: V(1.6f, 2, 1.6f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_explosion_0, 3);
        SetEffectSortingOrder(ef_explosion_0, 1);
        FadeFlash(glare.WithAlpha(0.6f), F(2), F(1), F(4));
        CameraShake(0, 0.6f, F(50), F(1), ShakeLimitedDown);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        // Slow motion and blur stay on until they are switched off below, so a way out of the
        // coroutine added between the two places must reset them too.
        SetTimeScale(0.5f);
        CameraBlur(true, 0.3f);
        for (var k = 0; k < 2; k++)
        {
            // Flat rings tilted to -30 and 30 degrees, which cross each other. They stand still at
            // F(20) and are grown by scaling; the fade of F(25) ends before the growth of F(30),
            // so they vanish while still spreading.
            CreateEffect(ef_explosion_impact_0 + k, ef_bomb_0, "E013_0004", rotDeg: V(15, 0, -30 + 60 * k), scale: V(0.1f, 0.01f, 0.1f), startColor: C(1,
                0.7f, 0.6f), startTime: F(20), speed: 0);
            ScaleAbs(ef_explosion_impact_0 + k, V(2, 0.01f, 2), F(30), Down30);
            SetEffectColorA(ef_explosion_impact_0 + k, 0, F(25));
        }
        CreateEffect(ef_explosion_impact_2, target, "E013_0005");
        SetEffectColorA(ef_explosion_impact_2, 0, F(30));
        SetEffectSortingOrder(ef_explosion_impact_2, -1);
        yield return WaitFrame(14);

        SetTimeScale(1);
        CameraBlur(false);
        yield return WaitFrame(45);

        yield return LeapBack(1);
    }
}
