namespace Game.TacticalState;

/// <summary>The states that one unit is in.</summary>
public sealed class CharacterState
{
}
