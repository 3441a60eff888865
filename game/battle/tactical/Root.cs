namespace Game.Battle;

/// <summary>What a state came from.</summary>
/// <param name="Id">The command, or who it is.</param>
/// <param name="Faction">The side of whoever is in the state.</param>
public readonly record struct Root(Root.Parent From, int Id, FACTION Faction)
{
    public enum Parent
    {
        Character = 2,
        Command = 3,
    }

    public static Root CreateAsCharacter(Character character) => new(Parent.Character, character.GetCreateIndex(), character.Faction);

    public static Root CreateAsCommand(int commandId, FACTION target) => new(Parent.Command, commandId, target);
}
