namespace Game.Data.Model;

/// <summary>What rebirth costs and gives.</summary>
public sealed class RebirthConfig : IModel, IRecordHooks
{
    public const string TypeHP = "enh_hp";
    public const string TypeATK = "enh_atk";
    public const string TypeDEF = "enh_def";
    public const string TypeSPD = "enh_spd";
    public const string TypeCRI_PER = "enh_cri_per";
    public const string TypeCRI_DMG = "enh_cri_damage";
    public const string TypeMOVE = "enh_move";
    public const string TypeCT = "enh_ct";

    public const int RebirthItemSmallId = 4101;
    public const int RebirthItemBigId = 4102;

    /// <summary>The level that a unit needs for it.</summary>
    public const int REBIRTH_CONDITION_LV = 120;

    public static readonly string[] Types =
        [TypeHP, TypeATK, TypeDEF, TypeSPD, TypeCRI_PER, TypeCRI_DMG, TypeMOVE, TypeCT];

    public int rebirth_point_max;
    public int item_rebirth_point_max;
    public List<RebirthPoints> rebirth_points = [];
    public RebirthParams rebirth_params = new();
    public List<RebirthItemData> rebirth_items = [];    // one an element, fire first
    public int rebirth_book_id;

    /// <summary>The steps in which points are given to each status, the first step first.</summary>
    public readonly Dictionary<string, List<Enh>> RebirthParamList = [];

    public string GetKey() => "0";

    void IRecordHooks.OnAfterReading()
    {
        RebirthParamList.Clear();
        foreach (var key in rebirth_params.keys)
            RebirthParamList[key] = rebirth_params.param_list
                .Where(step => step.key == key)
                .OrderBy(step => step.enh_num)
                .ToList();
        rebirth_params = new RebirthParams();
        rebirth_points = rebirth_points.OrderBy(point => point.lv).ToList();
    }

    void IRecordHooks.OnBeforeWriting() => rebirth_params = new RebirthParams
    {
        keys = [.. RebirthParamList.Keys],
        param_list = RebirthParamList.Values.SelectMany(steps => steps).ToList(),
    };

    /// <summary>Points that a rebirth gives from a level on.</summary>
    public sealed class RebirthPoints
    {
        public int lv;
        public int point;
    }

    /// <summary>The steps as they stand in an answer.</summary>
    public sealed class RebirthParams
    {
        public List<string> keys = [];
        public List<Enh> param_list = [];
    }

    /// <summary>One step: what it costs and what it gives.</summary>
    public sealed class Enh
    {
        public string key = "";
        public int enh_num;
        public int point;
        public int enh_value;
        public string enh_str = "";
    }

    public sealed class RebirthItemData
    {
        public int stone_id, stone_num;
        public int crystal_id, crystal_num;
    }
}
