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

    /// <summary>How hard it strikes, in percent of who strikes; 0 if it does something else.</summary>
    public int Power => effect.Where(part => part.type == Attack).Sum(part => part.value);

    public string GetKey() => id.ToString();

    internal sealed class Effect
    {
        public int type;
        public int value;
    }
}
