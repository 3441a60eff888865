/*
 * Describes one kind of item as plain fields, keyed by its number as text; the constants are
 * category numbers, with a gap between 2 and 9.
 */
namespace Game.Data.Model;

/// <summary>A kind of item.</summary>
public sealed class Item : IModel
{
    public const int CATEGORY_ITEM = 1, CATEGORY_SUMMON = 2, CATEGORY_OTHER = 9;

    public int id;
    public int pic_id;
    public int sort;
    public string name = "";
    public string description = "";
    public int item_category;
    public int item_type;
    public int param1;
    public int value1;
    public int view_tab;
    public int use_flg;

    public string GetKey() => id.ToString();
}
