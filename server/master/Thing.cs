namespace Server.Master;

/// <summary>Something on the field that is no enemy.</summary>
sealed class Thing : IRecord
{
    const int ChestType = 15;

    public long id;
    public int gimmick_type;

    public bool IsChest => gimmick_type == ChestType;

    public string GetKey() => id.ToString();
}
