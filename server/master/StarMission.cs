namespace Server.Master;

/// <summary>A reward for so many stars.</summary>
sealed class StarMission : IRecord
{
    public string id = "";
    public int star_num;
    public int item_type;
    public int item_id;
    public int item_num;

    public string GetKey() => id;
}
