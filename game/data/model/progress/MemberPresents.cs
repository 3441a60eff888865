/*
 * Carries one present as plain fields, keyed by its number as text; a new object has an empty
 * limit_date, while created and modified start at a full date.
 */
namespace Game.Data.Model;

/// <summary>A present in the player's box.</summary>
public sealed class MemberPresents : IModel
{
    public int id;
    public int type;
    public int state;
    public string limit_date = "";
    public int item_type, item_id, item_num;
    public int text_id;
    public string message = "";
    public int param1;
    public string created = "1970-01-01 00:00:00";
    public string modified = "1970-01-01 00:00:00";

    public string GetKey() => id.ToString();
}
