namespace Engine;

/// <summary>The parts of one frame, in their order.</summary>
public enum Phase
{
    Clocks,
    Input,
    Starts,
    FixedSteps,
    Tweens,
    FrameSteps,
    Routines,
    Animation,
    LateSteps,
    Layout,
    Cameras,
    EndOfFrame,
    Remains,
}
