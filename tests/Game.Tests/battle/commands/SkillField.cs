using Game.Battle;

namespace Tests.Battles;

/// <summary>A field on which units use commands, and what one sees of it.</summary>
sealed class SkillField : IDisposable
{
    readonly UnitField units = new();

    readonly Dictionary<char, Character> drawn = [];
    readonly string drawing;

    /// <summary>A hero, H, and an enemy, e, side by side.</summary>
    public SkillField() : this("H e")
    {
    }

    /// <param name="field">Its squares. Capitals are units of the party, small letters enemies, digits things.</param>
    public SkillField(string field)
    {
        drawing = field;
        foreach (var (y, row) in field.Split('\n').Index())
            foreach (var (x, square) in row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index())
                if (char.IsLetterOrDigit(square[0]))
                    drawn[square[0]] = Add(char.IsDigit(square[0]) ? FACTION.GIMMICK : char.IsUpper(square[0]) ? FACTION.PLAYER : FACTION.ENEMY, x, y);
    }

    public BattleController Battle => units.Battle;

    public Character Hero => this['H'];

    public Character Enemy => this['e'];

    public List<string> Seen => units.Seen;

    public Character this[char letter] => drawn[letter];

    public bool Has(char letter) => drawn.ContainsKey(letter);

    public static CharaCommand.Effect Effect(CommandEffectType type, int value = 0, CommandEffectTarget target = CommandEffectTarget.TEKI, int per = 100, int turn = 3) =>
        CharaCommand.Effect.Create(type, target, per, turn, value);

    public Character Add(FACTION side, int x = 0, int y = 0, long hp = 1000) => units.Add(side, x, y, hp: hp);

    public Outcome Use(params CharaCommand.Effect[] effects) => Use(Hero, [Enemy], effects);

    public Outcome Use(Character executor, List<Character> targets, params CharaCommand.Effect[] effects)
    {
        var command = new Character_command(new CharaCommand { effect = [.. effects] });
        var request = Request.Create(executor, targets, command);
        Simulator.Run([request]);
        return Outcomes.Apply(Battle, [[request]]);
    }

    /// <summary>What the outcome shows, then the states that came of it.</summary>
    public string Describe(Outcome outcome)
    {
        var hits = outcome.Hits.Select(hit => $"{hit.Kind} {hit.Amount}{(hit.IsCritical ? " critical" : "")}{(hit.IsMiss ? " miss" : "")}");
        var states = Battle.GetCharaManager().GetAll().SelectMany(unit => unit.State.GetController().SelectAll()).Select(Describe);
        return string.Join(", ", hits.Concat(states));
    }

    /// <summary>The field as it was drawn, with everybody where they stand now.</summary>
    public override string ToString() => string.Join('\n', drawing.Split('\n').Index().Select(row => string.Join(' ', row.Item.Split(' ').Index().Select(square =>
        drawn.FirstOrDefault(unit => unit.Value.GetPosPoint() == new Point(square.Index, row.Index), new('.', Hero)).Key))));

    public void Dispose() => units.Dispose();

    static string Describe(State state) => $"{state.GetGroup()} {state.GetMainElement()!.GetValue()}";
}
