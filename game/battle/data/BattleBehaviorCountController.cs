namespace Game.Battle;

/// <summary>Counts the turns of the player's units: all of them for the server, and those that a wave allows.</summary>
public sealed class BattleBehaviorCountController(BattleController battle)
{
    /// <summary>Turns that a new wave gives back.</summary>
    const int CURE_COUNT = 10;

    int m_totalCount, m_currentCount, m_backupTotalCount;

    public int GetTotalCount() => m_totalCount;

    /// <summary>The turns that count against the stage's limit.</summary>
    public int GetCurrentCount() => m_currentCount;

    /// <summary>The turns left before the wave is lost.</summary>
    public int GetRemainingCount() => Math.Max(0, battle.GetMissionController().GetGameOverBehaviourCount() - m_currentCount);

    /// <summary>A unit's turn has ended.</summary>
    public void Update(Character? unit)
    {
        if (unit == null || !unit.Faction.HasFlag(FACTION.PLAYER))
            return;
        m_totalCount++;
        m_currentCount++;
    }

    public void Reset() => (m_totalCount, m_currentCount) = (0, 0);

    /// <summary>A wave begins; should it be lost and tried again, all since is forgotten.</summary>
    public void BackupCount() => m_backupTotalCount = m_totalCount;

    public void RestoreCount() => (m_totalCount, m_currentCount) = (m_backupTotalCount, 0);

    /// <summary>The next wave comes.</summary>
    public void cureTotalCount() => m_currentCount = Math.Max(0, m_currentCount - CURE_COUNT);

    internal void Save(BattleLocalSaveData.StageInfo record) =>
        (record.totalCount, record.currentMoveCount, record.backupTotalCount) = (m_totalCount, m_currentCount, m_backupTotalCount);

    internal void Load(BattleLocalSaveData.StageInfo record) =>
        (m_totalCount, m_currentCount, m_backupTotalCount) = (record.totalCount, record.currentMoveCount, record.backupTotalCount);
}
