/*
 * Plays a film stunt that ends in a punch: a clapperboard, a flight on a rope between two
 * spotlights, a charge full of lightning, the blow and an explosion. Action is the coroutine that
 * sets the order by waiting frames, with Flash and Light as helpers for effects needed several
 * times. Three anchors carry the first half: one for the ground, one at the fist for the charge,
 * and one for rope and lights. All effects are deleted before the punch, and again behind the
 * closing curtain before both fighters return to their places.
 */
using Game.Framework;

namespace Productions;

/// <summary>No double for this punch. Clapperboard, wire, spotlights, and it is in the box at the first take.</summary>
public class ch5006_command1 : CommandProduction
{
    /// <summary>
    /// ef_thunder_0 stands for six numbers, +3 to +8, and ef_impact_reverse0 for three, +11 to +13.
    /// Both runs end directly before the next name, so neither can grow without moving the others.
    /// </summary>
    readonly ObjectListID ef_clapperboard_0 = EFFECT, ef_rope_0 = EFFECT + 1, ef_ground_0 = EFFECT + 2, ef_thunder_0 = EFFECT + 3, ef_wave_0 = EFFECT + 9,
        ef_impact_0 = EFFECT + 10, ef_impact_reverse0 = EFFECT + 11, ef_charge_0 = EFFECT + 14, ef_charge_1 = EFFECT + 15, ef_thunder_ball_0 = EFFECT + 16,
        ef_finish_thunder_0 = EFFECT + 17, ef_explosion_0 = EFFECT + 18, ef_star_0 = EFFECT + 19, ef_punch_impact_0 = EFFECT + 20,
        ef_punch_impact_1 = EFFECT + 21, ef_punch_impact_2 = EFFECT + 22, ef_spot_light_0 = EFFECT + 23, ef_spot_light_1 = EFFECT + 24,
        oth_target_center = OTHER + 1, oth_charge_center = OTHER + 2, oth_direction_set = OTHER + 3;

    static readonly Color Curtain = C(0.05f, 0.02f, 0.1f), Footlight = C(0.32f, 0.1f, 0.34f);

    protected override void Preparation_Se() => LoadSE(28, 1012, 1017, 1033, 3008, 5001, 5002, 5006, 5013, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0020", "E051_0011", "E051_0024", "E021_0019", "E006_0008", "E005_0010", "E013_0003", "E022_0004", "E022_0006", "E006_0006",
            "E006_0014", "E002_0005", "E032_0003", "E014_0010");
        PutAnchor(oth_target_center, base_point);
        PutAnchorOn(oth_charge_center, attacker, V(0.2f, 0.4f, 0));
        // Rope and spotlights are children of this anchor, so that they follow the attacker and
        // can later be released and lifted together.
        PutAnchorOn(oth_direction_set, attacker);
        // Waited for before the approach, because the clapperboard already appears 9 frames into
        // it.
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(18), Down30);
        yield return WaitFrame(9);

        PlaySE(1033);
        CreateEffect(ef_clapperboard_0, attacker, "E091_0020", V(0, 2.6f, -0.5f), scale: V(0.5f, 1, 1), isBillboard: true, isParent: true);
        ChangeEffectBlendType(ef_clapperboard_0, BlendType.BLEND);
        yield return WaitFrame(15);

        ToDifferentDimension(attacker, target);
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", speed: 0);
        // Released before the attacker is moved 8 to the side, or the clapperboard would jump
        // along with him while it fades.
        RemoveParent(ef_clapperboard_0);
        SetEffectColorA(ef_clapperboard_0, 0, F(25));
        Move(attacker, V(-8, 1, 0));
        CreateEffect(ef_rope_0, oth_direction_set, "E051_0011", V(0, 8.5f, 0), speed: 0, isParent: true);
        SetEffectZOffset(ef_rope_0, -2);
        Light(ef_spot_light_0, -1, C(1, 0.2f, 0.2f, 0.5f));
        Light(ef_spot_light_1, 1, C(0.2f, 1, 0.2f, 0.5f));
        yield return WaitFrame(8);

        PlaySE(1012);
        PlaySkelAnime(attacker, "attack-unique20");
        // He was set 8 to the left and 1 up. Going 9 across here and 1 down later, he lands 1 to
        // the right of where he stood.
        Move(attacker, V(9, 0, 0), F(60), Down30);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(1, 0, 0), F(40), Down30);
        yield return WaitFrame(45);

        PlaySkelAnime(attacker, "attack-unique21", mixDuration: F(5));
        // Must come before the two moves below, which part them: the attacker drops by 1 while
        // rope and lights go up by 15.
        RemoveParent(oth_direction_set);
        SetEffectColorA(ef_spot_light_0, 0, F(10));
        SetEffectColorA(ef_spot_light_1, 0, F(10));
        Move(attacker, V(0, -1, 0), F(15), isJump: true, jumpHeight: 1);
        Move(oth_direction_set, V(0, 15, 0), F(30), Up50);
        yield return WaitFrame(15);

        // The jump lasts 15 frames, as does the wait, so this sound marks the landing.
        PlaySE(28);
        yield return WaitFrame(10);

        PlaySE(7031);
        PlaySE(5013, 0.7f);
        SetBgColorFade(Curtain, Curtain, Footlight, Footlight, F(60));
        SetEffectColorA(ef_ground_0, 0, F(60));
        // Six flashes at 60 degrees from each other fill the circle.
        for (var i = 0; i < 6; i++)
            Flash(i, 60 * i);
        CreateEffect(ef_wave_0, oth_charge_center, "E005_0010", scale: S(0.3f));
        CreateEffect(ef_charge_0, oth_charge_center, "E022_0004", scale: S(0.9f), speed: 0.7f);
        CreateEffect(ef_charge_1, oth_charge_center, "E022_0006", scale: S(0.4f));
        Dye(ef_wave_0, ef_charge_0, ef_charge_1);
        PutBehind(5, ef_wave_0, ef_charge_0, ef_charge_1);
        yield return WaitFrame(5);

        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, oth_charge_center, "E013_0003", rotDeg: V(-90, 0, 0), scale: S(0.35f), isBillboard: true);
        CreateEffect(ef_thunder_ball_0, oth_charge_center, "E006_0006", scale: S(0.1f), loop: true, isBillboard: true);
        Dye(ef_thunder_ball_0);
        PutBehind(5, ef_impact_0, ef_thunder_ball_0);
        ScaleAbs(ef_thunder_ball_0, S(0.45f), F(50));
        yield return WaitFrame(20);

        for (var i = 0; i < 3; i++)
        {
            PlaySE(5006, 0.6f, 1 + 0.2f * i);
            // Takes numbers 0 to 2 of the first six flashes again. Those began 25 frames before
            // the first of these and were given a duration of 25, so they have run out.
            Flash(i, 120 * i);
            // Speed -1 from frame 30 plays the impact backwards, and its scale halves from 0.6 to
            // 0.3 meanwhile, so it draws in towards the fist instead of spreading.
            CreateEffect(ef_impact_reverse0 + i, oth_charge_center, "E013_0003", rotDeg: V(-90, 0, 0), scale: S(0.6f), startTime: F(30), speed: -1,
                isBillboard: true);
            PutBehind(5, ef_impact_reverse0 + i);
            ScaleAbs(ef_impact_reverse0 + i, S(0.3f), F(30));
            yield return WaitFrame(10);
        }
        yield return WaitFrame(10);

        PlaySE(1012, pitch: 1.3f);
        // Also ends the thunder ball, which loops and would not stop by itself. What follows is
        // created on the attacker or the target, no longer on the anchors.
        DeleteAllEffects();
        PlaySkelAnime(attacker, "attack-unique22", speed: 3, mixDuration: F(2));
        CameraMovePivotAndCamera(V(-1.6f, 0, 0), F(5));
        MoveToRelativePos(attacker, target, V(TILE_SPACE, 0, 0), F(5));
        CreateEffect(ef_punch_impact_0, attacker, "E013_0003", V(-2, 0.6f, 0), V(0, 0, -90), V(0.75f, 1, 0.75f), speed: 2);
        CreateEffect(ef_punch_impact_1, attacker, "E013_0003", V(-1.25f, 0.6f, 0), V(0, 0, -90), V(1, 1.5f, 1), speed: 2);
        // Parented, unlike the two impacts before it, so this one travels with him through the
        // dash while they stay behind.
        CreateEffect(ef_punch_impact_2, attacker, "E014_0010", V(-1.25f, 0.6f, 0), scale: V(5, 2, 1), startTime: F(10), speed: 0,
            isParent: true);
        SetEffectColorA(ef_punch_impact_2, 0, F(5));
        yield return WaitFrame(5);

        // Sound, damage and shake come after the 5 frames of the dash, when he has reached the
        // target.
        PlaySE(1017);
        PlaySE(5002);
        ShowDamageTargetAll(30);
        BlowTargetAll();
        CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
        CameraMovePivotAndCameraToRelativePos(target, V(-0.5f, 0.5f, 0), F(30), Down30);
        Move(target, V(-0.5f, 0, 0), F(30), Down30);
        // The z offsets of 0.5 and then -0.5 make him sway to both sides on his way, over the same
        // 30 frames in which the target is pushed back.
        MoveBezier(attacker, attacker, V(-0.2f, 0, 0.5f), V(-0.4f, 0, -0.5f), V(-0.6f, 0, 0), F(30));
        CreateEffect(ef_star_0, attacker, "E032_0003", V(-0.6f, -0.8f, 0), scale: S(0.8f), startTime: F(30), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_star_0, 1);
        yield return WaitFrame(30);

        PlaySE(5001);
        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_finish_thunder_0, target, "E006_0014", V(0, 0.7f, 0), isBillboard: true);
        Dye(ef_finish_thunder_0);
        SetEffectZOffset(ef_finish_thunder_0, 1);
        yield return WaitFrame(20);

        PlaySE(3008);
        ShowDamageTargetAll(100);
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        CreateEffect(ef_explosion_0, target, "E002_0005", V(0, 0.7f, 0), startTime: F(10), isBillboard: true);
        SetEffectZOffset(ef_explosion_0, 1);
        yield return WaitFrame(40);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);

        // The curtain needs 12 frames and the wait is 14, so clearing up and the jump back to the
        // default places are not seen.
        DeleteAllEffects();
        ToOriginalWorld(attacker, target);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(target, target, V(0, 0, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(target, V(0, 0.5f, 0));
        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(12);

        yield return Finish();
    }

    /// <summary>Lightning leaves his fist.</summary>
    void Flash(int index, float turn)
    {
        // Each index has its own effect number, so flashes with different indexes can be seen
        // together. The duration of 25 frames lets Action use an index again after that time.
        CreateEffect(ef_thunder_0 + index, oth_charge_center, "E006_0008", rotDeg: V(0, 0, turn), duration: F(25), isBillboard: true);
        Dye(ef_thunder_0 + index);
        PutBehind(5, ef_thunder_0 + index);
    }

    /// <summary>A spotlight that travels with him, from the left (-1) or the right.</summary>
    void Light(ObjectListID light, int side, Color color)
    {
        // Multiplying by side mirrors place and lean: -1 gives x = -5.75 and 32 degrees, 1 gives x
        // = 5.75 and -32 degrees. Speed 0 holds the beam at its tenth frame.
        CreateEffect(light, oth_direction_set, "E021_0019", V(5.75f * side, 10, 0), V(0, 0, -32 * side), V(0.5f, 1.4f, 1), color, startTime: F(10), speed: 0,
            isParent: true);
        // One below the order of the characters, so that the light is drawn behind them.
        SetEffectSortingOrder(light, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(light, -5);
    }
}
