namespace Productions;

/// <summary>His sword glows with what it has cut: waves of the own element run along the blade.</summary>
public abstract class RiverSword : CommandProduction
{
    protected readonly ObjectListID oth_weapon_group = OTHER;

    /// <param name="waves">The first of three places.</param>
    protected void LightUpSword(ObjectListID waves)
    {
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(waves + k, oth_weapon_group, "E014_0016", scale: V(0.1f, 0.5f, 0.5f), startTime: F(10 * k), speed: 3, loop: true, isParent: true);
            DestroyChildren(waves + k, "E014_0016e076hado_01", "E014_0016e076hado_02");
            ScaleAbs(waves + k, S(0.5f), F(5), Down30);
        }
    }

    /// <summary>The river comes back where it was cut.</summary>
    protected void LetRiverRise(ObjectListID river, ObjectListID at, Vector3 pos = default) =>
        CreateParticle(river, at, "ch6012/ch6012_eruption_" + elementName, pos, scale: S(0.7f));
}
