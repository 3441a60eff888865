/*
 * Offers a lost wave again for a price, or a way out. Start fills in the texts from the lose
 * condition and the money owned, and the continue and give-up buttons each start a routine that
 * asks once more. Continue gives its order to the battle only after the request has succeeded;
 * giving up is left to BattleGiveupCanvas, which gives that order itself.
 */
using Game.Battle.Scene;
using Game.Net.Api.Battlej;

namespace Game.Battle.UI;

/// <summary>A wave is lost: for diamonds it begins anew, or the battle is over.</summary>
public sealed class BattleContinueCanvas : GameWindow
{
    const int Price = 50;

    public Text result_text = null!, continue_info_text = null!, money_text = null!, attention_text = null!;
    public Button continue_button = null!, giveup_button = null!;
    public BattleRetryButtonOnMenu retry_button = null!;

    static BattleController Battle => BattleScene.Instance!.Battle!;

    public static BattleContinueCanvas Open() => Open<BattleContinueCanvas>("UI/Battle/Prefabs/BattleContinueCanvas");

    protected override void Start()
    {
        // True when the wave's lose condition is the passing of player turns; it chooses the
        // wording of both texts.
        var isTooLate = Battle.GetMissionController().GetLoseCondition(Battle.Param.CurrentWaveNum) == MissionCondition.PLAYER_TURN_PASSAGE;
        var items = new ItemDataStorage(DatabaseUser.CreateAsMyAccount());
        items.Reload();
        var owned = items.SumMoney();
        result_text.Value = TextManager.Get(isTooLate ? TextId.BATTLE_CONTINUE_RESULT_COUNTOVER : TextId.BATTLE_CONTINUE_RESULT);
        continue_info_text.Value = TextManager.GetFormat(isTooLate ? TextId.BATTLE_CONTINUE_INFO_COUNTOVER : TextId.BATTLE_CONTINUE_INFO, $"<color=#FF8A00>{Price}</color>");
        // What is owned and what would remain: 120 shows as 120 and 70.
        money_text.Value = TextManager.GetFormat(TextId.UNIT_SELL_POINT, $"<color=#FFFFFF>{NumberText.Of(owned)}</color>", $"<color=#FF4330>{NumberText.Of(owned - Price)}</color>");
        attention_text.Value = TextManager.Get(TextId.SHOP_MONEY_ATTENTION);
        continue_button.Interactable = owned >= Price;
        continue_button.SetButtonOnClick(() => StartRoutine(Continue()));
        giveup_button.SetButtonOnClick(() => StartRoutine(GiveUp()));
        retry_button.Accepted += Close;
        if (Battle.GetBattleSettings().RepeatType == MainLocalSaveData.BATTLE_REPEAT_TYPE_ON_WHEN_LOSE)
            retry_button.AskWithCountDown();
    }

    /// <summary>Nothing is decided by accident.</summary>
    protected override void OnBack()
    {
    }

    /// <summary>Only who has paid goes on.</summary>
    IEnumerator Continue()
    {
        var question = MessageDialogCanvas.Ask(TextId.BATTLE_CONTINUE_CONFIRM);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // The request carries the battle's id and its count of continues. The answer is read only
        // after the yield, when the waiting is over.
        yield return Connection.Ask<Retry.Response>(answer => Retry.Request.Fetch(answer, Battle.Data.BattleId, Battle.GetBattleStateProcessor().ContinueCount), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        Close();
        // Automatic play is off before the order goes out, so the wave starts again under the
        // player's hand.
        Battle.GetBattleSettings().IsAuto = false;
        Battle.Give(new Order.Continue());
    }

    IEnumerator GiveUp()
    {
        var question = BattleGiveupCanvas.Open();
        yield return question;
        // Declined, this window stays open with its choice still to make.
        if (question.IsAccepted)
            Close();
    }
}
