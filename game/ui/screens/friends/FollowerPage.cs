using Friendj = Game.Net.Api.Friendj;

namespace Game.UI.Screens.Friends;

/// <summary>Who follows the player. There can be many: they come a part at a time, when the list has been scrolled so far.</summary>
public sealed class FollowerPage : FollowView
{
    bool isAsking, isComplete;
    int nextNum;

    public override TextId Title => TextId.FRIEND_FOLLOWER_PAGE_TITLE;

    /// <summary>Before the first answer nobody knows.</summary>
    public override TextId? EmptyText => isAsking ? null : isComplete ? TextId.MSG_FOLLOWER_EMPTY : TextId.MSG_LIST_NOT_DELIVERED;

    public int? TotalCnt { get; private set; }

    public override void Open()
    {
        if (Members.Count == 0)
            Continue();
    }

    /// <summary>The list can be scrolled and touched meanwhile. After a failure its end asks again.</summary>
    public override void Continue()
    {
        if (isAsking || isComplete)
            return;
        isAsking = true;
        Friendj.Followeds.Request.Fetch(ResponseHandling<Friendj.Followeds.Response>.Create(Take, Tell), Members.LastOrDefault("0"), nextNum);
    }

    void Take(Friendj.Followeds.Response answer)
    {
        var more = answer.Get(ApiResponse.Friends).Select(friend => friend.GetKey()).Except(Members).ToList();
        Members.AddRange(more);
        (TotalCnt, nextNum) = (answer.extra.total_num, answer.extra.next_num);
        (isAsking, isComplete) = (false, more.Count == 0 || Members.Count >= TotalCnt);
        Changed.Invoke();
    }

    void Tell(Friendj.Followeds.Response refusal)
    {
        isAsking = false;
        MessageDialogCanvas.Tell(TextId.FRIEND_ERROR_FOLLOWER_LIST);
        // With somebody in it, the list would ask again at once for those who are missing.
        if (Members.Count == 0)
            Changed.Invoke();
    }
}
