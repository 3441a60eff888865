/*
 * Posts the id with no callbacks and silent failures, so the caller learns nothing of the outcome.
 */
namespace Game.Net.Api.Adj;

/// <summary>Tells the device's advertising id.</summary>
public static class SettingId
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(string id) => PostSilently("adj/setting_id", new { id });
    }

    public sealed class Response() : ApiResponse();
}
