namespace Server.Master;

/// <summary>An active command.</summary>
sealed class Command : IRecord
{
    const int Attack = 0;

    public int id;
    public string name = "";
    public int lv_max;

    /// <summary>Which production shows it.</summary>
    public int index_no;

    public List<Effect> effect = [];

    /// <summary>What levels add.</summary>
    public List<Effect> effect_lv = [];

    /// <summary>How hard it strikes, in percent of who strikes; 0 if it does something else.</summary>
    public int Power => effect.Where(part => part.type == Attack).Sum(part => part.value);

    public int PowerAt(int level) => Power + effect_lv.Where(gain => gain.type == Attack && gain.lv <= level).Sum(gain => gain.value);

    public string GetKey() => id.ToString();

    internal sealed class Effect
    {
        public int lv;
        public int type;
        public int value;
    }
}
