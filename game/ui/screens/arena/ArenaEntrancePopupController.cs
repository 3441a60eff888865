/*
 * Sums up an arena whose results are being counted, from the name and figures handed to Open. Open
 * stores both on the new window and Start writes them into the texts, so they have to be set
 * before Start runs.
 */
namespace Game.UI.Screens.Arena;

/// <summary>An arena is over and being counted: what the player has done in it.</summary>
public sealed class ArenaEntrancePopupController : GameWindow
{
    const string TemplatePath = "UI/Arena/Prefabs/ArenaEntrancePopup";

    string arena = "";
    WaitingArenaInfo mine = null!;

    public Text PopupTitleText = null!;
    public Text PopupText = null!;
    public Button CloseButton = null!;

    public static ArenaEntrancePopupController Open(string arena, WaitingArenaInfo mine)
    {
        var window = Open<ArenaEntrancePopupController>(TemplatePath);
        (window.arena, window.mine) = (arena, mine);
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        PopupTitleText.Value = TextManager.GetFormat(TextId.ARENA_CALCULATING_TIELE, arena);
        // The order of the values has to match the placeholders of the text.
        PopupText.Value = TextManager.GetFormat(TextId.ARENA_CALCULATING_DETAIL, mine.point, mine.win, mine.all_battle_num, mine.num_win, mine.num_lose);
    }
}
