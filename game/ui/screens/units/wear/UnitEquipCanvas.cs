using Game.UI.Screens.Equipment;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Units;

/// <summary>
/// What a unit wears. A piece is chosen for one place after the other; before it is put on, the page shows what it would change.
/// Who was chosen for a piece is asked about that piece alone.
/// </summary>
public sealed class UnitEquipCanvas : UnitPage<UnitToDress>
{
    /// <summary>How long a unit shows what it has been given, before the page goes.</summary>
    const double ShownSeconds = 0.3;

    UnitToDress start = null!;
    UnitFitting fitting = null!;

    public UnitSummary StatusFrame = null!;
    public UnitEquipListPanel ListPanel = null!;
    public UnitEquipComparisonPanel ComparisonPanel = null!;
    public Button DecisionButton = null!;
    public Text DecisionTitle = null!;

    /// <summary>Stands in the deed's place while all that can be done is to take a piece off: neither gold nor the enter key ask for that.</summary>
    public Button RemoveButton = null!;

    public Button SortButton = null!;
    public Text SortTitle = null!;
    public Button ClearAllEquipButton = null!;

    bool IsComparing => ComparisonPanel.Node.Active;

    protected override UICharacter UnitOf(UnitToDress given)
    {
        start = given;
        return given.Unit;
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.CharaEquipment));
        return null;
    }

    protected override void Start()
    {
        foreach (var button in new[] { DecisionButton, RemoveButton })
            button.SetButtonOnClick(() => StartRoutine(Decide()));
        SortButton.SetButtonOnClick(() => StartRoutine(ChooseCondition()));
        ClearAllEquipButton.SetButtonOnClick(() => StartRoutine(RemoveAll()));
        ListPanel.Changed.Add(ShowChange);
        ListPanel.EquipChangingTarget.Compared.Add(Compare);
        ComparisonPanel.Changed.Add(ShowChange);
    }

    protected override void ShowUnit()
    {
        fitting = new(start with { Unit = Unit });
        unitImage.UpdateCharaImage(Unit, UnitCharacterImage.LoadImageType.Short);
        StatusFrame.Show(Unit);
        ClearAllEquipButton.Node.Active = start.Piece == null;
        if (start.Piece != null)
        {
            Compare();
            return;
        }
        Lay(isComparing: false);
        ListPanel.Open(fitting);
        ShowChange();
    }

    /// <summary>The next unit is shown at the same place, if it has it.</summary>
    protected override void Turn(UICharacter next)
    {
        var hasPlace = fitting.Position != EquipPosition.SoulEquip || next.IsSoulEqSlot;
        start = start with { Position = hasPlace ? fitting.Position : EquipPosition.Weapon };
        base.Turn(next);
    }

    protected override void OnBack()
    {
        if (start.Piece != null)
            Pages.BackScene(deleteFlg: true, new EquipToGive(start.Piece, Unit));
        else if (IsComparing)
            ReturnToList();
        else
            base.OnBack();
    }

    void Lay(bool isComparing) => (ListPanel.Node.Active, ComparisonPanel.Node.Active) = (!isComparing, isComparing);

    void Compare()
    {
        if (start.Piece == null)
            ListPanel.KeepPlace();
        Lay(isComparing: true);
        ComparisonPanel.Open(fitting, isGiven: start.Piece != null);
        ShowChange();
    }

    void ReturnToList()
    {
        Lay(isComparing: false);
        ListPanel.Return();
        ShowChange();
    }

    /// <summary>Shows what would become of the unit, and names the deed that does it.</summary>
    void ShowChange()
    {
        StatusFrame.ShowChange(fitting.Unit, fitting.After);
        RemoveButton.Node.Active = fitting is { Worn: not null, Chosen: null };
        DecisionButton.Node.Active = !RemoveButton.Node.Active;
        DecisionButton.Interactable = fitting.CanChange;
        DecisionTitle.Value = TextManager.Get(fitting.Worn == null ? TextId.EQUIPMENT_ACTION_EQUIP : TextId.EQUIPMENT_ACTION_CHANGE);
        SortButton.Node.Active = !IsComparing && fitting.Position != EquipPosition.SoulEquip;
        SortTitle.Value = fitting.Conditions.SortTitle;
        ClearAllEquipButton.Interactable = fitting.Unit.EquipItemList.Values.Any(piece => piece != null);
    }

    IEnumerator ChooseCondition()
    {
        var window = EquipDisplayConditionPage.Open(fitting.Conditions, isTypeGiven: fitting.Position == EquipPosition.Weapon);
        yield return window;
        if (!window.IsFilteringChanged && !window.IsSortChanged)
            yield break;
        fitting.Reload();
        ListPanel.Open(fitting);
        ShowChange();
    }

    IEnumerator Decide() => Dressing.Send(fitting.After, fitting.Position == EquipPosition.SoulEquip, () =>
    {
        if (start.Piece != null)
            StartRoutine(LeaveWith(start.Piece));
        else
            ShowDressed();
    });

    IEnumerator RemoveAll()
    {
        var (bare, isBare) = (Unit.Clone(), false);
        bare.charaData.ClearEquipItemList();
        yield return Dressing.Send(bare, isSoul: false, () => isBare = true);
        if (!isBare)
            yield break;
        if (!SealedData.ShouledSealeSoulEquip() && Unit.IsSoulEqSlot)
            yield return Dressing.Send(bare, isSoul: true, () => { });
        // Also when it keeps its soul equipment: all else is off.
        ShowDressed();
    }

    void ShowDressed()
    {
        if (!IsComparing)
            ListPanel.KeepPlace();
        // What has put a piece on takes it off from now on.
        Live.Events.EndDoubleTap();
        fitting.Renew();
        StatusFrame.Show(fitting.Unit);
        ReturnToList();
    }

    /// <summary>The piece has found somebody: back to where it was chosen.</summary>
    IEnumerator LeaveWith(EquipData piece)
    {
        StatusFrame.Show(Unit);
        DecisionButton.Interactable = false;
        yield return Delay.RealSeconds(ShownSeconds);
        Pages.ChangeSceneAndDeleteOldScene(
            ScenePrefab.Equip, given: new EquipToShow(piece.IsSoulEquip ? Home.SoulEquip.SelectById(piece.MemberId)! : Home.Equip.SelectById(piece.MemberId)!),
            backSceneId: ScenePrefab.Home);
    }
}
