/*
 * Plays a death blast as one coroutine: the effects are loaded first, the attacker trembles and
 * falls, and then he vanishes in the same step in which the flash, the blown targets and the
 * damage number come. The slots are shifted by attackerIndex in the preparation, before Action
 * uses them. Slow motion, blur, the dark tint and the blow are each taken back before Exit, so a
 * new way out of Action has to take them back too.
 */
namespace Productions;

/// <summary>Somebody who has fallen blows himself up, and all around him with him.</summary>
public class PassiveExplosion : CommandProduction
{
    ObjectListID ef_explosion_0 = EFFECT, ef_explosion_impact_0 = EFFECT + 1, ef_explosion_impact_1 = EFFECT + 2, ef_explosion_impact_2 = EFFECT + 3;

    protected override void Preparation_Se() => LoadSE(1029, 2002, 2005, 3006, 5016, 7025, 9101);

    protected override void Preparation_Other()
    {
        attacker = attackerID;
        // Five slots a head, of which four are used: attackerIndex 2 gets EFFECT + 10 to EFFECT +
        // 13, and the next begins at EFFECT + 15.
        ef_explosion_0 = EFFECT + 5 * attackerIndex;
        (ef_explosion_impact_0, ef_explosion_impact_1, ef_explosion_impact_2) = (ef_explosion_0 + 1, ef_explosion_0 + 2, ef_explosion_0 + 3);
    }

    protected override IEnumerator Action()
    {
        yield return StartSubCoroutine(LoadEffect());

        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 2);
        PlaySE(1029, SE_VOLUME_MAX);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-dead");
        yield return WaitFrame(20);

        PlaySE(3006, SE_VOLUME_MAX);
        PlaySE(2002, SE_VOLUME_MAX);
        CameraShake(0, 0.6f, F(50), F(1), ShakeLimitedDown);
        // Only hidden, since the effects below still take him as their anchor.
        SetSeen(attacker, false);
        CreateEffect(ef_explosion_0, attacker, "E002_0004", V(0, 1, 0), scale: V(1.5f, 1.875f, 1.5f), speed: 1.25f, isBillboard: true);
        SetEffectZOffset(ef_explosion_0, 3);
        SetEffectSortingOrder(ef_explosion_0, 1);
        FadeFlash(glare.WithAlpha(0.7f), F(2), F(2), F(4));
        BlowTargetAll();
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        ShowDamageTargetAll(100);
        yield return WaitFrame(2);

        SetTimeScale(0.5f);
        CameraBlur(true, 0.3f);
        OpenRing(ef_explosion_impact_0, -30);
        OpenRing(ef_explosion_impact_1, 30);
        CreateEffect(ef_explosion_impact_2, attacker, "E013_0005");
        SetEffectColorA(ef_explosion_impact_2, 0, F(40));
        SetEffectSortingOrder(ef_explosion_impact_2, -1);
        yield return WaitFrame(30);

        SetTimeScale(1);
        CameraBlur(false);
        yield return WaitFrame(20);

        ReturnBlowTargetAll();
        // The way back to white takes as long as the wait below, so the effects are deleted only
        // when the colour has returned.
        SetSkelColorTargetAll(white, F(30));
        yield return WaitFrame(30);

        DeleteAllEffects();
        Exit();
    }

    IEnumerator LoadEffect()
    {
        preloadEffect(ef_explosion_0, "E002_0004");
        yield return null;

        preloadEffect(ef_explosion_impact_0, "E013_0004");
        preloadEffect(ef_explosion_impact_1, "E013_0004");
        yield return null;

        preloadEffect(ef_explosion_impact_2, "E013_0005");
        yield return waitLoadEffect();
    }

    void OpenRing(ObjectListID ring, float roll)
    {
        // At speed 0 the effect stands at its frame 20, and what one sees is the scaling from 0.1
        // to 2. Transparency is complete after 35 of those 40 frames, so the ring is gone before
        // it stops growing.
        CreateEffect(ring, attacker, "E013_0004", V(0, 0.5f, 0), V(15, 0, roll), V(0.1f, 0.01f, 0.1f), C(1, 0.7f, 0.6f), startTime: F(20), speed: 0);
        ScaleAbs(ring, V(2, 0.01f, 2), F(40), Down30);
        SetEffectColorA(ring, 0, F(35));
    }
}

/// <summary>The passive skill that lets somebody explode as he falls.</summary>
public class passive_78 : PassiveExplosion;
