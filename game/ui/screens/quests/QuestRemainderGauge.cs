namespace Game.UI.Screens.Quests;

/// <summary>How much of an event's time has passed, how much is left, and how often one may still go.</summary>
public sealed class QuestRemainderGauge : Component
{
    public GuageSlider GuageSlider = null!;
    public Countdown Time = null!;

    /// <param name="plays">-1 where it may be played any number of times.</param>
    public void Setup(Event game, int plays, Action whenOver)
    {
        var (start, end) = (game.GetStartDate(), game.GetEndDate());
        GuageSlider.SetMaxValue((float)Math.Max(0, (end - start).TotalSeconds));
        Time.RunTo(end, whenOver: whenOver, frame: left =>
        {
            GuageSlider.SetValue((float)-TimeComputer.CalcTimeSpanNow(start).TotalSeconds);
            return plays < 0 ? left : $"{left} ({TextManager.GetFormat(TextId.BATTLE_RESULT_RETRY_REMAINDER, plays)})";
        });
    }
}
