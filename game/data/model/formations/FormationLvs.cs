namespace Game.Data.Model;

/// <summary>What one level of a formation gives to each of its five slots.</summary>
public sealed class FormationLvs : IModel
{
    public int id;
    public int m_formation_id;
    public int lv;
    public int exp;
    public string status1 = "", status2 = "", status3 = "", status4 = "", status5 = "";
    public int value1, value2, value3, value4, value5;
    public int m_release_id;
    public int del_flg;

    public string[] status => [status1, status2, status3, status4, status5];

    public int[] value => [value1, value2, value3, value4, value5];

    public string GetKey() => id.ToString();
}
