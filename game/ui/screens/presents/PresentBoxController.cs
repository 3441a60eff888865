using Game.Data.DataGroup;
using Game.Data.Model;
using Game.Network;
using Game.Network.Api;
using Game.UI.Extensions;
using Korvid;
using Presentj = Game.Network.Api.Presentj;

namespace Game.UI;

/// <summary>The present box: what has come, in three tabs, and the button that takes all of it.</summary>
public sealed class PresentBoxController : BasePagePrefab
{
    const int Waiting = 0;

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_HAS_EXPIRED_PRESENTS] = TextId.PRESENT_RECEIVE_ERROR_EXPIRED };

    readonly GuideVoice guide = new();
    ILookup<int, MemberPresents> presents = Enumerable.Empty<MemberPresents>().ToLookup(present => present.id);

    public InfiniteScrollCustom infiniteScroll = null!;
    public List<PresentTabObjs> TabList = [];
    public Button AllReceiveButton = null!;
    public Button ItemListButton = null!;
    public MessengerPebbet Messenger = null!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    PresentTabObjs Tab => TabList.Find(tab => tab.toggle.IsOn)!;

    /// <summary>Those of the open tab.</summary>
    List<MemberPresents> Shown => [.. presents[Tab.Category]];

    protected override IEnumerator? StartScene()
    {
        yield return Load();
        guide.Say(SorrelVoiceId.IN_PRESENT_BOX);
    }

    public override void EndScene() => guide.Stop();

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        infiniteScroll.Bind<PresentPanelController>((index, row) => row.UpdatePanel(Shown[index], present => StartRoutine(Receive([present.id]))));
        TabList.ConvertAll(tab => tab.toggle).SetTabsOnOpen(_ => Show(keepPosition: false));
        AllReceiveButton.SetButtonOnClick(() => StartRoutine(Receive(Shown.ConvertAll(present => present.id))));
        ItemListButton.SetButtonOnClick(() => Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.ItemList, deleteFlg: true));
    }

    IEnumerator Load()
    {
        yield return Connection.Ask<Presentj.Index.Response>(answer => Presentj.Index.Request.Fetch(answer, Waiting), out var asked, Refusals);
        if (asked.HasSucceeded)
            presents = asked.Response!.Get(ApiResponse.Presents).ToLookup(CategoryOf);
        Show(keepPosition: true);
    }

    /// <summary>What nobody knows is in no tab.</summary>
    static int CategoryOf(MemberPresents present) => DataBaseManagerUtility.GetData<Item>(present.item_id)?.item_category ?? 0;

    void Show(bool keepPosition)
    {
        foreach (var tab in TabList)
            tab.SetPresentBatchNum(presents[tab.Category].Count());
        var count = Shown.Count;
        infiniteScroll.Count = count;
        infiniteScroll.Reload(keepPosition);
        AllReceiveButton.Node.Active = count > 0 && Tab.Category == Item.CATEGORY_ITEM;
        Messenger.SetVisible(count == 0);
    }

    IEnumerator Receive(List<int> ids)
    {
        yield return Connection.Ask<Presentj.Receive.Response>(answer => Presentj.Receive.Request.Fetch(answer, ids), out var received, Refusals);
        if (received.HasSucceeded)
        {
            // The badge at home counts them.
            HomeAPIChecker.Instance!.InitializeLastAPITime();
            Storage.Follow(received.Response!);
        }
        // What has been taken is gone from the list before it is shown.
        yield return Load();
        if (received.HasSucceeded)
            yield return Present(received.Response!, ids);
    }

    /// <summary>Whoever comes, and what was in a box, is worth a look. Anything else only gets a word of thanks.</summary>
    IEnumerator Present(Presentj.Receive.Response answer, List<int> ids)
    {
        guide.Say(SorrelVoiceId.GET_PRESENT);
        yield break;
    }
}
