/// <summary>Stir-fried on a great flame: he heats up, and goes through the enemy in one stroke.</summary>
public class ch5004_command1 : CommandProduction
{
    readonly ObjectListID ef_foot_impact_0 = EFFECT, ef_hit_0 = EFFECT + 1, ef_hit_impact_0 = EFFECT + 2, ef_punch_0 = EFFECT + 3, par_fire_0 = PARTICLE,
        par_fire_1 = PARTICLE + 1, par_spark_0 = PARTICLE + 2;

    protected override void Preparation_Se() => LoadSE(1012, 1023, 3001, 3003, 3006);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E012_0010", "E061_0003");
        Approach(V(0, 0.5f, 0), 25, 5, F(18), Down30);
        yield return WaitFrame(18);

        yield return load;

        PlaySkelAnime(attacker, "base-idling-attack", loop: true, speed: 2, mixDuration: F(20));
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(3));
        yield return WaitFrame(3);

        PlaySE(3003);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_foot_impact_0, attacker, "E013_0004", scale: S(0.4f), startColor: C(1, 0.5f, 0.5f), speed: 2);
        CreateParticle(par_fire_0, attacker, "ch5004/ch5004_1_fire", V(0.3f, 0.5f, 0));
        SetParent(par_fire_0, attacker);
        yield return WaitFrame(60);

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        Move(attacker, V(0.7f, 0, 0), F(20), Down50);
        yield return WaitFrame(20);

        PlaySE(1012);
        SetSkelPlayTime(attacker, F(30));
        CameraMovePivotAndCameraToRelativePos(target, V(-0.5f * TILE_SPACE, 0.5f, 0), F(5), Down30);
        Move(par_fire_0, V(-0.8f, 0, 0), F(5), Down30);
        MoveToRelativePos(attacker, target, V(-1.3f * TILE_SPACE, 0, 0), F(30), Down50);
        CreateEffect(ef_punch_0, target, "E061_0003", V(4, 0.5f, 0), scale: V(1, 0.4f, 1), startColor: C(0.2f, 0.5f, 0.5f), isBillboard: true);
        ChangeEffectBlendType(ef_punch_0, BlendType.SUB);
        yield return WaitFrame(2);

        PlaySE(1023);
        PlaySE(3006, 0.8f);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_0, target, "E012_0010", V(0, 0.5f, 0), speed: 2, isBillboard: true);
        CreateEffect(ef_hit_impact_0, target, "E013_0004", V(0, 0.5f, 0), V(-90, 0, 0), S(0.5f), red, speed: 4, isBillboard: true);
        CreateParticle(par_spark_0, target, "ch5004/ch5004_1_spark", V(0, 0.5f, 0));
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique21", speed: 0.5f, mixDuration: F(5));
        Move(par_fire_0, V(0.8f, 0, 0), F(5), Down30);
        yield return WaitFrame(5);

        PlaySE(3001, 0.6f);
        EndEmission(par_fire_0);
        CreateParticle(par_fire_1, attacker, "ch5004/ch5004_1_fire_2", V(0.3f, 0.5f, 0));
        yield return WaitFrame(19);

        SetSkelPlaySpeed(attacker, 0.1f);
        yield return WaitFrame(30);

        yield return LeapBack();
    }
}
