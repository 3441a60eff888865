namespace Game.Data.Model;

/// <summary>A unit that was drawn, or what came in its place.</summary>
public sealed class GachaResults
{
    public int m_card_id;
    public int is_new;
    public int limit_break_num;
    public Replace replace = new();

    public sealed class Replace
    {
        public int item_id, item_type, item_num;

        /// <summary>Of a piece of equipment; 0 leaves it to the master data.</summary>
        public int rare;
    }
}
