namespace Game.Net.Api.MyCardj;

/// <summary>Puts equipment on a unit.</summary>
public static class Eq
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string t_member_card_id = "0";
            public List<string> t_member_eq_id = [];    // one a place, "0" for an empty one
        }

        public static void Fetch(ResponseHandling<Response> handling, PostParameter param) => Post("mycardj/eq", handling, param);
    }

    public sealed class Response() : ApiResponse(Equips);
}
