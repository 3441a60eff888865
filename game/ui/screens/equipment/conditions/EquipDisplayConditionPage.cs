using static Game.Data.EquipmentSortExtension;

namespace Game.UI.Screens.Equipment;

/// <summary>
/// Which equipment a list shows, and in which order. Another tap on the order that is chosen turns it round. Whoever opened it
/// waits for its end, and shows the list anew if something has changed.
/// </summary>
public sealed class EquipDisplayConditionPage : GameWindow
{
    const string TemplatePath = "UI/Equip/Prefabs/EquipDisplayConditionPage";

    EquipDisplayConditionManager conditions = null!;
    EquipConditionItemGroup types = null!, rarities = null!;
    Target target;
    int order;

    public Button CloseButton = null!;

    /// <summary>The kinds of each category, in their order; soul equipment has none.</summary>
    public List<EquipConditionItemGroup> TypeGroups = [];

    public EquipConditionItemGroup BaseEnchantItemGroup = null!, RankItemGroup = null!, BuildUpNumGroup = null!;

    /// <summary>Before anybody is reborn there are fewer stars.</summary>
    public EquipConditionItemGroup RarityItemGroup = null!, RarityItemGroupMax7 = null!;

    public EquipConditionItemGroup SortItemGroup = null!;

    /// <summary>Lies on the chosen order, and says in which direction.</summary>
    public SceneNode SortMark = null!;

    public Text OrderText = null!;

    /// <summary>Whether other pieces are left out than before.</summary>
    public bool IsFilteringChanged { get; private set; }

    public bool IsSortChanged { get; private set; }

    /// <param name="isTypeGiven">Whether the kinds stay as they are.</param>
    public static EquipDisplayConditionPage Open(EquipDisplayConditionManager conditions, bool isTypeGiven = false)
    {
        var window = Open<EquipDisplayConditionPage>(TemplatePath);
        window.conditions = conditions;
        window.Show(isTypeGiven);
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CloseButton.SetButtonOnClick(OnBack);
        for (var i = 0; i < SortItemGroup.Toggles.Count; i++)
        {
            var next = (Target)SortItemGroup.Ids[i];
            SortItemGroup.Toggles[i].SetToggleOnClick(() => Sort(next, next != target ? order : order == OrderByAsc ? OrderByDesc : OrderByAsc));
        }
    }

    /// <summary>There is no way out that takes back what was chosen.</summary>
    protected override void OnBack()
    {
        if (!IsOpen)
            return;
        var (before, sort) = (conditions.Filtering, new Condition(target, order));
        var filtering = before with
        {
            TypeList = types.SelectSelectedItemID().ConvertAll(id => (Equip.TYPE)id),
            BaseEncTypeList = BaseEnchantItemGroup.SelectSelectedItemID(),
            RankList = RankItemGroup.SelectSelectedItemID().ConvertAll(id => (Equip.RANK)id),
            RareList = rarities.SelectSelectedItemID(),
            BuildUpNumList = BuildUpNumGroup.SelectSelectedItemID(),
        };
        (IsFilteringChanged, IsSortChanged) = (!filtering.IsEqual(before), sort != conditions.Sort);
        conditions.Save(filtering, sort);
        Close();
    }

    void Show(bool isTypeGiven)
    {
        var isRebirthThere = DatabaseUser.CreateAsMyAccount().GetOrNull<SealedData>("sealed") is { SealedRebirth: 0 };
        rarities = isRebirthThere ? RarityItemGroup : RarityItemGroupMax7;
        (RarityItemGroup.Node.Active, RarityItemGroupMax7.Node.Active) = (isRebirthThere, !isRebirthThere);
        rarities.OfferUpTo(Equip.HighestRarity);
        BaseEnchantItemGroup.Node.Active = conditions.Category == Equip.CATEGORY.ManaStone;
        types = TypeGroups[Math.Min((int)conditions.Category, TypeGroups.Count) - 1];
        foreach (var group in TypeGroups)
            group.Node.Active = group == types;

        var filtering = conditions.Filtering;
        types.UpdateBySelectedItemId(filtering.TypeList.Select(type => (int)type));
        types.SetHandlingStatus(!isTypeGiven);
        BaseEnchantItemGroup.UpdateBySelectedItemId(filtering.BaseEncTypeList);
        RankItemGroup.UpdateBySelectedItemId(filtering.RankList.Select(rank => (int)rank));
        rarities.UpdateBySelectedItemId(filtering.RareList);
        BuildUpNumGroup.UpdateBySelectedItemId(filtering.BuildUpNumList);
        Sort(conditions.Sort.Target, conditions.Sort.Order);
    }

    void Sort(Target target, int order)
    {
        (this.target, this.order) = (target, order);
        if (SortItemGroup.Ids.IndexOf((int)target) is >= 0 and var place)
        {
            SortItemGroup.Toggles[place].IsOn = true;
            SortMark.AddRect().Anchored = SortItemGroup.Toggles[place].Node.AddRect().Anchored;
        }
        OrderText.Value = TextManager.Get(order == OrderByAsc ? TextId.SORT_ASCENDING : TextId.SORT_DESCENDING);
    }
}
