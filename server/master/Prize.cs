namespace Server.Master;

/// <summary>So many of something, to win or to be given.</summary>
sealed class Prize
{
    public int item_type;
    public int item_id;
    public int item_num;

    /// <summary>Counts beside the others of a lottery, and is the chance in percent of a drop.</summary>
    public int weight;

    public Prize()
    {
    }

    public Prize(int type, int id, int number) => (item_type, item_id, item_num) = (type, id, number);

    public JsonObject ToJson() => new() { ["item_type"] = item_type, ["item_id"] = item_id, ["item_num"] = item_num };
}
