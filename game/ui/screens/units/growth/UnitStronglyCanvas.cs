using Game.Production;

namespace Game.UI.Screens.Units;

/// <summary>
/// Where a unit grows. Three boards are laid before it, one at a time: levels with evolution and awakening, rebirth, and soul
/// equipment. What is used on one goes to the server when it is left.
/// </summary>
public sealed class UnitStronglyCanvas : UnitPage
{
    const int StronglyBoard = 0, SoulBoard = 2;

    /// <summary>While the world behind the unit is dark, these two stand before it.</summary>
    const int CircleOrder = 350, IllustrationOrder = 300;

    static readonly int[] Voices = [14, 15, 16];

    /// <summary>The name, the explanations, and the trigger of the animation of each board.</summary>
    static readonly (TextId Title, TutorialTipsCanvas.Category Tips, string Trigger)[] Boards =
    [
        (TextId.CHARA_STRENGTHENING_TITLE, TutorialTipsCanvas.Category.CharaStrongly, "RebirthToStrongly"),
        (TextId.REBIRTH_TITLE, TutorialTipsCanvas.Category.CharaRebirth, "Rebirth"),
        (TextId.CHANGE_SOUL_TITLE, TutorialTipsCanvas.Category.ChangeSoulEquip, "ChangeSoul"),
    ];

    SoundSource? NowPlayVoice;
    int board;
    bool isBusy;

    public Text PageTitle = null!;
    public TutorialTipsButton TipsButton = null!;

    /// <summary>Levels, rebirth, soul equipment.</summary>
    public List<IUnitStrongly> BoardList = [];

    public UnitStatusFrame UnitStatus = null!;
    public Button AwakeBonusBtn = null!;
    public UnitStrCharacter UnitSkelAndIllust = null!;

    /// <summary>One a board.</summary>
    public List<Toggle> toggleList = [];
    public SceneNode toggleCursor = null!;
    public SceneNode tab = null!;
    public Animator ChangeAnimator = null!;

    /// <summary>The layer of the circle and the illustration, which take part when the unit has made a great step.</summary>
    public SceneNode GrowthLight = null!;
    public Canvas Magiccircle = null!;
    public Canvas BG_CharacterPos = null!;
    public SceneNode UnitSkel = null!;

    /// <summary>What would be in the way then.</summary>
    public List<SceneNode> HideObjs = [];

    /// <summary>All that is about the unit, and leads to others. It goes when the unit has become something else.</summary>
    public List<SceneNode> UnitParts = [];

    IUnitStrongly Board => BoardList[board];

    /// <summary>Whoever can't become soul equipment is passed over where that is done.</summary>
    protected override IReadOnlyList<int> Order => board == SoulBoard ? [.. base.Order.Where(id => Home.HaveUnitList[id].IsTargetChangeSoulEq)] : base.Order;

    protected override IEnumerator? StartScene(UICharacter given)
    {
        foreach (var part in UnitParts)
            (part.Active, part.AddComponentWithCheck<CanvasGroup>().Alpha) = (true, 1);
        tab.Active = DatabaseUser.CreateAsMyAccount().GetOrNull<SealedData>("sealed") is not { SealedRebirth: not 0 };
        toggleList[SoulBoard].Node.Active = !SealedData.ShouledSealeSoulEquip();
        Lay(StronglyBoard);
        return base.StartScene(given);
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(Boards[board].Tips));
        return null;
    }

    public override bool IsChangeScene() => !Board.HasNews;

    public override void CancelChangeScene() => StartRoutine(Finish(Pages.RetrySceneChange));

    public override void EndScene() => FadeVoice();

    /// <summary>Lets the unit say one of its lines; a new one takes the place of the last.</summary>
    public void PlayVoice(int line)
    {
        SoundPlayer.StopSE(NowPlayVoice);
        NowPlayVoice = SoundPlayer.PlayVoice(Unit.charaData.charaMaster.phylon, line);
    }

    /// <summary>Shows a great step; the unit becomes what it will be in the brightest moment.</summary>
    public IEnumerator Celebrate(string script, Action reveal)
    {
        var isRevealed = false;
        yield return ScreenProduction.Play(null, script, screen =>
        {
            screen.AddCanvas();
            screen.Stage.OtherDataList = [new(Reveal)];
            screen.Put(ObjectListID.TARGET, GrowthLight);
            screen.Put(ObjectListID.ATTACKER, UnitSkel);
            (Magiccircle.Order, BG_CharacterPos.Order) = (CircleOrder, IllustrationOrder);
            HideObjs.ForEach(screen.Hide);
        });
        (Magiccircle.Order, BG_CharacterPos.Order) = (null, null);
        // Also when the show has broken off before.
        if (!isRevealed)
            Reveal();

        void Reveal()
        {
            isRevealed = true;
            reveal();
        }
    }

    /// <summary>The unit is no more: lets go of all that was about it, and is about what it has become.</summary>
    public void LeaveUnit(TextId title, TutorialTipsCanvas.Category tips)
    {
        foreach (var part in UnitParts)
            part.Active = false;
        Entitle(title, tips);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var each in BoardList)
            each.Init(this);
    }

    protected override void Start()
    {
        AwakeBonusBtn.SetButtonOnClick(() => AwakeWindow.Open(Unit));
        for (var i = 0; i < toggleList.Count; i++)
        {
            var next = i;
            toggleList[i].SetToggleOnClick(() => OnClickToggle(next));
        }
    }

    protected override void ShowUnit()
    {
        unitImage.UpdateCharaImage(Unit, UnitCharacterImage.LoadImageType.Short);
        UnitSkelAndIllust.SetCharacter(Unit);
        foreach (var line in Voices)
            SoundPlayer.LoadVoice(Unit.charaData.charaMaster.phylon, line);
        toggleList[SoulBoard].Interactable = Unit.IsTargetChangeSoulEq;
        Board.Open(Unit, isAnother: true);
    }

    protected override void OnBack()
    {
        if (Home.HaveUnitList.ContainsKey(Unit.MemberId))
            base.OnBack();
        else
            Pages.ChangeSceneAndDeleteOldScene(ChangeScenePrefabController.ScenePrefab.Char, backSceneId: ChangeScenePrefabController.ScenePrefab.Home);
    }

    protected override void Turn(UICharacter next)
    {
        if (isBusy)
        {
            SetArrows();
            return;
        }
        FadeVoice();
        StartRoutine(Finish(() =>
        {
            base.Turn(next);
            SetArrows();
        }));
    }

    void OnClickToggle(int next)
    {
        if (next != board)
            StartRoutine(Finish(() =>
            {
                Lay(next);
                SetArrows();
                ChangeAnimator.Trigger(Boards[next].Trigger);
                Board.Open(Unit, isAnother: false);
                StartRoutine(SubTutorialPlayer.PlayIfNeeded(Boards[next].Tips));
            }));
    }

    /// <summary>Tells the server what was used, then goes on; one wish after the other.</summary>
    IEnumerator Finish(Action then)
    {
        yield return Delay.Until(() => !isBusy);
        isBusy = true;
        yield return Board.Close();
        isBusy = false;
        then();
    }

    void Lay(int next)
    {
        foreach (var part in Board.Parts)
            part.Active = false;
        board = next;
        foreach (var part in Board.Parts)
            part.Active = true;
        Entitle(Boards[board].Title, Boards[board].Tips);
        toggleList[board].IsOn = true;
        toggleCursor.SetParent(toggleList[board].Node, keepWorld: false);
        UnitSkelAndIllust.SkelPageDeploy(board);
    }

    void Entitle(TextId title, TutorialTipsCanvas.Category tips) => (PageTitle.Value, TipsButton.Category) = (TextManager.Get(title), tips);

    void FadeVoice()
    {
        SoundPlayer.SetVolumeSEFade(NowPlayVoice, 0, 0.3);
        NowPlayVoice = null;
    }
}
