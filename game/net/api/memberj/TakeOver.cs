namespace Game.Net.Api.Memberj;

/// <summary>Links the player with the account that a take-over log-in has named.</summary>
public static class TakeOver
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="overWriteFlg">1 once the player has agreed to replace another link.</param>
        public static void Fetch(ResponseHandling<Response> handling, string token, int overWriteFlg) =>
            Post("memberj/takeover", handling, new { authToken = token, over_write = overWriteFlg });
    }

    public sealed class Response() : ApiResponse<Extra>(Mine(Accounts));

    /// <summary>The player whom the account is linked with already.</summary>
    public class Extra
    {
        public int success;
        public int member_lv;
        public string member_name = "";
    }
}
