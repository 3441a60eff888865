/*
 * Holds a notice with its period under one fixed key, and leaves it to the caller to supply the
 * time to check.
 */
namespace Game.Data.Model;

/// <summary>The notice on the home screen.</summary>
public sealed class HomeInfo : IModel
{
    public const string Key = "HomeInfo";

    public string title = "";
    public string message = "";
    public string date_from = "";
    public string date_to = "";

    public string GetKey() => Key;

    public bool CheckFromTo(DateTime now) => Period.Contains(date_from, date_to, now);
}
