namespace Game.Data.Model;

/// <summary>A piece of music and the samples between which it repeats.</summary>
public sealed class Bgm : IModel
{
    public int id;
    public string name = "";
    public int loop_start_pos;
    public int loop_end_pos;

    public string GetKey() => id.ToString();
}
