namespace Game.Net.Api.Settingj;

/// <summary>Tells where messages to this device go.</summary>
public static class DeviceToken
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(string token) => PostSilently("settingj/device_token", new { token });
    }

    public sealed class Response() : ApiResponse();
}
