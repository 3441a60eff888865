namespace Game.Battle;

/// <summary>One way to use a command: the square at which it is aimed, the squares that it covers then, and whom it hits there.</summary>
public sealed record Aim(int Square, List<int> Squares, List<Character> Hits);
