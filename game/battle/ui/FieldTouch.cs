using Game.UI;
using Korvid;

namespace Game.Battle.UI;

/// <summary>
/// The player's hand on the field. A tap on a square means what the battle says it means; whoever acts can also be taken
/// and drawn to another place. Let go where he can't stand, he goes back to where his turn began.
/// </summary>
public sealed class FieldTouch : Component
{
    int pressed = -1;
    int last = -1;
    bool isDrawing, isPlaced;

    static BattleScene Scene => BattleScene.Instance!;

    static Character? Unit => Scene.Battle!.GetBattleStateProcessor().GetParam().ControlChara;

    protected override void FrameStep()
    {
        if (Scene.Battle is not { Asks: Question.Turn } battle || Live.Clock.Scale <= 0)
        {
            pressed = -1;
            return;
        }
        var input = InputManager.Instance!;
        var square = Scene.Field.SquareAt(input.GetPosition);
        if (input.IsButtonDown && Live.Events.TopAt(input.GetPosition) == null)
            (pressed, last, isDrawing) = (square, square, square >= 0 && square == Unit?.GetPosIndex());
        if (pressed < 0)
            return;
        if (isDrawing && square != last)
        {
            if (last == pressed)
                SoundPlayer.PlaySE(SoundPlayer.SE_ENTER, isTimeScale: false);
            last = square;
            isPlaced = battle.Give(new Order.Place(square));
            if (!isPlaced)
                battle.Give(new Order.Preview(square));
        }
        if (!input.IsButtonUp)
            return;
        if (last != pressed && !isPlaced)
            battle.Give(new Order.Place(battle.GetBattleStateProcessor().GetParam().MoveStartGround));
        else if (last == pressed && square == pressed && battle.OrderAt(square) is { } order)
            SoundPlayer.PlaySE(battle.Give(order) ? SoundPlayer.SE_ENTER : SoundPlayer.SE_CANCEL, isTimeScale: false);
        pressed = -1;
    }
}
