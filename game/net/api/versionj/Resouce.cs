namespace Game.Net.Api.Versionj;

/// <summary>Asks for the version of the downloadable files, and keeps it.</summary>
public static class Resouce
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("versionj/resouce", handling);
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        protected override void OnReceived()
        {
            // It becomes part of addresses: an answer without one must not spoil the one that is known.
            if (error_cd != ErrorCode.ERROR_CD_OK || extra.version == "")
                return;
            MemberAccount.Instance.SetResourceVersion(extra.version);
            MemberAccount.Save();
        }
    }

    public sealed class Extra
    {
        public string version = "";
    }
}
