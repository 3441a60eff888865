/*
 * Runs a close attack in three parts on one timeline. Action takes its stand and lights a fire on
 * the attacker, hands over to Toss, which throws the target up from a wok, and then goes on with
 * the punch and a closing pose. The wok and stove made in Toss are taken away by Action at the
 * punch, so the two methods depend on each other's ids and order.
 */
namespace Productions;

/// <summary>Stir-fried on a great flame: the enemy is tossed in a wok, and served with a fist.</summary>
public class ch5004_command1 : CommandProduction
{
    readonly ObjectListID ef_foot_impact_0 = EFFECT, ef_hit_0 = EFFECT + 1, ef_hit_impact_0 = EFFECT + 2, ef_punch_0 = EFFECT + 3, ef_wok_0 = EFFECT + 4, par_fire_0 = PARTICLE,
        par_fire_1 = PARTICLE + 1, par_spark_0 = PARTICLE + 2, par_stove_0 = PARTICLE + 3;

    protected override void Preparation_Se() => LoadSE(27, 1012, 1020, 1023, 3001, 3003, 3005, 3006);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E012_0010", "E061_0003", "E091_0047");
        Approach(V(0, 0.5f, 0), 25, 5, F(18), Down30);
        yield return WaitFrame(9);

        yield return load;

        yield return TakeStand(ef_foot_impact_0);

        PlaySE(3003);
        CreateParticle(par_fire_0, attacker, "ch5004/ch5004_1_fire", V(0.3f, 0.5f, 0));
        // From here on the fire goes along with the attacker. It is shifted by -0.8 for the punch
        // and by 0.8 afterwards, which cancel out.
        SetParent(par_fire_0, attacker);
        yield return Toss();

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        Move(attacker, V(0.7f, 0, 0), F(20), Down50);
        yield return WaitFrame(20);

        PlaySE(1012);
        // Skips ahead in the swing after 20 frames of winding up, so the blow lands at once while
        // the attacker rushes to 1.3 tiles from the target.
        SetSkelPlayTime(attacker, F(30));
        CameraMovePivotAndCameraToRelativePos(target, V(-0.5f * TILE_SPACE, 0.5f, 0), F(5), Down30);
        Move(par_fire_0, V(-0.8f, 0, 0), F(5), Down30);
        MoveToRelativePos(attacker, target, V(-1.3f * TILE_SPACE, 0, 0), F(30), Down50);
        CreateEffect(ef_punch_0, target, "E061_0003", V(4, 0.5f, 0), scale: V(1, 0.4f, 1), startColor: C(0.2f, 0.5f, 0.5f), isBillboard: true);
        // Subtracts the colour from what lies behind. Out of plain white, (0.2, 0.5, 0.5) leaves
        // (0.8, 0.5, 0.5), a dull red.
        ChangeEffectBlendType(ef_punch_0, BlendType.SUB);
        yield return WaitFrame(2);

        // The wok is looped and the stove keeps burning, so both have to be ended here, at the
        // moment the target is knocked out of them.
        DestroyObject(ef_wok_0);
        EndEmission(par_stove_0);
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

        // After 24 frames at half speed the animation drops to a tenth, so the 14 frames that
        // follow move it by little more than one: the pose is all but held.
        SetSkelPlaySpeed(attacker, 0.1f);
        yield return WaitFrame(14);

        yield return LeapBack();
    }

    /// <summary>A wok is under them before they know. Twice it is full of enemy, and twice of air.</summary>
    IEnumerator Toss()
    {
        PlaySE(1020, 0.5f, 1.8f);
        CameraMovePivotAndCameraToRelativePos(target, V(0.4f, 0.7f, 0), F(10), Down30);
        CreateEffect(ef_wok_0, target, "E091_0047", V(0.1f, 0.15f, 0), scale: S(1.1f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_wok_0, 3);
        CreateParticle(par_stove_0, target, "ch5004/ch5004_1_fire", V(0, -0.1f, 0.1f));
        BlowTargetAll();
        // Lifts the target slightly into the wok. Both tosses start and end at this height.
        Move(target, V(0, 0.2f, 0), F(5));
        yield return WaitFrame(12);

        // The second toss goes higher, 1.5 after 1.2, with a brighter sound, 1.6 after 1.4. Jump
        // and full turn both take 24 of the 26 frames, so the target is down and upright again
        // before the next toss or the punch.
        for (var i = 0; i < 2; i++)
        {
            PlaySE(27, 0.6f, 1.4f + 0.2f * i);
            PlaySE(3005, 0.8f, 1.2f);
            PlaySkelAnime(attacker, "attack1", startTime: F(10), speed: 2, mixDuration: F(3));
            Move(ef_wok_0, V(0, 0, 0), F(8), isJump: true, jumpHeight: 0.2f);
            Move(target, V(0, 0, 0), F(24), isJump: true, jumpHeight: 1.2f + 0.3f * i);
            RotateAdd(target, V(0, 0, 360), F(24));
            yield return WaitFrame(26);
        }
    }
}
