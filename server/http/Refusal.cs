namespace Server.Http;

/// <summary>The player asked for what they can't have. Nothing of the request is kept.</summary>
sealed class Refusal(int errorCode) : Exception($"refused with {errorCode}")
{
    public int ErrorCode => errorCode;

    public static void If(bool refused, int errorCode)
    {
        if (refused)
            throw new Refusal(errorCode);
    }
}
