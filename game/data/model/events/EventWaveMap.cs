namespace Game.Data.Model;

/// <summary>One wave of an event stage: its map, its enemies and how it is won.</summary>
public sealed class EventWaveMap : IModel
{
    public long id;
    public string name = "";
    public int no;
    public int background_id;
    public int background_effect_id;
    public string background_color = "";
    public int bg_effect_off_ss_flg;
    public int effect;
    public int gimmick_type;
    public int gimmick_monster_id;
    public int turn;
    public int clear_type;
    public string meta_area = "";       // gimmicks: "x=…&y=…&id=…", joined by "#"
    public string meta_monster = "";    // groups of monsters: see MonsterGroups
    public int m_release_id;

    public string GetKey() => id.ToString();

    /// <summary>The enemies of this time: where there are several groups, chance decides.</summary>
    public List<long> GetMonsterIdList() => MonsterGroups.Pick(meta_monster);

    public List<CreateGimmickInfo> GetGimmckInfoList() => CreateGimmickInfo.ReadAll(meta_area);
}
