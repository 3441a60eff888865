public class ch4011_command1 : CommandProduction
{
    const int Rocks = 10;

    readonly ObjectListID ef_rock_0 = EFFECT, ef_impact_0 = EFFECT + 11, ef_sand_smoke_0 = EFFECT + 12, ef_ground_break_0 = EFFECT + 13, par_charge_0 = PARTICLE,
        oth_arm_follower = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1009, 3016, 3020, 6008, 7018, 7026, 9092);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0006", "E013_0004", "E041_0012", "E051_0007");
        CreateEmptyObject(oth_arm_follower, nameof(oth_arm_follower));
        SetFollowBone(oth_arm_follower, attacker, "finger-middle23");
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 1.5f, 0), 25, 6, F(24), Down30);
        SetupWorldScale(F(24), Down30);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        CameraMovePivotAndCamera(V(0.3f, 3, 0), F(60), Down30);
        yield return WaitFrame(50);

        PlaySE(7018, 0.8f, 0.7f);
        CameraBlur(true, 0.3f);
        CameraSetDistance(3, F(50), Up50);
        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        CreateParticle(par_charge_0, oth_arm_follower, "ch4011/ch4011_1_charge", V(0, -1, 0), isParent: true);
        for (var k = 0; k < Rocks; k++)
        {
            CreateEffect(ef_rock_0 + k, oth_arm_follower, "E051_0006", V(0, -1, 0), V(0, 60, 40 * k), V(3, 1.5f, 3), startTime: F(120), speed: -1,
                isParent: true);
            ScaleAbs(ef_rock_0 + k, V(1.5f, 0.75f, 1.5f), F(50), Up40);
        }
        yield return WaitFrame(53);

        PlaySE(3016);
        CameraSetDistance(8, F(5), Down50);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        for (var k = 0; k < Rocks; k++)
        {
            SetEffectAnimeTime(ef_rock_0 + k, F(60));
            SetEffectAnimeSpeed(ef_rock_0 + k, 0);
        }
        CreateEffect(ef_impact_0, par_charge_0, "E013_0004", rotDeg: V(-90, 0, 0), scale: S(1.25f), speed: 2, isBillboard: true);
        yield return WaitFrame(20);

        CameraBlur(false);
        yield return WaitFrame(10);

        CameraMovePivotAndCamera(V(-1, -3, 0), F(30), Up75);
        CameraSetDistance(6, F(30), Up75);
        yield return WaitFrame(25);

        PlaySE(6008, pitch: 0.7f);
        PlaySkelAnime(attacker, "attack-unique22", speed: 2);
        yield return WaitFrame(4);

        PlaySE(3020, pitch: 0.8f);
        PlaySE(1009, pitch: 0.7f);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        for (var k = 0; k < Rocks; k++)
        {
            RemoveParent(ef_rock_0 + k);
            MoveToRelativePos(ef_rock_0 + k, target, V(0, 1, 0));
            SetEffectAnimeSpeed(ef_rock_0 + k, 1);
        }
        EndEmission(par_charge_0);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        CreateEffect(ef_sand_smoke_0, target, "E041_0012", scale: S(2));
        CreateEffect(ef_ground_break_0, target, "E051_0007", scale: S(1.5f), speed: 2);
        yield return WaitFrame(0);

        SetTimeScale(0.5f);
        for (var k = 0; k < Rocks; k++)
            Move(ef_rock_0 + k, V(0, 1, 0), F(60), Down30);
        yield return WaitFrame(60, unscale: true);

        SetTimeScale(1);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.4f);
        ReturnBlowTargetAll();
        ResetWorldScale(F(30), Down20);
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
