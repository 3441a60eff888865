/*
 * Draws one opponent as a row of the entrance's list and leads on to choosing a deck or to the
 * mission popup. The list calls Show with the opponent for the row. The buttons are wired once in
 * Start and read the opponent field when they are clicked, so they act on whoever was shown last.
 */
using static Game.Data.ArenaData;

namespace Game.UI.Screens.Arena;

/// <summary>An opponent: who it is, who fights for them, and what the player has won from them.</summary>
public sealed class ArenaEntrancePanelController : Component
{
    /// <summary>
    /// Colour parts run from 0 to 1, so 58 of 255 becomes about 0.23. The f keeps the division from
    /// being done in whole numbers, which would give 0.
    /// </summary>
    static readonly (Color First, Color Second) Lost = (new Color(1, 58 / 255f, 58 / 255f), Color.White);
    static readonly (Color First, Color Second) Won = (Color.White, Utility.ToColor("#FFD449"));

    DEFENDER_INFO opponent = null!;

    public Button PanelButton = null!;
    public Button MissionButton = null!;

    /// <summary>Where the party stands.</summary>
    public SceneNode Units = null!;

    /// <summary>For winning, for bringing everybody home, and for being quick.</summary>
    public List<ArenaStarFillIconController> Stars = [];

    public Text OpponentName = null!;
    public Text MissionState = null!;
    public Text MissionPoint = null!;
    public Image ButtonImage = null!;

    /// <summary>Of the panel, once nothing more can be won.</summary>
    public Color MaskColor = Color.White;

    public SceneNode AceIcon = null!;

    public void Show(DEFENDER_INFO opponent, bool hasAce)
    {
        this.opponent = opponent;
        var defender = opponent.Defender;
        OpponentName.Value = TextManager.GetFormat(TextId.ARENA_DEFENDER_NAME, defender.lv, defender.name);
        // The ace stands first.
        var cards = opponent.DefenderCardInfos.Select(info => info.DefenderCard).OrderBy(card => hasAce && card.id == defender.ace_defender_card_id ? 0 : card.no);
        // The ace sorts with 0 and the others with their card number: if card 3 is the ace, the
        // order is 3, 1, 2, 4.
        ArenaUnitIconController.Show(Units, cards.Select(card => (card.m_card_id, card.rare, card.lv)));
        AceIcon.Active = hasAce;

        // Has to keep the order of Stars, since Zip pairs them by position.
        bool[] missions = [opponent.WinCompleteFlag, opponent.SurviveCompleteFlag, opponent.TurnCountCompleteFlag];
        foreach (var (star, isDone) in Stars.Zip(missions))
            star.Fill(isDone);
        var isOver = missions.All(isDone => isDone);
        ButtonImage.Color = isOver ? MaskColor : Color.White;
        // The first case that fits is taken, so a completed opponent no longer shows the plain
        // word for a win. Neither won nor lost leaves the text empty.
        MissionState.Value = isOver ? TextManager.Get(TextId.ARENA_MISSION_PANEL_COMPLETE_WIN_STATE)
            : opponent.WinFlag ? TextManager.Get(TextId.ARENA_MISSION_PANEL_WIN_STATE)
            : opponent.LoseFlag ? TextManager.Get(TextId.ARENA_MISSION_PANEL_RETRY_STATE)
            : "";
        // Only LoseFlag decides the colours; the completed, won and empty cases all take Won.
        var gradient = MissionState.Node.GetComponent<GradientColor>()!;
        (gradient.firstColor, gradient.secondColor) = opponent.LoseFlag ? Lost : Won;
        MissionPoint.Value = TextManager.GetFormat(TextId.ARENA_MISSION_PANEL_PT, opponent.SumPoint(), opponent.SumMaxPoint);
    }

    protected override void Start()
    {
        PanelButton.SetButtonOnClick(() => ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.ArenaDeckSelection, given: opponent));
        MissionButton.SetButtonOnClick(() => ArenaMissionPopupController.Open(opponent));
    }
}
