namespace Game.Data.Model;

/// <summary>The periods of banners and notices.</summary>
static class Period
{
    /// <summary>Whether a moment lies in a period, its first and last instant included; never without both dates.</summary>
    public static bool Contains(string from, string to, DateTime moment) =>
        from != "" && to != "" && from.ToFormattedTime() <= moment && to.ToFormattedTime() >= moment;
}
