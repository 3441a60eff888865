using Game.UI.Screens.Items;
using Game.UI.Screens.Lottery.Show;
using Presentj = Game.Net.Api.Presentj;

namespace Game.UI.Screens.Presents;

/// <summary>The present box: what has come, the latest first, in three tabs, and the button that takes all of it.</summary>
public sealed class PresentBoxController : BasePagePrefab
{
    const int Waiting = 0;

    /// <summary>This one has a box of its own, when it is opened alone.</summary>
    const int Gift = 110001;

    const string GiftPicture = "Effect/Textures/E051_0030_03";

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_HAS_EXPIRED_PRESENTS] = TextId.PRESENT_RECEIVE_ERROR_EXPIRED };

    readonly GuideVoice guide = new();

    /// <summary>Null until the server has told what there is.</summary>
    ILookup<int, MemberPresents>? presents;

    /// <summary>Those of the open tab.</summary>
    List<MemberPresents> shown = [];

    public InfiniteScrollCustom infiniteScroll = null!;
    public List<PresentTabObjs> TabList = [];
    public Button AllReceiveButton = null!;
    public Button ItemListButton = null!;
    public MessengerPebbet Messenger = null!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    PresentTabObjs Tab => TabList.Find(tab => tab.toggle.IsOn)!;

    protected override IEnumerator? StartScene()
    {
        yield return Load();
        guide.Say(SorrelVoiceId.IN_PRESENT_BOX);
    }

    public override void EndScene() => guide.Stop();

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        infiniteScroll.Bind<PresentPanelController>((index, row) => row.UpdatePanel(shown[index], present => StartRoutine(Receive(present))));
        TabList.ConvertAll(tab => tab.toggle).SetTabsOnOpen(_ => Show(keepPosition: false));
        AllReceiveButton.SetButtonOnClick(() => StartRoutine(Receive(shown)));
        ItemListButton.SetButtonOnClick(() => Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.ItemList, deleteFlg: true));
    }

    IEnumerator Load()
    {
        yield return Connection.Ask<Presentj.Index.Response>(answer => Presentj.Index.Request.Fetch(answer, Waiting), out var asked, Refusals);
        if (asked.HasSucceeded)
            presents = asked.Response!.Get(ApiResponse.Presents).OrderByDescending(present => present.id).ToLookup(CategoryOf);
        Show(keepPosition: true);
    }

    /// <summary>Equipment lies among the things. What nobody knows is in no tab.</summary>
    static int CategoryOf(MemberPresents present) =>
        present.item_type == ServerConst.ITEM_TYPE_EQ ? Item.CATEGORY_ITEM : DataBaseManagerUtility.GetData<Item>(present.item_id)?.item_category ?? 0;

    void Show(bool keepPosition)
    {
        foreach (var tab in TabList)
            tab.SetPresentBatchNum(presents?[tab.Category].Count() ?? 0);
        shown = [.. presents?[Tab.Category] ?? []];
        infiniteScroll.Count = shown.Count;
        infiniteScroll.Reload(keepPosition);
        AllReceiveButton.Node.Active = shown.Count > 0 && Tab.Category == Item.CATEGORY_ITEM;
        Messenger.SetMessage(presents == null ? TextId.MSG_LIST_NOT_DELIVERED : TextId.MSG_PRESENT_EMPTY);
        Messenger.SetVisible(shown.Count == 0);
    }

    IEnumerator Receive(params List<MemberPresents> taken)
    {
        var isGift = taken is [{ item_id: Gift }];
        yield return Connection.Ask<Presentj.Receive.Response>(answer => Presentj.Receive.Request.Fetch(answer, taken.ConvertAll(present => present.id)), out var received, Refusals);
        if (received.HasSucceeded)
        {
            // The badge at home counts them.
            HomeAPIChecker.Instance!.InitializeLastAPITime();
            Storage.Follow(received.Response!);
        }
        // What has been taken is gone from the list before it is shown.
        yield return Load();
        if (received.HasSucceeded)
            yield return Present(received.Response!, isGift, taken);
    }

    /// <summary>
    /// A piece of equipment, what was in a box, or whoever comes: that is worth a look. Anything else only gets a word of thanks.
    /// Where several things have come, all of them are listed.
    /// </summary>
    IEnumerator Present(Presentj.Receive.Response answer, bool isGift, List<MemberPresents> taken)
    {
        var visitors = answer.extra.ticket_card_gacha_result.SelectMany(ticket => ticket.gacha_results).Where(visitor => visitor.m_card_id > 0).ToList();
        var things = FindThings(answer, visitors, taken);
        var seen = 1;
        if (answer.Get(ApiResponse.Equips).FirstOrDefault() is { } piece && Storage.Equip.SelectById(piece.id) is { } own)
            yield return ItemGachaProductionManager.CreateForEquip(own);
        else if (answer.extra.t_member_items.FirstOrDefault() is { } found && DataBaseManagerUtility.GetData<Item>(found.item_id) is { } item)
            yield return ItemGachaProductionManager.CreateForItem(new ItemData(item, found), isGift ? GiftPicture : "");
        else if (visitors.Count > 0)
        {
            seen = visitors.Count;
            yield return GachaProductionManager.Create().PlayProduction(visitors);
        }
        else
            guide.Say(SorrelVoiceId.GET_PRESENT);
        if (things.Count > seen)
            yield return ThingsWindow.Open(TextId.PRESENT_RECEIVED, ThingsWindow.Sum(things));
        Net.Api.Gachaj.ResultConfirmed.Request.Report(answer);
    }

    /// <summary>In place of what was wrapped there is what was in it, and in place of who is there already, what they bring.</summary>
    internal static List<MemberItem> FindThings(Presentj.Receive.Response answer, List<GachaResults> visitors, List<MemberPresents> taken) =>
    [
        .. visitors.Select(visitor => visitor.replace.item_id > 0
            ? new MemberItem { item_id = visitor.replace.item_id, item_type = visitor.replace.item_type, item_num = visitor.replace.item_num }
            : new MemberItem { item_id = visitor.m_card_id, item_type = ServerConst.ITEM_TYPE_CARD, item_num = 1 }),
        .. answer.Get(ApiResponse.Equips).Select(piece => new MemberItem { item_id = (int)Ids.Number(piece.m_eq_id), item_type = ServerConst.ITEM_TYPE_EQ, item_num = 1 }),
        .. answer.extra.t_member_items,
        .. taken.Where(present => present.item_type is not ServerConst.ITEM_TYPE_EQ and < ServerConst.ITEM_TYPE_TICKET_GACHA)
            .Select(present => new MemberItem { item_id = present.item_id, item_type = present.item_type, item_num = present.item_num }),
    ];
}
