using System.Diagnostics;
using Game.Battle;

namespace Battles;

/// <summary>A battle in which both sides lead themselves, to its end and as fast as it goes.</summary>
public sealed class SilentBattle(BattleController battle)
{
    const int MostSteps = 100_000;

    /// <summary>The party fights by itself, too.</summary>
    public static BattleSettings Automatic => new() { IsAuto = true };

    public BattleController Battle => battle;

    public int Turns { get; private set; }

    public double Milliseconds { get; private set; }

    public bool IsWon => battle.GetBattleStateProcessor().WinLose == BattleWinLose.WIN;

    /// <summary>Units of the party that the battle cost.</summary>
    public int Fallen => battle.GetResultDataManager().GetTotalDeadPlayerList().Count;

    /// <summary>Where it hangs; null for a battle that came to its end.</summary>
    public string? Trouble { get; private set; }

    public static SilentBattle Play(BattleData data, int seed)
    {
        var played = new SilentBattle(new BattleController(data, seed, Automatic, new Silence()));
        played.Run();
        return played;
    }

    /// <param name="until">Ends it before its time.</param>
    public void Run(Func<bool>? until = null)
    {
        var course = battle.GetBattleStateProcessor();
        var start = Stopwatch.GetTimestamp();
        try
        {
            var last = STATE.INVALID;
            for (var step = 0; !IsOver(course) && until?.Invoke() != true; step++)
            {
                if (step > MostSteps)
                {
                    Trouble = Describe(course);
                    break;
                }
                battle.Update();
                if (course.GetCurrentStateId() == STATE.TURN_START && last != STATE.TURN_START)
                    Turns++;
                last = course.GetCurrentStateId();
            }
        }
        catch (Exception error)
        {
            Trouble = $"{Describe(course)}: {error}";
        }
        Milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    // A lost battle in the arena asks nobody.
    bool IsOver(BattleStateProcessor course) => battle.Asks == Question.LostWave || course.GetCurrentStateId() == STATE.RESULT
        || (course.GetCurrentStateId() == STATE.WAVE_LOSE && course.GetParam().BattleData.IsArena);

    string Describe(BattleStateProcessor course)
    {
        var param = course.GetParam();
        var unit = param.ControlChara;
        return $"wave {param.CurrentWaveNum + 1}, turn {Turns}, {course.GetCurrentStateId()}, {unit?.Status.name ?? "nobody"} on square {unit?.GetPosIndex()}";
    }

    sealed class Silence : IBattleStage;
}
