/*
 * Shows one unit's page and leads from it to the pages and windows that change the unit. Start
 * ties the buttons to their deeds, while ShowUnit fills the page and decides which buttons answer.
 * Deeds that need the server or the player's answer run as routines: each waits, looks at the
 * result, and only then redraws, opens a window or leaves the page.
 */
using Game.Net.Api.MyCardj;
using Game.UI.Screens.Equipment;
using Game.UI.Screens.Items;
using static Game.UI.Kit.ChangeScenePrefabController;
using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Units;

/// <summary>
/// One unit: what it is, how strong, and what it wears. From here it is strengthened, taught and dressed. Somebody else's
/// can only be looked at.
/// </summary>
public sealed class UnitDetailCanvas : UnitPage
{
    const string OpenSlotPath = "UI/Unit/Prefabs/OpenSlot";
    const int SlotSound = 7021, ShineSound = 7046;
    const float SoundPitch = 1.25f;

    static readonly SpriteTable Hearts = new("UI/Unit/Atlas/Char_list_atlas", "char_favorite_off", "char_favorite_on");

    public UnitStatusFrame unitStatus = null!;
    public WornPieces Worn = null!;
    public SoulEquipPlace SoulEquip = null!;
    public Button SoulEquipIconBtn = null!;
    public Button char_favorite = null!;
    public Button button_dust = null!;
    public Button button_catalog = null!;
    public Button button_evo_bonus = null!;
    public Button button_expansion = null!;
    public Button button_strongly = null!;
    public Button button_skill = null!;
    public Button button_equip = null!;

    /// <summary>What it explains is mostly soul equipment.</summary>
    public SceneNode TutorialTipsButton = null!;

    /// <summary>
    /// The handlers read Unit when they are tapped, not when they are set, so they act on the unit
    /// that the page has by then.
    /// </summary>
    protected override void Start()
    {
        button_expansion.SetButtonOnClick(() => CharaWholeImageController.Create(null, Unit));
        button_catalog.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.ILLUSTRATION), "info/book", Unit.StatusData.CharId));
        char_favorite.SetButtonOnClick(() => StartRoutine(MakeFavorite()));
        button_evo_bonus.SetButtonOnClick(() => StartRoutine(ShowReward()));
        button_dust.SetButtonOnClick(() => StartRoutine(Sell()));
        button_strongly.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.CharStrongly, given: Unit));
        button_skill.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.CharSkill, given: Unit));
        // Wrapped in a lambda because OpenEquipment has a parameter: the button gives none, so the
        // default, the weapon, applies. Worn hands over the position itself.
        button_equip.SetButtonOnClick(() => OpenEquipment());
        Worn.Tapped.Add(OpenEquipment);
        Worn.PictureTapped.Add(OpenPiece);
        SoulEquipIconBtn.SetButtonOnClick(() =>
        {
            // An open place leads to dressing; a closed one first has to be paid for.
            if (Unit.IsSoulEqSlot)
                OpenEquipment(EquipPosition.SoulEquip);
            else
                StartRoutine(OpenSoulPlace());
        });
    }

    protected override void ShowUnit()
    {
        unitStatus.UpdateUnitStatus(Unit, expAnimTime: 1);
        unitImage.UpdateCharaImage(Unit, UnitCharacterImage.LoadImageType.Long);
        Worn.Show(Unit);
        SoulEquip.Show(Unit);
        ShowFavorite();
        button_catalog.Node.Active = Unit.charaData.charaMaster.hide_flg == 0;
        TutorialTipsButton.Active = !SealedData.ShouledSealeSoulEquip();

        // Set both ways each time, so that buttons shut for somebody else's unit open again for
        // one's own.
        var isMine = Unit.IsOwnerYourself;
        foreach (var deed in new[] { button_dust, button_strongly, button_equip, SoulEquipIconBtn })
            deed.Interactable = isMine;
        Worn.SetButtonEnable(isMine);
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    /// <summary>
    /// Kept apart from ShowUnit so that the heart alone can be redrawn after a request. The
    /// favorite is the one whose id the player's member data names. Its heart can't be tapped, so
    /// here a favorite is only replaced by choosing another unit.
    /// </summary>
    void ShowFavorite()
    {
        var isFavorite = Unit.MemberId == MemberData.CreateMine().Member?.t_member_card_id;
        char_favorite.Node.Active = Unit.IsOwnerYourself;
        char_favorite.GetComponent<Image>()!.Sprite = Hearts[isFavorite ? 1 : 0];
        char_favorite.Interactable = !isFavorite;
    }

    IEnumerator MakeFavorite()
    {
        // The answer itself is dropped: ShowFavorite reads the member data again, and the heart
        // shows whatever stands there.
        yield return Connection.Ask<Fav.Response>(answer => Fav.Request.Fetch(answer, Unit.MemberId), out _);
        ShowFavorite();
    }

    IEnumerator ShowReward()
    {
        yield return Connection.Ask<ChkMaxEvo.Response>(answer => ChkMaxEvo.Request.Fetch(answer, Unit.StatusData.CharId), out var asked);
        // Opens nothing when the request failed or the list of rewards is empty. A flag of 1 makes
        // the window show them as already received.
        if (asked is { HasSucceeded: true, Response.extra: { max_rare_reward.Count: > 0 } reward })
            MaxRareRewardWindow.Open(Unit, reward.max_rare_reward, reward.is_rare_reward == 1);
    }

    IEnumerator Sell()
    {
        var window = UnitSellWindow.Open(Unit);
        yield return window;
        // A sold unit has no page to return to, so the page is left; after a cancelled sale it
        // stays as it was.
        if (window.IsSold)
            OnBack();
    }

    void OpenEquipment(EquipPosition position = EquipPosition.Weapon) => Pages.ChangeScene(ScenePrefab.CharEquip, given: new UnitToDress(Unit, position));

    /// <summary>Leads to where a piece is strengthened, or where a place without one gets it.</summary>
    void OpenPiece(EquipPosition position)
    {
        if (Unit.EquipItemList.GetValueOrDefault(position) is { } piece)
            Pages.ChangeScene(ScenePrefab.Equip, given: new EquipToShow(piece, IsOnForge: true));
        else
            OpenEquipment(position);
    }

    /// <summary>
    /// Opens the unit's closed place for soul equipment in exchange for orbs: asks the player, then
    /// the server, and redraws only after success.
    /// </summary>
    IEnumerator OpenSoulPlace()
    {
        var orbs = Home.Item.SelectById(ServerConst.ITEM_ID_YELLOW_ORB)!;
        // The price depends on the unit's rarity; without an entry for it, 0 is used.
        var price = DatabaseUser.CreateAsMyAccount().GetOrNull<SoulEquipConfig>("0")?.OrbNumList.GetValueOrDefault(Unit.charaData.charaMaster.rare) ?? 0;
        // What would remain after paying. With 30 orbs and a price of 50 this is -20, so the
        // window tells of the lack and offers only closing; with 80 it is 30, and the player can
        // agree. Exactly 0 is still enough.
        var left = orbs.GetHaveNum() - price;
        var question = ItemUsageConfirmationWindow.Create();
        question.Open(
            TextManager.GetFormat(left < 0 ? TextId.GACHA_INSUFFICIENT_TEXT : TextId.SOUL_EQUIP_ADD_SLOT, orbs.GetName()),
            left < 0 ? ButtonMode.CLOSE_ONLY : ButtonMode.DEFAULT, new([orbs], [left]), SortingOrderList.UI_007);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Change<AddSoulEqSlot.Response>(answer => AddSoulEqSlot.Request.Fetch(answer, Unit.MemberId.ToString()), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // Comes before the banner, so that the seal is already redrawn when the opening plays over
        // the button.
        Show();
        SoundPlayer.PlaySE(SlotSound, pitch: SoundPitch);
        SoundPlayer.PlaySE(ShineSound, pitch: SoundPitch);
        OneShotBanner.Create<OneShotBanner>(OpenSlotPath, SoulEquipIconBtn.Node).Play();
    }
}
