namespace Game.Net.Api.Masterj;

/// <summary>Asks which tables of the master data have changed.</summary>
public static class UpdateList
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="masterVer">Of the master data that this device holds.</param>
        public static void Fetch(ResponseHandling<Response> handling, string masterVer) =>
            Post("masterj/update_list", handling, header: WebServer.CreateHeader(masterVer));
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        // How to get the changes
        public const int NoUpdate = 0;
        public const int FileUpdate = 1;
        public const int DiffUpdate = 2;
    }

    public sealed class Extra
    {
        public int update_type;
        public string base_url = "";
        public List<FileNames> file_names = [];     // whole tables
        public List<int> diff_master = [];          // tables with changed rows
        public string version = "";                 // that the update leads to
    }

    public sealed class FileNames
    {
        public int id;
        public string name = "";
    }
}
