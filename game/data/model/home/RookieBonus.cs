namespace Game.Data.Model;

/// <summary>The log-in presents for beginners, and what their button says.</summary>
public sealed class RookieBonus : IModel
{
    public const string KEY = "RookieBonus";

    public string btn_message = "";
    public MemberLoginBonus login_bonus = new();

    public string GetKey() => KEY;
}
