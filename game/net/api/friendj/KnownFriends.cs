namespace Game.Net.Api.Friendj;

/// <summary>What changes between the player and somebody else. Those whom no list has shown yet stay unknown.</summary>
static class KnownFriends
{
    public static void TakeRelation(RecordWriter writer) => Update(writer, (known, news) => known.relation = news.relation);

    public static void TakeLike(RecordWriter writer) => Update(writer, (known, news) => known.is_done_like = news.is_done_like);

    /// <summary>The home screen shows numbers that hang on friends and likes: its next visit asks for them anew.</summary>
    public static void RefreshHome(RecordWriter writer) => HomeAPIChecker.Instance!.InitializeLastAPITime();

    static void Update(RecordWriter writer, Action<MemberFriend, MemberFriend> change)
    {
        foreach (var news in ApiResponse.Friends.In(writer))
            if (DatabaseUser.CreateAsMember(news.GetKey()).GetOrNull<MemberFriend>(news.GetKey()) is { } known)
                change(known, news);
    }
}
