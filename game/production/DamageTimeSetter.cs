namespace Game.Production;

/// <summary>Lets an effect strike at a moment of its own: its clip calls "Strike" there.</summary>
public sealed class DamageTimeSetter : Component
{
    public event Action? onDamageFlame_;

    public void Strike() => onDamageFlame_?.Invoke();
}
