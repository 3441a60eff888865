namespace Game.Battle;

/// <summary>What passive skills do to one unit.</summary>
public sealed class PassiveEffect
{
}
