namespace Game.Net.Api.Settingj;

/// <summary>Tells whether the player wants no messages.</summary>
public static class PushApply
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(bool suspend) => PostSilently("settingj/push_apply", new { suspend = suspend ? "1" : "0" });
    }

    public sealed class Response() : ApiResponse();
}
