namespace Game.Battle;

/// <summary>A square to which a unit can go, what its command would do from there, and how many points that has earned.</summary>
sealed class AICandidate(int square, int aim, List<Character> targets)
{
    public int Square => square;

    public int Aim => aim;

    public List<Character> Targets => targets;

    public int Points { get; set; }
}
