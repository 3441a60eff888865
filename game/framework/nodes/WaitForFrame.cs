namespace Korvid;

/// <summary>Waits for drawn frames, fewer when game time runs faster, and as long as it takes while it stands still.</summary>
public sealed class WaitForFrame(int frames) : IPending
{
    readonly int m_endFrame = World.Clock.FrameCount;

    public bool IsDone => World.Clock.Scale > 0 && World.Clock.FrameCount >= m_endFrame + (int)(frames / World.Clock.Scale);
}
