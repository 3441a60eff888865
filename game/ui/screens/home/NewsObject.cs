using Game.Data.Model;

namespace Game.UI;

/// <summary>The line of news at home, while there is some.</summary>
public sealed class NewsObject : Component
{
    public Text Title = null!;
    public Text Message = null!;

    public void OpenNews()
    {
        var news = DatabaseUser.CreateAsMyAccount().GetOrNull<HomeInfo>(HomeInfo.Key);
        Node.Active = news != null && news.CheckFromTo(ServerSyncTime.Instance!.DateTimeNow);
        (Title.Value, Message.Value) = Node.Active ? (news!.title, news.message) : ("", "");
    }
}
