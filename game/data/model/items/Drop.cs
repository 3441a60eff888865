namespace Game.Data.Model;

/// <summary>What an enemy may leave behind.</summary>
public sealed class Drop : IModel
{
    public int id;

    public string GetKey() => id.ToString();
}
