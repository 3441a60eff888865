/*
 * A press stores where it began; lifting the finger or leaving the node, whichever comes first,
 * ends it, and EndPress turns the way between into the two directions for FlickCallback.
 */
namespace Game.UI;

/// <summary>Turns a swipe over its node into a direction.</summary>
public sealed class FlickPanel : Component, IPointerDown, IPointerUp, IPointerExit
{
    Vector2 pressPosition;
    bool isPressing;

    public enum DIRECTION
    {
        NOT_MOVE,
        UP,
        DOWN,
        RIGHT,
        LEFT,
    }

    /// <summary>Screen points that a finger has to go further than.</summary>
    public int MinMoveRange = 30;

    public bool EnableVertical = true;
    public bool EnableHorizontal = true;

    /// <summary>Takes the vertical and the horizontal direction; of both, one at most says something.</summary>
    public Action<DIRECTION, DIRECTION>? FlickCallback { get; set; }

    /// <summary>
    /// A second press during the first clears isPressing, so letting go of either finger then
    /// reports nothing.
    /// </summary>
    public void OnPointerDown(PointerEvent pointer) => (isPressing, pressPosition) = (!isPressing, pointer.Position);

    public void OnPointerUp(PointerEvent pointer) => EndPress(pointer.Position - pressPosition);

    public void OnPointerExit(PointerEvent pointer) => EndPress(pointer.Position - pressPosition);

    void EndPress(Vector2 way)
    {
        if (!isPressing)
            return;
        isPressing = false;
        way *= new Vector2(EnableHorizontal ? 1 : 0, EnableVertical ? 1 : 0);
        var (across, along) = (Math.Abs(way.X), Math.Abs(way.Y));
        // The longer axis wins and a tie gives neither: with a range of 30, (40, -50) is DOWN and
        // (50, 50) is nothing.
        var vertical = along > across ? Direction(way.Y, DIRECTION.UP, DIRECTION.DOWN) : DIRECTION.NOT_MOVE;
        var horizontal = across > along ? Direction(way.X, DIRECTION.RIGHT, DIRECTION.LEFT) : DIRECTION.NOT_MOVE;
        if (vertical != DIRECTION.NOT_MOVE || horizontal != DIRECTION.NOT_MOVE)
            SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        // Runs even when both are NOT_MOVE, so a press that went too short a way arrives here too,
        // without the sound.
        FlickCallback?.Invoke(vertical, horizontal);
    }

    DIRECTION Direction(float way, DIRECTION forward, DIRECTION back) =>
        way > MinMoveRange ? forward : way < -MinMoveRange ? back : DIRECTION.NOT_MOVE;
}
