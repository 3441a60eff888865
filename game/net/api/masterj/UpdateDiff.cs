namespace Game.Net.Api.Masterj;

/// <summary>Asks for the changed rows of a table.</summary>
public static class UpdateDiff
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string masterVer, int masterDataId) =>
            Post("masterj/update_diff", handling, new { id = masterDataId }, header: WebServer.CreateHeader(masterVer));
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public string master = "";      // a document of its own, like the table's file
    }
}
