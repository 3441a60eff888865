namespace Game.Net.Api.Friendj;

/// <summary>Asks for those who follow the player, a page at a time.</summary>
public static class Followeds
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="memberId">The last one of the page before, "0" for the first page.</param>
        /// <param name="nextNum">As the page before has said.</param>
        public static void Fetch(ResponseHandling<Response> handling, string memberId, int nextNum) =>
            Post("friendj/followeds", handling, new { t_member_id = memberId, next_num = nextNum });
    }

    public sealed class Response() : LikeResponse<Extra>(Mine(Members, ByOwner(Friends, Cards)));

    public sealed class Extra : LikeExtra
    {
        public int total_num;
        public int next_num;
    }
}
