namespace Game.Framework;

/// <summary>Waits for drawn frames, fewer when game time runs faster, and as long as it takes while it stands still.</summary>
public sealed class WaitForFrame(int frames) : IPending
{
    readonly int m_endFrame = Live.Clock.FrameCount;

    public bool IsDone => Live.Clock.Scale > 0 && Live.Clock.FrameCount >= m_endFrame + (int)(frames / Live.Clock.Scale);
}
