/*
 * Ties an extra to a gacha and decides whether it is to be shown, from the caller's draw count and
 * the period between its two dates.
 */
namespace Game.Data.Model;

/// <summary>Something extra for those who draw often enough.</summary>
public sealed class GachasBonus : IModel
{
    public int id;
    public int m_gacha_id;
    public int gacha_num;
    public string date_from = "";
    public string date_to = "";

    public string GetKey() => id.ToString();

    public DateTime GetStaetTime() => Gachas.ToTime(date_from);

    public DateTime GetEndTime() => Gachas.ToTime(date_to);

    /// <summary>
    /// The threshold itself counts: with gacha_num 10, a count of 9 fails and 10 passes, if the
    /// period fits too.
    /// </summary>
    public bool CheckDispExtra(int gachaCount) =>
        gachaCount >= gacha_num && TimeComputer.IsBetweenTargetNow(GetStaetTime(), GetEndTime());
}
