/*
 * Plays a battle move as one timed coroutine: Action puts its anchors, walks through the rows of
 * Beats, and ends with a burst that hits all targets. Each row goes to Beat, which shows the hits
 * and raises beams at the anchors put earlier, while ShowGroundHeart makes the flat heart whose
 * opacity grows from row to row. Objects are known only by id, and a series of them by a first id
 * plus an index, so the spacing of the ids and the order of creation matter.
 */
using Game.Framework;

namespace Productions;

/// <summary>A heart of light rises from the ground, beam by beam, and bursts.</summary>
public class ch5002_command1 : CommandProduction
{
    /// <summary>
    /// The ten points of Heart take ten ids from each first id: the beams use EFFECT + 1 to EFFECT
    /// + 10, and EFFECT + 11 is already the ground heart. A longer outline needs the later ids
    /// moved up.
    /// </summary>
    readonly ObjectListID ef_invocation_0 = EFFECT, ef_beam_0 = EFFECT + 1, ef_heart_ground_0 = EFFECT + 11, ef_heart_ground_1 = EFFECT + 12,
        ef_heart_last = EFFECT + 13, par_invocation = PARTICLE, par_beam_0 = PARTICLE + 1, par_heart_last = PARTICLE + 11, dmy_center = OTHER,
        dmy_target_center = OTHER + 1, dmy_heart_ground = OTHER + 2, dmy_beam_0 = OTHER + 3;

    /// <summary>The outline of the heart: a beam rises from each point.</summary>
    static readonly Vector3[] Heart =
        [V(0, 0, 1), V(-1, 0, 2), V(1, 0, 2), V(-2, 0, 1), V(2, 0, 1), V(-2, 0, 0), V(2, 0, 0), V(-1, 0, -1), V(1, 0, -1), V(0, 0, -2)];

    /// <summary>Whom each beat hits, which beams rise with it, how clearly the heart on the ground is seen then, and where the eye goes.</summary>
    static readonly (int[] Hits, int[] Beams, float Heart, float Eye)[] Beats =
    [
        ([3], [0], 0.04f, 0.35f), ([0, 1], [1, 2], 0.08f, 0.6f), ([2, 4], [3, 4], 0.12f, 0.35f),
        ([5, 6], [5, 6], 0.25f, 0), ([7, 8], [7, 8], 0.5f, -0.15f), ([9], [9], 1, -0.4f),
    ];

    /// <summary>
    /// Holds the number of each sound played in this class, so a sound added to Action or Beat
    /// belongs here too.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(7001, 7004, 7006, 7008, 7009, 7011, 7012, 7020);

    protected override IEnumerator Action()
    {
        yield return Preload("E021_0003", "E014_0002", "E032_0002", "E032_0001");

        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        // This anchor and those below are put relative to dmy_center, so dmy_center has to be in
        // place first.
        PutAnchor(dmy_target_center, dmy_center);
        yield return WaitFrame(1);

        PutAnchor(dmy_heart_ground, dmy_center);
        yield return WaitFrame(1);

        for (var k = 0; k < Heart.Length; k++)
            PutAnchor(dmy_beam_0 + k, dmy_center, Heart[k], $"dmy_beam_{k}");
        yield return WaitFrame(2);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        PlaySE(7009, pitch: 1.4f);
        PlaySE(7001, pitch: 0.8f);
        PlaySE(7004, pitch: 1.4f);
        PlaySE(7012, pitch: 2);
        PlaySE(7008, pitch: 2);
        CreateEffect(ef_invocation_0, attacker, "E021_0003", V(0, 1, 0), startColor: C(1, 1, 1, 0.2f), speed: 2, isBillboard: true);
        Dye(ef_invocation_0);
        CreateParticle(par_invocation, attacker, "ch5002/mirel2_invocation", V(0, 1, 0));
        SetEffectZOffset(ef_invocation_0, -2);
        SetEffectZOffset(par_invocation, -2);
        yield return WaitFrame(2);

        SetMapColor(gray, F(30), Down30);
        CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, 0.1f, 0.1f), F(30), Down30);
        CameraSetRotatePivot(V(55, 0, 0), F(30), Down30);
        CameraSetDistance(7.88f, F(30), Down30);
        yield return WaitFrame(40);

        EndEmission(par_invocation);
        // Six rows of 2 + 16 frames make 108 frames. Over the whole table each index from 0 to 9
        // comes up once as a hit and once as a beam.
        foreach (var (hits, beams, heart, eye) in Beats)
        {
            Beat(hits, beams);
            // Compares array references, not contents: each row has its own array, so this is true
            // for the first row only. The heart is made there once, and later rows just change its
            // alpha, from 0.08 up to 1.
            if (hits == Beats[0].Hits)
                ShowGroundHeart(ef_heart_ground_0, heart, isBurst: false);
            else
                SetEffectColorA(ef_heart_ground_0, heart);
            yield return WaitFrame(2);

            // The eye follows the depth of the beams on a smaller scale: beams at z 2 bring it to
            // 0.6, the last one at z -2 to -0.4. Move and wait both take 16 frames, so it has
            // arrived when the next row starts.
            CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, 0.1f, eye), F(16), Down30);
            yield return WaitFrame(16);
        }

        PlaySE(7020, 0.6f, 0.5f);
        PlaySE(7020, 0.6f, 0.7f);
        PlaySE(7020, 0.6f);
        PlaySE(7006, pitch: 1.4f);
        // Each target index was shown 10 during the rows, so these 90 bring it to 100.
        ShowDamageTargetAll(90);
        CameraShake(0, 0.4f, F(32), F(1), ShakeLimitedDown);
        CreateEffect(ef_heart_last, dmy_center, "E032_0001", V(0, 1, 0), scale: S(5), isBillboard: true);
        SetEffectZOffset(ef_heart_last, 5);
        // Only the second heart is parented to this anchor, so it grows with it while it fades
        // over the same 60 frames. The first one fades at its old size.
        ScaleMul(dmy_heart_ground, S(3), F(60), Down30);
        SetEffectColorA(ef_heart_ground_0, 0, F(60));
        ShowGroundHeart(ef_heart_ground_1, 0.7f, isBurst: true);
        SetEffectColorA(ef_heart_ground_1, 0, F(60));
        CreateParticle(par_heart_last, dmy_center, "ch5002/mirel2_last_particle");
        yield return WaitFrame(2);

        CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, 0.1f, 0.1f), F(16), Down30);
        yield return WaitFrame(46);

        // 48 frames have passed since the burst, and the retreat adds 30, so the fades of 60
        // frames are over before End.
        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    void Beat(int[] hits, int[] beams)
    {
        // The shake lasts 18 frames, exactly one row of Beats, so it has died down when the next
        // row starts its own.
        CameraShake(0, 0.04f, F(18), F(1), ShakeLimitedDown);
        foreach (var hit in hits)
            ShowDamage(hit, 10);
        foreach (var hit in hits)
            BlowTarget(hit);
        foreach (var beam in beams)
        {
            // One index picks effect, anchor and particle alike, so beam 3 rises from Heart[3].
            CreateEffect(ef_beam_0 + beam, dmy_beam_0 + beam, "E014_0002", scale: S(0.5f), startTime: F(180), speed: 2);
            CreateParticle(par_beam_0 + beam, dmy_beam_0 + beam, "ch5002/mirel2_beam_particle");
            PlaySE(7011, pitch: 1.4f);
        }
    }

    /// <summary>It lies under everybody's feet until it bursts.</summary>
    void ShowGroundHeart(ObjectListID heart, float alpha, bool isBurst)
    {
        // With speed 0 the effect stands still at frame 34 and serves as a picture, turned by 90
        // degrees to lie flat.
        CreateEffect(heart, dmy_heart_ground, "E032_0002", V(0, 0, -0.65f), V(90, 0, 0), V(6.5f, 6.5f, 1), C(1, 1, 1, alpha), startTime: F(34), speed: 0,
            isParent: isBurst);
        SetEffectZOffset(heart, isBurst ? 5 : -5);
        if (!isBurst)
            SetEffectSortingOrder(heart, SortingOrderList.SKEL_CHARA - 1);
    }
}
