/*
 * Plays a command in which two winds widen around the attacker while lights and particles rise at
 * each target present, and ends by showing the result through ShowDamageTargetAll. Action runs the
 * whole timeline and calls HealEffectParticle once for each present target. That method needs the
 * tilted anchors which Action has put at the same indexes beforehand.
 */
namespace Productions;

/// <summary>A wind goes round and round her, and takes the company's wounds along.</summary>
public class ch3015_command2 : CommandProduction
{
    /// <summary>
    /// The ids at ef_heal00, par_heal00 and oth_target_rot_base are counted up by target index. An
    /// index must stay below 49, where par_heal00 + i would meet par_tmp; the target anchors come
    /// last in their range and can grow freely.
    /// </summary>
    readonly ObjectListID ef_invocation_light00 = EFFECT, ef_invocation_team00 = EFFECT + 1, ef_heal00 = EFFECT + 2, ef_wind_0 = EFFECT + 60, par_heal00 = PARTICLE,
        par_tmp = PARTICLE + 49, oth_rot_base = OTHER, oth_target_rot_base = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(6004, 7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0002", "E005_0002");
        PutAnchor(oth_rot_base, attacker);
        yield return WaitFrame(1);

        foreach (var i in PresentTargets())
        {
            PutAnchor(oth_target_rot_base + i, target + i, V(0, 0, 0.3f), "oth_target_rot_base");
            // Tilted by 20 degrees like the light made later at each target, so the particles
            // hanging here lean the same way.
            RotateAbs(oth_target_rot_base + i, V(20, 0, 0));
        }
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "base-power-up", mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 10, F(24), Down30);
        yield return WaitFrame(10);

        ShowInvocation(ef_invocation_light00, ef_invocation_team00, oth_rot_base);
        Dye(ef_invocation_light00, ef_invocation_team00);
        yield return WaitFrame(24);

        PlaySE(6004, 0.6f, 1.2f);
        // Two winds half a turn apart, the second 15 frames ahead in its animation. Each widens
        // fourfold, from 0.3 to 1.2, in 50 frames and makes three turns in 120. The winds begin to
        // fade at frame 106, so they don't stand still in full sight.
        for (var i = 0; i < 2; i++)
        {
            CreateEffect(ef_wind_0 + i, oth_rot_base, "E005_0002", rotDeg: V(0, 180 * i, 0), scale: V(0.3f, 0.2f, 0.3f), startColor: C(1, 1, 1, 0.6f),
                startTime: F(15 * i), loop: true);
            ScaleAbs(ef_wind_0 + i, V(1.2f, 0.25f, 1.2f), F(50), Down30);
            RotateAdd(ef_wind_0 + i, V(0, 1080, 0), F(120));
            Dye(ef_wind_0 + i);
        }
        yield return WaitFrame(16);

        PlaySE(7009);
        PlaySE(7001, SE_VOLUME_MAX * 0.3f, 0.7f);
        foreach (var i in PresentTargets())
        {
            // Begins unseen and rises to an alpha of only 0.2 over 30 frames, the same time that
            // is waited before the result is shown.
            CreateEffect(ef_heal00 + i, target + i, "E031_0002", rotDeg: V(20, 0, 0), startColor: C(1, 1, 1, 0), speed: 0.25f);
            SetEffectZOffset(ef_heal00 + i, 2);
            SetEffectColorA(ef_heal00 + i, 0.2f, F(30));
            DestroyChildren(ef_heal00 + i, "E031_0002sen2_1", "E031_0002sen2_2");
            HealEffectParticle(i);
        }
        yield return WaitFrame(30);

        // Wounds, and the time until the next command.
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        foreach (var wind in new[] { ef_wind_0, ef_wind_0 + 1 })
            SetEffectColorA(wind, 0, F(20));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(20);

        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>
    /// Hangs two particles on the target's tilted anchor and lets both rise by 2, the ball making
    /// two turns on its way. The motion takes 120 frames; Action still waits 140 after this call,
    /// so it is over before End.
    /// </summary>
    void HealEffectParticle(int i)
    {
        CreateParticle(par_tmp, oth_target_rot_base + i, "ch3015/brannoc3_heal", isParent: true);
        CreateParticle(par_heal00 + i, oth_target_rot_base + i, "ch3015/brannoc3_heal_ball", isParent: true);
        ThinOut(par_tmp);
        ThinOut(par_heal00 + i);
        RotateAdd(par_heal00 + i, V(0, 720, 0), F(120));
        Move(par_heal00 + i, V(0, 2, 0), F(120));
        Move(par_tmp, V(0, 2, 0), F(120));
    }
}
