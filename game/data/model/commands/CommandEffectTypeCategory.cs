namespace Game.Data.Model;

/// <summary>The four families of commands, told by their main effect.</summary>
public enum CommandEffectTypeCategory
{
    INVALID = -1,
    ATTACK = 0,
    CURE = 1,
    BUFF_DEBUFF = 2,
    ETC = 3,
    NUM = 4,
}
