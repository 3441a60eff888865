/*
 * Names the cells of a picture of four by four marks and chooses among them by the effect of a
 * command. RangeDisplay picks a square's marks here, asking Of for the one on targets, while
 * BattleUnits takes ColorOf for the figures themselves.
 */
namespace Game.Battle.Scene;

/// <summary>A cell of the picture of all marks, counted from its lower left.</summary>
public sealed record SquareMark(int Column, int Row)
{
    public static readonly SquareMark Normal = new(0, 0);
    public static readonly SquareMark MoveStart = new(3, 0);
    public static readonly SquareMark MoveRange = new(1, 0);
    public static readonly SquareMark MovingPos = new(2, 1);
    public static readonly SquareMark CommandDistance = new(0, 2);
    public static readonly SquareMark CommandEffect = new(1, 1);
    public static readonly SquareMark Attack = new(2, 0);
    public static readonly SquareMark Cure = new(3, 3);
    /// <summary>
    /// Shares its cell with MovingPos, and records compare by value, so == can't tell the two
    /// apart.
    /// </summary>
    public static readonly SquareMark BuffDebuff = new(2, 1);
    public static readonly SquareMark Etc = new(3, 1);
    public static readonly SquareMark Shadow = new(0, 3);

    const float Share = 0.25f;

    /// <summary>
    /// Lower left corner, then width and height: Cure at (3, 3) gives (0.75, 0.75, 0.25, 0.25). The
    /// constructor works it out once, so a copy changed using "with" would keep the old cell.
    /// </summary>
    public Vector4 Cell { get; } = new(Column * Share, Row * Share, Share, Share);

    /// <summary>Whom a command would hit shows this; null for one without an effect.</summary>
    public static SquareMark? Of(CommandEffectTypeCategory category) => category switch
    {
        CommandEffectTypeCategory.ATTACK => Attack,
        CommandEffectTypeCategory.CURE => Cure,
        CommandEffectTypeCategory.BUFF_DEBUFF => BuffDebuff,
        CommandEffectTypeCategory.ETC => Etc,
        _ => null,
    };

    /// <summary>In which the targets themselves light up.</summary>
    public static Color ColorOf(CommandEffectTypeCategory category) => category switch
    {
        CommandEffectTypeCategory.ATTACK => new Color(1, 0, 0),
        CommandEffectTypeCategory.CURE => Color.FromBytes(255, 136, 212),
        CommandEffectTypeCategory.BUFF_DEBUFF => new Color(0, 0, 1),
        CommandEffectTypeCategory.ETC => new Color(0, 1, 0),
        _ => Color.White,
    };
}
