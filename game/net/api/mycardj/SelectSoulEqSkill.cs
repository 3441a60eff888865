namespace Game.Net.Api.MyCardj;

/// <summary>Chooses the skill that a unit takes over from its soul equipment.</summary>
public static class SelectSoulEqSkill
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberCardId, int no) =>
            Post("mycardj/select_soul_eq_skill", handling, new { t_member_card_id = memberCardId, no });
    }

    public sealed class Response() : ApiResponse(SoulEquips);
}
