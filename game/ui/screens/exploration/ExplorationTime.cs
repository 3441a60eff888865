namespace Game.UI.Screens.Exploration;

/// <summary>When explorers go on, and how that is written. What they find takes a minute to arrive.</summary>
public static class ExplorationTime
{
    public const int HoursBetween = 3;

    public static readonly TimeSpan Delivery = TimeSpan.FromMinutes(1);

    /// <param name="short">For less than an hour.</param>
    public static string Write(TimeSpan left, TextId @long, TextId @short) => left.Hours == 0
        ? TextManager.GetFormat(@short, left.Minutes)
        : TextManager.GetFormat(@long, left.Hours, left.Hours == HoursBetween ? 0 : left.Minutes);
}
