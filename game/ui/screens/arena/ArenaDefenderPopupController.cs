/*
 * Shows one piece of news about a fight against the player's party: a title, a text and the
 * reward. Open puts the news on the new window and Start reads it from there, so the field has to
 * be set before Start runs.
 */
namespace Game.UI.Screens.Arena;

/// <summary>Others have tried themselves against the player's party, and left something.</summary>
public sealed class ArenaDefenderPopupController : GameWindow
{
    const string TemplatePath = "UI/Arena/Prefabs/ArenaDefenderPopup";

    ArenaDefenderChosen news = null!;

    public Text TitleText = null!;
    public Text InfoText = null!;
    public Text RewardText = null!;
    public CommonIcon RewardIcon = null!;
    public Button CloseButton = null!;

    public static ArenaDefenderPopupController Open(ArenaDefenderChosen news)
    {
        var window = Open<ArenaDefenderPopupController>(TemplatePath);
        window.news = news;
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        (TitleText.Value, InfoText.Value) = (news.name, news.message);
        // Comes before the text below, which asks the icon for the name of what it shows.
        RewardIcon.CreateIcon(news.item_id, news.item_type, news.item_num);
        RewardText.Value = TextManager.GetFormat(TextId.ARENA_SUMMARY_NOW_INFO_REWARD, RewardIcon.GetTargetName());
    }
}
