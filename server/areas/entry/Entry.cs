namespace Server.Areas;

/// <summary>The first things a game asks: who it plays, and whether it is current.</summary>
static class Entry
{
    /// <summary>Below 10500: the client then takes a character's three loose files.</summary>
    const string ResourceVersion = "01.00.00";

    /// <summary>Makes the player of a device that has just signed up. A device that already has one gets it again.</summary>
    public static void Enter(Call call)
    {
        var server = call.Server;
        var player = server.Accounts.MemberOf(call.LogIn!.Account) is { } member ? server.Players.Find(member) : null;
        if (player == null)
        {
            player = server.Players.Create(server.NewPlayers.Fill);
            server.Accounts.Assign(call.LogIn.Account, player.Id);
        }
        call.Enter(player);
        call.Answer.Send(player.PreMembers);
    }

    public static void TellResourceVersion(Call call) => call.Answer.Extra["version"] = ResourceVersion;

    /// <summary>This server is never closed for work: whoever asks may come in.</summary>
    public static void CheckMaintenance(Call call)
    {
        if (call.HasPlayer)
            call.Answer.Send(call.Player.Members);
    }
}
