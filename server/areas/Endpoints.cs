using Server.Http;

namespace Server.Areas;

/// <summary>Every request that the game API answers.</summary>
static class Endpoints
{
    /// <summary>What a game asks before it knows whether it may come in.</summary>
    public static readonly HashSet<string> WithoutLogIn = ["maintenancej/check"];

    public static readonly Dictionary<string, Handler> Handlers = new()
    {
        ["entryj/entry"] = Entry.Enter,
        ["maintenancej/check"] = Entry.CheckMaintenance,
        ["versionj/resouce"] = Entry.TellResourceVersion,
        ["masterj/update_list"] = MasterUpdates.List,
        ["masterj/update_diff"] = MasterUpdates.SendRows,

        ["memberj/index"] = call => call.Answer.Send(call.Player.Members),
        ["prememberj/index"] = call => call.Answer.Send(call.Player.PreMembers),
        ["accountj/check_linked"] = call => call.Answer.Send(call.Player.Accounts),

        ["tutoj/inputName"] = Tutorial.RegisterName,
        ["tutoj/update"] = Tutorial.MoveTo,
    };
}
