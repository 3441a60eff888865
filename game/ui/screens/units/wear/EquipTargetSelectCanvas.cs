/*
 * Lists the units that suit one piece of equipment and hands the chosen one, with place and piece,
 * to the page that compares. StartScene looks the piece up anew, Show fills the page from it, and
 * a tap on a cell ends in Choose. A mana stone goes through MasekiPanel first, which asks for the
 * place; other pieces go straight to Compare. The callbacks read piece, chosen and units when they
 * run, so these are set before the list is reloaded or the places are shown.
 */
using Game.UI.Screens.Equipment;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Units;

/// <summary>Who shall wear a piece of equipment. Whoever is chosen is shown with it before anything is decided.</summary>
public sealed class EquipTargetSelectCanvas : BasePagePrefab<EquipToGive>
{
    EquipData piece = null!;
    UICharacter? chosen;
    List<UICharacter> units = [];

    public EquipStatus Status = null!;
    public InfiniteScrollCustom Scroll = null!;
    public MessengerPebbet Messenger = null!;
    public Button SortButton = null!;
    public Text SortTitle = null!;

    /// <summary>Takes the piece off whoever wears it.</summary>
    public Button RemoveButton = null!;

    public EquipTargetSelectMasekiPanel MasekiPanel = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    static UnitOrder.SortType NowSortType => (UnitOrder.SortType)CharaSortLocalSaveData.Instance.SortType;

    static UnitOrder.OrderType NowOrderType => (UnitOrder.OrderType)CharaSortLocalSaveData.Instance.OrderType;

    /// <summary>Whoever was looked at with the piece is found again; for a mana stone, perhaps another place is better.</summary>
    protected override IEnumerator? StartScene(EquipToGive given)
    {
        var (id, unit) = (given.Piece.MemberId, given.Unit);
        // Soul equipment has a store of its own, so the kind decides where the id is looked up.
        // Without a hit nothing is filled in and the page is left.
        if ((given.Piece.IsSoulEquip ? Home.SoulEquip.SelectById(id) : Home.Equip.SelectById(id)) is not { } now)
        {
            StartRoutine(LeaveWhatIsGone());
            return null;
        }
        Show(now, keepsPosition: unit != null);
        // Compared before chosen is overwritten: another id means that the player turned to a
        // different unit meanwhile, and only then does the list move.
        if (unit != null && unit.MemberId != chosen?.MemberId)
            Scroll.ScrollTo(units.FindIndex(each => each.MemberId == unit.MemberId));
        chosen = unit;
        // Show has just closed the places, so they are opened again after it.
        if (unit != null && piece.IsManaStone)
            ShowStonePlaces(unit);
        return null;
    }

    protected override void Start()
    {
        Action<UICharacter> choose = Choose;
        Scroll.Bind<EquipTargetCell>((index, cell) =>
        {
            var unit = units[index];
            cell.Icon.UpdateItem(index, unit, sortType: NowSortType, callback: choose);
            // One filled place of the category is enough: a unit with a single mana stone is
            // marked, though two places are empty.
            cell.EquipMark.Active = Equip.EquipPositionList.Any(
                place => Equip.CategoryTableByPosition[place] == piece.Category && unit.EquipItemList.GetValueOrDefault(place) != null);
        });
        SortButton.SetButtonOnClick(() => UnitSortController.Open(null, units, (sorted, _, _) => ShowUnits(sorted, keepsPosition: false)));
        RemoveButton.SetButtonOnClick(() => StartRoutine(Remove()));
    }

    protected override void OnBack()
    {
        if (MasekiPanel.Node.Active)
            ShowStonePlaces(null);
        else
            Pages.BackScene(deleteFlg: true);
    }

    void Show(EquipData next, bool keepsPosition)
    {
        piece = next;
        Status.SetData(piece);
        RemoveButton.Node.Active = UICharacter.FindEquippedCharacter(piece) != null;
        ShowStonePlaces(null);
        ShowUnits(UnitOrder.NoNPopupSort([.. Home.HaveUnitList.Values.Where(piece.Suits)], NowSortType, NowOrderType), keepsPosition);
    }

    void ShowUnits(List<UICharacter> sorted, bool keepsPosition)
    {
        units = sorted;
        SortTitle.Value = UnitSortController.GetSortTypeText(NowSortType, NowOrderType);
        Scroll.Count = units.Count;
        Scroll.Reload(keepsPosition);
        Messenger.SetMessage(piece.IsSoulEquip ? TextId.SOUL_EQUIP_PLACE_CLOSED : TextId.MSG_EQUIP_TARGET_EMPTY);
        Messenger.SetVisible(units.Count == 0);
    }

    void Choose(UICharacter unit)
    {
        chosen = unit;
        if (piece.IsManaStone)
            ShowStonePlaces(unit);
        else
            Compare(piece.FindPlace());
    }

    /// <param name="unit">Whose places; null for nobody's.</param>
    void ShowStonePlaces(UICharacter? unit)
    {
        if (unit != null)
            MasekiPanel.Show(unit, Compare);
        else
            MasekiPanel.Hide();
        // Null closes the places and gives back sorting and removal; while a unit's places are
        // open, neither can be used.
        SortButton.Node.Active = RemoveButton.Interactable = unit == null;
    }

    void Compare(EquipPosition place) => Pages.ChangeScene(ScenePrefab.CharEquip, given: new UnitToDress(chosen!, place, piece));

    IEnumerator Remove()
    {
        if (UICharacter.FindEquippedCharacter(piece)?.Clone() is not { } copy)
            yield break;
        // Has to come before Send, which builds its request from what the copy wears. The page is
        // left only through the callback for success.
        copy.RemoveEquipment(piece.EquipPosition);
        yield return Dressing.Send(copy, piece.IsSoulEquip, () => Pages.BackScene(deleteFlg: true));
    }
}
