/*
 * Shows another player's details and courtyard, and lets the player like or follow them.
 * StartScene looks the friend up by id and fills the page with what is known, and only then asks
 * the server for records that are missing. DidShow builds the courtyard for the same friend, and
 * EndScene clears it. Both buttons act on that friend through Friendship, after which Show draws
 * the buttons anew.
 */
using Game.UI.Screens.Court;
using Friendj = Game.Net.Api.Friendj;

namespace Game.UI.Screens.Friends;

/// <summary>Another guild master at home: their courtyard with the units that they show, and what one can do for them.</summary>
public sealed class ProfileController : BasePagePrefab<string>
{
    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_PROFILE };

    MemberFriend friend = null!;

    public UserInfo unitInfo = null!;
    public Button LikeButton = null!;
    public Image LikeButtonImage = null!;

    /// <summary>For somebody whom only one side follows, and for friends.</summary>
    public List<Sprite> LikeImages = [];

    public Button FollowButton = null!;
    public Image FollowButtonImage = null!;
    public Text FollowBtText = null!;

    /// <summary>For somebody to be followed, and for somebody who is.</summary>
    public List<Sprite> FollowImages = [];

    public PassingWord LikePoint = null!;

    /// <param name="given">Whose profile it is: somebody that a list has shown.</param>
    protected override IEnumerator? StartScene(string given)
    {
        // The id must be one that Friendship knows, since the next lines use the result without
        // checking for null.
        friend = Friendship.Find(given)!;
        unitInfo.Init(friend.t_members);
        LikePoint.Hide();
        Show();
        var records = DatabaseUser.CreateAsMember(given);
        // Records registered earlier for this member are used as they are; the server is asked
        // only when there are none.
        if (records.GetAll<ProfileData>().Count > 0)
            yield break;
        yield return Connection.Ask<Friendj.Profile.Response>(answer => Friendj.Profile.Request.Fetch(answer, given), out var asked, Refusals);
        // After a failure nothing is registered, so the next visit asks again.
        if (asked.HasSucceeded)
            records.Register(asked.Response!.extra);
    }

    public override IEnumerator? DidShow()
    {
        // Waited for, because HomeScreenButton is read only once the courtyard is built. If there
        // is none, HomeUIInOut gets nothing to watch.
        yield return BGController.Instance!.Build(BGController.FindTheme(), friend.GetKey());
        if (BGController.Instance.HomeScreenButton is { } screen)
            GetComponent<HomeUIInOut>()!.Watch(screen);
    }

    public override void EndScene() => BGController.Instance!.Clear();

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        LikeButton.SetButtonOnClick(() => StartRoutine(Friendship.Like(friend, OnLiked)));
        FollowButton.SetButtonOnClick(() => StartRoutine(ChangeFollowing()));
    }

    void Show()
    {
        LikeButton.Interactable = !friend.IsDoneLike();
        LikeButtonImage.Sprite = LikeImages[friend.relation == (int)MemberFriend.RelationType.Murual ? 1 : 0];
        FollowBtText.Value = TextManager.Get(friend.isFollow() ? TextId.FRIEND_UNFOLLOW : TextId.FRIEND_FOLLOW);
        FollowButtonImage.Sprite = FollowImages[friend.isFollow() ? 1 : 0];
    }

    void OnLiked(int points)
    {
        Show();
        LikePoint.Show(TextManager.GetFormat(TextId.PLUS, points));
    }

    IEnumerator ChangeFollowing()
    {
        yield return Friendship.ChangeFollowing(friend);
        // Drawn from the friend's present state, whatever the request has led to.
        Show();
    }
}
