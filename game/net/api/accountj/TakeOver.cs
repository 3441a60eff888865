namespace Game.Net.Api.Accountj;

/// <summary>Goes on here with a player from elsewhere, whom a take-over log-in has named.</summary>
public static class TakeOver
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="takeOver">0 to see who it is, 1 to do it.</param>
        public static void Fetch(ResponseHandling<Response> handling, string token, int takeOver) =>
            Post("accountj/takeover", handling, new { authToken = token, take_over = takeOver });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra : Memberj.TakeOver.Extra
    {
        public string t_member_id = "";
        public List<PreMember> t_pre_member = [];
    }
}
