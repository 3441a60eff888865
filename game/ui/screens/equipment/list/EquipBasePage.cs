/*
 * Switches one page between list, sale and forge. OpenList, OpenSale and OpenForge each go through
 * Show, which destroys the last forge, resets isForOne and sets title and buttons, and then open
 * their own part. Start connects the parts: the list tells Look which piece is looked at, Look
 * passes it to the status panel, and the buttons take their piece from there. Requests to the
 * server end by refreshing what they changed.
 */
using Game.Net.Api.Eqj;
using Game.Net.Api.Shopj;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Equipment;

/// <summary>
/// All equipment, with everything about one piece above. From here it is given to somebody, taken off everybody, sold and, on the
/// forge, made stronger.
/// </summary>
public sealed class EquipBasePage : BasePagePrefab<EquipToShow>
{
    /// <summary>
    /// Null while the list or the sale is in view. The page owns it: Show destroys the old one
    /// before it takes the next.
    /// </summary>
    ForgeBoard? forge;

    /// <summary>Whether the page was opened to work on a single piece: then the forge leads back to where the player came from.</summary>
    bool isForOne;

    public EquipStatus Status = null!;
    public EquipListPage List = null!;
    public EquipSaleHandler Sale = null!;
    public Text HeaderTitle = null!;
    public TutorialTipsButton TipsButton = null!;
    public SceneNode BackButton = null!;
    public Text EquipmentQuantityText = null!;
    public Button EquipmentQuantityButton = null!;
    public Button ReleaseAllEquipButton = null!;
    public Button SelectTargetButton = null!;
    public Button BuildUpShiftButton = null!;
    public Button SaleShiftButton = null!;

    /// <summary>Where the forge stands.</summary>
    public SceneNode MainContents = null!;

    public SceneNode BuildUpPrefab = null!;

    /// <summary>The forge for soul equipment.</summary>
    public SceneNode SoulBuildUpPrefab = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.TENKU);
        OpenList();
        return null;
    }

    protected override IEnumerator? StartScene(EquipToShow given)
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.TENKU);
        if (given.IsOnForge)
            OpenForge(given.Piece);
        else
            OpenList(given.Piece);
        // Set last, because OpenForge and OpenList both go through Show, which puts it back to
        // false.
        isForOne = given.IsOnForge;
        return null;
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TipsButton.Category));
        return null;
    }

    /// <summary>While something is under way on the forge, only that can be touched.</summary>
    public void Lock(bool isLocked)
    {
        // Each lock needs its unlock, or the player can neither go back nor touch the page; the
        // forge unlocks in a finally block.
        BackButton.Active = !isLocked;
        SetEnableOfGraphicRaycaster(!isLocked);
        if (isLocked)
            Pages.DisableSceneControl();
        else
            Pages.EnableSceneControl();
    }

    protected override void Start()
    {
        Status.AssignCallback(OnChangedLockStatus, status => Pages.ChangeScene(ScenePrefab.CharDetaill, given: UICharacter.FindEquippedCharacter(status.GetEquipData())));
        List.Looked.Add(Look);
        EquipmentQuantityButton.SetButtonOnClick(() => StartRoutine(ExpandStock()));
        ReleaseAllEquipButton.SetButtonOnClick(() => StartRoutine(ReleaseAll()));
        // Relies on Look, which switches this button and the next one off when there is no piece.
        SelectTargetButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.EquipTargetSelect, given: new EquipToGive(Status.GetEquipData()!)));
        BuildUpShiftButton.SetButtonOnClick(() => OpenForge(Status.GetEquipData()!));
        SaleShiftButton.SetButtonOnClick(OpenSale);
        Sale.Sold.Add(ShowQuantity);
    }

    protected override void OnBack()
    {
        // Back leaves the page from the list, or from a forge the page was opened on. The sale,
        // and a forge reached from the list, lead back to the list.
        if (!Sale.IsOpen && (forge == null || isForOne))
            base.OnBack();
        else
            OpenList();
    }

    /// <param name="piece">The one to turn to, if it isn't the last one.</param>
    void OpenList(EquipData? piece = null)
    {
        Show(TextId.EQUIPMENT_HEADER_TITLE_LIST);
        if (piece != null)
            List.Open(piece);
        else
            List.Open();
    }

    void OpenSale()
    {
        Show(TextId.EQUIPMENT_HEADER_TITLE_SALE, isSale: true);
        Sale.Open();
    }

    /// <summary>Every piece is worked on by its own means.</summary>
    void OpenForge(EquipData piece)
    {
        var board = piece.IsSoulEquip ? SoulBuildUpPrefab : BuildUpPrefab;
        Show(TextId.EQUIPMENT_HEADER_TITLE_BUILDUP, Live.Instantiate(board, MainContents)!.GetComponent<ForgeBoard>());
        // Only after Show, which sets the category for ordinary equipment each time.
        if (piece.IsSoulEquip)
            TipsButton.Category = TutorialTipsCanvas.Category.SoulEquip;
        Status.SetData(piece);
        forge!.Open(this, piece);
    }

    void Show(TextId title, ForgeBoard? forge = null, bool isSale = false)
    {
        // The parameter hides the field of the same name: this.forge is the old board, forge the
        // new one or null.
        if (this.forge != null)
            this.forge.Node.Destroy();
        (this.forge, isForOne) = (forge, false);
        HeaderTitle.Value = TextManager.Get(title);
        TipsButton.Category = TutorialTipsCanvas.Category.Equipment;
        var isList = forge == null && !isSale;
        Status.UnitIconButtonEnabled(isList);
        Status.ResetChangingLooks();
        // The list stays in view during a sale; only a forge takes its place.
        List.Node.Active = forge == null;
        Sale.Node.Active = isSale;
        SelectTargetButton.Node.Active = BuildUpShiftButton.Node.Active = isList;
        ReleaseAllEquipButton.Interactable = SaleShiftButton.Interactable = isList;
        ShowQuantity();
    }

    /// <summary>
    /// Both kinds of equipment share one limit: 120 and 15 pieces count as 135.
    /// </summary>
    void ShowQuantity() => EquipmentQuantityText.Value = " " + TextManager.GetFormat(
        TextId.SLASH1, Home.Equip.All.Count + Home.SoulEquip.All.Count, MemberData.CreateMine().EquipNumMax);

    void Look(EquipData? piece)
    {
        Status.SetData(piece);
        SelectTargetButton.Interactable = BuildUpShiftButton.Interactable = piece != null;
    }

    /// <summary>
    /// Comes for locking and unlocking alike. During a sale the piece is taken out either way;
    /// otherwise the rows in view are drawn again, without a new selection from the storage.
    /// </summary>
    void OnChangedLockStatus(EquipData piece, bool isLocked)
    {
        if (Sale.IsOpen)
            Sale.Remove(piece);
        else
            List.Refill();
    }

    IEnumerator ExpandStock()
    {
        var question = EquipStockLimitExpansionWindow.Open();
        yield return question;
        // The shop only opens; the next check then ends the routine, since nothing has been
        // expanded yet.
        if (question.Answer == EquipStockLimitExpansionWindow.Selection.Purchase)
            Pages.ChangeScene(ScenePrefab.Shop);
        if (question.Answer != EquipStockLimitExpansionWindow.Selection.Expansion)
            yield break;
        yield return Connection.Change<EqMax.Response>(EqMax.Request.Fetch, ShowQuantity);
    }

    IEnumerator ReleaseAll()
    {
        var question = CheckBoxWindow.Ask(TextManager.Get(TextId.RELEASE_ALL_EQUIP_MESSAGE), TextManager.Get(TextId.RELEASE_ALL_EQUIP_CHACK_BOX));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Ask<UnsetAll.Response>(UnsetAll.Request.Fetch, out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // Before List.Open, because the cards look up who wears a piece while they are filled.
        Home.Reload();
        List.Open();
        AutoDestroyWindow.Create(TextManager.Get(TextId.RELEASE_ALL_EQUIP_SUCCESS_MESSAGE));
    }
}
