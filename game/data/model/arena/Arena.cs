/*
 * Carries one arena with its dates as text, which are converted anew at each call.
 */
namespace Game.Data.Model;

/// <summary>The arena that is open now.</summary>
public sealed class Arena : IModel
{
    public string id = "";
    public string name = "";
    public string start_date = "";
    public string end_date = "";
    public int ace_flg;

    public string GetKey() => id;

    public DateTime GetStartDate() => start_date.ToFormattedTime();

    public DateTime GetEndDate() => end_date.ToFormattedTime();

    public bool IsValid()
    {
        // Blank text counts as missing; whether the dates can be converted is not checked, nor is
        // ace_flg.
        string[] needed = [id, name, start_date, end_date];
        return !needed.Any(string.IsNullOrWhiteSpace);
    }
}
