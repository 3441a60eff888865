/*
 * Shoots four arrows from one motion, ten frames apart, each with a quarter of the damage. Aim
 * decides where each one lands, and derived classes can replace it.
 */
namespace Productions;

/// <summary>Four arrows, which hit here and there.</summary>
public class commonArrow1 : CommonAttackBase
{
    const float Scatter = 0.5f;

    /// <summary>Where an arrow hits, seen from the middle of the target.</summary>
    protected virtual Vector3 Aim() => V(Draw(), Draw(), Draw());

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack1", speed: 1.5f);
        yield return WaitFrame(20);

        BlowTargetAll();
        for (var i = 0; i < 4; i++)
        {
            ShowShare(25);
            HitEffect();
            // Winds the motion back, so that every arrow has its own release.
            SetSkelPlayTime(attacker, F(15));
            yield return WaitFrame(10);
        }
        yield return WaitFrame(25);

        Rest();
        yield return WaitFrame(13);

        Exit();
    }

    protected void HitEffect()
    {
        PlaySE(2006, SE_VOLUME_MAX);
        // Drawn once and kept, because a second call would give another point and tear ring, arrow
        // and sparks apart.
        var aim = Aim();
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        CreateEffect(ef_hit_impact_0, oth_hit_rot, "E013_0006", aim, V(90, 0, 90), S(0.5f), effectBaseColor, speed: 7);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E011_0004", V(2, 0, 0) + aim, scale: V(0.75f, 0.375f, 0.75f), speed: 1.5f, isParent: true);
        EndHit(0, aim);
    }

    /// <summary>
    /// NextSingle gives 0 up to but not including 1, so 0.75 becomes 0.25 and the range is -0.5 to
    /// just under 0.5.
    /// </summary>
    static float Draw() => (Live.Stage.Chance.NextSingle() * 2 - 1) * Scatter;
}
