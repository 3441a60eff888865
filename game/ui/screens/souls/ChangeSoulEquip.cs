/*
 * Turns a unit into soul equipment and goes on to strengthening it on the same board. Init hands
 * over the page; Open then works out the piece the unit would become and offers the ways to pay.
 * Change takes one way through the tie check, the question and the server's answer. After the
 * stored data is reloaded, Show plays the production, whose end runs Finish and opens
 * SoulEqBuildUp on the new piece. Ways and Change read the unit and soul that Open has set, so
 * Open has to come before them.
 */
using Game.Net.Api.MyCardj;
using Game.Production;
using Game.UI.Screens.Equipment;
using Game.UI.Screens.Units;

namespace Game.UI.Screens.Souls;

/// <summary>
/// The board on which a unit becomes equipment for another, for good. What has become of it lies on a circle then, and can be
/// strengthened at once.
/// </summary>
public sealed class ChangeSoulEquip : Component, IUnitStrongly
{
    const string Script = "ChangeSoulEquip/ChangeSoulEquipProduction";
    /// <summary>
    /// Sent to the server as the type of the request, to say which material pays.
    /// </summary>
    const int WithStones = 1, WithBook = 2;
    const double FadeSeconds = 0.3;

    /// <summary>
    /// A tie that has no entry here doesn't hold the unit back.
    /// </summary>
    static readonly Dictionary<UnitTie, TextId> ReasonsToStay = new()
    {
        [UnitTie.Favorite] = TextId.CHANGE_SOUL_NOT_CHANGE_SOUL_TEXT3,
        [UnitTie.Party] = TextId.CHANGE_SOUL_NOT_CHANGE_SOUL_TEXT,
        [UnitTie.WorldBossParty] = TextId.CHANGE_SOUL_NOT_CHANGE_SOUL_TEXT2,
    };

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.REBIRTH_ERROR_ENOUGH_ITEM,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.REBIRTH_ERROR_FAILURE,
    };

    UnitStronglyCanvas page = null!;
    UICharacter unit = null!;

    /// <summary>What the unit would become.</summary>
    SoulEquipData soul = null!;

    public ChangeSoulEquipStatus ChangeSoulEqStatus = null!;

    /// <summary>The unit's small figure.</summary>
    public SceneNode SkelObj = null!;

    /// <summary>What is about the change.</summary>
    public SceneNode ChangeSoulEqObjs = null!;

    public UnitStrItemButton SoulStone = null!, SoulBook = null!;
    public Button MainButton = null!;
    public SceneNode MainButtonEffect = null!;

    /// <summary>Where the new piece is strengthened, and all about it.</summary>
    public SoulEqBuildUp SoulEqBuildUp = null!;

    public EquipStatus SoulEquipStatus = null!;
    public StoneCnt StoneCntObj = null!;
    public SceneNode BackBtnObj = null!;

    public IReadOnlyList<SceneNode> Parts => [Node, ChangeSoulEqStatus.Node];

    public bool HasNews => false;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Init(UnitStronglyCanvas page) => this.page = page;

    public void Open(UICharacter unit, bool isAnother)
    {
        this.unit = unit;
        var master = DatabaseUser.CreateAsMyAccount().GetOrNull<Data.Model.Equipment>(unit.GetSoulEquipId)!;
        // Only a preview, made from the unit's master data and its limit breaks; the real piece
        // comes from the stored data after the change.
        soul = SoulEquipData.Create(master, unit.charaData.charaMember!.limit_break_num);
        ChangeSoulEqStatus.SetData(unit, soul);
        (SkelObj.Active, ChangeSoulEqObjs.Active, SoulEqBuildUp.Node.Active, SoulEquipStatus.Node.Active) = (true, true, false, false);
        foreach (var way in Ways())
        {
            way.Button.Node.Active = way.Item != null;
            if (way.Item == null)
                continue;
            way.Button.SetButtonDisp(way.Item, way.Price, () => StartRoutine(Change(way)));
            way.Button.Interactable = way.IsEnough;
        }
        // Ways is run afresh here and reads the stock again. The great button and its effect are
        // on as soon as one way can be paid.
        MainButton.Interactable = MainButtonEffect.Active = Ways().Any(way => way.IsEnough);
    }

    public IEnumerator Close()
    {
        yield break;
    }

    protected override void OnCreated()
    {
        // First throws if no way can be paid; Open keeps the button locked in that case. Stones
        // come before the book, as Ways yields them.
        MainButton.SetButtonOnClick(() => StartRoutine(Change(Ways().First(way => way.IsEnough))));
        SoulEqBuildUp.HideObjs.AddRange([StoneCntObj.Node, BackBtnObj]);
        // After each strengthening the status beside the circle is written anew first, then the
        // gains are shown on it.
        SoulEqBuildUp.Strengthened = (next, gains) =>
        {
            ShowSoul(next);
            SoulEquipStatus.LookUpChanging(gains, []);
        };
    }

    /// <summary>Stones of the piece's element, or a book for any; the first that there is before the other.</summary>
    IEnumerable<Way> Ways()
    {
        // Without a config, or without an entry for the attribute or rarity, the lookups give 0.
        var config = DatabaseUser.CreateAsMyAccount().GetOrNull<SoulEquipConfig>("0");
        var stone = config?.SoulStoneList.GetValueOrDefault(soul.Attribute) ?? 0;
        var price = config?.SoulStoneNumList.GetValueOrDefault(soul.Rare) ?? 0;
        // A price of 0 means there is no such way. Without this check any stock would be enough
        // for it, as even 0 held is at least 0.
        yield return new(WithStones, SoulStone, price > 0 ? Home.Item.SelectById(stone) : null, price);
        yield return new(WithBook, SoulBook, Home.Item.SelectById(config?.book_id ?? 0), 1);
    }

    IEnumerator Change(Way way)
    {
        // Asked at the moment of the tap and before the question, so a tied unit never gets as far
        // as the request.
        if (ReasonsToStay.TryGetValue(unit.FindTie(), out var reason))
        {
            yield return MessageDialogCanvas.Tell(reason);
            yield break;
        }
        var question = ChangeEquipConfirmationWindow.Open(unit, soul, way.Item!, way.Price);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Ask<ChangeEq.Response>(answer => ChangeEq.Request.Fetch(answer, unit.MemberId.ToString(), way.Type), out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        // Has to come before the lookup below: the answer names the new piece, and its full data
        // is taken from the reloaded storage.
        Home.Reload();
        yield return Show(Home.SoulEquip.SelectById(asked.Response!.FindMade(soul.MasterId).id)!);
    }

    ScreenProduction Show(SoulEquipData made)
    {
        ShowSoul(made);
        // Already filled but invisible, so that Fade can bring it in while the unit's parts go
        // out.
        SoulEquipStatus.Node.AddComponentWithCheck<CanvasGroup>().Alpha = 0;
        return ScreenProduction.Play(null, Script, screen =>
        {
            screen.AddCanvas();
            screen.Stage.OtherDataList = [new(Fade), new(() => Bring(made))];
            screen.Put(ObjectListID.ATTACKER, SkelObj);
            screen.Put(ObjectListID.TARGET, Node);
            screen.Put(ObjectListID.TARGET + 1, SoulEqBuildUp.IconPos);
            foreach (var node in new[] { StoneCntObj.Node, BackBtnObj, SoulEqBuildUp.Controls })
                screen.Hide(node);
            screen.Ended = () => Finish(made);
        });
    }

    /// <summary>What told of the unit makes room for what tells of the piece.</summary>
    void Fade()
    {
        foreach (var part in page.UnitParts)
            part.AddComponentWithCheck<CanvasGroup>().FadeTo(0, FadeSeconds);
        SoulEquipStatus.Node.AddComponentWithCheck<CanvasGroup>().FadeTo(1, FadeSeconds);
    }

    void Bring(SoulEquipData made)
    {
        (ChangeSoulEqObjs.Active, SoulEqBuildUp.Node.Active) = (false, true);
        SoulEqBuildUp.UpdataIcon(made);
    }

    /// <summary>However far it was shown, the unit is gone.</summary>
    void Finish(SoulEquipData made)
    {
        // Sets the end state outright, whether or not Fade and Bring have run. Bring can run
        // twice, since it only sets what is shown.
        Bring(made);
        SkelObj.Active = false;
        SoulEquipStatus.Node.AddComponentWithCheck<CanvasGroup>().Alpha = 1;
        page.LeaveUnit(TextId.SOUL_EQUIP_TITLE, TutorialTipsCanvas.Category.SoulEquip);
        SoulEqBuildUp.Open(made);
    }

    void ShowSoul(SoulEquipData next)
    {
        SoulEquipStatus.Node.Active = true;
        SoulEquipStatus.SetData(next);
        StoneCntObj.Node.Active = true;
        StoneCntObj.SetStoneCnt(next.Rare);
    }

    sealed record Way(int Type, UnitStrItemButton Button, ItemData? Item, int Price)
    {
        /// <summary>
        /// Without an item the comparison with null is false, so a missing way is never enough.
        /// With a price of 3, 3 held will do and 2 won't.
        /// </summary>
        public bool IsEnough => Item?.GetHaveNum() >= Price;
    }
}
