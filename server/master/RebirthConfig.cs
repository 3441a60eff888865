namespace Server.Master;

/// <summary>What a rebirth costs and what its points buy.</summary>
sealed class RebirthConfig : IRecord
{
    public int rebirth_point_max;
    public int item_rebirth_point_max;
    public List<Gain> rebirth_points = [];
    public Path rebirth_params = new();

    /// <summary>One entry an element, fire first.</summary>
    public List<Price> rebirth_items = [];

    public int rebirth_book_id;

    public string GetKey() => "0";

    /// <summary>Points for a unit that begins again from a level.</summary>
    public sealed class Gain
    {
        public int lv;
        public int point;
    }

    public sealed class Path
    {
        public List<string> keys = [];
        public List<Step> param_list = [];
    }

    /// <summary>One step of a status.</summary>
    public sealed class Step
    {
        public string key = "";
        public int enh_num;
        public int point;
        public int enh_value;
        public string enh_str = "";
    }

    public sealed class Price
    {
        public int stone_id;
        public int stone_num;
        public int crystal_id;
        public int crystal_num;
    }
}
