namespace Game.Data;

/// <summary>The quarter turns from left, clockwise.</summary>
public enum Direction
{
    Left = 0,
    Up = 1,
    Right = 2,
    Down = 3,
}
