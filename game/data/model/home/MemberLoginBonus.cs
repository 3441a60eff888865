namespace Game.Data.Model;

/// <summary>How far the player is in a series of log-in presents.</summary>
public sealed class MemberLoginBonus : IModel
{
    public int no;
    public int total_count;
    public int get_type;
    public int is_new;
    public SeatInfo current_data = new();
    public SeatInfo next_data = new();

    public string GetKey() => no.ToString();

    /// <summary>One sheet: a present a day, and a last one.</summary>
    public sealed class SeatInfo
    {
        public int current_day;
        public int title_pic_id, band_pic_id;
        public List<ItemData> current_seat = [];
        public ItemData last_item = new();
        public string message = "";

        public sealed class ItemData
        {
            public int id;
            public int m_login_bonus_id;
            public int day;
            public int item_type, item_id, item_num;
        }
    }
}
