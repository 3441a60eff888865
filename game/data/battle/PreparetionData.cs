namespace Game.Data;

/// <summary>The chosen command and where it is aimed. The battle save keeps it.</summary>
public sealed class PreparetionData
{
    public int currentCommandIndex;
    public int commandBasePoint = -1;
    public List<int> commandEffectRangeTarget = [];

    public PreparetionData Clone() => new()
    {
        currentCommandIndex = currentCommandIndex,
        commandBasePoint = commandBasePoint,
        commandEffectRangeTarget = [.. commandEffectRangeTarget],
    };
}
