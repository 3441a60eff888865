/*
 * Fetches one number and declares no record changes; GetProcessLimit turns it into the limit.
 */
namespace Game.Net.Api.Settingj;

/// <summary>Asks how many files may be downloaded at once.</summary>
public static class AssetDLSetting
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("settingj/asset_dl_setting", handling);
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        /// <summary>
        /// Stays within 1 to 10: 0 gives 1, 4 stays 4, 25 gives 10.
        /// </summary>
        public int GetProcessLimit() => Math.Clamp(extra.multi_dl_num, 1, 10);
    }

    public sealed class Extra
    {
        public int multi_dl_num = 1;
    }
}
