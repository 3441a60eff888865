namespace Server.Master;

/// <summary>What it takes to raise a formation from a level to the next.</summary>
sealed class FormationLevel : IRecord
{
    public int id;
    public int m_formation_id;
    public int lv;
    public int exp;

    public string GetKey() => id.ToString();
}
