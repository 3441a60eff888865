using Game.Data.Battle.Tactical;

namespace Game.Data;

/// <summary>A battle that was interrupted, as it stood at the start of its last turn.</summary>
public sealed class BattleLocalSaveData() : SaveRecord<BattleLocalSaveData>("Battle", version: 120)
{
    const long SecondsOfADay = 86_400;

    /// <summary>The seed of the turn that comes next.</summary>
    public int RandomInitValue;

    public BattleSetup responseType_ = new();
    public StageInfo stageInfo = new();
    public List<CharaInfo> charaInfoList = [];
    public List<GimmickInfo> gimmickInfoList = [];
    public List<PassiveInfo> waitingPassiveList = [];

    /// <summary>Who acts next, by create index. Nobody yet in a wave that nobody has entered.</summary>
    public List<int> orderCharaIndexList = [];

    public int continueCount;               // how often a lost wave was begun again
    public int m_continueTurnCount;
    public int m_continueTurnFlag;
    public int m_battleStartAllyCount;
    public int m_waveStartEnemyCount;
    public List<long> breakGimmickInfo = [];

    /// <summary>Whether there is more than the battle's first moment.</summary>
    public bool HasBegun => charaInfoList.Count > 0;

    public override void Clear()
    {
        base.Clear();
        ClearProgress();
    }

    /// <summary>The same battle can be fought from its beginning.</summary>
    public void ClearProgress()
    {
        stageInfo = new StageInfo();
        (charaInfoList, gimmickInfoList, waitingPassiveList, orderCharaIndexList, breakGimmickInfo) = ([], [], [], [], []);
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
        public int backupTotalCount;        // as the wave began
        public int waveCreateIndex;         // the wave's first unit
        public int createIndex;             // the next new unit
        public List<ResultDataParam> battleResultDataList = [];

        public int GetTotalCount() => totalCount;

        public int GetCurrentCount() => currentMoveCount;
    }

    /// <summary>One unit on the field.</summary>
    public sealed class CharaInfo
    {
        public int createIndex;
        public SavedStatus status = new();
        public int direction;               // 0 left, 1 right
        public int situation;               // what wakes a sleeping enemy
        public List<CommandInfo> commandInfoList = [];
        public PreparetionData commandPreparetionData = new();
        public List<ELementInfo> elementInfoList = [];
        public int[] passiveUseCount = [];
        public List<PassiveInfo> passive = [];
    }

    /// <summary>A state that a unit is in.</summary>
    public sealed class ELementInfo
    {
        public int id;                      // its group
        public List<Element> elements = [];
    }

    /// <summary>A passive effect that lasts on a unit, or waits for its moment. Units are named by their create index, -1 for none.</summary>
    public sealed class PassiveInfo
    {
        public int m_executeCharacterIdx;   // whose skill it is
        public int m_opponentCharacterIdx;
        public int m_targetCharacterIdx;
        public int m_masterId;
        public int m_effectIdx;
        public int m_slotIdx;
        public int m_level;
        public long m_option;
        public int m_elapsedTurn;
    }

    /// <summary>Something on the field that isn't as its wave has placed it.</summary>
    public sealed class GimmickInfo
    {
        public int createIndex;
        public int masterId;
        public int x, y;
        public float wait;
        public long defaultCharaHP;         // a bomb's fuse
        public List<int> squares = [];      // that were warned
        public int column;                  // where a thrower stands
        public bool facesRight;
    }
}
