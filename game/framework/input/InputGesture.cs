namespace Game.Framework;

/// <summary>Somebody who wants to be told of gestures. It takes part from the press on that it has accepted.</summary>
public sealed class InputGesture
{
    /// <summary>Those with lower numbers are asked first.</summary>
    public int Order { get; init; }

    public required Func<GestureInfo, bool> IsGestureProcess { get; init; }

    public Action<GestureInfo>? OnGestureDown { get; init; }

    public Action<GestureInfo>? OnGestureUp { get; init; }

    public Action<GestureInfo>? OnGestureDrag { get; init; }

    public Action<GestureInfo>? OnGestureFlick { get; init; }

    public Action<GestureInfo>? OnGesturePinch { get; init; }
}
