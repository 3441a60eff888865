namespace Server.Master;

/// <summary>One of the fights of a stage: its place, and which groups of enemies may stand there.</summary>
sealed class Wave : IRecord
{
    public long id;
    public int gimmick_type;
    public int gimmick_monster_id;
    public int turn;
    public int clear_type;
    public int background_id;
    public int background_effect_id;
    public string background_color = "";
    public int bg_effect_off_ss_flg;

    /// <summary>"30#1001+1002&amp;100#1003": the first group comes in 30 of 100 fights, else the second.</summary>
    public string meta_monster = "";

    /// <summary>What else stands on the field: "x=…&amp;y=…&amp;id=…", joined by "#".</summary>
    public string meta_area = "";

    public string GetKey() => id.ToString();
}
