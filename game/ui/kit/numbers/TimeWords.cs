namespace Game.UI.Kit;

/// <summary>How a place on the screen writes the time that is left: in its largest unit, each with a text of its own.</summary>
/// <param name="Minutes">Also gets the seconds beside the minutes.</param>
/// <param name="Over">Once it has passed; nothing for "-".</param>
public sealed record TimeWords(TextId Days, TextId Hours, TextId Minutes, TextId Seconds, TextId? Over = null)
{
    public static readonly TimeWords Event = new(
        TextId.QUEST_EVENT_REMINDER_OVER_DAY, TextId.QUEST_EVENT_REMINDER_IN_DAY, TextId.QUEST_EVENT_REMINDER_IN_HOUR,
        TextId.QUEST_EVENT_REMINDER_IN_MINUTES, TextId.QUEST_EVENT_REMINDER_FINISH);

    public static readonly TimeWords WorldBoss = new(
        TextId.WORLDBOSS_TOP_LEFT_TIME_TEXT_FORMAT_DAY, TextId.WORLDBOSS_TOP_LEFT_TIME_TEXT_FORMAT_HOUR,
        TextId.WORLDBOSS_TOP_LEFT_TIME_TEXT_FORMAT_MINUTE, TextId.WORLDBOSS_TOP_LEFT_TIME_TEXT_FORMAT_SECOND);

    /// <summary>Until the next one comes.</summary>
    public static readonly TimeWords NextWorldBoss = WorldBoss with
    {
        Minutes = TextId.WORLDBOSS_INTERVAL_TIME_TEXT_FORMAT_MINUTE,
        Seconds = TextId.WORLDBOSS_INTERVAL_TIME_TEXT_FORMAT_SECOND,
    };

    public string Write(TimeSpan left) => left switch
    {
        { TotalDays: >= 1 } => TextManager.GetFormat(Days, left.Days),
        { TotalHours: >= 1 } => TextManager.GetFormat(Hours, left.Hours),
        { TotalMinutes: >= 1 } => TextManager.GetFormat(Minutes, left.Minutes, left.Seconds),
        { TotalSeconds: > 0 } => TextManager.GetFormat(Seconds, Math.Max(1, left.Seconds)),
        _ => Over is { } over ? TextManager.Get(over) : "-",
    };
}
