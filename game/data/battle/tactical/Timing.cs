namespace Game.Data.Battle.Tactical;

/// <summary>When a state acts. All that the game makes act whenever they are asked to.</summary>
public static class Timing
{
    public enum Id
    {
        AnyTime = 1,
        TurnStart = 100,
    }
}
