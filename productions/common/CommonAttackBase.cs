/// <summary>
/// What all normal attacks share: places of their own for each partner of a chain, so that several can strike at once, and
/// looks by the element of who strikes.
/// </summary>
public abstract class CommonAttackBase : CommandProduction
{
    /// <summary>A bank has room for so many partners; later ones share places with the first.</summary>
    const int Partners = 5;

    protected ObjectListID ef_hit_0 = EFFECT, ef_hit_impact_0 = EFFECT + 10, par_hit_0 = PARTICLE, oth_hit_rot = OTHER;

    protected Color effectBaseColor = white;
    protected string elementHitEffectName = "common_hit";

    /// <summary>Hits so far.</summary>
    protected int hitEffectIndex;

    /// <summary>A normal attack leaves the camera where it is.</summary>
    protected override void Preparation_Camera() { }

    protected override void Preparation_Other()
    {
        attacker = attackerID;
        if (attackerID > ATTACKER)
            ShiftPlaces(attackerIndex % Partners);
        effectBaseColor = ByElement(C(1, 0.2f, 0.2f), C(0.2f, 0.2f, 1), C(0.2f, 1, 0.2f), C(0.8f, 0.8f, 0.1f), C(1, 0.1f, 1), white);
        elementHitEffectName += ByElement("_fire", "_water", "_tree", "_light", "_dark", "");
    }

    void ShiftPlaces(int partner)
    {
        ef_hit_0 += 20 * partner;
        ef_hit_impact_0 += 20 * partner;
        par_hit_0 += 10 * partner;
        oth_hit_rot += 10 * partner;
    }
}
