using System.Text.Json.Nodes;
using Battles;
using Game.Battle;
using static Game.Battle.BattleData;

namespace Tests.Battles;

/// <summary>A battle that is closed and opened again goes on as if nothing had been.</summary>
public sealed class ResumeTests : IDisposable
{
    readonly BattleWorld world = new(BuiltContent.Folder);

    public void Dispose() => world.Dispose();

    /// <summary>Each save leads to the next one by the same rolls, and the last to the same end; so all lead there.</summary>
    [Theory]
    [InlineData("10110115", StageType.Quest, 3, 0)]     // two waves, things on the field
    [InlineData("10240115", StageType.Quest, 31, 5)]    // a boss
    [InlineData("103", StageType.Event, 29, 5)]         // somebody throws bombs
    [InlineData("901", StageType.Arena, 20, 5)]
    public void From_every_save_on_rolls_health_and_squares_agree(string stage, StageType type, int level, int buildUp)
    {
        var data = world.Prepare(new StagePower(stage, "", type, level, buildUp > 0 ? 1 : 0, buildUp));
        var original = new Diary(new BattleController(data, seed: 5, SilentBattle.Automatic, new Forward()));
        original.Play();
        Assert.True(original.Saves.Count > 5);

        foreach (var (save, next) in original.Saves.Zip(original.Saves.Skip(1).Append(original.Close())))
        {
            var resumed = new Diary(BattleController.Resume(RecordJson.Read<BattleLocalSaveData>(save.Record), SilentBattle.Automatic, new Forward()));
            resumed.Play(until: () => resumed.Saves.Count > 0);

            var end = resumed.Saves.Count > 0 ? resumed.Saves[0] : resumed.Close();
            Assert.Equal(original.Turns[save.Turn..next.Turn], resumed.Turns[..end.Turn]);
            Assert.Equal(original.Rolls[save.Roll..next.Roll], resumed.Rolls[..end.Roll]);
            Assert.Equal(next.Record, end.Record);
        }
    }

    /// <summary>Of its first unit every value is another than the unit has by itself.</summary>
    [Fact]
    public void A_battle_that_an_earlier_version_saved_is_saved_again_as_it_was()
    {
        var earlier = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "battle/earlier-save.json"));

        var resumed = new Diary(BattleController.Resume(RecordJson.Read<BattleLocalSaveData>(earlier), new BattleSettings(), new Forward()));

        Assert.Empty(FindChanges("", JsonNode.Parse(earlier), JsonNode.Parse(resumed.Close().Record)));
    }

    /// <summary>What the earlier record says, and the later one says differently or not at all.</summary>
    static IEnumerable<string> FindChanges(string path, JsonNode? earlier, JsonNode? later) => (earlier, later) switch
    {
        (JsonObject fields, JsonObject others) => fields.SelectMany(field => FindChanges($"{path}.{field.Key}", field.Value, others[field.Key])),
        (JsonArray items, JsonArray others) => items.SelectMany((item, i) => FindChanges($"{path}[{i}]", item, others.ElementAtOrDefault(i))),
        _ => JsonNode.DeepEquals(earlier, later) ? [] : [$"{path}: {earlier} became {later}"],
    };

    /// <summary>Notes who stands where with how much health as each turn begins, and keeps every save.</summary>
    sealed class Diary
    {
        readonly BattleController battle;

        public Diary(BattleController battle)
        {
            this.battle = battle;
            battle.Dice.Trace = Rolls;
            ((Forward)battle.Stage).Diary = this;
        }

        public List<string> Turns { get; } = [];

        public List<string> Rolls { get; } = [];

        public List<(string Record, int Turn, int Roll)> Saves { get; } = [];

        public void Play(Func<bool>? until = null)
        {
            var played = new SilentBattle(battle);
            played.Run(until);
            Assert.Null(played.Trouble);
        }

        /// <summary>The battle as it is now, as if it were saved.</summary>
        public (string Record, int Turn, int Roll) Close()
        {
            var record = new BattleLocalSaveData { responseType_ = battle.Data.Replace };
            battle.Save(record);
            return (RecordJson.Write(record), Turns.Count, Rolls.Count);
        }

        public void Turn(Character? unit) => Turns.Add($"{unit?.GetCreateIndex()}: " + string.Join(
            ", ", battle.GetCharaManager().GetAll().Select(one => $"{one.GetCreateIndex()} {one.Status.hp} on {one.GetPosIndex()}")));
    }

    // A battle needs its stage before there can be a diary of it.
    sealed class Forward : IBattleStage
    {
        public Diary Diary { get; set; } = null!;

        void IBattleStage.Turn(Character? unit, GimmickBase? gimmick) => Diary.Turn(unit);

        void IBattleStage.Save() => Diary.Saves.Add(Diary.Close());
    }
}
