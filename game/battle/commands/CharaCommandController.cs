namespace Game.Battle;

/// <summary>The commands of one unit, with what they wait for.</summary>
public sealed class CharaCommandController
{
}
