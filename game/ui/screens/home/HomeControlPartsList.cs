/*
 * Holds the buttons and labels of the home page and has no logic of its own. HomeController wires
 * the clicks and writes names and counts, while HomeOffers switches the passport, pack and banner
 * buttons. The fields start as null, so they must be assigned before HomeController is created and
 * uses them.
 */
namespace Game.UI.Screens.Home;

/// <summary>The many buttons of the home page.</summary>
public sealed class HomeControlPartsList : Component
{
    public BatchButton NoticeButton = null!;
    public BatchButton PresentButton = null!;
    public BatchButton FollowButton = null!;
    public BatchButton MissionButton = null!;
    public BatchButton ItemListButton = null!;
    public BatchButton BBSButton = null!;
    public ExplorationButton ExplorationButton = null!;
    public BatchButton WorldBossButton = null!;
    public ArenaButton ArenaButton = null!;
    public TextAndButton LoginBonusButton = null!;
    public TextAndButton NewLoginBonusButton = null!;
    public TextAndButton PassportButton = null!;
    public TextAndButton PremiumPassButton = null!;
    public TextAndButton BeginnerPackButton = null!;
    public TextAndButton BannerListButton = null!;
    public TextAndButton RecommendedListButton = null!;
    public Text NewLoginBonusCntText = null!;
    public Text MemberRank = null!;
    public Text MemberName = null!;
    public Text m_passportDaysText = null!;
    public Text m_premiumPassDaysText = null!;
}
