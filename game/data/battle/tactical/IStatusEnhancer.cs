namespace Game.Data.Battle.Tactical;

/// <summary>Keeps what the states on a unit, and on its square, do to its status.</summary>
public interface IStatusEnhancer
{
    /// <summary>Reads the states anew.</summary>
    void UpdateAll();

    List<EnhancementEffect> SelectEffect(Category category);
}
