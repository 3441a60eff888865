namespace Server.Master;

/// <summary>What it takes to bring equipment to a level, and how often that succeeds, in percent.</summary>
sealed class BuildUpRule : IRecord
{
    public int lv;
    public int mana;
    public int rate;
    public int premium_rate;

    public string GetKey() => lv.ToString();
}
