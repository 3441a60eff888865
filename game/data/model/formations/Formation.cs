namespace Game.Data.Model;

/// <summary>A battle formation: where the units of a deck stand.</summary>
public sealed class Formation : IModel
{
    public int id;
    public string name = "";
    public string message = "";
    public int sort;
    public string position = "";    // a square a slot, joined by "#": two digits of column, then the row, from 1

    public string GetKey() => id.ToString();
}
