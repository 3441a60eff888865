using Server.Accounts;

namespace Server.Areas;

/// <summary>Moves a player from one device to another.</summary>
static class Devices
{
    /// <summary>On the old device: sets the password. Another one is replaced only when the player says so.</summary>
    public static void SetPassword(Call call)
    {
        var player = call.Player;
        var pass = FindPass(call);
        Refusal.If(pass.Password == null || pass.Member != player.Id, ErrorCode.ParametersInvalid);
        var account = player.Accounts.Only!;
        if (account.linked == 1 && call.Payload.Int("over_write") == 0)
        {
            Describe(call, player);
            throw new Refusal(ErrorCode.AlreadyLinked);
        }
        call.Server.TakeOvers.SetPassword(player.Id, pass.Password!);
        account.linked = 1;
        call.Answer.Extra["success"] = 1;
        call.Answer.Send(player.Accounts);
    }

    /// <summary>On the new device: first shows who would be played here, then plays them.</summary>
    public static void TakeOver(Call call)
    {
        var pass = FindPass(call);
        Refusal.If(pass.Password != null, ErrorCode.ParametersInvalid);
        var player = call.Server.Players.Find(pass.Member) ?? throw new Refusal(ErrorCode.NotLinked);
        var isAgreed = call.Payload.Int("take_over") == 1;
        // Whoever has agreed may ask again because the answer was lost.
        Refusal.If(!isAgreed && call.HasPlayer && call.Player == player, ErrorCode.SamePlayer);
        Describe(call, player);
        if (isAgreed)
            call.Server.Accounts.Assign(call.LogIn!.Account, player.Id);
        call.Answer.Extra["success"] = 1;
        call.Answer.Extra["t_member_id"] = player.Id.ToString();
        call.Answer.Extra["t_pre_member"] = Json.Write(player.PreMembers.All);
    }

    static TakeOvers.Pass FindPass(Call call) => call.Server.TakeOvers.Find(call.Payload.Text("authToken")) ?? throw new Refusal(ErrorCode.ParametersInvalid);

    static void Describe(Call call, Player player)
    {
        call.Answer.Extra["member_lv"] = player.Member.lv;
        call.Answer.Extra["member_name"] = player.Member.name;
    }
}
