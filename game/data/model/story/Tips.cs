namespace Game.Data.Model;

/// <summary>A piece of advice, shown while the player waits and in the help pages.</summary>
public sealed class Tips : IModel
{
    public long id;
    public string category = "";
    public string title = "";
    public string body = "";
    public int del_flg;

    public string GetKey() => id.ToString();
}
