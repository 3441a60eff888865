using static Game.Data.UnitOrder;

namespace Game.UI.Screens.Units;

/// <summary>
/// How units are sorted. Another tap on what is chosen turns the order round. The choice is kept for all lists of units.
/// </summary>
public sealed partial class UnitSortController : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitSortWindow";

    /// <summary>In the order of <see cref="SortType"/>.</summary>
    public List<Toggle> ToggleList = [];

    /// <summary>Lies on the chosen one, and says in which direction.</summary>
    public SceneNode ToggleTarget = null!;

    public Text OrderText = null!;
    public Button BackButton = null!;

    List<UICharacter> CharList = [];
    SortType NowSortType;
    OrderType NowOrderType;
    Action<List<UICharacter>, SortType, OrderType>? CloseCallback;

    /// <param name="closeCallback">Gets the units in their new order, if there is one.</param>
    public static UnitSortController Open(
        SceneNode? parent, List<UICharacter> charaList, Action<List<UICharacter>, SortType, OrderType>? closeCallback = null, int sortOrder = TemplateOrder)
    {
        var window = Open<UnitSortController>(TemplatePath, parent, sortOrder);
        var choice = CharaSortLocalSaveData.Instance;
        (window.CharList, window.CloseCallback) = (charaList, closeCallback);
        window.Choose((SortType)choice.SortType, (OrderType)choice.OrderType);
        return window;
    }

    /// <summary>Names a choice, for the button that opens this window.</summary>
    public static string GetSortTypeText(SortType type, OrderType order) =>
        TextManager.Get(TextId.SORT_RARE_AND_LV + (int)type)
        + TextManager.Get(order == OrderType.Asc ? TextId.SORT_ASCENDING_ICON : TextId.SORT_DESCENDING_ICON);

    protected override void OnCreated()
    {
        base.OnCreated();
        BackButton.SetButtonOnClick(OnBack);
        for (var i = 0; i < ToggleList.Count; i++)
        {
            var type = (SortType)i;
            ToggleList[i].SetToggleOnClick(() => OnChangeToggle(type));
        }
    }

    /// <summary>Where nothing was changed, lists stay where they are.</summary>
    protected override void OnBack()
    {
        var choice = CharaSortLocalSaveData.Instance;
        var isSame = (NowSortType, NowOrderType) == ((SortType)choice.SortType, (OrderType)choice.OrderType);
        CharaSortLocalSaveData.SetData((int)NowOrderType, (int)NowSortType);
        Close();
        if (!isSame)
            CloseCallback?.Invoke(NoNPopupSort(CharList, NowSortType, NowOrderType), NowSortType, NowOrderType);
    }

    void OnChangeToggle(SortType type) =>
        Choose(type, type != NowSortType ? NowOrderType : NowOrderType == OrderType.Asc ? OrderType.Desc : OrderType.Asc);

    void Choose(SortType type, OrderType order)
    {
        (NowSortType, NowOrderType) = (type, order);
        ToggleList[(int)type].IsOn = true;
        ToggleTarget.SetParent(ToggleList[(int)type].Node, keepWorld: false);
        OrderText.Value = TextManager.Get(order == OrderType.Asc ? TextId.SORT_ASCENDING : TextId.SORT_DESCENDING);
    }
}
