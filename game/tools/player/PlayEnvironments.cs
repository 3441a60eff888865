using Game.Http;
using Account = Game.Data.NetworkAuthenticationAccountSaveData;
using Record = Game.Data.LocalSaveDataManager.Type;

namespace Game.Tools;

/// <summary>
/// Who plays on which server. The saved files that bind the game to an account lie in the data folder; here are copies of
/// them, a folder for each server that was tried. An account is always in one of the two places, whole.
/// </summary>
public sealed class PlayEnvironments
{
    /// <summary>The server that the start names. No host has such a name.</summary>
    public const string Home = "@home";

    const string FolderName = "EnvArchive";

    /// <summary>Stands in the host's name of a development server. Beside it there are servers for tests, named alike.</summary>
    const string Development = "dev";

    static readonly string[] Tests = ["test", "test2"];

    /// <summary>For files that wait until all of them are there.</summary>
    const string Waiting = ".next";

    /// <summary>A battle that was broken off belongs to whoever fought it.</summary>
    static readonly Record[] Records =
    [
        Record.Main, Record.MemberAccount, Record.MemberAchievement,
        Record.NetworkAuthenticationAccount, Record.NetworkServerComposition, Record.Battle,
    ];

    readonly string root = Path.Combine(Live.Device.DataFolder, FolderName);

    public PlayEnvironments() => Directory.CreateDirectory(root);

    /// <summary>Lies there while files are replaced. Found later, what is played now is a mixture of two players.</summary>
    string Mark => Path.Combine(root, ".switching");

    /// <summary>Whether a change broke off halfway; <see cref="Keep"/> then puts both players aside.</summary>
    public bool IsMixed => File.Exists(Mark);

    public IReadOnlyList<string> Names => [.. Directory.GetDirectories(root).Select(folder => Path.GetFileName(folder)).Order()];

    /// <summary>The one that is played in.</summary>
    public static string Current => ServerCompositionSaveData.IsExist() && ServerCompositionSaveData.Instance.environment is { Length: > 0 } name ? name : Home;

    static LocalSaveDataManager Saves => LocalSaveDataManager.Instance!;

    static IEnumerable<string> Files => Records.SelectMany(FilesOf);

    /// <summary>A server's host, as a folder can be called; null where the address names none.</summary>
    public static string? NameOf(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri is { Scheme: "http" or "https", Host: not ("" or "." or "..") } ? Uri.EscapeDataString(uri.Host) : null;

    /// <summary>The copy's record; null if it has none.</summary>
    public T? Read<T>(string name) where T : SaveRecord<T>, new() => ReadIn<T>(Path.Combine(root, name));

    /// <summary>Makes a place for a new player on a server, unless there is one for this address. Two servers may run on one host.</summary>
    public string Add(string address)
    {
        var host = HostOf(address);
        if (Names.FirstOrDefault(name => Read<ServerCompositionSaveData>(name)?.address == address) is { } known)
            return known;
        var folder = FindFree(Path.Combine(root, host));
        Directory.CreateDirectory(folder);
        Move(Path.GetFileName(folder), address);
        return Path.GetFileName(folder);
    }

    /// <summary>Makes places on the test servers beside a development server.</summary>
    public void AddTests()
    {
        var server = new UriBuilder(ServerCompositor.ComposeOfWeb.CreateUrl(""));
        if (server.Host.Contains(Development))
            foreach (var test in Tests)
                Add(new UriBuilder(server.Uri) { Host = server.Host.Replace(Development, test) }.Uri.ToString());
    }

    /// <summary>The server is found at another address now, often only at another port; whoever plays there stays.</summary>
    public void Move(string name, string address)
    {
        if (name.StartsWith(Home))
            throw new FormatException("啟動時的伺服器，位址由啟動的人決定。");
        HostOf(address);
        Change(name, server => server.address = address);
        if (name == Current)
            Authentication.Instance!.ForgetLogIn();
    }

    /// <summary>Another service knows the maker's accounts; with nothing it is the game's server again.</summary>
    public void MoveParrowId(string name, string address)
    {
        if (address != "")
            HostOf(address);
        Change(name, server => server.parrowId = address);
    }

    /// <summary>Copies what is played now. Should the archive have another account under this name, that one stays, under a new name.</summary>
    public void Keep()
    {
        var folder = Path.Combine(root, Current);
        var isAnother = Read<Account>(Current) is { uniqueId: not "" } kept && kept.uniqueId != ReadIn<Account>(Live.Device.DataFolder)?.uniqueId;
        if (Directory.Exists(folder) && (isAnother || IsMixed))
            Directory.Move(folder, FindFree(folder));
        Directory.CreateDirectory(folder);
        // A battle that has ended since must not come back.
        foreach (var file in FilesOf(Record.Battle))
            File.Delete(Path.Combine(folder, file));
        // Each record is asked for: one may still be being written.
        foreach (var file in Records.Where(Saves.IsExistData).SelectMany(FilesOf).Where(file => File.Exists(InUse(file))))
            Copy(InUse(file), Path.Combine(folder, file));
        File.Delete(Mark);
    }

    /// <summary>Goes on as somebody else. If it fails, everything is as it was.</summary>
    public void SwitchTo(string name)
    {
        var former = Current;
        Keep();
        try
        {
            Replace(name);
        }
        catch when (IsMixed)
        {
            Replace(former);
            throw;
        }
        Reload(name);
    }

    /// <summary>Goes on at home, from wherever the game waits for another server. The scenes there have to be gone first: they would save what they know.</summary>
    public static void ReturnHome()
    {
        SceneLoader.Instance!.StartRoutine(Steps());

        static IEnumerator Steps()
        {
            Http.Http.Instance!.Abort();
            yield return SceneLoader.Instance!.ChangeScene(SceneList.TITLE);
            // Whoever heard that their request was lost may have gone on with the next.
            Http.Http.Instance.Abort();
            new PlayEnvironments().SwitchTo(Home);
        }
    }

    public void Remove(string name)
    {
        if (name != Current)
            Directory.Delete(Path.Combine(root, name), recursive: true);
    }

    void Change(string name, Action<ServerCompositionSaveData> change)
    {
        var server = Read<ServerCompositionSaveData>(name) ?? new ServerCompositionSaveData { environment = name };
        change(server);
        LocalSaveLoad.WriteFile(Path.Combine(root, name, server.GetKey() + ".dat"), server);
        if (name != Current)
            return;
        change(ServerCompositionSaveData.Instance);
        ServerCompositionSaveData.Save();
    }

    /// <summary>All files are there before the first is replaced.</summary>
    void Replace(string name)
    {
        var (files, folder) = (Files.ToList(), Path.Combine(root, name));
        try
        {
            foreach (var file in files.Where(file => File.Exists(Path.Combine(folder, file))))
                Copy(Path.Combine(folder, file), InUse(file) + Waiting);
            WholeFile.Write(Mark, _ => { });
        }
        catch
        {
            files.ForEach(file => File.Delete(InUse(file) + Waiting));
            throw;
        }
        foreach (var file in files)
            if (File.Exists(Path.Combine(folder, file)))
                File.Move(InUse(file) + Waiting, InUse(file), overwrite: true);
            else
                File.Delete(InUse(file));
        File.Delete(Mark);
    }

    /// <summary>Whatever the other server had sent is worth nothing here.</summary>
    static void Reload(string name)
    {
        foreach (var type in Records)
            if (Saves.Load(type) == null)
                Saves.GetSaveData(type).Clear();
        if (name != Current)
        {
            ServerCompositionSaveData.Instance.environment = name;
            ServerCompositionSaveData.Save();
        }
        if (MemberAccount.IsExist())
        {
            MemberAccount.Instance.SetMasterDataVersion(MemberAccount.InitialMasterDataVersion);
            MemberAccount.Save();
        }
        Authentication.Instance!.ForgetLogIn();
        DatabaseManager.Instance!.Clear();
    }

    /// <summary>Each record has a file and its copy.</summary>
    static string[] FilesOf(Record type)
    {
        var file = Saves.GetSaveData(type).GetKey() + ".dat";
        return [file, file + TwinFile.Copy];
    }

    static string InUse(string file) => Path.Combine(Live.Device.DataFolder, file);

    static void Copy(string from, string to) => WholeFile.Write(to, file => file.Write(File.ReadAllBytes(from)));

    static T? ReadIn<T>(string folder) where T : SaveRecord<T>, new() => LocalSaveLoad.ReadEncryptedFile<T>(Path.Combine(folder, new T().GetKey() + ".dat"));

    static string HostOf(string address) => NameOf(address) ?? throw new FormatException($"輸入的形式是無效的\nURL無法生成\n{address}");

    static string FindFree(string folder)
    {
        var free = folder;
        for (var i = 2; Directory.Exists(free); i++)
            free = $"{folder} ({i})";
        return free;
    }
}
