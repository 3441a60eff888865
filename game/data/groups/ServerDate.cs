namespace Game.Data;

/// <summary>Reads dates that a record may lack.</summary>
static class ServerDate
{
    const string Zeros = "0000-00-00 00:00:00";
    const string Unknown = "1970-01-01 00:00:00";

    /// <summary>Old records hold zeros, which are no date: they are replaced in the record itself.</summary>
    public static DateTime Read(ref string text)
    {
        if (text == Zeros)
            text = Unknown;
        return text == "" ? default : text.ToFormattedTime();
    }
}
