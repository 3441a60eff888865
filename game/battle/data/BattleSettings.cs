namespace Game.Battle;

/// <summary>How the player wants to watch and lead a battle.</summary>
public sealed class BattleSettings
{
    public bool IsAuto { get; set; }

    public int RepeatType { get; set; }

    public bool IsSkipProduction { get; set; }

    public int BatleSpeed { get; set; } = 1;
}
