namespace Game.Battle;

// Whose turn it is, and with which luck.
public sealed partial class BattleController
{
    // One turn's rolls have nothing to do with another's, and neither have those for different things.
    const int SeedStep = 8;

    int turnStartSeed, commandsThisTurn;

    internal enum SeedFor
    {
        Admission,
        Turn,
        Choice,
        Thinking,
        Command,
    }

    /// <summary>The unit that is first in the order of turns; null if that is a thing.</summary>
    public Character? getControlChara() => First is { } first ? characters.GetFromCreateIndex(first) : null;

    public GimmickBase? getControlGimmick() => First is { } first ? map.GetGimmickFromCreateIndex(first) : null;

    // Generators with neighbouring seeds begin alike.
    static int Mix(int seed)
    {
        var mixed = (uint)seed;
        mixed = (mixed ^ (mixed >> 16)) * 0x7feb352d;
        mixed = (mixed ^ (mixed >> 15)) * 0x846ca68b;
        return (int)(mixed ^ (mixed >> 16));
    }

    int? First => waits.GetOrderCharaIndexList() is [var first, ..] ? first : null;

    /// <summary>
    /// Begins the rolls for one thing anew. They go by the last save alone: nothing that was tried or looked at since can
    /// change them.
    /// </summary>
    internal void Seed(SeedFor purpose)
    {
        if (purpose == SeedFor.Turn)
            commandsThisTurn = 0;
        else if (purpose == SeedFor.Command)
            commandsThisTurn++;
        Dice.InitState(Mix((turnStartSeed * SeedStep + (int)purpose) * SeedStep * SeedStep + (purpose == SeedFor.Command ? commandsThisTurn : 0)));
    }

    /// <summary>Lets a unit look towards a square.</summary>
    internal void TurnTo(Character unit, int square)
    {
        var distance = map.GetCalcPointFromIndex(square).x - unit.GetPosPoint().x;
        if (distance != 0)
            unit.FacesRight = distance > 0;
    }

    /// <summary>Says what the ground under a unit does.</summary>
    internal void SaySquare(Character unit) => Stage.Say(
        PlateKind.Gimmick,
        map.FindGimmick(unit.GetPosIndex())?.GetCreateGimmickInfo().m_master is { description_s: not "" } ground
            ? [new Plate(unit, ground.name, ground.description_s, ground.description_s_color, [unit])]
            : []);
}
