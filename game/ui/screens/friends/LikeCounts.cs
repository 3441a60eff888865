namespace Game.UI.Screens.Friends;

/// <summary>The likes of today, of as many as one can give, and the points that likes have brought.</summary>
public sealed class LikeCounts : Component
{
    public Text CntText = null!;
    public Text PointText = null!;

    public void Show()
    {
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<LikeData>("LikeData") is { } likes)
            CntText.Value = TextManager.GetFormat(TextId.SLASH1, likes.daily_now, likes.daily_max);
        var points = DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(ServerConst.ITEM_ID_CP)?.GetHaveNum() ?? 0;
        PointText.Value = NumberText.Of(points);
    }
}
