namespace Game.Data.Model;

/// <summary>A family of units: the variants of one character.</summary>
public sealed class Phylons : IModel
{
    public string id = "";
    public int sort;
    public string name = "";
    public string version_date = "";
    public int del_flg;

    public string GetKey() => id;
}
