namespace Game.UI;

/// <summary>Shows pictures one after another on its image, again and again, also while the game is paused.</summary>
public sealed class PictureStrip : Component
{
    public Sprite[] Pictures = [];

    /// <summary>How long each is shown.</summary>
    public float Seconds = 0.08f;

    float elapsed;

    protected override void FrameStep()
    {
        elapsed += Live.Clock.UnscaledDelta;
        GetComponent<Image>()!.Sprite = Pictures[(int)(elapsed / Seconds) % Pictures.Length];
    }
}
