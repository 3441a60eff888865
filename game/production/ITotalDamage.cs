namespace Game.Production;

/// <summary>Shows the sum of many hits.</summary>
public interface ITotalDamage
{
    /// <param name="isFixed">It is the whole sum, and not added to it.</param>
    void Show(long damage, bool isFixed);
}
