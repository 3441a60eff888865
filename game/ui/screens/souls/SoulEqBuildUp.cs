using Game.Net.Api.Eqj;
using Game.Production;
using Game.UI.Screens.Units;
using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Souls;

/// <summary>Soul equipment on its circle, and three materials. Each of them takes it a level further; the great button chooses among them.</summary>
public sealed class SoulEqBuildUp : Component
{
    const string Script = "SoulEquip/SoulEquipProduction";
    const int WithStones = 1, WithBook = 2, WithSoul = 3;

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.REBIRTH_ERROR_FAILURE };

    EquipIcon? icon;
    UnitIconController? face;
    SoulEquipData soul = null!;

    public SceneNode Circle = null!;

    /// <summary>Where the piece lies on it.</summary>
    public SceneNode IconPos = null!;

    /// <summary>All that can be tapped here; away while something is shown.</summary>
    public SceneNode Controls = null!;

    public Button MainButton = null!;
    public Text MainBtnText = null!;
    public UnitStrItemButton StrengtheningItem = null!, SummonStone = null!, AwakeningItem = null!;

    /// <summary>On the summon stones, where the face of their unit stands.</summary>
    public SceneNode UnitIconPos = null!;

    /// <summary>Says why nothing can be done.</summary>
    public SceneNode NoticeTextRoot = null!;

    public Text NoticeText = null!;

    /// <summary>What else is in the way while the piece is worked on.</summary>
    public List<SceneNode> HideObjs { get; } = [];

    /// <summary>Told what the piece is now, and what each of its values has gained.</summary>
    public Action<SoulEquipData, Equip.VariableParameter>? Strengthened { get; set; }

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Open(SoulEquipData soul)
    {
        Show(soul);
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.SoulEquip));
    }

    public void UpdataIcon(SoulEquipData soul)
    {
        icon = icon == null ? EquipIcon.Create(IconPos) : icon;
        icon.SetEquipData(soul);
    }

    protected override void OnCreated() => MainButton.SetButtonOnClick(() => Use(Ways().First(way => way.Price != null)));

    void Show(SoulEquipData next)
    {
        soul = next;
        UpdataIcon(soul);
        MainBtnText.Value = TextManager.GetFormat(TextId.SLASH1, soul.BuildUpNum, Equip.BuildUpMax);
        var canBuildUp = soul.CanBuildUp && Ways().Any(way => way.Price != null);
        foreach (var way in Ways())
        {
            way.Button.Node.Active = way.Item != null;
            if (way.Item is not { } item)
                continue;
            way.Button.SetButtonDisp(item, soul.PieceNum, () => Use(way));
            // Stones that stand for any are used by the great button alone.
            way.Button.Interactable = canBuildUp && item.GetHaveNum() >= (way.Type == WithStones ? soul.PieceNum : 1);
        }
        ShowWhoseStones(soul.GetAwakeStone());
        MainButton.Interactable = canBuildUp;
        NoticeTextRoot.Active = !canBuildUp;
        NoticeText.Value = soul.CanBuildUp
            ? TextManager.GetFormat(TextId.ITEM_NOTICE_SHORTAGE, TextManager.Get(TextId.ITEMLIST_TAG_SUMMON_STONE))
            : TextManager.Get(TextId.EQUIPMENT_BUILDUP_NOTICE_LIMIT);
    }

    /// <summary>The unit itself may be gone.</summary>
    void ShowWhoseStones(ItemData? stones)
    {
        if (face == null)
        {
            face = UnitIconController.InstantiateEmpty(UnitIconPos);
            face.SetScale(CommonIcon.ScaleType.E_38PX);
            face.SetButtonActive(false);
        }
        face.UpdateItem(UICharacter.CreateForShow(stones?.GetId() ?? 0));
        face.HideLabel();
        face.SetEnableRareImage(false);
        face.SetImageColor(stones?.GetHaveNum() >= soul.PieceNum ? Color.White : ChangeColors.Locked);
    }

    /// <summary>What it can be strengthened with, the first that there is before the others.</summary>
    IEnumerable<Way> Ways()
    {
        var own = SealedData.IsSealedSoulEquipEnhItem() ? null : soul.GetStrItem();
        var (stones, book) = (soul.GetAwakeStone(), Home.Item.GetAwakeningData());
        yield return new(WithSoul, StrengtheningItem, own, PriceOf(own));
        yield return new(WithStones, SummonStone, stones, SummonStones.PriceOf(stones, soul.PieceNum, soul.Rare));
        yield return new(WithBook, AwakeningItem, book, PriceOf(book));
    }

    static ConfirmationWindowData? PriceOf(ItemData? item) => item?.GetHaveNum() > 0 ? new([item], [item.GetHaveNum() - 1]) : null;

    void Use(Way way)
    {
        if (way.Price is { } price)
            StartRoutine(Strengthen(way.Type, price));
    }

    IEnumerator Strengthen(int type, ConfirmationWindowData price)
    {
        var question = Create();
        question.Open(TextManager.GetFormat(TextId.SOUL_EQUIP_STRENGTHEN, soul.parameter.Name, price.dataList[0].GetName()), ButtonMode.DEFAULT, price);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Change<SoulEqEnh.Response>(answer => SoulEqEnh.Request.Fetch(answer, int.Parse(soul.MemberId), type), out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        yield return ScreenProduction.Play(null, Script, screen =>
        {
            screen.AddCanvas();
            screen.Put(ObjectListID.TARGET, Circle);
            screen.Hide(Controls);
            HideObjs.ForEach(screen.Hide);
            screen.Ended = ShowGain;
        });
    }

    void ShowGain()
    {
        var before = EquipDataComputer.MakeStatusOfInitialPlusBuildUp(soul);
        Show(Home.SoulEquip.SelectById(soul.MemberId)!);
        Strengthened?.Invoke(soul, EquipDataComputer.MakeStatusOfInitialPlusBuildUp(soul) - before);
    }

    /// <param name="Price">Null as long as there isn't enough.</param>
    sealed record Way(int Type, UnitStrItemButton Button, ItemData? Item, ConfirmationWindowData? Price);
}
