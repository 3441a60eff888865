/*
 * Leads a change of name through two halves of one window: the input, then a question that names
 * the ticket and both names. Decide checks the name on the spot and, if nothing is wrong with it,
 * fills in the question and switches over. Send makes the request once the question is accepted.
 * Success runs the caller's callback and closes the window; failure leads back to the input, where
 * the typed name still stands.
 */
using Memberj = Game.Net.Api.Memberj;

namespace Game.UI.Screens.Account;

/// <summary>Gives the player another name, for a name ticket.</summary>
public sealed class ChangeNameCanvas : GameWindow
{
    const string TemplatePath = "UI/Item/Prefabs/ChangeNameCanvas";
    const string Ticket = "2301";
    const int LongestName = 8;

    /// <summary>
    /// Goes along with the request in Send, and gives the text for each error code that the server
    /// may answer with.
    /// </summary>
    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ITEMLIST_USE_ERROR_ITEM_INSUFFICIENT,
        [ErrorCode.ERROR_CD_INCORRECT_LENGTH] = TextId.TITLE_REGISTER_NAME_ERROR_RANGE,
        [ErrorCode.ERROR_CD_CONTAINS_NG_WORDS] = TextId.TITLE_REGISTER_NAME_ERROR_INVALID,
        [ErrorCode.ERROR_CD_NO_CHANGE_NAME] = TextId.TITLE_REGISTER_NAME_ERROR_NOCHANGE,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.TITLE_REGISTER_NAME_ERROR_FAILURE,
    };

    Action succeeded = null!;

    public SceneNode inputWindow = null!;
    public InputField inputField = null!;
    public Button decisionButton = null!;
    public Button cancelButton1 = null!;
    public Text ErrorMessage = null!;
    public SceneNode checkWindow = null!;
    public Button okButton = null!;
    public Button cancelButton2 = null!;
    public Text checkMessage = null!;

    public static ChangeNameCanvas Open(Action succeeded)
    {
        var window = Open<ChangeNameCanvas>(TemplatePath);
        // Set after the window is created. That is early enough, as it isn't called before Send
        // has succeeded.
        window.succeeded = succeeded;
        return window;
    }

    protected override void Start()
    {
        inputField.TakeNameLetters();
        // A fault found in the last name shouldn't stand beside one that is being changed.
        inputField.Changed.Add(_ => ErrorMessage.Value = "");
        decisionButton.SetButtonOnClick(Decide);
        cancelButton1.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        okButton.SetButtonOnClick(() => StartRoutine(Send()));
        cancelButton2.SetButtonOnClick(() => Show(isCheck: false), SoundPlayer.SE_CANCEL);
        ErrorMessage.Value = "";
        inputField.Focus();
    }

    protected override void OnBack()
    {
        // From the question, back leads to the input; from the input, it closes the window.
        if (checkWindow.Active)
            Show(isCheck: false);
        else
            Close();
    }

    void Decide()
    {
        var (name, old) = (inputField.Value, MemberData.CreateMine().Name);
        // The length is tested first: 0 or 9 characters are out of range, 1 to 8 pass. Then the
        // old name is refused, which saves a request.
        TextId? fault = name.Length is 0 or > LongestName ? TextId.TITLE_REGISTER_NAME_ERROR_RANGE
            : name == old ? TextId.TITLE_REGISTER_NAME_ERROR_NOCHANGE : null;
        ErrorMessage.Value = fault is { } text ? TextManager.Get(text) : "";
        if (fault != null)
        {
            inputField.Focus();
            return;
        }
        // The question can still be asked without a record for the ticket; its name is left empty
        // then.
        var ticket = DatabaseUser.CreateAsMyAccount().GetOrNull<Data.Model.Item>(Ticket)?.name ?? "";
        checkMessage.Value = TextManager.GetFormat(TextId.CHANGE_NAME_TEXT, ticket, old, name);
        Show(isCheck: true);
    }

    void Show(bool isCheck) => (inputWindow.Active, checkWindow.Active) = (!isCheck, isCheck);

    IEnumerator Send()
    {
        // The name is taken from the input field again, which is hidden while the question shows.
        // The answer in named may be read only after this wait.
        yield return Connection.Change<Memberj.ItemName.Response>(answer => Memberj.ItemName.Request.Fetch(answer, inputField.Value), out var named, Refusals);
        if (!named.HasSucceeded)
        {
            Show(isCheck: false);
            yield break;
        }
        // The callback runs while this window is still open.
        succeeded();
        Close();
    }
}
