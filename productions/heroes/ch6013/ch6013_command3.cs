/*
 * Plays a push against a single target: a sign drops between the two, is tilted as a question, and
 * is then rammed along with the target. Action times everything up to the blow and leaves the push
 * itself to the inherited Push. The sign is both a picture and a reference point, since the dust
 * is created relative to it.
 */
namespace Productions;

/// <summary>He asks for the way with a sign. Who can't read it is asked with the same sign once more.</summary>
public class ch6013_command3 : PushProduction
{
    readonly ObjectListID ef_dust_0 = EFFECT + 2, ef_sign_0 = EFFECT + 4;

    protected override void Preparation_Se() => LoadSE(29, 1002, 1003, 1009, 6008, 9004);

    protected override IEnumerator Action()
    {
        yield return Preload("E013_0004", "E013_0006", "E012_0010", "E041_0003", "E091_0032");

        Approach(V(-0.4f, 0.6f, 0), 35, 5.5f, F(24), Down30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-step-in", speed: 1.5f, mixDuration: F(3));
        // He steps back 0.6 to make room for the sign. The later lunge of -0.95 takes him 0.35
        // past where he began.
        Move(attacker, V(0.6f, 0, 0), F(10), Down30);
        // Between the two; beside whoever would be hidden by it there.
        var place = V(0.55f, 0, -0.1f);
        CreateEffect(ef_sign_0, target, "E091_0032", place + V(0, 3.5f, 0), scale: Readable(0.8f), isBillboard: true);
        SetEffectSortingOrder(ef_sign_0, 1);
        // The sign was created 3.5 above its place and drops onto it within the wait below, so
        // dust, shake and hop meet its landing.
        MoveToRelativePos(ef_sign_0, target, place, F(10), Up50);
        yield return WaitFrame(10);

        PlaySE(1003);
        CameraShake(0, 0.2f, F(16), F(1), ShakeLimitedDown);
        CreateEffect(ef_dust_0, ef_sign_0, "E041_0003", scale: S(0.5f), speed: 2, isBillboard: true);
        Move(target, V(0, 0, 0), F(12), isJump: true, jumpHeight: 0.35f);
        yield return WaitFrame(26);

        // A hoof would paw the ground like this.
        PlaySkelAnime(attacker, "base-step-in", speed: 1.5f, mixDuration: F(3));
        PlaySE(1009, 0.5f, 1.3f);
        CreateEffect(ef_dust_0 + 1, attacker, "E041_0003", V(0.2f, 0, 0), scale: S(0.4f), speed: 2, isBillboard: true);
        RotateAdd(ef_sign_0, V(0, 0, -14), F(16), Down30);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique22", startTime: F(15), speed: 1.5f, mixDuration: F(3));
        Move(attacker, V(-0.95f, 0, 0), F(5), Up30);
        yield return WaitFrame(5);

        PlaySE(1002);
        PlaySE(6008, 0.8f, 1.2f);
        // Added to the earlier -14, this leaves the sign leaning 20 degrees the other way.
        RotateAdd(ef_sign_0, V(0, 0, 34), F(6), Down30);
        // The sign goes a whole tile if GetObjectSpecialSkillInfoEnable is true for the target,
        // otherwise just 0.2. The move isn't waited for, so it runs alongside Push.
        Move(ef_sign_0, V(GetObjectSpecialSkillInfoEnable(target) ? -TILE_SPACE : -0.2f, 0, 0), F(25), Down30);
        yield return Push();

        // Needed because the step back and the lunge don't cancel out.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        yield return Finish();
    }
}
