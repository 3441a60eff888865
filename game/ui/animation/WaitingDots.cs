namespace Game.UI;

/// <summary>Lets dots grow behind a text, again and again: something is still going on.</summary>
public sealed class WaitingDots : Component
{
    static readonly string[] Patterns = ["", ".", "..", "..."];

    /// <summary>What stands before the dots.</summary>
    public string Info = "";

    /// <summary>Seconds from one dot to the next.</summary>
    public float UpdateSpeed = 0.2f;

    float elapsed;

    protected override void FrameStep()
    {
        elapsed += Live.Clock.Delta;
        GetComponent<Text>()!.Value = Info + Patterns[(int)(elapsed / UpdateSpeed) % Patterns.Length];
    }
}
