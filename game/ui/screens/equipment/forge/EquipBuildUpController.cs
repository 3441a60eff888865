namespace Game.UI.Screens.Equipment;

/// <summary>
/// The forge: a piece gains levels, its enchantments are strengthened, or chance gives it new ones. The three great buttons change
/// their places; the one in front does its deed.
/// </summary>
public sealed class EquipBuildUpController : ForgeBoard
{
    /// <summary>The light of each deed.</summary>
    static readonly string[] Lights = ["Strongly", "Evolution", "Awakening"];

    ForgeMode[] modes = [];
    ButtonRing ring = null!;
    EquipBasePage page = null!;
    string pieceId = "";
    OneShotBanner? outcome;

    public BuildUpMode BuildUpMode = null!;
    public EnchantBuildUpMode EnchantBuildUpMode = null!;
    public ResetMode ResetMode = null!;
    public CommonIcon EquipIcon = null!;
    public EquipSuccessRateInfo RateInfo = null!;
    public SceneNode NoticeTextRoot = null!;
    public Text NoticeText = null!;
    public Button InfusionListBtn = null!;

    /// <summary>Burns while a request is under way.</summary>
    public Animator CircleEffect = null!;

    public Smith Smith = null!;

    public Animator EffectAnim = null!;

    /// <summary>Take the great buttons round.</summary>
    public List<SceneNode> AnimationButtonObjList = [];

    /// <summary>Before the piece, and around it.</summary>
    public SceneNode ButtonAnimPos = null!, CircleEffectPos = null!;

    /// <summary>While a deed is under way.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>As the server has left it.</summary>
    public EquipData Piece => DataStorageWhenChangeScenePrefab.Instance!.Equip.SelectById(pieceId)!;

    /// <summary>Where everything about the piece is read.</summary>
    public EquipStatus Status => page.Status;

    public override void Open(EquipBasePage page, EquipData piece)
    {
        (this.page, pieceId) = (page, piece.MemberId);
        EquipIcon.CreateIcon(piece);
        ShowParts();
        Show();
    }

    /// <summary>Shows what can be done now, and why not.</summary>
    public void Show()
    {
        for (var i = 0; i < modes.Length; i++)
        {
            modes[i].Show();
            modes[i].MainButton.Interactable = i != ring.Front || modes[i].IsReady;
        }
        var mode = modes[ring.Front];
        NoticeText.Value = mode.Notice;
        NoticeTextRoot.Active = mode.Notice != "";
        ShowRate();
    }

    /// <summary>Every level has a chance of its own; behind the highest there is none.</summary>
    public void ShowRate()
    {
        var fixedRate = modes[ring.Front].FixedRate;
        RateInfo.Node.Active = fixedRate != null || Piece.CanBuildUp;
        if (RateInfo.Node.Active)
            RateInfo.Show(Piece, fixedRate, whenOver: () =>
            {
                // Nothing that a deed has closed may open before its end.
                if (IsBusy)
                    ShowRate();
                else
                    Show();
            });
    }

    /// <summary>Does something that must not be disturbed; of the page, only what the deed itself leaves open can be touched.</summary>
    public void Work(IEnumerator deed) => StartRoutine(Steps(deed));

    /// <summary>Asks the server while the circle burns and the hammer strikes. A refusal is told, and ends it.</summary>
    public IEnumerator Ask<T>(Action<ResponseHandling<T>> send, out ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals = null)
        where T : ApiResponse
    {
        CircleEffect.Trigger("BtnStart");
        Smith.Strike();
        send(asked = new());
        return Wait(asked, refusals);
    }

    /// <summary>Shows how it went, with a number where it went well.</summary>
    public OneShotBanner ShowResult(bool hasSucceeded, int number)
    {
        // In a row, the next one comes while the last is still there.
        if (outcome != null)
            outcome.Node.Destroy();
        outcome = OneShotBanner.Create<OneShotBanner>("UI/Equip/Prefabs/BuildUp/BuildUpText", ButtonAnimPos);
        if (hasSucceeded)
            outcome.Node.Find("SuccessNum")!.GetComponent<Image>()!.Sprite = EquipSprites.Successes[number];
        outcome.GetComponent<Animator>()!.Trigger(hasSucceeded ? "Success" : "Failure");
        return outcome.Play();
    }

    public OneShotBanner ShowReset() => OneShotBanner.Create<OneShotBanner>("UI/Equip/Prefabs/BuildUp/ResetFront", ButtonAnimPos).Play();

    public OneShotBanner ShowAroundPiece(string effect) => OneShotBanner.Create<OneShotBanner>($"UI/Equip/Prefabs/BuildUp/{effect}", CircleEffectPos).Play();

    /// <summary>Called by the buttons' animation when they are half way round.</summary>
    public void AnimationHideItemButton()
    {
        ShowParts();
        Show();
    }

    protected override void OnCreated()
    {
        modes = [BuildUpMode, EnchantBuildUpMode, ResetMode];
        ring = new([.. modes.Select(mode => mode.MainButton)], AnimationButtonObjList, EffectAnim);
        for (var i = 0; i < modes.Length; i++)
        {
            var next = i;
            modes[i].Init(this);
            modes[i].MainButton.SetButtonOnClick(() =>
            {
                if (next == ring.Front)
                    modes[next].OnMainButton();
                else
                    Work(Turn(next));
            });
        }
        InfusionListBtn.SetButtonOnClick(() => InfusionListWindow.Open());
    }

    void ShowParts()
    {
        for (var i = 0; i < modes.Length; i++)
            foreach (var part in modes[i].Parts)
                part.Active = i == ring.Front;
    }

    IEnumerator Turn(int next)
    {
        Status.ResetChangingLooks();
        EffectAnim.Trigger(Lights[next]);
        yield return ring.Turn(next);
    }

    IEnumerator Steps(IEnumerator deed)
    {
        SetLocked(true);
        try
        {
            yield return deed;
        }
        finally
        {
            SetLocked(false);
        }
        Show();
    }

    void SetLocked(bool isLocked)
    {
        IsBusy = isLocked;
        page.Lock(isLocked);
        InfusionListBtn.Node.Active = !isLocked;
        foreach (var mode in modes)
            mode.MainButton.Enabled = !isLocked;
    }

    IEnumerator Wait<T>(ResponseHandling<T> asked, IReadOnlyDictionary<int, TextId>? refusals) where T : ApiResponse
    {
        yield return Delay.Until(() => asked.IsOver);
        CircleEffect.Trigger("BtnEnd");
        yield return Connection.Tell(asked, refusals);
    }
}
