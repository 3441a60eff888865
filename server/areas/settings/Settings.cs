namespace Server.Areas;

/// <summary>How many things a game should fetch at once.</summary>
static class Settings
{
    public static void Downloads(Call call) => call.Answer.Extra["multi_dl_num"] = 5;

    public static void Requests(Call call) => call.Answer.Extra["multi_num"] = 5;

    /// <summary>Messages to a device that sleeps and advertising have no place in a game that runs at home: nothing is kept.</summary>
    public static void KeepNothing(Call call)
    {
    }
}
