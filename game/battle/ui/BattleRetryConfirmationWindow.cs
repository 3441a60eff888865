/*
 * Shows the cost of a retry and keeps the answer in IsAccepted. The caller gets the window from
 * Open, waits for it to end and then reads the answer. Button and countdown both say yes through
 * Accept.
 */
using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>Asks whether the battle is to begin anew, and tells what that costs.</summary>
public sealed class BattleRetryConfirmationWindow : GameWindow
{
    public Text Message = null!, PointInfo = null!, PointName = null!;
    public Button CancelButton = null!, ExecuteButton = null!;
    public RetryCountDown RetryUI = null!;

    BattleRetryHandler handler = null!;
    bool countsDown;

    /// <summary>
    /// Stays false when the window is cancelled, so closing without an answer counts as a no.
    /// </summary>
    public bool IsAccepted { get; private set; }

    /// <param name="countsDown">Whether it answers itself with yes unless somebody touches the screen.</param>
    public static BattleRetryConfirmationWindow Open(BattleRetryHandler handler, bool countsDown)
    {
        // Start reads the handler, so both fields are filled in here before the window is handed
        // out.
        var window = Open<BattleRetryConfirmationWindow>("UI/Battle/Prefabs/BattleRetryConfirmationWindow");
        (window.handler, window.countsDown) = (handler, countsDown);
        return window;
    }

    protected override void Start()
    {
        Message.Value = TextManager.Get(TextId.BATTLE_MENU_RETRY_INFO);
        (PointName.Value, PointInfo.Value) = (handler.PointName, handler.MakePointInfoText());
        CancelButton.SetButtonOnClick(Close);
        ExecuteButton.SetButtonOnClick(Accept);
        if (countsDown)
            StartRoutine(CountDown());
    }

    IEnumerator CountDown()
    {
        yield return RetryUI.Run();
        // A countdown ended by a touch answers nothing: the window stays open and waits for a
        // button.
        if (RetryUI.HasRunOut)
            Accept();
    }

    void Accept()
    {
        IsAccepted = true;
        Close();
    }
}
