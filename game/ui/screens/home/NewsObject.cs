namespace Game.UI.Screens.Home;

/// <summary>The line of news at home, while there is some. What is longer than its place glides by.</summary>
public sealed class NewsObject : Component
{
    const string TitleColor = "#FFD449";

    string shown = "";

    public TickerView News = null!;

    public void OpenNews()
    {
        var news = DatabaseUser.CreateAsMyAccount().GetOrNull<HomeInfo>(HomeInfo.Key);
        Node.Active = news != null && news.CheckFromTo(ServerSyncTime.Instance!.DateTimeNow);
        var line = Node.Active ? $"{TextManager.ColoringText(TitleColor, news!.title)}　{news.message}" : "";
        if (line == shown)
            return;
        shown = line;
        if (line != "")
            News.SetData(line);
    }
}
