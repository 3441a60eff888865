namespace Game.Net.Api.Deckj;

/// <summary>Saves a deck's formation. The screens have changed their own record by then and wait for nothing.</summary>
public static class Formationset
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(int deckNo, int formationId) =>
            Post("deckj/formationset", ResponseHandling<Response>.CreateAsNoHandling(),
                new { deck_no = deckNo, t_member_formation_id = formationId });
    }

    public sealed class Response() : ApiResponse();
}
