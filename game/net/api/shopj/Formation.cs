/*
 * Posts the formation's id under t_member_formation_id, without naming a level; formations and
 * items come back as changes.
 */
namespace Game.Net.Api.Shopj;

/// <summary>Raises a formation by a level.</summary>
public static class Formation
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int formationId) =>
            Post("shopj/formation", handling, new { t_member_formation_id = formationId });
    }

    public sealed class Response() : ApiResponse(Formations, Items);
}
