/// <summary>His sword glows with what it has cut: waves of the own element run along the blade.</summary>
public abstract class RiverSword : CommandProduction
{
    protected readonly ObjectListID oth_weapon_group = OTHER;

    protected float hueOffsetSword => ByElement(-100, 90, 0, -60, 180, 0) / 360f;

    /// <param name="waves">The first of three places.</param>
    /// <param name="height">Less than 0 for a blade that points down.</param>
    protected void LightUpSword(ObjectListID waves, float height)
    {
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(waves + k, oth_weapon_group, "E014_0016", scale: V(0.1f, height, 0.5f), startTime: F(10 * k), speed: 3, loop: true, isParent: true);
            DestroyChildren(waves + k, "E014_0016e076hado_01", "E014_0016e076hado_02");
            ScaleAbs(waves + k, V(0.5f, height, 0.5f), F(5), Down30);
            SetEffectHueOffset(waves + k, hueOffsetSword);
        }
    }
}
