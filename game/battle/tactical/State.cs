namespace Game.TacticalState;

/// <summary>A state that a unit or a square is in.</summary>
public abstract class State
{
}
