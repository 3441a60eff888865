namespace Game.Data.Model;

/// <summary>A dress that the home screen wears for an event.</summary>
public sealed class RemodelingData : IModel
{
    public int id;
    public string name = "";
    public int bgm_id;
    public string date_from = "";
    public string date_to = "";

    public string GetKey() => id.ToString();

    public bool CheckFromTo(DateTime now) => Period.Contains(date_from, date_to, now);
}
