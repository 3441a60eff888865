namespace Server.Areas;

/// <summary>Brings a game's master data up to date: by rows where that is enough, else by whole files.</summary>
static class MasterUpdates
{
    const int NoUpdate = 0;
    const int FileUpdate = 1;
    const int DiffUpdate = 2;

    public static void List(Call call)
    {
        var versions = call.Server.MasterVersions;
        var changed = versions.ChangedSince(call.MasterVersion);
        var whole = versions.WholeSince(call.MasterVersion);
        var extra = call.Answer.Extra;
        extra["version"] = versions.Current;
        extra["update_type"] = whole.Count > 0 ? FileUpdate : changed.Count > 0 ? DiffUpdate : NoUpdate;
        if (whole.Count > 0)
        {
            // The client takes the port from its own settings, and the path from the file's name.
            extra["base_url"] = "http://127.0.0.1";
            extra["file_names"] = new JsonArray([.. whole.Union(changed).Order().Select(FileOf)]);
        }
        else
        {
            extra["diff_master"] = new JsonArray([.. changed.Select(table => JsonValue.Create(table))]);
        }
    }

    public static void SendRows(Call call)
    {
        var table = call.Payload.Int("id");
        Refusal.If(!MasterVersions.Tables.Contains(table), ErrorCode.ParametersInvalid);
        call.Answer.Extra["master"] = call.Server.MasterVersions.RowsSince(table, call.MasterVersion);
    }

    static JsonObject FileOf(int table) => new() { ["id"] = table, ["name"] = $"master/{MasterVersions.FileName(table)}" };
}
