using Server.Http;

namespace Server.Areas;

/// <summary>The first hour's steps. The server says where a new player stands, and the client follows.</summary>
static class Tutorial
{
    public const int RegisterNameStep = 1;
    const int FinishStep = 10;
    const int CompleteStep = 99;

    public static void RegisterName(Call call)
    {
        var name = call.Payload.Text("name");
        NameRule.Check(name);
        call.Player.Member.name = name;
        call.Answer.Send(call.Player.PreMembers);
    }

    public static void MoveTo(Call call)
    {
        var isStep = int.TryParse(call.Payload.Segment(0), out var step) && step is >= RegisterNameStep and <= FinishStep;
        Refusal.If(!isStep, ErrorCode.ParametersInvalid);
        var isReady = call.Server.Options.NewPlayer == NewPlayer.Ready;
        var preMember = call.Player.PreMember;
        if (preMember.state != CompleteStep)
            preMember.state = isReady ? CompleteStep : step;
        call.Answer.Send(call.Player.PreMembers);
    }
}
