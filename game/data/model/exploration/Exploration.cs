/*
 * Holds the state of one exploration as plain fields, keyed by base_date_time, which therefore has
 * to be filled before storing.
 */
namespace Game.Data.Model;

/// <summary>The exploration under way.</summary>
public sealed class Exploration : IModel
{
    public string base_date_time = "";
    public int floor_no;
    public int deck_no;
    public int floor_record;
    public int starting;
    public string hint = "";

    public string GetKey() => base_date_time;
}
