/*
 * Plays a single heavy step: the attacker leans back, lunges, and everything breaks loose on the
 * frame the foot lands. Place, direction, rest and return come from CommonAttackBase, while the
 * effects of the shock have ids of their own.
 */
namespace Productions;

/// <summary>One step of the colossus is a street: whoever stands before it is thrown back.</summary>
public class ch9006_command0 : CommonAttackBase
{
    readonly ObjectListID ef_wave = EFFECT + 60, ef_dust = EFFECT + 61, ef_slabs = EFFECT + 62, par_stones = PARTICLE + 50;

    protected override void Preparation_Se() => LoadSE(1001, 1004, 3019);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        PlaySE(3019, 0.6f, 0.7f);
        PlaySkelAnime(attacker, "attack3", speed: 0.75f, mixDuration: F(6));
        // FindDirection gives a unit vector, so the minus means 0.2 away from the target. The
        // lunge then goes 0.45 forward, and both stay zero if attacker and target share one place.
        Move(attacker, -0.2f * FindDirection(), F(20), Down30);
        yield return WaitFrame(26);

        Move(attacker, 0.45f * FindDirection(), F(7), Up50);
        // Matches the 7 frames of the lunge, so sound, shake and damage meet the landing.
        yield return WaitFrame(7);

        PlaySE(1004, SE_VOLUME_MAX, 0.7f);
        PlaySE(1001, SE_VOLUME_MAX, 0.6f);
        CameraShake(0, 0.45f, F(34), F(1), ShakeLimitedDown);
        CreateEffect(ef_wave, attacker, "E013_0004", V(-0.5f, 0, 0), scale: V(0.8f, 0.5f, 0.8f), speed: 2.4f);
        CreateEffect(ef_dust, attacker, "E041_0012", V(-0.6f, 0.05f, -0.2f), scale: S(1.1f), speed: 1.2f, isBillboard: true);
        CreateEffect(ef_slabs, target, "E051_0006", V(0, 0, 0.1f), scale: S(0.5f), speed: 1.4f);
        CreateParticle(par_stones, target, "ch9006/stones", duration: F(80));
        BlowTargetAll();
        ShowDamageTargetAll(100);
        yield return WaitFrame(44);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(20);

        Exit();
    }
}
