namespace Game.Net.Api.Eqj;

/// <summary>Tries to build up a piece of equipment by a level.</summary>
public static class Enh
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberEqId) =>
            Post("eqj/enh", handling, new { t_member_eq_id = memberEqId });
    }

    public sealed class Response() : ApiResponse<Extra>(Mine(Equips, Items));

    public sealed class Extra
    {
        public bool result;
        public float interval_sec = 0.5f;       // between two tries
    }
}
