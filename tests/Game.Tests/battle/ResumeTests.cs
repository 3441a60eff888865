using Battles;
using Game.Battle;
using Game.Data;
using Game.Data.Local;
using static Game.Battle.BattleData;

namespace Tests;

/// <summary>A battle that is closed and opened again goes on as if nothing had been.</summary>
public sealed class ResumeTests : IDisposable
{
    readonly BattleWorld world = new(BuiltContent.Folder);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("10110115", StageType.Quest, 3, 0)]     // two waves, things on the field
    [InlineData("10240115", StageType.Quest, 31, 5)]    // a boss
    [InlineData("103", StageType.Event, 29, 5)]         // somebody throws bombs
    [InlineData("901", StageType.Arena, 20, 5)]
    public void From_every_save_on_rolls_health_and_squares_agree(string stage, StageType type, int level, int buildUp)
    {
        var data = world.Prepare(new StagePower(stage, "", type, level, buildUp > 0 ? 1 : 0, buildUp));
        var original = new Diary();
        original.Play(new BattleController(data, seed: 5, SilentBattle.Automatic, original));
        Assert.NotEqual(BattleWinLose.INVALID, original.Battle.GetBattleStateProcessor().WinLose);
        Assert.True(original.Saves.Count > 5);

        foreach (var save in original.Saves)
        {
            var resumed = new Diary();
            var record = RecordJson.Read<BattleLocalSaveData>(save.Record);
            resumed.Play(BattleController.Resume(record, SilentBattle.Automatic, resumed));

            Assert.Equal(original.Turns.Skip(save.Turn), resumed.Turns);
            Assert.Equal(original.Rolls.Skip(save.Roll), resumed.Rolls);
        }
    }

    /// <summary>Notes who stands where with how much health as each turn begins, and keeps every save.</summary>
    sealed class Diary : IBattleStage
    {
        public BattleController Battle { get; private set; } = null!;

        public List<string> Turns { get; } = [];

        public List<(string Record, int Turn, int Roll)> Saves { get; } = [];

        public List<string> Rolls => Battle.Dice.Trace!;

        public void Play(BattleController battle)
        {
            Battle = battle;
            battle.Dice.Trace = [];
            var played = new SilentBattle(battle);
            played.Run();
            Assert.Null(played.Trouble);
        }

        void IBattleStage.Turn(Character? unit, Game.Battle.Map.Gimmick.GimmickBase? gimmick) => Turns.Add($"{unit?.GetCreateIndex()}: " + string.Join(
            ", ", Battle.GetCharaManager().GetAll().Select(one => $"{one.GetCreateIndex()} {one.Status.hp} on {one.GetPosIndex()}")));

        void IBattleStage.Save()
        {
            var record = new BattleLocalSaveData { responseType_ = Battle.GetBattleStateProcessor().GetParam().BattleData.Replace };
            Battle.Save(record);
            Saves.Add((RecordJson.Write(record), Turns.Count, Rolls.Count));
        }
    }
}
