namespace Game.Data.Model;

/// <summary>The likes that a player may give in a day, and what they bring.</summary>
public sealed class LikeData : IModel
{
    public int daily_now;
    public int daily_max = 100;
    public int get_point;

    public string GetKey() => "LikeData";
}
