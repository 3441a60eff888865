using Game.Net.Api.MyCardj;

namespace Game.UI.Screens.Units;

/// <summary>
/// The board on which a unit gains levels, evolves and awakens. Three great buttons change their places: the deed in the
/// middle is the one whose materials lie ready.
/// </summary>
public sealed partial class UnitStrongly : Component, IUnitStrongly
{
    const string LvupPath = "UI/Unit/Prefabs/UnitStrongly/LvUp";
    const int Learn = 1, Evolve = 2, Awaken = 3;
    const int MaxLvUpEffectCnt = 15, LevelSound = 19;
    const int LevelVoice = 14, EvolutionVoice = 15, AwakeningVoice = 16;

    /// <summary>Coins for an evolution, by the unit's rarity.</summary>
    static readonly int[] UseCoins = [0, 5000, 10000, 25000, 50000, 100000];

    static readonly int[] EvoBoostIdList = [ServerConst.ITEM_ID_EVO_ENH_S, ServerConst.ITEM_ID_EVO_ENH_M, ServerConst.ITEM_ID_EVO_ENH_L, ServerConst.ITEM_ID_EVO_ENH_LL];

    readonly List<SceneNode> lvUpEffects = [];
    CountedText coins = null!;
    ButtonRing ring = null!;
    UnitStronglyCanvas page = null!;
    UnitDraft<(int Kind, int ItemId)> draft = null!;

    /// <summary>What the unit was before the player began to use something, to stand beside what it becomes.</summary>
    CharaStatus? before;

    public UnitStatusFrame unitStatus = null!;
    public Text CoinText = null!;
    public StoneCnt StoneRootObj = null!;

    /// <summary>In the order of <see cref="WorkingMode"/>; each stands on a holder of its own.</summary>
    public List<Button> MainButtons = [];

    /// <summary>Shine around the buttons of what can be done.</summary>
    public List<SceneNode> BtnEffectObjs = [];

    public Text BtnAwakeCnt = null!;
    public SceneNode BtnStronglyMethod = null!;
    public UnitStronglyPushHoldControl HoldControl = null!;
    public UnitStrItemButtonsController ItemButtonController = null!;
    public Animator EffectAnim = null!;

    /// <summary>Take the holders round when the buttons change their places: the middle, the right, the left.</summary>
    public List<SceneNode> AnimationButtonObjList = [];

    /// <summary>Where new levels jump up.</summary>
    public SceneNode popupTextPos = null!;

    public enum WorkingMode
    {
        Str = 0,
        Evo = 1,
        Awake = 2,
    }

    public IReadOnlyList<SceneNode> Parts => [Node, StoneRootObj.Node, unitStatus.Node, page.unitImage.Node];

    public bool HasNews => !draft.Log.IsEmpty || HoldControl.IsBuying;

    public WorkingMode NowMode => (WorkingMode)ring.Front;

    UICharacter Unit => draft.Unit;

    MemberCard Card => Unit.charaData.charaMember!;

    ItemData Coins => draft.Item(ServerConst.ITEM_ID_POINT);

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Init(UnitStronglyCanvas page) => this.page = page;

    public void Open(UICharacter unit, bool isAnother)
    {
        Renew(unit);
        if (isAnother)
            ForgetLevelUps();
        unitStatus.UpdateUnitStatus(Unit, expAnimTime: 1);
        ShowDeeds();
        ShowMaterials(NowMode);
        ShowLight(NowMode);
        if (isAnother && !CanDo(NowMode) && NowMode != WorkingMode.Str)
            StartRoutine(Turn(WorkingMode.Str));
    }

    public IEnumerator Close()
    {
        yield return Settle();
        if (!HasNews)
            yield break;
        yield return Send(out _);
        Open(Home.HaveUnitList[Unit.MemberId], isAnother: false);
    }

    /// <summary>Called by the ring's animation when the materials are out of sight.</summary>
    public void AnimationHideItemButton() => ShowMaterials(NowMode);

    protected override void OnCreated()
    {
        coins = new(CoinText);
        ring = new(MainButtons, AnimationButtonObjList, EffectAnim);
        HoldControl.Setup(this);
        ItemButtonController.Began.Add(Begin);
        for (var i = 0; i < MainButtons.Count; i++)
        {
            var mode = (WorkingMode)i;
            MainButtons[i].SetButtonOnClick(() => Press(mode), ButtonExtensions.NoSound);
            WhyNot.Explain(MainButtons[i], () => WhatIsMissing(mode));
        }
    }

    void Press(WorkingMode mode)
    {
        // The middle button for levels is held, not tapped.
        if (mode == NowMode && mode == WorkingMode.Str)
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        StartRoutine(mode != NowMode ? Turn(mode) : mode == WorkingMode.Evo ? DoEvolve() : DoAwaken(SummonStones.PriceOf(Unit) == null));
    }

    /// <summary>Finishes what is being counted; a level that has been paid is still reached.</summary>
    IEnumerator Settle()
    {
        ItemButtonController.ImmediatelyReflect();
        HoldControl.LetGo();
        yield return Delay.Until(() => !HoldControl.IsBuying);
    }

    void Renew(UICharacter unit)
    {
        draft = new(unit);
        before = null;
    }

    bool CanDo(WorkingMode mode) => mode switch
    {
        WorkingMode.Str => !Unit.IsMaxLv && Coins.GetHaveNum() >= PointsToNextLevel,
        WorkingMode.Evo => Unit.IsEvolution,
        _ => Unit.IsAwakening,
    };

    string WhatIsMissing(WorkingMode mode) => mode switch
    {
        WorkingMode.Str when !Unit.IsMaxLv => TextManager.GetFormat(TextId.GACHA_INSUFFICIENT_TEXT, Coins.GetName()),
        WorkingMode.Str when !Unit.IsMaxEvo || !Unit.IsMaxAwakening => TextManager.Get(TextId.UNIT_LEVEL_AT_CAP),
        WorkingMode.Evo when Unit.IsMaxEvo => TextManager.Get(TextId.UNIT_STRONGLY_HIGHEST_RARITY),
        WorkingMode.Evo when !Unit.IsEvolutionLv =>
            TextManager.GetFormat(TextId.UNIT_STRONGLY_EVOLVE_LACK_OF_LV, UICharacter.BoundLvList[Unit.StatusData.rare - 1]),
        WorkingMode.Evo => TextManager.Get(TextId.UNIT_STRONGLY_EVOLVE_LACK_OF_EXP),
        WorkingMode.Awake when !Unit.IsMaxAwakening => TextManager.GetFormat(TextId.GACHA_INSUFFICIENT_TEXT, Unit.SummonStoneData!.GetName()),
        _ => TextManager.Get(TextId.EQUIPMENT_BUILDUP_NOTICE_LIMIT),
    };

    /// <summary>Which of the great deeds are possible, and what there is to pay for them.</summary>
    void ShowDeeds()
    {
        for (var i = 0; i < MainButtons.Count; i++)
        {
            var mode = (WorkingMode)i;
            BtnEffectObjs[i].Active = CanDo(mode);
            MainButtons[i].Interactable = mode != NowMode || CanDo(mode);
        }
        BtnStronglyMethod.Active = NowMode == WorkingMode.Str && CanDo(WorkingMode.Str);
        BtnAwakeCnt.Value = TextManager.GetFormat(TextId.SLASH1, Card.limit_break_num, UICharacter.MaxAwakenings);
        StoneRootObj.SetStoneCnt(Unit.charaData.charaMaster.rare);
        coins.Show(Coins.GetHaveNum());
    }

    /// <summary>The buttons walk round until the wanted one stands in the middle.</summary>
    IEnumerator Turn(WorkingMode mode)
    {
        ItemButtonController.ImmediatelyReflect();
        unitStatus.UpdateUnitStatus(Unit);
        nsEventSystem.Disable();
        try
        {
            ShowLight(mode);
            yield return ring.Turn((int)mode);
        }
        finally
        {
            // Also when the page is gone by then.
            nsEventSystem.Enable();
        }
        ShowDeeds();
    }

    /// <summary>Each deed has its colour.</summary>
    void ShowLight(WorkingMode mode) => EffectAnim.Trigger(mode switch { WorkingMode.Str => "Strongly", WorkingMode.Evo => "Evolution", _ => "Awakening" });

    IEnumerator Send(out ResponseHandling<Enh.Response> sent) => draft.Send(
        (answer, uses) => Enh.Request.Fetch(answer, Unit.MemberId, [.. uses.Select(entry => (entry.Use.Kind, entry.Use.ItemId, entry.Count))]), out sent);
}
