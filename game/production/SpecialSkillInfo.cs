using Game.Battle;

namespace Game.Production;

/// <summary>Where an action takes one character besides what it does to it: a knock-back, or the leap of a charge.</summary>
/// <param name="Square">The square where it will stand.</param>
/// <param name="Position">The same in the world.</param>
/// <param name="NeedTurn">Turns for which the action is still prepared.</param>
public sealed record SpecialSkillInfo(bool IsEnabled, Character? Target, int Square, Vector3 Position, int NeedTurn = 0);
