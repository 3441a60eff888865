namespace Game.UI.Screens.Friends;

/// <summary>How many players one follows, of as many as one can, or how many follow.</summary>
public sealed class FollowCount : Component
{
    const int MostFollowed = 100;

    public Text CountText = null!;
    public Image Icon = null!;

    /// <summary>For those whom one follows, and for one's followers.</summary>
    public List<Sprite> IconImageList = [];

    /// <param name="count">Null until the server has told.</param>
    public void SetCnt(FollowController.DispType type, int? count)
    {
        var isFollowers = type == FollowController.DispType.Follower;
        var number = count is { } known ? NumberText.Of(known) : "-";
        Icon.Sprite = IconImageList[isFollowers ? 1 : 0];
        CountText.Value = isFollowers ? number : TextManager.GetFormat(TextId.SLASH1, number, MostFollowed);
    }
}
