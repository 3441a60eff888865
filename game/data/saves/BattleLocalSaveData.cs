using Game.Data.Model;

namespace Game.Data.Local;

/// <summary>A battle that was interrupted, as it stood at the start of its last turn.</summary>
public sealed class BattleLocalSaveData() : SaveRecord<BattleLocalSaveData>("Battle", version: 120)
{
    const long SecondsOfADay = 86_400;

    public int RandomInitValue;
    public BattleSetup responseType_ = new();
    public StageInfo stageInfo = new();
    public List<CharaInfo> charaInfoList = [];
    public int m_continueTurnCount;
    public int m_continueTurnFlag;
    public int m_battleStartAllyCount;
    public int m_waveStartEnemyCount;
    public List<long> breakGimmickInfo = [];

    public override void Clear()
    {
        base.Clear();
        stageInfo = new StageInfo();
        charaInfoList = [];
        breakGimmickInfo = [];
    }

    /// <summary>A battle waits for a day; a clock that was turned back by one ends it as well.</summary>
    public override bool IsValid() =>
        SaveDateTime == 0 || Math.Abs(Seconds(DateTime.Now.Ticks) - Seconds(SaveDateTime)) < SecondsOfADay;

    static long Seconds(long ticks) => ticks / TimeSpan.TicksPerSecond;

    public sealed class StageInfo
    {
        public int currentWaveNum;
        public int currentMoveCount;
        public int totalCount;

        public int GetTotalCount() => totalCount;

        public void SetTotalCount(int value) => totalCount = value;

        public int GetCurrentCount() => currentMoveCount;

        public void SetCurrentCount(int value) => currentMoveCount = value;
    }

    /// <summary>One unit on the field.</summary>
    public sealed class CharaInfo
    {
        public Character_status status = new();
    }
}
