/*
 * Checks what was typed, sends one of three requests, and passes the ids to Found, on which
 * FollowController opens the results. Searches by number and by name go through Search,
 * suggestions through Recommend, and both end in Ask, which handles the answer in one place. Open
 * shows the form and hides the list, and Close does the reverse, so the other views find the list
 * visible.
 */
using Friendj = Game.Net.Api.Friendj;

namespace Game.UI.Screens.Friends;

/// <summary>Finds other players: by number, by name, or by asking who is worth knowing.</summary>
public sealed class SearchPage : FollowView
{
    const int LongestName = 8;

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_SELF_SEARCH] = TextId.FRIEND_ERROR_SEARCH_MY_ID,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_SEARCH,
    };

    public SceneNode SearchBaseObj = null!;

    /// <summary>Makes room for the form.</summary>
    public SceneNode ListObj = null!;

    public InputField SearchText = null!;
    public Button SearchIDBtn = null!;
    public Button SearchNameBtn = null!;
    public Button SearchRecommendBtn = null!;

    /// <summary>
    /// These numbers are sent to the server as the kind of search, so they can't be renumbered here
    /// alone.
    /// </summary>
    enum SearchType
    {
        ID = 1,
        NAME = 2,
    }

    public override TextId Title => TextId.FRIEND_SEARCH_PAGE_TITLE;

    /// <summary>Told whom a search has found, if it was anybody.</summary>
    public Signal<List<string>> Found { get; } = new();

    public override void Open() => (SearchBaseObj.Active, ListObj.Active) = (true, false);

    public override void Close() => (SearchBaseObj.Active, ListObj.Active) = (false, true);

    /// <summary>Why there can't be a player with this number; null if there can.</summary>
    internal static TextId? FindFault(string displayId) =>
        displayId == "" ? TextId.FRIEND_ERROR_SEARCH_ID_EMPTY
        : displayId == DisplayId.Of(MemberAccount.Instance.GetMemberId()).ToString() ? TextId.FRIEND_ERROR_SEARCH_MY_ID
        : displayId.All(char.IsAsciiDigit) ? null
        : TextId.FRIEND_ERROR_SEARCH_ALLOWED_ONLY_NUMERIC;

    protected override void OnCreated()
    {
        SearchText.TakeNameLetters();
        SearchIDBtn.SetButtonOnClick(OnSearchID);
        SearchNameBtn.SetButtonOnClick(OnSearchName);
        SearchRecommendBtn.SetButtonOnClick(() => StartRoutine(Recommend()));
    }

    void OnSearchID()
    {
        // FindFault tests for empty text first, because All is true of an empty string and would
        // let it pass. The player's own number comes next, then the digits: "12a4" is refused
        // before any request, and ToMemberId gets digits only.
        if (FindFault(SearchText.Value) is { } fault)
            MessageDialogCanvas.Tell(fault);
        else
            StartRoutine(Search(SearchType.ID, DisplayId.ToMemberId(SearchText.Value)));
    }

    void OnSearchName()
    {
        // Lengths from 1 to 8 pass; an empty field and 9 characters get the same message.
        if (SearchText.Value.Length is < 1 or > LongestName)
            MessageDialogCanvas.Tell(TextId.FRIEND_ERROR_SEARCH_NAME_OUTOFRANGE);
        else
            StartRoutine(Search(SearchType.NAME, SearchText.Value));
    }

    IEnumerator Search(SearchType type, string input) =>
        Ask<Friendj.Search.Response>(answer => Friendj.Search.Request.Fetch(answer, (int)type, input), TextId.FRIEND_ERROR_SEARCH_NOT_MATCH);

    IEnumerator Recommend() => Ask<Friendj.Helpers.Response>(Friendj.Helpers.Request.Fetch, TextId.SUPPORT_SELECT_NO_RECOMMENDED);

    IEnumerator Ask<T>(Action<ResponseHandling<T>> send, TextId nobody) where T : ApiResponse
    {
        // Read before the wait, so that the message names what was searched for even if the field
        // has changed by then.
        var typed = SearchText.Value;
        yield return Connection.Ask(send, out var asked, Refusals);
        // A failure is not the same as finding nobody, so it ends here without the message for an
        // empty result.
        if (!asked.HasSucceeded)
            yield break;
        var found = asked.Response!.Get(ApiResponse.Friends).ConvertAll(friend => friend.GetKey());
        if (found.Count > 0)
            Found.Invoke(found);
        else
            MessageDialogCanvas.Tell(TextManager.GetFormat(nobody, typed));
    }
}
