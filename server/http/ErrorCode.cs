namespace Server.Http;

/// <summary>Why a request was refused, in the numbers that the client knows.</summary>
public static class ErrorCode
{
    public const int ParametersInvalid = 800000;
    public const int NameLength = 700011;
    public const int NameWords = 700012;
    public const int PlayerNotFound = 700018;
}
