/*
 * Holds the ids of the latest search; Take replaces the whole list.
 */
namespace Game.UI.Screens.Friends;

/// <summary>Who was found.</summary>
public sealed class SearchCompletePage : FollowView
{
    public override TextId Title => TextId.FRIEND_SEARCH_PAGE_TITLE;

    public void Take(List<string> found) => Members = found;
}
