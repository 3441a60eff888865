namespace Game.Data.Model;

/// <summary>
/// A passive skill. The master data gives its up to five effects as groups of columns; <see cref="Expand"/> makes
/// of them the <see cref="effects"/> that battle and screens read.
/// </summary>
public sealed partial class PassiveSkill : IModel
{
    public int id;
    public int lv_max;
    public int m_command_range_ui_id;
    public int icon_pic_id;
    public string name = "";
    public string description = "";
    public string description_s = "";
    public string description_s_color = "";
    [Columns("ef1_")] public EffectColumns ef1 = new();
    [Columns("ef2_")] public EffectColumns ef2 = new();
    [Columns("ef3_")] public EffectColumns ef3 = new();
    [Columns("ef4_")] public EffectColumns ef4 = new();
    [Columns("ef5_")] public EffectColumns ef5 = new();
    public List<EffectText> effect_lv_str = [];

    [NotStored] public readonly List<Item> effects = [];

    /// <summary>Whether the skill may be prepared while the battle is in chain mode.</summary>
    public bool IsExecutableChainMode { get; set; }

    public string GetKey() => id.ToString();

    /// <summary>Makes the effects of their columns; unused groups are left out.</summary>
    public void Expand()
    {
        // The fifth effect has no say in this.
        EffectColumns[] deciding = [ef1, ef2, ef3, ef4];
        IsExecutableChainMode = !deciding.Any(columns =>
            (EEffectType)columns.effect_type is EEffectType.NO_RELEASE_SLEEP or EEffectType.NO_RELEASE_CONFUSION);

        effects.Clear();
        EffectColumns[] groups = [ef1, ef2, ef3, ef4, ef5];
        effects.AddRange(groups.Where(columns => columns.IsUsed).Select(columns => columns.ToItem()));
    }
}
