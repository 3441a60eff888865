namespace Game.Production;

/// <summary>
/// Shows the numbers that a battle has decided before its production begins. It gets no share of a hit that has been shown
/// whole; <see cref="HitPlaces.Find"/> says which hit is meant.
/// </summary>
public interface IHitDisplay
{
    /// <summary>
    /// Shows so many percent of one hit over its target. When the shares of a hit come to 100, all that is left of it shows.
    /// </summary>
    /// <param name="attacker">Whose hit it is, by its place.</param>
    /// <param name="index">Place among the attacker's hits; beyond them nothing shows.</param>
    void DisplayDamage(ObjectListID attacker, int index, int percent, Vector3 offset);
}

/// <summary>Shows the sum of many hits.</summary>
public interface ITotalDamage
{
    /// <param name="isFixed">It is the whole sum, and not added to it.</param>
    void Show(long damage, bool isFixed);
}
