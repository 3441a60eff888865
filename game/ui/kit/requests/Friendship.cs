using Friendj = Game.Net.Api.Friendj;

namespace Game.UI.Kit;

/// <summary>What one does for other players, and the words when it can't be done.</summary>
public static class Friendship
{
    public static readonly IReadOnlyDictionary<int, TextId> FollowRefusals = new Dictionary<int, TextId>
    {
        [ErrorCode.ERROR_CD_FOLLOW_LIMIT] = TextId.FRIEND_ERROR_FOLLOW_LIMIT,
        [ErrorCode.ERROR_CD_ALREADY_FOLLOW] = TextId.FRIEND_ERROR_FOLLOW_ALREADY,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_FOLLOW,
    };

    static readonly Dictionary<int, TextId> UnfollowRefusals = new()
    {
        [ErrorCode.ERROR_CD_NOT_FOLLOW] = TextId.FRIEND_ERROR_FOLLOWER_NOT_FOLLOW,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_FOLLOWER_UN_FOLLOW,
    };

    static readonly Dictionary<int, TextId> LikeRefusals = new()
    {
        [ErrorCode.ERROR_CD_EVENT_DAILY_LIMIT_OVER] = TextId.FRIEND_ERROR_LIKE_LIMIT,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.FRIEND_ERROR_LIKE,
    };

    /// <summary>Somebody as the server has told of them last.</summary>
    public static MemberFriend? Find(string memberId) => DatabaseUser.CreateAsMember(memberId).GetOrNull<MemberFriend>(memberId);

    /// <summary>Follows somebody, or does so no longer; afterwards their record tells how it stands.</summary>
    public static IEnumerator ChangeFollowing(MemberFriend friend)
    {
        var id = (int)Ids.Number(friend.GetKey());
        return friend.isFollow()
            ? Change<Friendj.Unfollow.Response>(friend, answer => Friendj.Unfollow.Request.Fetch(answer, id), UnfollowRefusals)
            : Change<Friendj.Follow.Response>(friend, answer => Friendj.Follow.Request.Fetch(answer, id), FollowRefusals);
    }

    /// <param name="told">Hears how many points it has brought.</param>
    public static IEnumerator Like(MemberFriend friend, Action<int> told) =>
        Like<Friendj.Like.Response>(answer => Friendj.Like.Request.Fetch(answer, friend.GetKey()), told);

    /// <summary>Likes everybody whom the player follows.</summary>
    public static IEnumerator LikeAll(Action<int> told) => Like<Friendj.LikeAll.Response>(Friendj.LikeAll.Request.Fetch, told);

    static IEnumerator Like<T>(Action<ResponseHandling<T>> send, Action<int> told) where T : Friendj.LikeResponse<Friendj.LikeExtra>
    {
        yield return Connection.Change(send, out var asked, LikeRefusals);
        if (asked.HasSucceeded)
            told(asked.Response!.extra.like?.get_point ?? 0);
    }

    static IEnumerator Change<T>(MemberFriend friend, Action<ResponseHandling<T>> send, IReadOnlyDictionary<int, TextId> refusals) where T : ApiResponse
    {
        yield return Connection.Ask(send, out var asked, refusals, friend.t_members.name);
        // The button takes it back from now on.
        Live.Events.EndDoubleTap();
        // It was done before, and only the answer got lost.
        if (asked.Response is { error_cd: ErrorCode.ERROR_CD_ALREADY_FOLLOW or ErrorCode.ERROR_CD_NOT_FOLLOW })
            friend.relation ^= (int)MemberFriend.RelationType.Follow;
    }
}
