using Game.Network.Http;

namespace Game.Network.Api.Memberj;

/// <summary>Asks for the player's own record.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberId) => Get("memberj/index", handling, memberId);
    }

    public sealed class Response : Api.Response
    {
        protected override void OnReceived(RecordWriter writer) => writer.AsMyAccount().Single<Data.Model.Member>("t_members");
    }
}
