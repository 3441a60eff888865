namespace Game;

/// <summary>Whom a unit would join, and who would join it.</summary>
public sealed class ChainStatus
{
}
