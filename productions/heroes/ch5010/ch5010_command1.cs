/*
 * Plays an attack in three scenes: the targets are whirled into a dark hole at the attacker,
 * pricked with instruments inside it, and thrown back out before a fan of those instruments.
 * Action drives the scenes and hides the change to the second behind a curtain fade. Prick places
 * one instrument, OpenFan builds the fan from the same ids, and FoldFan closes it, so they must
 * run in that order with the old instruments destroyed between the first two. The targets hang on
 * oth_enemy_rot from the whirl until just before Finish.
 */
using Game.Framework;

namespace Productions;

/// <summary>Deep cleaning: all patients are called into the dark, which has teeth, and there he works with everything he has, ever faster.</summary>
public class ch5010_command1 : CommandProduction
{
    /// <summary>
    /// Instruments take the ids EFFECT + 10 to + 29 and their hits + 30 to + 49, so twenty is the
    /// most that fits. The fan's step of 18 degrees is 360 / 20 and has to change with the count.
    /// </summary>
    const int Prickles = 20;

    /// <summary>A mirror, a probe and a drill, which begin at their tips.</summary>
    static readonly string[] Instruments = ["E091_0060", "E091_0061", "E091_0062"];

    readonly ObjectListID ef_black_hole_0 = EFFECT, ef_black_hole_1 = EFFECT + 1, ef_vortex_0 = EFFECT + 2, ef_electric_0 = EFFECT + 4,
        ef_impact_0 = EFFECT + 5, ef_jaws_0 = EFFECT + 8, ef_prickle_0 = EFFECT + 10, ef_hit_0 = EFFECT + 30, par_impact_0 = PARTICLE, oth_enemy_rot = OTHER + 2,
        oth_prickle_rot_base = OTHER + 3, oth_prickle_rot_0 = OTHER + 10;

    /// <summary>
    /// Holds the numbers that PlaySE uses below, including the two in Prick; a new sound needs its
    /// number added here.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(1004, 1006, 2002, 2006, 2008, 3015, 5003, 6003, 7022, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload(["E022_0005", "E002_0009", "E006_0002", "E013_0006", "E012_0017", "E092_0009", .. Instruments]);
        PutAnchor(oth_enemy_rot, attacker);
        Approach(V(0, 0.5f, 0), 45, 8, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySE(7022);
        PlaySE(6003, 0.7f);
        PlaySkelAnime(attacker, "base-idling-magic");
        CameraShake(0, 0.2f, F(90), F(1), ShakeLimitedUpToDown);
        // Two copies of the vortex, turned 180 degrees from each other, start transparent and fade
        // in.
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_vortex_0 + k, attacker, "E002_0009", V(0, 0.5f, 0), V(0, 180 * k, 0), startColor: C(1, 1, 1, 0), startTime: F(40));
            SetEffectZOffset(ef_vortex_0 + k, -4);
            SetEffectSortingOrder(ef_vortex_0 + k, SortingOrderList.SKEL_CHARA - 1);
            SetEffectColorA(ef_vortex_0 + k, 1, F(10));
        }
        SetVolumeSEFade(PlaySE(5003, 0.6f), 0, F(100));
        BlowTargetAll();
        // With the anchor at the attacker as their parent, the targets circle him and are drawn
        // closer by the turn and scaling below. The turn is a full 360 degrees and the scale goes
        // back to 1 at the end, so they finish where they stood.
        SetParentTargetAll(oth_enemy_rot);
        RotateAdd(oth_enemy_rot, V(0, 360, 0), F(80));
        ScaleAbs(oth_enemy_rot, S(0.5f), F(80));
        SetSkelColorTargetAll(C(1, 1, 1, 0), F(80));
        SetSkelColorA(attacker, 0, F(80));
        CreateEffect(ef_black_hole_0, attacker, "E022_0005", V(0, 1, 0), scale: S(0.1f), startColor: C(1, 1, 1, 0), startTime: F(150), speed: 0,
            isBillboard: true);
        ChangeEffectBlendType(ef_black_hole_0, BlendType.SUB);
        SetEffectZOffset(ef_black_hole_0, -5);
        SetEffectSortingOrder(ef_black_hole_0, SortingOrderList.SKEL_CHARA - 2);
        SetEffectColorA(ef_black_hole_0, 1, F(10));
        ScaleAbs(ef_black_hole_0, V(2.375f, 2.5f, 2.375f), F(80));
        CreateEffect(ef_electric_0, ef_black_hole_0, "E006_0002", scale: S(0.1f), startColor: C(1, 1, 1, 0), duration: F(80), speed: 3, loop: true,
            isBillboard: true);
        Dye(ef_electric_0);
        SetEffectColorA(ef_electric_0, 1, F(10));
        ScaleAbs(ef_electric_0, V(2.375f, 2.5f, 2.375f), F(80));
        CameraSetDistance(3, F(80), Up30);
        // These 60 frames and the 22 of the fade make 82, so the F(80) whirl, shrinking and camera
        // move end behind the closed curtain.
        yield return WaitFrame(60);

        FadeStart(clear, curtain, F(20));
        yield return WaitFrame(22);

        // The id ef_vortex_0 is used again for the slow vortex of the next scene, so the old pair
        // has to go while the screen is covered.
        DestroyObject(ef_vortex_0);
        DestroyObject(ef_vortex_0 + 1);
        // Placed only now, because the whirl has drawn the targets together and the scene must be
        // centred on where they are at this point.
        PutAnchorAmongTargets(oth_prickle_rot_base, V(0, 0.3f, 0));
        CameraMovePivotAndCameraToRelativePos(oth_prickle_rot_base, V(0, 0, 0));
        CameraSetDistance(4);
        // Undoes the fade to transparent of the whirl. The attacker stays invisible until the jaws
        // have shut.
        SetSkelColorTargetAll(white);
        // Speed 0 holds the jaws at F(8) during the pricking; they move on once their speed is set
        // to 1 below.
        CreateEffect(ef_jaws_0, oth_prickle_rot_base, "E092_0009", V(0, 0.1f, 0), scale: S(1.9f), startTime: F(8), speed: 0, isBillboard: true);
        SetEffectSortingOrder(ef_jaws_0, 1);
        SetEffectZOffset(ef_jaws_0, -3);
        CreateEffect(ef_vortex_0, oth_prickle_rot_base, "E002_0009", V(0, -0.3f, 0), scale: S(1.3f), startColor: C(1, 1, 1, 0.45f), startTime: F(40),
            speed: 0.15f);
        SetEffectZOffset(ef_vortex_0, -4);
        SetEffectSortingOrder(ef_vortex_0, SortingOrderList.SKEL_CHARA - 1);
        FadeStartFromCurrent(clear, F(15));
        yield return WaitFrame(25);

        for (var i = 0; i < Prickles; i++)
        {
            Prick(i);
            // The pauses shrink from 12 frames to 2 at i = 10 and stay there, as a lower value
            // would crowd the hits into one frame. Together they last 77 + 18 = 95 frames.
            yield return WaitFrame(Math.Max(2, 12 - i));
        }
        yield return WaitFrame(10);

        PlaySE(1006);
        SetEffectAnimeSpeed(ef_jaws_0, 1);
        yield return WaitFrame(5);

        PlaySE(9038);
        FadeFlash(elementColor.WithAlpha(0.5f), F(6), F(2), F(10));
        CameraSetDistance(9, F(15), Up40);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 0.5f, 0), F(15), Up40);
        SetSkelColorA(attacker, 1);
        // OpenFan creates its instruments under these same ids, so the ones left from the pricking
        // are removed first.
        for (var i = 0; i < Prickles; i++)
            DestroyObject(ef_prickle_0 + i);
        DestroyObject(ef_vortex_0);
        yield return WaitFrame(12);

        PlaySE(3015, 0.7f);
        OpenFan();
        yield return WaitFrame(35);

        PlaySE(1004);
        PlaySE(2006, pitch: 0.7f);
        ShowDamageTargetAll(100);
        FoldFan();
        // Returns the targets to full size and distance. This must have ended before they are
        // detached below, or they would keep a reduced scale and a wrong place.
        ScaleAbs(oth_enemy_rot, S(1), F(6), Down50);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        ScaleAbs(ef_black_hole_0, S(0.01f), F(10));
        for (var k = 0; k < 3; k++)
        {
            // The angles are 40, 0 and -40 degrees; the middle one keeps its normal blending while
            // the outer two subtract.
            CreateEffect(ef_impact_0 + k, ef_black_hole_0, "E013_0006", rotDeg: V(0, 0, 40 - 40 * k), scale: S(0.5f), speed: 3);
            if (k != 1)
                ChangeEffectBlendType(ef_impact_0 + k, BlendType.SUB);
        }
        CreateParticle(par_impact_0, ef_black_hole_0, "ch5010/ch5010_1_impact");
        yield return WaitFrame(60);

        RemoveParentTargetAll();
        yield return Finish();
    }

    /// <summary>
    /// Places hit i at a random point among the targets and grows an instrument out of it. The
    /// instrument is created at the hit's own object, so the two share one random position. The
    /// growth takes F(5), longer than the late pauses of 2 frames, so towards the end several
    /// instruments grow at once.
    /// </summary>
    void Prick(int i)
    {
        PlaySE(i % 2 == 0 ? 2002 : 2008, 0.7f, 0.9f + 0.02f * i);
        CameraShake(0.2f, 0.2f, F(3), F(1), ShakeLimitedDown);
        // True for i = 0, 6, 12 and 18, so four small random numbers appear before the final 100.
        if (i % 6 == 0)
            ShowDamageTargetAll(15, isRandom: true);
        CreateEffect(ef_hit_0 + i, oth_prickle_rot_base, "E012_0017", V(Between(-0.7f, 0.7f), Between(-0.4f, 0.7f), 0), V(0, 0, Between(0, 360)), S(0.3f),
            isBillboard: true);
        SetEffectSortingOrder(ef_hit_0 + i, 1);
        CreateEffect(ef_prickle_0 + i, ef_hit_0 + i, Instruments[i % 3], rotDeg: V(0, 0, Between(0, 360)), scale: S(0.2f), isBillboard: true);
        SetEffectSortingOrder(ef_prickle_0 + i, 1);
        SetEffectZOffset(ef_prickle_0 + i, 3);
        ScaleAbs(ef_prickle_0 + i, S(0.8f), F(5), Up20);
    }

    /// <summary>Behind him all his instruments show themselves at once.</summary>
    void OpenFan()
    {
        CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
        MoveToRelativePos(oth_prickle_rot_base, ef_black_hole_0, V(0, -1.3f, 1.7f));
        RotateAbs(oth_prickle_rot_base, V(48, 0, 0));
        CreateEffect(ef_black_hole_1, attacker, "E022_0005", V(0, 2, -1), scale: S(1.75f), startColor: C(1, 1, 1, 0.8f), startTime: F(150), speed: 0,
            isBillboard: true);
        ChangeEffectBlendType(ef_black_hole_1, BlendType.SUB);
        SetEffectZOffset(ef_black_hole_1, -5);
        SetEffectSortingOrder(ef_black_hole_1, SortingOrderList.SKEL_CHARA - 1);
        for (var i = 0; i < Prickles; i++)
        {
            // Even instruments form the outer ring at radius 3, drawn at order -1; odd ones form
            // the inner ring at 2.2, shifted and drawn at order 1. For example i = 3 is odd and
            // stands at 54 degrees in the inner ring.
            var (thorn, root, isOdd) = (ef_prickle_0 + i, oth_prickle_rot_0 + i, i % 2 == 1);
            PutAnchorOn(root, oth_prickle_rot_base, name: "oth_prickle_rot");
            RotateAbs(root, V(0, 0, 18 * i));
            if (isOdd)
                Move(root, V(0, -0.5f, -1.25f));
            // As a child of its turned anchor, the instrument needs just an offset along x to
            // reach its place in the circle.
            CreateEffect(thorn, root, Instruments[i % 3], V(isOdd ? -2.2f : -3, 0, 0), V(0, isOdd ? -30 : -15, 0), S(0.2f), isParent: true);
            SetEffectSortingOrder(thorn, isOdd ? 1 : -1);
            ScaleAbs(thorn, S(2), F(5), Up40);
        }
    }

    /// <summary>
    /// Squeezes the instruments flat along y while x and z keep the 2 that OpenFan ended with, and
    /// fades them together with the second hole. It relies on OpenFan having created these objects.
    /// </summary>
    void FoldFan()
    {
        for (var i = 0; i < Prickles; i++)
        {
            ScaleAbs(ef_prickle_0 + i, V(2, 0.01f, 2), F(10), Down30);
            SetEffectColorA(ef_prickle_0 + i, 0, F(10));
        }
        SetEffectColorA(ef_black_hole_1, 0, F(10));
    }
}
