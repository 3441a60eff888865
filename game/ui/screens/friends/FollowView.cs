namespace Game.UI.Screens.Friends;

/// <summary>One of the views of the page of friends, with those whom it lists, by their ids.</summary>
public abstract class FollowView : Component
{
    public List<string> Members { get; protected set; } = [];

    public abstract TextId Title { get; }

    /// <summary>What is said when there is nobody.</summary>
    public virtual TextId? EmptyText => null;

    /// <summary>Told when there are more, or others, than before.</summary>
    public Signal Changed { get; } = new();

    public virtual void Open()
    {
    }

    public virtual void Close()
    {
    }

    /// <summary>The end of the list has come into view.</summary>
    public virtual void Continue()
    {
    }
}
