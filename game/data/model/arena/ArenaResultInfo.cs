namespace Game.Data.Model;

/// <summary>A line of the final results.</summary>
public sealed class ArenaResultInfo : IModel
{
    public string name = "";
    public int rank;
    public int point;
    public int effect;
    public string reward = "";

    public string GetKey() => name;
}
