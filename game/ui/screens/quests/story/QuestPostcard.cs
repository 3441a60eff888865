namespace Game.UI.Screens.Quests;

/// <summary>A postcard from a place, which turns over when another place is named.</summary>
public sealed class QuestPostcard : Component
{
    int place;

    public PictureSlot Picture = null!;

    public void Show(int place)
    {
        this.place = place;
        Picture.Show(QuestPlaces.Background(place));
    }

    public void TurnTo(int place)
    {
        this.place = place;
        var turning = GetComponent<ClipPlayer>()!;
        turning.Stop();
        turning.Play();
    }

    /// <summary>The turn calls this when only the card's edge is seen.</summary>
    public void ChangePicture() => Show(place);
}
