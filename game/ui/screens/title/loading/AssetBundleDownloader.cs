using Game.Net.Api.Settingj;

namespace Game.UI.Screens.Title;

/// <summary>Downloads what one of the asset server's lists names.</summary>
public sealed class AssetBundleDownloader(string listKeyName)
{
    const float NoticeFromMB = 10;
    const long BytesInMB = 1 << 20;

    // So many wait for their turn, so that no connection idles until the next frame.
    const int AskedAhead = 200;

    List<BundleAttribute> attributeList = [];
    int finishCount;

    static AssetBundleLoadManager Manager => AssetBundleLoadManager.Instance!;

    public bool IsExistAttributeList() => attributeList.Count > 0;

    public int GetDLCount() => attributeList.Count;

    public int GetFinishCount() => finishCount;

    public IEnumerator DownloadList()
    {
        Manager.DownLoadAssetBundleListRequest(listKeyName);
        yield return Delay.Until(() => Manager.IsDownLoadAssetBundleListEnd(listKeyName));
    }

    /// <summary>Chooses what to download: the new and changed bundles of the list, or all of them once more.</summary>
    public void MakeAttributeList(bool isAll)
    {
        var list = Manager.GetAssetBundleList(listKeyName)!.list;
        if (isAll)
            list.ForEach(bundle => bundle.isDownloadComplete = false);
        attributeList = list.FindAll(bundle => !bundle.isDownloadComplete);
    }

    /// <summary>Tells the player of a large download. Where the disk has no room for it the game ends.</summary>
    public IEnumerator ShowDownloadSize()
    {
        var needMB = Utility.ByteToMB(attributeList.Sum(bundle => bundle.bytes));
        if (needMB < NoticeFromMB)
            yield break;
        yield return Tell(TextId.RESOUCE_DOWNLOADING_CONFIRM, needMB);
        if ((long)needMB < Live.Device.FreeSpace / BytesInMB)
            yield break;
        yield return Tell(TextId.RESOUCE_DOWNLOADING_NOT_ENOUGH_STORAGE_SPACE, needMB);
        Live.Device.Quit();
        yield return Delay.Until(static () => false);
    }

    /// <summary>Downloads what was chosen behind the display that shows how far it is, so many bundles at a time as the server wants.</summary>
    public IEnumerator DownloadInView(string what)
    {
        if (!IsExistAttributeList())
            yield break;
        var setting = ResponseHandling<AssetDLSetting.Response>.CreateAsNoHandling();
        AssetDLSetting.Request.Fetch(setting);
        yield return setting;
        var processLimit = setting.HasSucceeded ? setting.Response!.GetProcessLimit() : 1;

        yield return ShowDownloadSize();
        var display = FullScreenProgressDisplay.Show();
        display.GetConnectCautionText.Active = true;
        display.StartUp(GetDLCount(), $"{what} - {MemberAccount.Instance.GetResourceVersion()} ({processLimit})");
        for (var download = DownloadByParallel(processLimit); download.MoveNext(); display.SetCurrent(GetFinishCount()))
            yield return null;
        display.GetConnectCautionText.Active = false;
    }

    /// <summary>Downloads what was chosen, so many bundles at a time.</summary>
    public IEnumerator DownloadByParallel(int processLimit)
    {
        Manager.UnloadEverything();
        Manager.Transport.ProcessLimit = processLimit;
        finishCount = 0;
        var waiting = new Queue<BundleAttribute>(attributeList);
        var running = new List<Routine>();
        while (finishCount < attributeList.Count)
        {
            while (running.Count < AskedAhead && waiting.TryDequeue(out var bundle))
                running.Add(Manager.DownLoadRequest(bundle.name));
            yield return null;
            finishCount += running.RemoveAll(download => download.IsDone);
        }
        Manager.SaveAssetBundleList(listKeyName);
    }

    static IEnumerator Tell(TextId text, float megabytes)
    {
        var isRead = false;
        MessageDialogCanvas.Create().ShowSubmitDialog(TextManager.GetFormat(text, megabytes), _ => isRead = true, isPause: true);
        yield return Delay.Until(() => isRead);
    }
}
