namespace Game.UI.Screens.Equipment;

/// <summary>What the player has chosen to sell, in all categories.</summary>
public sealed class EquipSale
{
    readonly HashSet<EquipData> chosen = [];

    public IReadOnlyCollection<EquipData> Pieces => chosen;

    /// <summary>How far the list of each category was scrolled.</summary>
    public Dictionary<Equip.CATEGORY, float> Scrolled { get; } = [];

    /// <summary>What is locked or worn can't be sold.</summary>
    public bool IsOffered(EquipData piece) => piece is { LockStatus: Equip.Unlocked, IsEquipped: false };

    public bool Contains(EquipData piece) => chosen.Contains(piece);

    public int Count(Equip.CATEGORY category) => chosen.Count(piece => piece.Category == category);

    /// <summary>Takes a piece in, or out again.</summary>
    public void Turn(EquipData piece)
    {
        if (!chosen.Remove(piece))
            chosen.Add(piece);
    }

    public void Add(IEnumerable<EquipData> pieces) => chosen.UnionWith(pieces);

    public void Remove(EquipData piece) => chosen.Remove(piece);

    public void Clear() => chosen.Clear();
}
