using Battles;
using Game.Battle;

namespace Tests.Battles;

/// <summary>A battle on a field that is drawn as the stages draw theirs, with the game's own units.</summary>
/// <remarks>
/// Capitals are the party, small letters its enemies, and signs are things. It stands still whenever the player is to decide.
/// </remarks>
sealed class TestBattle : IBattleStage, IDisposable
{
    const int Formation = 99;

    readonly BattleWorld world = new(BuiltContent.Folder);
    readonly Dictionary<int, char> letters = [];

    TestBattle(string field, (char Letter, int Unit)[] units, BattleSettings? settings)
    {
        var data = BattleData.Make();
        var rows = field.Split('\n').Select(row => row.Split(' ')).ToList();
        (data.Rows, data.Columns) = (rows.Count, rows[0].Length);
        var meanings = units.ToDictionary(unit => unit.Letter, unit => unit.Unit);
        var party = new List<(int Unit, int X, int Y)>();
        var wave = new BattleReady.Wave();
        foreach (var (letter, x, y) in rows.SelectMany((row, y) => row.Select((square, x) => (square[0], x, y))).Where(square => square.Item1 != '.'))
        {
            letters[y * data.Columns + x] = letter;
            var id = meanings[letter];
            if (char.IsUpper(letter))
            {
                party.Add((id, x, y));
                continue;
            }
            if (DataBaseManagerUtility.GetData<Gimmick>(id) is { } thing)
            {
                wave.gimmicks.Add(new CreateGimmickInfo(thing, x, y));
                continue;
            }
            var monster = new BattleReady.Monster();
            monster.SetMasterData(DataBaseManagerUtility.GetData<Unit>(id)!);
            (monster.px, monster.py) = (x, y);
            wave.monsters.Add(monster);
        }
        DataBaseManagerUtility.GetDBUser().Register(new Formation { id = Formation, position = string.Join('#', party.Select(one => $"{one.X + 1:00}{one.Y + 1:00}")) });
        data.Replace.t_member_formation = new MemberFormation { m_formation_id = Formation, lv = 1 };
        data.Replace.t_member_cards = party.ConvertAll(one => new MemberCard { id = one.Unit, m_card_id = one.Unit, lv = 1 });
        data.Replace.battle.waves = [wave];
        Battle = new BattleController(data, seed: 1, settings ?? new BattleSettings(), this);
        GoOn();
    }

    public BattleController Battle { get; }

    /// <summary>What one would have seen: who acted, on whom, and how hard.</summary>
    public List<string> Seen { get; } = [];

    /// <summary>The chains of which the plates tell now.</summary>
    public string Chains { get; private set; } = "";

    /// <summary>The wave whose field one would see.</summary>
    public int Wave { get; private set; }

    /// <summary>Whoever was drawn with this letter and still stands; the first of several.</summary>
    public Character this[char letter] => Battle.GetCharaManager().GetAll().First(unit => Name(unit) == $"{letter}");

    /// <summary>Whose turn it is.</summary>
    public Character? Unit => Battle.Param.ControlChara;

    public static TestBattle Draw(string field, params (char Letter, int Unit)[] units) => new(field, units, null);

    /// <summary>Gives an order, and goes on until the next one is needed.</summary>
    public bool Give(Order order)
    {
        var isPossible = Battle.Give(order);
        GoOn();
        return isPossible;
    }

    public void Dispose() => world.Dispose();

    void IBattleStage.Build(int wave) => Wave = wave;

    void IBattleStage.Say(PlateKind kind, IReadOnlyList<Plate> plates)
    {
        if (kind == PlateKind.Chain)
            Chains = string.Join(' ', plates.Select(plate => plate.Name));
    }

    void IBattleStage.Move(Character unit, int from) => Seen.Add($"{Name(unit)} {from} to {unit.GetPosIndex()}");

    void IBattleStage.Play(Outcome outcome) => Seen.Add(
        $"{Name(outcome.Executor ?? outcome.Gimmick!.GetCharacter())} {(outcome.Hits.Exists(hit => hit.Kind == HitKind.Cure) ? "cures" : "hits")} {string.Join(' ', outcome.Hits.Select(hit => Name(hit.On)))}");

    string Name(Character unit) => $"{letters.GetValueOrDefault(unit.InitPosIndex, '?')}";

    void GoOn()
    {
        // An order takes effect in the next step.
        var step = 0;
        do
            Battle.Update();
        while (++step < 1000 && Battle.Asks == Question.None && Battle.GetBattleStateProcessor().WinLose == BattleWinLose.INVALID);
    }
}
