namespace Game.Net.Api.Battlej;

/// <summary>Chooses which equipment is sold as soon as a battle brings it.</summary>
public static class SettingAutoSale
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, List<int> common, List<int> rare, List<int> legend) =>
            Post("battlej/setting_auto_sale", handling, new { common, rare, legend });
    }

    public sealed class Response() : ApiResponse(AutoSale);
}
