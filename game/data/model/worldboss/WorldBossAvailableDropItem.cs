namespace Game.Data.Model;

/// <summary>An item that a world boss may leave behind.</summary>
public sealed class WorldBossAvailableDropItem : IModel
{
    public int item_id, item_type;

    public string GetKey() => $"{item_id}_{item_type}";
}
