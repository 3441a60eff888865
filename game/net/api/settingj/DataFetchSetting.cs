/*
 * Fetches one number without touching stored records; GetProcessLimit makes the limit from it.
 */
namespace Game.Net.Api.Settingj;

/// <summary>Asks how many requests the start may send at once.</summary>
public static class DataFetchSetting
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("settingj/data_fetch_setting", handling);
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        /// <summary>
        /// A limit of 0 would let nothing start, so 0 becomes 1; 12 becomes 10.
        /// </summary>
        public int GetProcessLimit() => Math.Clamp(extra.multi_num, 1, 10);
    }

    public sealed class Extra
    {
        public int multi_num = 1;
    }
}
