using Game.Data.Model;
using Game.Member;
using Game.Network.Http;
using Game.UI;

namespace Game.Network.Api.Entryj;

/// <summary>Makes a new player at the game server.</summary>
public static class Entry
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("entryj/entry", null, handling);
    }

    public sealed class Response : Api.Response
    {
        protected override void OnReceived(RecordWriter writer)
        {
            if (error_cd != ErrorCode.ERROR_CD_OK || writer.FirstMember == "")
                return;
            Member.MemberAccount.Reset(writer.FirstMember);
            MemberAchievement.Reset();
            if (writer.First<List<PreMember>>("t_pre_member") is [var newcomer, ..])
                MainTutorial.SetLatestStep(newcomer.state);
            writer.As(writer.FirstMember).List<PreMember>("t_pre_member");
        }
    }
}
