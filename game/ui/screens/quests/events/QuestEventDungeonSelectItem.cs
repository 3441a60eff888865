namespace Game.UI.Screens.Quests;

/// <summary>An event: its poster, its time, whether all of it is done, and the key that opens it again.</summary>
public sealed class QuestEventDungeonSelectItem : Component
{
    public PictureSlot Background = null!;
    public QuestRemainderGauge Remainder = null!;
    public Image StatusIcon = null!;

    /// <summary>Lies over an event that is closed.</summary>
    public SceneNode SelectAreaInClosed = null!;

    public Button SelectButtonInClosed = null!;

    /// <param name="plays">How often it may still be played, -1 for any number of times.</param>
    public void Setup(Event game, EventDungeon dungeon, int plays, Action enter, Action openAgain)
    {
        Background.Show($"UI/quest/textures/banner/dungeon/episode{dungeon.GetBannerId()}");
        StatusIcon.Show(dungeon.ShouledDisplayProgressStatus() && dungeon.IsAllCleared() ? QuestStatus.ClearGold : QuestStatus.None);
        GetComponent<Button>()!.SetButtonOnClick(enter);
        SelectButtonInClosed.SetButtonOnClick(openAgain);
        SetClosed(game.IsLimited() && plays == 0);
        Remainder.Node.Active = game.IsLimited();
        if (game.IsLimited())
            Remainder.Setup(game, plays, () => SetClosed(true));
    }

    void SetClosed(bool isClosed)
    {
        GetComponent<Button>()!.Interactable = !isClosed;
        (SelectAreaInClosed.Active, SelectButtonInClosed.Node.Active) = (isClosed, isClosed);
    }
}
