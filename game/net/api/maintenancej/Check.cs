namespace Game.Net.Api.Maintenancej;

/// <summary>Asks whether the server is being looked after. If so, the answer is an error that carries a notice.</summary>
public static class Check
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("maintenancej/check", handling);
    }

    public sealed class Response() : ApiResponse(Members)
    {
        /// <summary>What the maintenance page shows; null when there is no maintenance.</summary>
        public Info? GetInfoData() => error_cd != ErrorCode.ERROR_CD_OK ? ReadData<Info>("error") : null;
    }

    public sealed class Info
    {
        public string system = "";
        public string message = "";
        public string date_from = "";
        public string date_to = "";
    }
}
