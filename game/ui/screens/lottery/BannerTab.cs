/*
 * Shows one lottery's banner picture and, on a tap, passes that lottery's id to the callback it
 * was given.
 */
namespace Game.UI.Screens.Lottery;

/// <summary>A lottery among the others.</summary>
public sealed class BannerTab : Component
{
    public Button Button = null!;
    public PictureSlot Banner = null!;
    public SceneNode Chosen = null!;

    public int Id { get; private set; }

    public void Show(Gachas lottery, Action<int> chosen)
    {
        Id = lottery.id;
        Banner.Show(PathUtility.GetBannerPath(lottery.pic_id));
        Button.SetButtonOnClick(() => chosen(Id));
    }
}
