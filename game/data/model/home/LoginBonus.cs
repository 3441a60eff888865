/*
 * Describes one log-in series as plain fields, keyed by its number; its dates stay text and are
 * not evaluated here.
 */
namespace Game.Data.Model;

/// <summary>A series of presents for logging in.</summary>
public sealed class LoginBonus : IModel
{
    public int id;
    public int login_bonus_category;
    public string name = "";
    public int next_login_bonus_id;
    public string date_from = "";
    public string date_to = "";
    public int del_flg;

    public string GetKey() => id.ToString();
}
