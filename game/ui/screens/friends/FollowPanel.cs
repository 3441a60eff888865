using Game.UI.Screens.Units;

namespace Game.UI.Screens.Friends;

/// <summary>Another guild master in a list: who they are, when they played last, and what one can do for them. A tap leads to their profile.</summary>
public sealed class FollowPanel : Component
{
    /// <summary>What is said of a last visit less than so many hours ago.</summary>
    static readonly (int Hours, TextId Text)[] Visits =
    [
        (1, TextId.LAST_LOGIN_LOGGING),
        (24, TextId.LAST_LOGIN_TODAY),
        (48, TextId.LAST_LOGIN_ONE_DAY),
        (72, TextId.LAST_LOGIN_TWO_DAY),
        (168, TextId.LAST_LOGIN_A_FEW_DAY),
        (336, TextId.LAST_LOGIN_A_WEEK),
    ];

    MemberFriend friend = null!;
    Action changed = () => { };
    int index;

    public Text Rank = null!;
    public Text PlayerName = null!;
    public Text UnitLv = null!;
    public Text LoginTime = null!;
    public Button ProfileButton = null!;
    public Button LikeButton = null!;
    public Image LikeBtnImage = null!;

    /// <summary>For somebody whom only one side follows, and for friends.</summary>
    public List<Sprite> LikeSprite = [];

    public Button FollowButton = null!;
    public Image FollowBtnImage = null!;

    /// <summary>For somebody to be followed, and for somebody who is.</summary>
    public List<Sprite> FollowSprite = [];

    public UnitIconController UnitIcon = null!;
    public PassingWord LikePoint = null!;
    public PassingWord Info = null!;

    /// <param name="changed">Told after a like, and when the player follows them from now on, or no longer.</param>
    public void UpdatePanel(int index, MemberFriend friend, Action changed)
    {
        (this.index, this.friend, this.changed) = (index, friend, changed);
        LikePoint.Hide();
        Info.Hide();
        Show();
    }

    internal static TextId LastVisit(DateTime visit, DateTime now)
    {
        foreach (var (hours, text) in Visits)
            if ((now - visit).TotalHours < hours)
                return text;
        return now < visit.AddMonths(1) ? TextId.LAST_LOGIN_ONE_MONTH : TextId.LAST_LOGIN_LONG_TIME;
    }

    protected override void OnCreated()
    {
        ProfileButton.SetButtonOnClick(() => ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.Profile, given: friend.GetKey()));
        LikeButton.SetButtonOnClick(() => StartRoutine(Friendship.Like(friend, OnLiked)));
        FollowButton.SetButtonOnClick(() => StartRoutine(ChangeFollowing()));
    }

    void Show()
    {
        var member = friend.t_members;
        Rank.Value = TextManager.Get(TextId.LV_TEXT) + member.lv;
        PlayerName.Value = member.name;
        LoginTime.Value = TextManager.Get(LastVisit(member.modified.ToFormattedTime(), ServerSyncTime.Instance!.DateTimeNow));
        var unit = SupportData.Find(member.id)?.CharacterData ?? UICharacter.CreateForShow(member.m_card_id, level: member.t_member_card_lv);
        UnitIcon.UpdateItem(index, unit);
        UnitLv.Value = TextManager.Get(TextId.LV_TEXT) + (unit?.StatusData.lv ?? member.t_member_card_lv);
        LikeBtnImage.Sprite = LikeSprite[friend.relation == (int)MemberFriend.RelationType.Murual ? 1 : 0];
        LikeButton.Interactable = !friend.IsDoneLike();
        FollowBtnImage.Sprite = FollowSprite[friend.isFollow() ? 1 : 0];
    }

    void OnLiked(int points)
    {
        Show();
        LikePoint.Show(TextManager.GetFormat(TextId.PLUS, points));
        changed();
    }

    IEnumerator ChangeFollowing()
    {
        var before = friend.isFollow();
        yield return Friendship.ChangeFollowing(friend);
        Show();
        changed();
        if (friend.isFollow() != before)
            Info.Show(TextManager.Get(before ? TextId.FRIEND_FOLLOW_CANCEL : TextId.FRIEND_FOLLOWED));
    }
}
