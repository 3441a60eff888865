namespace Game.Net.Api.Eqj;

/// <summary>Keeps a piece from being sold, or no longer. The screens have changed their own record by then.</summary>
public static class Lock
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="type">1 for equipment, 2 for soul equipment.</param>
        public static void Fetch(string memberId, int status, int type) =>
            Post("eqj/lock", ResponseHandling<Response>.CreateAsNoHandling(), new { t_member_eq_id = memberId, status, type }, Failures.AlwaysRetry);
    }

    public sealed class Response() : ApiResponse(Mine(Equips, SoulEquips));
}
