/*
 * Plays a strengthening scene in which pose, tint, light and particles all belong to the attacker.
 * Nobody is struck, so no blow is started and none has to be taken back; only the numbers go to
 * the targets.
 */
namespace Productions;

/// <summary>It forgets that it hurts. For a moment it is spring.</summary>
public class ch9005_command2 : CommandProduction
{
    readonly ObjectListID ef_light = EFFECT, ef_pillar = EFFECT + 1, par_heal = PARTICLE, par_leaves = PARTICLE + 1;

    protected override void Preparation_Se() => LoadSE(6002, 7001, 7009);

    protected override IEnumerator Action()
    {
        PlaySkelAnime(attacker, "base-power-up", loop: true, speed: 0.6f, mixDuration: F(8));
        PlaySE(6002, 0.6f, 1.3f);
        SetSkelColor(attacker, C(0.7f, 1, 0.6f), F(24));
        // As long as the tint, so the body is fully green when the light breaks out.
        yield return WaitFrame(24);

        PlaySE(7009, SE_VOLUME_MAX);
        PlaySE(7001, 0.4f, 1.2f);
        CreateEffect(ef_light, attacker, "E031_0002", rotDeg: V(20, 0, 0), scale: S(1), speed: 1.2f);
        SetEffectZOffset(ef_light, 2);
        CreateEffect(ef_pillar, attacker, "E021_0010", V(0, 0, 0.2f), V(25, 0, 0), S(0.5f), C(0.6f, 1, 0.5f, 0.6f));
        SetEffectGrayScale(ef_pillar);
        CreateParticle(par_heal, attacker, "common_heal", isParent: true);
        CreateParticle(par_leaves, attacker, "ch9005/leaves", V(0, 1.3f, 0));
        ShowDamageTargetAll(100);
        yield return WaitFrame(40);

        EndEmission(par_heal);
        SetSkelColor(attacker, white, F(20));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        // Two frames more than the colour needs to return to white, which keeps Exit from cutting
        // it short.
        yield return WaitFrame(22);

        Exit();
    }
}
