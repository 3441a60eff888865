using Game.UI;
using Korvid;

namespace Game.Battle.UI;

/// <summary>
/// The player's hand on the field. A tap on a square means what the battle says it means; whoever acts can also be taken
/// and drawn to another place.
/// </summary>
public sealed class FieldTouch : Component
{
    int pressed = -1;
    int last = -1;
    bool isDrawing;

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
        if (isDrawing && input.IsButton && square >= 0 && square != last)
        {
            last = square;
            battle.Give(new Order.Place(square));
        }
        if (!input.IsButtonUp)
            return;
        if (square == pressed && battle.OrderAt(square) is { } order)
            battle.Give(order);
        pressed = -1;
    }
}
