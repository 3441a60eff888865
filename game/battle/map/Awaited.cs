using Game.Battle.Map.Gimmick;
using Game.Data.Local;

// What the course of a battle asks of the field, of the things on it and of the minds. It goes where it belongs as soon as
// that is there, and this file with it.
namespace Game.Battle.Map
{
    public sealed partial class MapManager
    {
        /// <summary>By square; the last one is off the field.</summary>
        public IReadOnlyList<GimmickBase?> GetManagedGimmick() => throw new NotImplementedException();

        public GimmickBase? GetGimmickFromCreateIndex(int createIndex) => throw new NotImplementedException();

        /// <summary>The first thing that acts at once, out of turn.</summary>
        public GimmickBase? CheckEventGimmick() => throw new NotImplementedException();

        /// <summary>What is marked for it goes, and its body dies.</summary>
        public void CheckDeleteGimmick() => throw new NotImplementedException();

        /// <summary>Takes what stands on a square off the field and notes it for the server.</summary>
        public void BreakGimmick(int square) => throw new NotImplementedException();

        public void ClearGimmick() => throw new NotImplementedException();

        public void ClearAllState() => throw new NotImplementedException();

        /// <summary>Nothing is in reach any more.</summary>
        public void ResetStatus() => throw new NotImplementedException();
    }
}

namespace Game.Battle.Map.Gimmick
{
    public abstract partial class GimmickBase
    {
        public enum Result
        {
            DEFAULT = 0,
            WAIT = 1,
            COMMAND = 2,
            ADD_GIMMICK = 3,
        }

        public virtual bool HasTargettingCommand() => throw new NotImplementedException();

        public virtual List<Character> GetCommandTargetList() => throw new NotImplementedException();

        /// <summary>Its turn: what it does.</summary>
        public virtual Result OnUpdate() => throw new NotImplementedException();

        public int GetCommandIdx() => throw new NotImplementedException();

        public virtual Character_command? GetCommand(int slot) => throw new NotImplementedException();

        public int GetPosIndex() => throw new NotImplementedException();

        /// <summary>Whether it acts on a unit that ends its turn there.</summary>
        public virtual bool OnTurnEndSame(Character unit) => throw new NotImplementedException();

        public CreateGimmickInfo GetCreateGimmickInfo() => throw new NotImplementedException();

        /// <summary>For the battle save.</summary>
        public BattleLocalSaveData.GimmickInfo Store() => throw new NotImplementedException();
    }
}

namespace Game.Battle
{
    public sealed partial class BattleController
    {
        /// <summary>Marks where a unit can go from a square.</summary>
        public void UpdateMoveRange(Character unit, int square) => throw new NotImplementedException();

        /// <summary>Marks what the acting unit's command could hit from a square, aimed at somebody if one is named.</summary>
        public void UpdateRange(int square, Character? target = null) => throw new NotImplementedException();

        /// <summary>Marks what the command hits when it is aimed at a square, and aims it there.</summary>
        public void UpdateBaseRange(Character unit, int square, int aim) => throw new NotImplementedException();

        public bool TryInRangeCommand(Character unit, int slot, Character.FACTION sides) => throw new NotImplementedException();

        /// <summary>Something lands on the field; gives its body.</summary>
        public Character? AddGimmick(GimmickBase thrower) => throw new NotImplementedException();

        /// <summary>Makes all things on the field what a saved battle says, and takes off what is gone.</summary>
        void RestoreGimmicks(List<BattleLocalSaveData.GimmickInfo> saved) => throw new NotImplementedException();
    }

    public sealed partial class AIController
    {
        /// <summary>What was decided last.</summary>
        public AIResult Result { get; } = new();

        public void Execute(Character unit) => throw new NotImplementedException();
    }

    /// <summary>Where a unit goes, what it does there and at which square it aims; -1 for nothing.</summary>
    public sealed class AIResult
    {
        public ResultData Data { get; set; } = new();

        public sealed class ResultData
        {
            public int DecisionPosIndex = -1;
            public int basePointPosIndex = -1;
            public int UseCommandIndex = -1;
        }
    }
}
