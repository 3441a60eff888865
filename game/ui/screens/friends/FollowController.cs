namespace Game.UI.Screens.Friends;

/// <summary>
/// Other guild masters: whom the player follows, who follows the player, and how to find more. The views share one list,
/// and the page stays as it is while the player looks at somebody's profile.
/// </summary>
public sealed class FollowController : BasePagePrefab
{
    DispType shown;

    public Text Title = null!;
    public FollowCount FollowCount = null!;
    public LikeCounts LikeCounts = null!;
    public InfiniteScrollCustom infiniteScroll = null!;
    public MessengerPebbet Messenger = null!;

    /// <summary>In the order of the views; what a search has found has none.</summary>
    public List<Toggle> TabList = [];

    public FollowPage FollowPage = null!;
    public FollowerPage FollowerPage = null!;
    public SearchPage SearchPage = null!;
    public SearchCompletePage SearchCompletePage = null!;

    public enum DispType
    {
        Follow = 0,
        Follower = 1,
        Search = 2,
        SearchResults = 3,
    }

    FollowView NowPage => shown switch
    {
        DispType.Follow => FollowPage,
        DispType.Follower => FollowerPage,
        DispType.Search => SearchPage,
        _ => SearchCompletePage,
    };

    public override IEnumerator? Setup()
    {
        yield return FollowPage.Load();
        Open(DispType.Follow);
    }

    /// <summary>The player may come from a profile, and have liked or followed somebody there.</summary>
    protected override IEnumerator? StartScene()
    {
        ShowCounts();
        infiniteScroll.Refill();
        return null;
    }

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Follow));
        return null;
    }

    /// <summary>From what was found the way leads back to the search.</summary>
    protected override void OnBack()
    {
        if (shown == DispType.SearchResults)
            Open(DispType.Search);
        else
            Pages.BackScene(deleteFlg: true);
    }

    protected override void Start()
    {
        infiniteScroll.Bind<FollowPanel>((index, row) =>
        {
            // Home has forgotten them by the time this page goes out of sight.
            if (Friendship.Find(NowPage.Members[index]) is not { } friend)
                return;
            row.UpdatePanel(index, friend, ShowCounts);
            if (index == NowPage.Members.Count - 1)
                NowPage.Continue();
        });
        TabList.SetTabsOnOpen(tab => Open((DispType)tab));
        FollowPage.Changed.Add(ShowMore);
        FollowerPage.Changed.Add(ShowMore);
        SearchPage.Found.Add(found =>
        {
            SearchCompletePage.Take(found);
            Open(DispType.SearchResults);
        });
    }

    protected override void OnDestroyed() => DatabaseManager.Instance?.UnregisterExceptMe();

    void Open(DispType type)
    {
        NowPage.Close();
        shown = type;
        NowPage.Open();
        Title.Value = TextManager.Get(NowPage.Title);
        Show(keepPosition: false);
    }

    /// <summary>The list glides on while it grows.</summary>
    void ShowMore()
    {
        var velocity = infiniteScroll.Scroll.Velocity;
        Show(keepPosition: true);
        infiniteScroll.Scroll.Velocity = velocity;
    }

    void Show(bool keepPosition)
    {
        ShowCounts();
        infiniteScroll.Count = NowPage.Members.Count;
        infiniteScroll.Reload(keepPosition);
        if (NowPage.EmptyText is { } words)
            Messenger.SetMessage(words);
        Messenger.SetVisible(NowPage.EmptyText != null && NowPage.Members.Count == 0);
    }

    void ShowCounts()
    {
        FollowPage.Gather(FollowerPage.Members.Concat(SearchCompletePage.Members));
        FollowCount.SetCnt(shown, shown == DispType.Follower ? FollowerPage.TotalCnt : FollowPage.Count);
        LikeCounts.Show();
    }
}
