using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>A unit's places and, for the open one, what is worn, what will be, and everything that fits. Each place keeps where its list was.</summary>
public sealed class UnitEquipListPanel : Component
{
    /// <summary>Where six tabs stand as long as there is no soul equipment.</summary>
    static readonly float[] SixTabs = [48, 125, 201, 277, 353, 430];

    const float WidthOfSix = 78;

    readonly Dictionary<EquipPosition, float> scrolled = [];
    UnitFitting fitting = null!;

    /// <summary>The piece that was marked when the list was left.</summary>
    string marked = "";

    /// <summary>In the order of the places.</summary>
    public List<UnitEquipTypeTab> TypeTabList = [];

    public SceneNode TabHighLight = null!;

    /// <summary>Lies over the place for soul equipment until it is open.</summary>
    public SceneNode SealImageObj = null!;

    public UnitEquipChangingTarget EquipChangingTarget = null!;
    public InfiniteScrollCustom Scroll = null!;
    public MessengerPebbet Messenger = null!;

    /// <summary>Where skills are told about.</summary>
    public SkillInfo SkillPanel = null!;

    /// <summary>Told when another piece is chosen, or another place.</summary>
    public Signal Changed { get; } = new();

    /// <summary>Begins with a unit, or anew with another order.</summary>
    public void Open(UnitFitting fitting)
    {
        this.fitting = fitting;
        scrolled.Clear();
        Reload();
    }

    /// <summary>Has been away: stands where it was, or turns to the piece that has been marked meanwhile.</summary>
    public void Return()
    {
        Reload(isKnown: true);
        if (fitting.Marked != marked && fitting.Pieces.FindIndex(piece => piece.MemberId == fitting.Marked) is >= 0 and var index)
            Scroll.ScrollTo(index);
    }

    public void KeepPlace() => (scrolled[fitting.Position], marked) = (Scroll.Scroll.Scrolled, fitting.Marked);

    protected override void OnCreated()
    {
        EquipChangingTarget.SkillPanel = SkillPanel;
        Action<EquipListItem> tap = Choose;
        Scroll.Bind<CharaEquipListItem>((index, card) =>
        {
            var piece = fitting.Pieces[index];
            card.Tapped = tap;
            card.SkillPanel = SkillPanel;
            card.SetData(index, piece, piece.MemberId == fitting.Marked, fitting.Unit);
        });
        foreach (var (tab, position) in TypeTabList.Zip(Equip.EquipPositionList))
            tab.Toggle.SetToggleOnClick(() => Turn(position));
        if (SealedData.ShouledSealeSoulEquip())
            HideSoulEquipment();
    }

    /// <summary>Shows the open place where its list was left. Only what is new to the player rises into its place.</summary>
    void Reload(bool isKnown = false)
    {
        Scroll.Count = fitting.Pieces.Count;
        var place = scrolled.GetValueOrDefault(fitting.Position);
        Scroll.Scroll.Scrolled = place;
        Scroll.Reload(keepPosition: isKnown || place > 0);
        if (fitting.Pieces.Count == 0)
            Messenger.SetMessage(ReasonForNothing());
        Messenger.SetVisible(fitting.Pieces.Count == 0);
        ShowPlaces();
    }

    string ReasonForNothing() =>
        !fitting.IsPlaceOpen ? TextManager.Get(TextId.SOUL_EQUIP_PLACE_CLOSED)
        : fitting.LeavesOut ? TextManager.Get(TextId.MSG_EQUIP_LEFT_OUT)
        : fitting.Position == EquipPosition.SoulEquip ? TextManager.Get(TextId.MSG_SOUL_EQUIP_EMPTY)
        : fitting.Position == EquipPosition.Weapon ? TextManager.GetFormat(TextId.MSG_WEAPON_EMPTY, fitting.Unit.charaData.charaMaster.name, WeaponName)
        : TextManager.Get(TextId.MSG_EQUIP_EMPTY);

    string WeaponName => TextManager.Get(TextId.EQUIPMENT_TYPE_SWORD + (fitting.Unit.charaData.charaMaster.AtkType - AttackType.SWORD));

    void Turn(EquipPosition position)
    {
        KeepPlace();
        fitting.Open(position);
        Reload();
        Changed.Invoke();
    }

    void Choose(EquipListItem card)
    {
        fitting.Choose(card.EquipData);
        Scroll.Refill();
        ShowPlaces();
        Changed.Invoke();
    }

    void ShowPlaces()
    {
        foreach (var (tab, position) in TypeTabList.Zip(Equip.EquipPositionList))
            tab.Show(fitting.Unit.EquipItemList.GetValueOrDefault(position));
        var open = TypeTabList[Array.IndexOf(Equip.EquipPositionList, fitting.Position)];
        open.Toggle.IsOn = true;
        TabHighLight.AddRect().Anchored = open.Node.AddRect().Anchored;
        SealImageObj.Active = TypeTabList[^1].Node.Active && !fitting.Unit.IsSoulEqSlot;
        TypeTabList[^1].Title.Color = fitting.Unit.IsSoulEqSlot ? Color.White : ChangeColors.Locked;
        EquipChangingTarget.Reload(fitting.Worn, fitting.Chosen);
    }

    void HideSoulEquipment()
    {
        TypeTabList[^1].Node.Active = false;
        foreach (var (tab, x) in TypeTabList.Zip(SixTabs))
        {
            var rect = tab.Node.AddRect();
            (rect.Anchored, rect.Size) = (rect.Anchored with { X = x }, rect.Size with { X = WidthOfSix });
        }
    }
}
