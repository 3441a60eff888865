namespace Game.Data.Model;

/// <summary>An active command: a unit's attack or skill.</summary>
public sealed partial class CharaCommand : IModel
{
    /// <summary>Active commands of a unit.</summary>
    public const int COMMAND_NUM_MAX = 5;

    /// <summary>Passive skills of a unit.</summary>
    public const int PASSIVE_NUM_MAX = 3;

    /// <summary>The main range of a command that reaches everybody.</summary>
    public const int ALL_RANGE_ID = 9999;

    public int id;
    public string m_command_range_id = "";  // range ids joined by "#", the main one first
    public int m_command_range_ui_id;
    public int rotetion_flg;                // the presentation turns towards the chosen direction
    public int icon_pic_id;
    public int index_no;
    public int phylon;
    public int distance;
    public int cool_time;
    public string name = "";
    public string description = "";
    public int lv_max;
    public int hit_num;
    public int notice;
    public int need_turn;                   // turns of preparation, 0 for a command that acts at once
    public List<Effect> effect = [];
    public List<EffectLv> effect_lv = [];
    public List<EffectText> effect_lv_str = [];

    public string GetKey() => id.ToString();

    /// <summary>What the command does at a level, with all that it has gained on the way, and how many turns it rests then.</summary>
    public (List<Effect> Effects, int CoolTime) AtLevel(int level)
    {
        var (effects, rest) = (effect.ConvertAll(Effect.Copy), cool_time);
        foreach (var gain in effect_lv.Where(gain => gain.lv <= level).OrderBy(gain => gain.lv))
        {
            rest = Math.Max(0, rest + gain.cool_time);
            if (effects.Find(own => own.Type == gain.Type) is { } known)
                known.Enhance(gain);
            else
                effects.Add(Effect.Create(gain));
        }
        return (effects, rest);
    }

    /// <summary>A command whose turns are its own. It shares its effects.</summary>
    public CharaCommand Clone() => (CharaCommand)MemberwiseClone();
}
