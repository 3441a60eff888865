using System.Text;
using Game.Http;
using Game.Net.Api.Masterj;
using Game.Net.Api.Versionj;

namespace Game.UI.Screens.Title;

/// <summary>
/// Brings the master data up to date and into the local database. Only what has changed is downloaded; what can't be had
/// ends at the title.
/// </summary>
public sealed class DatabaseSetup
{
    const int MostRounds = 5;
    const int DownloadTries = 3;
    const int LastSteps = 3;

    readonly Dictionary<int, string> wholeTables = [];
    List<int> changedTables = [];
    string baseUrl = "";
    string version = "";
    string newestVersion = "";

    static FullScreenProgressDisplay Display => FullScreenProgressDisplay.GetRunningDisplay()!;

    public IEnumerator StartMasterLoad()
    {
        var files = MasterTables.All.ToDictionary(table => table, table => table.ReadFile());
        Display.StartUp(2, "Check master data");
        yield return CheckResourcesVer();
        Display.SetCurrent(1);
        foreach (var file in files.Values)
            yield return file;
        // Without one of its tables the rest is worth nothing: then all of them come anew.
        var isWhole = files.Values.All(file => file.Result != null);
        version = isWhole ? MemberAccount.Instance.GetMasterDataVersion() : MemberAccount.InitialMasterDataVersion;
        yield return CheckMasterDataVer();

        var patched = MasterTables.All.Where(table => changedTables.Contains(table.Id)).ToList();
        var renewed = MasterTables.All.Where(table => wholeTables.ContainsKey(table.Id)).Union(patched).ToList();
        Display.StartUp(files.Count + patched.Count + renewed.Count + LastSteps, "Master data loading");
        DatabaseManager.Instance!.Clear();
        ShareObjectManager.Instance!.Clear();
        foreach (var (table, file) in files)
        {
            if (wholeTables.TryGetValue(table.Id, out var name))
                yield return Download(table, name);
            else if (file.Result is { } register)
                register();
            else
                yield return GiveUp();
            CountStep();
        }
        foreach (var table in patched)
        {
            yield return Patch(table);
            CountStep();
        }
        var isKept = true;
        foreach (var writing in renewed.ConvertAll(table => table.WriteFile()))
        {
            yield return writing;
            isKept &= writing.Result;
            CountStep();
        }
        // An old file must not pass for the new version: the next start asks for what has changed once more.
        if (isKept)
            KeepVersion();
        CountStep();
        UnitEquipCrossLinkData.CreateAndStore();
        CountStep();
        EquipNewIdData.LoadData();
        Display.UpdateTipsList();
    }

    /// <summary>The server names the version of the bundles; without one, nothing can be downloaded.</summary>
    static IEnumerator CheckResourcesVer()
    {
        var asked = ResponseHandling<Resouce.Response>.CreateAsNoHandling();
        Resouce.Request.Fetch(asked);
        yield return asked;
        if (!asked.HasSucceeded)
            yield return GiveUp();
        if (!MemberAccount.Instance.KnowsResources)
            yield return GiveUp($"\n[{MemberAccount.Instance.GetResourceVersion()}]");
    }

    /// <summary>Asks what to fetch. Whole tables are of a version of their own, from which rows may have changed since.</summary>
    IEnumerator CheckMasterDataVer()
    {
        for (var round = 0; round < MostRounds; round++)
        {
            var asked = ResponseHandling<UpdateList.Response>.CreateAsNoHandling();
            UpdateList.Request.Fetch(asked, version);
            yield return asked;
            if (!asked.HasSucceeded)
                break;
            var update = asked.Response!.extra;
            if (update.update_type == UpdateList.Response.FileUpdate)
            {
                (baseUrl, version) = (update.base_url, update.version);
                foreach (var file in update.file_names)
                    wholeTables[file.id] = file.name;
                continue;
            }
            if (update.update_type == UpdateList.Response.DiffUpdate)
                (changedTables, newestVersion) = (update.diff_master, update.version);
            yield break;
        }
        yield return GiveUp();
    }

    IEnumerator Download(MasterTable table, string file)
    {
        for (var tries = 0; tries < DownloadTries; tries++)
        {
            HttpAnswer? answer = null;
            FileRequest.Fetch(file, ended => answer = ended, baseUrl);
            yield return Delay.Until(() => answer != null);
            if (answer!.Status == 200)
            {
                var rows = table.Read(answer.Body);
                yield return rows;
                if (rows.Result is { } register)
                {
                    register();
                    yield break;
                }
            }
            Log.Warn($"Master table {file}: status {answer.Status} {answer.Error}");
        }
        yield return GiveUp();
    }

    /// <summary>Takes over the rows that are new or different since the version on hand.</summary>
    IEnumerator Patch(MasterTable table)
    {
        var asked = ResponseHandling<UpdateDiff.Response>.CreateAsNoHandling();
        UpdateDiff.Request.Fetch(asked, version, table.Id);
        yield return asked;
        if (!asked.HasSucceeded)
            yield return GiveUp();
        var rows = table.Read(Encoding.UTF8.GetBytes(asked.Response!.extra.master));
        yield return rows;
        if (rows.Error != null)
            yield return GiveUp();
        rows.Result?.Invoke();
    }

    void KeepVersion()
    {
        var account = MemberAccount.Instance;
        var reached = newestVersion == "" ? version : newestVersion;
        if (account.GetMasterDataVersion() == reached)
            return;
        account.SetMasterDataVersion(reached);
        MemberAccount.Save();
    }

    static void CountStep() => Display.SetCurrent(Display.GetCurrent + 1);

    /// <summary>Tells the player, and leaves for the title. Whoever waits for this goes with the scene.</summary>
    internal static IEnumerator GiveUp(string detail = "")
    {
        Recovery.ToTitleAfter(TextManager.Get(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED) + detail);
        yield return Delay.Until(static () => false);
    }
}
