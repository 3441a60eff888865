namespace Game.Data.Battle.Tactical;

/// <summary>Counts turns or uses up to a limit. The battle save keeps it.</summary>
public sealed class ProgressCounter
{
    // A goal that means no limit.
    const uint UnlimitedGoal = 0;

    public uint m_start, m_current, m_goal;

    public ProgressCounter()
    {
    }

    public ProgressCounter(uint start, uint goal) => (m_start, m_current, m_goal) = (start, start, goal);

    public bool IsLimited => m_goal != UnlimitedGoal;

    public bool IsFinished => m_current >= m_goal;

    public uint Remains => IsFinished ? 0 : m_goal - m_current;

    public void Count() => m_current++;

    /// <summary>Catches up with a count that goes on elsewhere; never back.</summary>
    public void CountTo(uint count) => m_current = Math.Max(m_current, count);

    /// <summary>Puts the end off. What has no end keeps having none.</summary>
    public void DelayGoal(uint value)
    {
        if (IsLimited)
            m_goal += value;
    }
}
