using Game.Battle;

namespace Tests.Battles;

/// <summary>Units with plain values on a field of 6 columns and 5 rows. It notes what states are seen to do, and what plates say.</summary>
sealed class UnitField : IBattleStage, IDisposable
{
    readonly IDisposable services;
    int count, ranges;

    /// <param name="services">The game's services if there are any already.</param>
    public UnitField(IDisposable? services = null)
    {
        this.services = services ?? new PlayerStage();
        Battle = new BattleController(new BattleData(), seed: 1, new BattleSettings(), this);
    }

    public BattleController Battle { get; }

    public List<string> Seen { get; } = [];

    public List<Outcome> Played { get; } = [];

    public Character Add(FACTION side = FACTION.PLAYER, int x = 0, int y = 0, int speed = 100, int level = 1, long hp = 1000)
    {
        var unit = new Character(Battle, new CharaSetupInfo(side, CharaId: 1, new Point(x, y)), ++count);
        (unit.Status.spd, unit.Status.lv, unit.Status.maxHp, unit.Status.hp) = (speed, level, hp, hp);
        (unit.Status.atk, unit.Status.def) = (100, 60);
        Battle.GetCharaManager().AddManagement(unit);
        return unit;
    }

    /// <summary>A thing with a body of so many HP.</summary>
    public GimmickBase Place(GimmickType type, int x, int y, int hp = 2, int geo = 0)
    {
        var body = new Character(Battle, new CharaSetupInfo(FACTION.GIMMICK, CharaId: 2, new Point(x, y)), ++count) { Status = { maxHp = hp, hp = hp } };
        var thing = Battle.GetMapManager().AddGimmick(new CreateGimmickInfo(new Gimmick { id = 7, gimmick_type = (int)type, geo = geo }, x, y), body)!;
        if (thing.CanBeHit)
            Battle.GetCharaManager().AddManagement(body);
        Battle.GetMapManager().UpdateCharaPosition();
        return thing;
    }

    /// <summary>Gives a unit a command, and the turn.</summary>
    /// <param name="cells">What it covers, seen from where it is aimed, as the data has it.</param>
    /// <param name="distance">How far it can be aimed.</param>
    public Character_command Teach(
        Character unit, string cells = "0,0", int distance = 1, CommandEffectType type = CommandEffectType.ATTACK, CommandEffectTarget target = CommandEffectTarget.TEKI)
    {
        var range = new CharaCommandRange { m_command_range_id = ++ranges };
        range.range.AddRange(cells.Split(' ').Select(cell => cell.Split(',')).Select(cell => new CharaCommandRange.Position { x = int.Parse(cell[0]), y = int.Parse(cell[1]) }));
        DataBaseManagerUtility.GetDBUser().Register(range);
        var effect = CharaCommand.Effect.Create(type, target, per: 100, turn: 3, value: 100);
        var command = new Character_command(new CharaCommand { m_command_range_id = $"{ranges}", distance = distance, effect = [effect] });
        unit.Commands.addCommand(command);
        Battle.Param.ControlChara = unit;
        Battle.GetMapManager().UpdateCharaPosition();
        return command;
    }

    public void Dispose() => services.Dispose();

    void IBattleStage.Play(Outcome outcome) => Played.Add(outcome);

    void IBattleStage.Say(PlateKind kind, IReadOnlyList<Plate> plates) => Seen.AddRange(plates.Select(plate => $"{kind} {plate.Name}"));

    void IBattleStage.Ail(Character unit, State state, Hit? hit) =>
        Seen.Add(hit is { } seen ? $"{unit.GetCreateIndex()} {state.GetGroup()} {seen.Kind} {seen.Amount}" : $"{unit.GetCreateIndex()} {state.GetGroup()}");
}
