using Game.Battle.Scene;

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

    static Character? Unit => Scene.Battle!.Param.ControlChara;

    protected override void FrameStep()
    {
        if (Scene.Battle is not { Asks: Question.Turn } battle || Live.Clock.Scale <= 0)
        {
            pressed = -1;
            return;
        }
        var input = InputManager.Instance!;
        if (pressed < 0 && !input.IsButtonDown)
            return;
        var square = isDrawing && pressed >= 0 && last != pressed
            ? Scene.Field.SquareAt(input.GetPosition)
            : MeantAt(battle, input.GetPosition);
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
            battle.Give(new Order.Place(battle.Param.MoveStartGround));
        else if (last == pressed && square == pressed && battle.OrderAt(square) is { } order)
            SoundPlayer.PlaySE(battle.Give(order) ? SoundPlayer.SE_ENTER : SoundPlayer.SE_CANCEL, isTimeScale: false);
        pressed = -1;
    }

    /// <summary>
    /// Figures rise over the squares behind them. A finger means whom it could strike, or draw about, if his middle is nearer
    /// to it than that of the square that it lies on, or hides it, or if the square means nothing.
    /// </summary>
    static int MeantAt(BattleController battle, Vector2 finger)
    {
        const float hidden = 1 / 12f;
        var (field, meant) = (Scene.Field, Scene.Field.SquareAt(finger));
        var nearest = meant < 0 || battle.OrderAt(meant) is null
            ? field.SquareSize / 2
            : Vector2.Distance(finger, field.OnScreen(field.PositionOf(meant))) + field.SquareSize * hidden;
        foreach (var view in Scene.Units.All)
        {
            var square = view.Unit.GetPosIndex();
            if (view.Unit != Unit && battle.OrderAt(square) is not (Order.Aim or Order.Approach))
                continue;
            var distance = Vector2.Distance(finger, field.OnScreen(view.Middle));
            if (distance < nearest)
                (meant, nearest) = (square, distance);
        }
        return meant;
    }
}
