/*
 * Posts without parameters and, if a member comes back, turns the local account over to that new
 * player.
 */
namespace Game.Net.Api.Entryj;

/// <summary>Makes a new player at the game server.</summary>
public static class Entry
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("entryj/entry", handling);
    }

    public sealed class Response() : ApiResponse()
    {
        protected override void OnReceived()
        {
            // An error, or an answer without a member, leaves the present account and achievements
            // untouched.
            if (error_cd != ErrorCode.ERROR_CD_OK || First?.Member is not { } newMember)
                return;
            MemberAccount.Reset(newMember);
            MemberAchievement.Reset();
            // Applied here and not declared in the constructor, so that it runs only after both
            // resets.
            Apply(Mine(PreMembers), KeepTutorialStep);
        }
    }
}
