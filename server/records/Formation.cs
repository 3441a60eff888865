namespace Server.Records;

/// <summary>A formation that the player knows.</summary>
sealed class Formation : IRecord
{
    public int id;
    public int m_formation_id;
    public int lv = 1;

    public string GetKey() => id.ToString();
}
