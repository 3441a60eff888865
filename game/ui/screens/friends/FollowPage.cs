/*
 * Keeps the ids of followed players: Load fetches them from the server, and Gather adds those
 * followed from the other views. Whether somebody is followed or liked is looked up in Friendship
 * each time, so changes made elsewhere count here without loading again. FollowController waits
 * for Load before it first opens the page, and calls Gather whenever it shows the counts, which
 * also refreshes the button.
 */
using Friendj = Game.Net.Api.Friendj;

namespace Game.UI.Screens.Friends;

/// <summary>Whom the player follows, and the button that likes all of them.</summary>
public sealed class FollowPage : FollowView
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_FOLLOW_LIST };

    bool isKnown;

    /// <summary>The button with its ground.</summary>
    public SceneNode AllLike = null!;

    public Button AllLikeButton = null!;
    public PassingWord LikePoint = null!;

    public override TextId Title => TextId.FRIEND_FOLLOW_PAGE_TITLE;

    public override TextId? EmptyText => isKnown ? TextId.MSG_FOLLOW_EMPTY : TextId.MSG_LIST_NOT_DELIVERED;

    /// <summary>
    /// Members may still hold somebody unfollowed, so they are checked again: of 5 listed with 1
    /// unfollowed, 4 count.
    /// </summary>
    public int? Count => isKnown ? Members.Count(IsFollowed) : null;

    public IEnumerator Load()
    {
        yield return Connection.Ask<Friendj.Index.Response>(Friendj.Index.Request.Fetch, out var asked, Refusals);
        isKnown = asked.HasSucceeded;
        if (isKnown)
            Members = asked.Response!.Get(ApiResponse.Friends).ConvertAll(friend => friend.GetKey());
    }

    /// <summary>Takes in whoever is followed by now. Whoever is followed no longer stays until the list is opened anew.</summary>
    public void Gather(IEnumerable<string> others)
    {
        // Except also drops ids that occur twice in others. ToList finishes the query before
        // AddRange changes Members, which the query reads.
        Members.AddRange(others.Where(IsFollowed).Except(Members).ToList());
        ShowButton();
    }

    public override void Open()
    {
        Members.RemoveAll(id => !IsFollowed(id));
        AllLike.Active = true;
    }

    public override void Close()
    {
        AllLike.Active = false;
        LikePoint.Hide();
    }

    protected override void Start() => AllLikeButton.SetButtonOnClick(() => StartRoutine(LikeAll()));

    static bool IsFollowed(string id) => Friendship.Find(id)?.isFollow() == true;

    IEnumerator LikeAll() => Friendship.LikeAll(points =>
    {
        Changed.Invoke();
        LikePoint.Show(TextManager.GetFormat(TextId.PLUS, points));
    });

    /// <summary>
    /// One followed player without a like is enough to enable the button.
    /// </summary>
    void ShowButton() => AllLikeButton.Interactable = Members.Exists(id => Friendship.Find(id) is { } friend && friend.isFollow() && !friend.IsDoneLike());
}
