namespace Server.Master;

/// <summary>Something to win: its weight counts beside the others of a lottery, and is its chance in percent in a drop.</summary>
public sealed class Prize
{
    public int item_type;
    public int item_id;
    public int item_num;
    public int weight;
}
