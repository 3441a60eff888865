/*
 * Takes the player's name, sends it to the server and then moves the tutorial on. OnSend checks
 * the length here, and Send makes two requests in turn: the name, then the tutorial step. Only
 * when both succeed does the scene change; a refused name puts its reason on the page and the
 * focus back in the field.
 */
using Game.Net.Api.Tutoj;

namespace Game.UI.Screens.Title;

/// <summary>Asks for the player's name, and begins the tutorial with it.</summary>
public sealed class TitleRegisterNamePage : TitlePage
{
    const int LongestName = 8;

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_INCORRECT_LENGTH] = TextId.TITLE_REGISTER_NAME_ERROR_RANGE,
        [ErrorCode.ERROR_CD_CONTAINS_NG_WORDS] = TextId.TITLE_REGISTER_NAME_ERROR_INVALID,
    };

    public InputField InputField = null!;

    public override void Open()
    {
        base.Open();
        GetText("ErrorMessage")!.Value = "";
        InputField.Focus();
    }

    protected override void Start()
    {
        InputField.TakeNameLetters();
        InputField.Changed.Add(_ => GetText("ErrorMessage")!.Value = "");
        Bind("Button_Send", OnSend, TextId.DECISION);
        SetText("PageTitle", TextId.TITLE_REGISTER_NAME_PAGE_TITLE);
        SetText("InputFieldTitle", TextId.TITLE_REGISTER_NAME_INPUT_TITLE);
        SetText("InputDesc", TextId.TITLE_REGISTER_NAME_INPUT_DESC_TUTORIAL);
    }

    /// <summary>
    /// Closing alone would leave the picture without its start, which AskForName has switched off;
    /// ShowTop brings it back.
    /// </summary>
    protected override void OnBack() => Controller.ShowTop();

    void OnSend()
    {
        // With a limit of 8, an empty name or one of 9 letters is refused without asking the
        // server, while 1 to 8 go on.
        if (InputField.Value.Length is 0 or > LongestName)
        {
            Refuse(TextId.TITLE_REGISTER_NAME_ERROR_RANGE);
            return;
        }
        StartRoutine(Send());
    }

    /// <summary>The player goes on typing, without another tap on the field.</summary>
    void Refuse(TextId reason)
    {
        SetText("ErrorMessage", reason);
        InputField.Focus();
    }

    IEnumerator Send()
    {
        yield return Connection.Wait<InputName.Response>(answer => InputName.Request.Fetch(answer, InputField.Value), out var named);
        // A reason is shown only if the server has answered; codes missing from Refusals get the
        // general failure text.
        if (named is { HasSucceeded: false, Response: { } refusal })
            Refuse(Refusals.GetValueOrDefault(refusal.error_cd, TextId.TITLE_REGISTER_NAME_ERROR_FAILURE));
        if (!named.HasSucceeded)
            yield break;
        yield return Connection.Ask<Update.Response>(answer => Update.Request.Fetch(MainTutorial.StepOnDLResoucesForTutorial, answer), out var begun);
        if (begun.HasSucceeded)
            NowLoading.Instance!.LeaveFor(SceneList.MAIN_TUTORIAL);
    }
}
