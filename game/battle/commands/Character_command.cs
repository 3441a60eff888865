using Game.Data.Model;

namespace Game.Battle;

/// <summary>A command as one unit knows it.</summary>
public sealed class Character_command
{
    /// <summary>The command as the game's data has it.</summary>
    public CharaCommand initModel = new();
}
