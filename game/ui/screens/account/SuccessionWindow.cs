using Game.Net.Api.App;

namespace Game.UI.Screens.Account;

/// <summary>
/// What both ends of taking a game along to another machine share: what one should know, who plays and with which
/// password, and whose game was found.
/// </summary>
public abstract class SuccessionWindow : GameWindow
{
    protected static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_PARROW_ID_NOT_FOUND] = TextId.SUCCESSION_ERROR_NOT_FOUND,
        [ErrorCode.ERROR_CD_ALREADY_PARROW_ID_LINKAGE] = TextId.SUCCESSION_ERROR_ALREADY_LINKAGE,
        [ErrorCode.ERROR_CD_NOT_MEMBER_LINKAGE] = TextId.SUCCESSION_ERROR_NOT_LINKAGE,
        [ErrorCode.ERROR_CD_IDENTICAL_MEMBER_DATA] = TextId.SUCCESSION_ERROR_IDENTICAL,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.SUCCESSION_ERROR_PARAMS_INVALID,
    };

    public SceneNode WarningPage = null!;
    public SceneNode InputPage = null!;
    public SceneNode ConfirmationPage = null!;
    public Button BackBtn = null!;
    public Button OkBtn = null!;
    public Button CloseBtn = null!;
    public InputField MailInput = null!;
    public InputField PWInput = null!;
    public Button SendBtn = null!;
    public Text AccountText = null!;

    /// <summary>The button on the last page.</summary>
    public Button ConfirmBtn = null!;

    /// <summary>What the game server knows the log-in by. It lives no longer than the window.</summary>
    protected string Token { get; private set; } = "";

    protected abstract TakeOver.Purpose Purpose { get; }

    /// <summary>Goes on after the log-in.</summary>
    protected abstract IEnumerator Check();

    /// <summary>The player agrees with what was found.</summary>
    protected abstract IEnumerator Confirm();

    protected override void Start()
    {
        BackBtn.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);
        OkBtn.SetButtonOnClick(() => Show(InputPage));
        CloseBtn.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        SendBtn.SetButtonOnClick(() => StartRoutine(LogIn()));
        ConfirmBtn.SetButtonOnClick(() => StartRoutine(Confirm()));
        Show(WarningPage);
    }

    protected override void OnBack()
    {
        if (WarningPage.Active)
            Close();
        else
            Show(InputPage.Active ? WarningPage : InputPage);
    }

    protected void ShowFound(Net.Api.Memberj.TakeOver.Extra found)
    {
        AccountText.Value = TextManager.GetFormat(TextId.SUCCESSION_LV_AND_USER_NAME, found.member_lv, found.member_name);
        Show(ConfirmationPage);
    }

    void Show(SceneNode shown)
    {
        foreach (var page in new[] { WarningPage, InputPage, ConfirmationPage })
            page.Active = page == shown;
        OkBtn.Node.Active = WarningPage.Active;
        CloseBtn.Node.Active = !WarningPage.Active;
    }

    IEnumerator LogIn()
    {
        yield return Connection.Wait<TakeOver.Response>(answer => TakeOver.Request.Fetch(answer, Purpose, MailInput.Value, PWInput.Value), out var loggedIn);
        if (loggedIn.HasSucceeded)
        {
            Token = loggedIn.Response!.token;
            yield return Check();
            yield break;
        }
        PWInput.Value = "";
        yield return MessageDialogCanvas.Tell(loggedIn.Response?.error + TextManager.Get(TextId.SUCCESSION_ERROR_RETRY));
    }
}
