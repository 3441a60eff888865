public class commonSlash1 : CommonAttackBase
{
    protected virtual string FirstMotion => "attack1";

    protected virtual string SecondMotion => "attack2";

    protected override IEnumerator Action()
    {
        CreateEmptyObject(oth_hit_rot, "oth_hit_rot");
        MoveToRelativePos(oth_hit_rot, target, V(0, 0.7f, 0.2f));
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, FirstMotion, speed: 1.25f);
        yield return WaitFrame(15);

        SetSkelPlaySpeed(attacker, 3);
        SetSkelPlayTime(attacker, F(25));
        var toTargetPos = GetToTargetRelativePos(attacker, target);
        Move(attacker, 0.3f * toTargetPos, F(5), Down30);
        BlowTargetAll();
        ShowDamageTargetAll(50, isRandom: true);
        HitEffect(45);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, SecondMotion, speed: 1.25f, mixDuration: F(5));
        Move(attacker, -0.6f * toTargetPos, F(10), Down30);
        yield return WaitFrame(15);

        Move(attacker, 0.6f * toTargetPos, F(5), Down30);
        HitEffect(-45);
        ShowDamageTargetAll(50, isRandom: true);
        yield return WaitFrame(25);

        ReturnBlowTargetAll();
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(20));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: 1);
        yield return WaitFrame(13);

        Exit();
    }

    void HitEffect(float rot)
    {
        PlaySE(2005, SE_VOLUME_MAX);
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        CreateEffect(ef_hit_impact_0 + hitEffectIndex, oth_hit_rot, "E013_0006", rotDeg: V(90, 0, rot + 90), scale: S(0.5f), startColor: effectBaseColor, speed: 7);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E011_0004", V(2, 0, 0), scale: S(0.75f), speed: 1.5f, isParent: true);
        CreateParticle(par_hit_0 + hitEffectIndex, oth_hit_rot, elementHitEffectName, rotDeg: V(65, 0, 0), scale: S(1.25f));
        RotateAbs(oth_hit_rot, V(65, 0, rot), easingCurve: NO_CURVE);
        hitEffectIndex++;
    }
}
