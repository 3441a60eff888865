/*
 * Plays an attack in which the attacker leaps away, rides a meteor through space towards the
 * viewer and then strikes the field with it. Action is one long timeline in three parts: setup and
 * leap, the space scene with a clone of the attacker on the meteor, and the impact on the field
 * with his landing. Each change of scene happens while the screen is covered, and the fade that
 * follows starts from the current colour. Two meteors are used, dmy_meteo in space and
 * dmy_ground_meteo on the field, each an anchor that carries its effects as children.
 */
using Game.Framework;

namespace Productions;

public class ch5001_command2 : CommandProduction
{
    readonly ObjectListID ef_jump_0 = EFFECT, ef_aura_light_0 = EFFECT + 2, ef_aura_light_1 = EFFECT + 3,
        ef_aura_ring_0 = EFFECT + 4, ef_meteo_0 = EFFECT + 5, ef_aura_light_2 = EFFECT + 6, ef_meteo_1 = EFFECT + 7, ef_explosion_0 = EFFECT + 8,
        ef_explosion_shockwave_0 = EFFECT + 9, ef_explosion_shockwave_1 = EFFECT + 10, ef_explosion_dome = EFFECT + 11, ef_meteo_fire_0 = EFFECT + 12,
        ef_meteo_fire_1 = EFFECT + 13, ef_meteo_light_0 = EFFECT + 14, ef_meteo_light_1 = EFFECT + 15, ef_meteo_crush = EFFECT + 16, par_space = PARTICLE,
        par_explosion = PARTICLE + 1, par_landing = PARTICLE + 2, dmy_center = OTHER, dmy_target_center = OTHER + 1, dmy_meteo_start = OTHER + 2,
        dmy_meteo = OTHER + 3, dmy_ground_meteo = OTHER + 4, dmy_voskar = OTHER + 5;

    /// <summary>What is seen of a star from too near.</summary>
    static readonly Color Glow = C(0.5f, 0.13f, 0.06f);

    protected override void Preparation_Se() => LoadSE(28, 1004, 1009, 1010, 3002, 3003, 3014, 4001, 4005, 5001, 6008, 7004, 9044, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E013_0001", "E021_0008", "E051_0012", "E001_0009", "E021_0008_red", "E002_0005", "E002_0010", "E013_0005", "E051_0006");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        yield return load;

        // This anchor starts from dmy_center and not from the targets, so meteor, blast and
        // landing all meet at one spot.
        PutAnchor(dmy_target_center, dmy_center);
        yield return WaitFrame(1);

        PutAnchor(dmy_meteo_start, dmy_center, V(0, 3.5f, 0));
        yield return WaitFrame(1);

        PutAnchor(dmy_meteo, dmy_meteo_start);
        yield return WaitFrame(1);

        // The field meteor waits here, up and to the side, and its effects are added only when it
        // begins to fall.
        PutAnchor(dmy_ground_meteo, dmy_center, V(5, 6, 5));
        yield return WaitFrame(1);

        // A copy rides the meteor, so the attacker himself is free to be placed above the field
        // later.
        CloneSkelObject(attacker, dmy_voskar);
        PlaySkelAnime(dmy_voskar, "base-idling-attack");
        // Placed and parented while the meteor still has its full size; only then is the meteor
        // scaled to 0. From there on the rider grows and moves with it. It stays at alpha 0 until
        // the meteor appears.
        MoveToRelativePos(dmy_voskar, dmy_meteo, V(0, 1.45f, 1.3f));
        SetParent(dmy_voskar, dmy_meteo);
        SetSkelColorA(dmy_voskar, 0);
        yield return WaitFrame(1);

        ScaleAbs(dmy_voskar, S(0.5f));
        ScaleAbs(dmy_meteo, S(0));
        yield return WaitFrame(1);

        SetMapColor(gray, F(18), Down30);
        // Waited for in full, because the next step changes the scene and resets the camera. The
        // fade-in further down lifts the cover again.
        yield return LeapAway(ef_jump_0, V(0, 20, 0));

        // The same four objects are named again in ToOriginalWorld below. An object added to one
        // call belongs in the other as well.
        ToDifferentDimension(attacker, dmy_meteo_start, dmy_meteo, dmy_voskar);
        SetBgColor(C(0.03f, 0.03f, 0.12f), C(0.03f, 0.03f, 0.12f), C(0.24f, 0.05f, 0.14f), C(0.24f, 0.05f, 0.14f));
        yield return WaitFrame(1);

        CameraRotateReset();
        CameraMoveReset();
        CameraSetDistance(11.88f);
        // Tilted by 70 degrees about x, the same angle the camera pivot gets two steps later.
        CreateParticle(par_space, dmy_center, "ch5001/voskar3_space", rotDeg: V(70, 0, 0));
        yield return WaitFrame(1);

        CameraSetRotatePivot(V(70, 0, 0));
        yield return WaitFrame(1);

        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(10);

        PlaySE(4001, 0.6f, 0.9f);
        // Two thin stills, one flat and one upright, form a star. Each is doubled along its length
        // and squeezed to nothing across it, and destroyed as the 30 frames end.
        CreateEffect(ef_aura_light_0, dmy_center, "E021_0008", scale: V(0.5f, 0.04f, 0), startTime: F(10), speed: 0, isBillboard: true);
        CreateEffect(ef_aura_light_1, dmy_center, "E021_0008", scale: V(0.04f, 0.25f, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_aura_light_0);
        SetEffectGrayScale(ef_aura_light_1);
        SetEffectZOffset(ef_aura_light_0, 0.1f);
        SetEffectZOffset(ef_aura_light_1, 0.1f);
        ScaleMul(ef_aura_light_0, V(2, 0, 0), F(30), Down30);
        ScaleMul(ef_aura_light_1, V(0, 2, 0), F(30), Down30);
        DestroyObject(ef_aura_light_0, F(30));
        DestroyObject(ef_aura_light_1, F(30));
        CreateEffect(ef_aura_ring_0, dmy_center, "E013_0001", scale: S(0.2f), startTime: F(5), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_aura_ring_0, 0.1f);
        ScaleMul(ef_aura_ring_0, S(2), F(33), Down30);
        yield return WaitFrame(6);

        SetEffectColorA(ef_aura_ring_0, 0, F(24));
        DestroyObject(ef_aura_ring_0, F(24));

        // Both handles are kept to the end of the routine: the sounds swell to 0.7 on the
        // approach, sink to 0.1 behind the fade and go silent at the landing.
        var (fire, rumble) = (PlaySE(3003, 0.3f), PlaySE(11002, 0.3f));
        CameraShake(0, 0.01f, F(24), F(1), NO_CURVE);
        PlaySkelAnime(dmy_voskar, "emo-enjoy", mixDuration: 0.2f);
        SetSkelColorA(dmy_voskar, 1);
        CreateEffect(ef_meteo_0, dmy_meteo, "E051_0012", scale: S(2), loop: true, isBillboard: true, isParent: true);
        SetEffectSortingOrder(ef_meteo_0, 1);
        SetEffectZOffset(ef_meteo_0, -5);
        CreateEffect(ef_meteo_fire_0, dmy_meteo, "E001_0009", V(0, 0, 1.5f), V(130, 0, 0), V(5, 8, 5), speed: 2, loop: true, isParent: true);
        SetEffectZOffset(ef_meteo_fire_0, -10);
        CreateEffect(ef_meteo_light_0, dmy_meteo, "E021_0008_red", scale: S(5), startColor: C(1, 1, 1, 0.2f), startTime: F(10), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectZOffset(ef_meteo_light_0, 100);
        SetEffectSortingOrder(ef_meteo_light_0, 100);
        ScaleAbs(dmy_meteo, S(0.12f), F(24));
        // The three stops lie on one straight line from the centre: this is 0.05 of the next one,
        // and the last is 1.1 times it. Together with the growing scale this reads as a flight
        // towards the viewer, so the points should be changed in proportion.
        MoveToRelativePos(dmy_meteo, dmy_center, V(0, 0.3225f, -0.2355f), F(24));
        yield return WaitFrame(24);

        SetVolumeSEFade(fire, 0.7f, F(36));
        SetVolumeSEFade(rumble, 0.7f, F(36));
        CameraShake(0, 0.02f, F(36), F(1), NO_CURVE);
        ScaleAbs(dmy_meteo, S(1), F(36), Up50);
        MoveToRelativePos(dmy_meteo, dmy_center, V(0, 6.45f, -4.71f), F(36), Up50);
        yield return WaitFrame(36);

        CameraShake(0, 0.08f, F(72), F(1), NO_CURVE);
        ScaleAbs(dmy_meteo, S(1.1f), F(72), Down20);
        // Set for 72 frames, but the scene is left after 36 + 14 = 50, so the meteor is still
        // coming closer when the glow closes over it.
        MoveToRelativePos(dmy_meteo, dmy_center, V(0, 7.095f, -5.181f), F(72), Down20);
        yield return WaitFrame(36);

        FadeStart(Glow.WithAlpha(0), Glow, F(14));
        SetVolumeSEFade(fire, 0.1f, F(30));
        SetVolumeSEFade(rumble, 0.1f, F(30));
        yield return WaitFrame(14);

        ToOriginalWorld(attacker, dmy_meteo_start, dmy_meteo, dmy_voskar);
        SetBgColor(black, black, red, red);
        CameraRotateReset();
        CameraMoveReset();
        // The clone and the meteor's effects are its children and are destroyed with it.
        DestroyObject(dmy_meteo);
        DestroyObject(par_space);
        yield return WaitFrame(1);

        // The camera starts 5 higher and comes down by the same 5 over 30 frames, while its pitch
        // goes from 55 to 65 degrees.
        CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, 5, 0));
        CameraSetRotatePivot(V(55, 0, 0));
        // Holds the real attacker 10 above his default place until the landing.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(1);

        FadeStartFromCurrent(Glow.WithAlpha(0), F(18));
        CameraRotatePivot(V(10, 0, 0), F(30), Down30);
        CameraMovePivotAndCamera(V(0, -5, 0), F(30), Down30);
        yield return WaitFrame(30);

        PlaySE(7004, 0.1f, 0.8f);
        CreateEffect(ef_aura_light_2, dmy_center, "E021_0008_red", V(3, 7, 0), scale: S(7), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectColorA(ef_aura_light_2, 0.2f, F(12));
        CameraShake(0, 0.01f, F(26), F(1), ShakeLimitedUp);
        yield return WaitFrame(10);

        PlaySE(6008);
        // Reaches the centre after 16 frames, the same as the wait below, so sounds, damage and
        // shake begin on contact. The red glow in the sky widens and fades over the same time.
        MoveToRelativePos(dmy_ground_meteo, dmy_target_center, V(0, 1, 0), F(16), Up20);
        CreateEffect(ef_meteo_1, dmy_ground_meteo, "E051_0012", rotDeg: V(0, -45, -30), loop: true, isParent: true);
        CreateEffect(ef_meteo_fire_1, dmy_ground_meteo, "E001_0009", V(0, 0, 1.8f), V(0, 0, -30), S(5), C(1, 1, 1, 0.5f), speed: 2, loop: true,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_meteo_fire_1, 10);
        CreateEffect(ef_meteo_light_1, dmy_ground_meteo, "E021_0008_red", scale: S(5), startColor: C(1, 1, 1, 0.2f), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_meteo_light_1, 10);
        SetEffectColorA(ef_aura_light_2, 0, F(16));
        ScaleMul(ef_aura_light_2, S(2), F(16), Up20);
        yield return WaitFrame(16);

        // These three handles are collected so that the landing can fade them together with fire
        // and rumble. The sound 5001 gets its own fade at once.
        var crash = new[] { PlaySE(1004, 0.6f, 0.6f), PlaySE(1009, pitch: 0.65f), PlaySE(3002, 0.8f, 0.6f) };
        PlaySE(3014, 0.6f, 0.85f);
        PlaySE(4005, 0.3f, 0.5f);
        SetVolumeSEFade(PlaySE(5001, 0.6f, 0.5f), 0, F(62));
        ShowDamageTargetAll(100);
        // Full strength for 18 frames, which the waits 1 + 1 + 16 use up. The weaker shake that
        // follows dies away over the next 36.
        CameraShake(0, 1, F(18), F(1), NO_CURVE);
        BlowTargetAll();
        SetSkelColorTargetAll(C(0.3f, 0.3f, 0.3f), F(4));
        CreateEffect(ef_explosion_0, dmy_target_center, "E002_0005", startTime: F(26), isBillboard: true);
        SetEffectZOffset(ef_explosion_0, 10);
        yield return WaitFrame(1);

        // A still frame of the effect, tripled in size while it fades out over 12 frames, makes
        // the dome of the blast.
        CreateEffect(ef_explosion_dome, dmy_target_center, "E002_0010", rotDeg: V(30, 0, 0), startTime: F(10), speed: 0, isBillboard: true);
        ScaleMul(ef_explosion_dome, S(3), F(12));
        SetEffectColorA(ef_explosion_dome, 0, F(12));
        SetEffectZOffset(ef_explosion_dome, 10);
        CreateEffect(ef_explosion_shockwave_0, dmy_target_center, "E013_0005", rotDeg: V(30, 0, 0), scale: V(1, 0, 1), startTime: F(10), speed: 2.5f);
        CreateEffect(ef_explosion_shockwave_1, dmy_target_center, "E013_0005", rotDeg: V(30, 0, 0), scale: V(1, 0, 1), startTime: F(4), speed: 2.5f, isBillboard: true);
        SetEffectZOffset(ef_explosion_shockwave_0, 0.1f);
        SetEffectZOffset(ef_explosion_shockwave_1, 0.1f);
        yield return WaitFrame(1);

        CreateParticle(par_explosion, dmy_center, "ch5001/voskar3_explosion", rotDeg: V(90, 0, 0));
        // The whole meteor is removed two frames after contact, when the blast is already up, and
        // the broken one takes its place in the same step.
        DestroyObject(dmy_ground_meteo);
        CreateEffect(ef_meteo_crush, dmy_target_center, "E051_0006", scale: S(2.4f));
        // One below the characters' sorting order, which ranks the debris behind them.
        SetEffectSortingOrder(ef_meteo_crush, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_meteo_crush, -5);
        yield return WaitFrame(16);

        CameraShake(0, 0.16f, F(36), F(1), ShakeLimitedDown);
        SetEffectAnimeSpeed(ef_explosion_0, 0.5f);
        yield return WaitFrame(36);

        // Speed 0 holds the jump at its frame 50 for the 24 frames of the fall. Setting the speed
        // to 1 at the landing lets the rest of it play.
        PlaySkelAnime(attacker, "base-jump", startTime: F(50), speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0), F(24), Up100);
        yield return WaitFrame(24);

        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        // The long crash sounds and the two loops of the flight end together over 40 frames;
        // without this, fire and rumble would go on at 0.1.
        foreach (var sound in crash.Append(fire).Append(rumble))
            SetVolumeSEFade(sound, 0, F(40));
        PlaySE(28);
        SetSkelPlaySpeed(attacker, 1);
        // Takes back BlowTargetAll from the impact, and the next call lifts the dark tint given to
        // the targets there.
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(20));
        CreateParticle(par_landing, dmy_center, "ch5001/voskar3_landing1", rotDeg: V(120, 0, 0), duration: F(48));
        yield return WaitFrame(12);

        // The wait equals the 30 frames of the retreat, so End comes only when it is over.
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
