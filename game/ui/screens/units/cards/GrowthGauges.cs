/*
 * Works out how far a unit is from its next level and its next evolution, and draws that on a
 * gauge with a mark for the end. The two Show methods turn the distance into a range and a value
 * and hand them to one filling routine; Empty clears the same pair for cards without a unit. Gauge
 * and mark may each be null.
 */
namespace Game.UI.Screens.Units;

/// <summary>Fills the gauges for a unit's next level and next evolution; a mark appears where there is no further.</summary>
static class GrowthGauges
{
    const float FillSeconds = 1;

    /// <summary>
    /// With 500 needed and 420 gained, 80 are missing and the gauge fills to 420; a surplus stops
    /// at 500.
    /// </summary>
    public static void ShowLevel(UICharacter unit, GuageSlider? gauge, Image? maxMark, float seconds = FillSeconds) =>
        Fill(gauge, maxMark, unit.GetNowLvExp, unit.GetNextExp, unit.GetNextExp - ExpToNextLevel(unit), unit.IsMaxLv, seconds);

    public static void ShowEvolution(UICharacter unit, GuageSlider? gauge, Image? maxMark, float seconds = FillSeconds)
    {
        var missing = ExpToNextEvolution(unit);
        // Having enough for the next evolution also counts as full, so the mark can appear before
        // the last one.
        Fill(gauge, maxMark, 0, unit.GetNextEvoExp, unit.GetNextEvoExp - missing, missing == 0, seconds);
    }

    /// <summary>0 at the highest level that the unit can have now.</summary>
    public static int ExpToNextLevel(UICharacter unit) =>
        unit.IsMaxLv ? 0 : Math.Max(0, unit.GetNextExp - (unit.charaData.charaMember?.exp ?? 0));

    public static int ExpToNextEvolution(UICharacter unit) =>
        unit.IsMaxEvo ? 0 : Math.Max(0, unit.GetNextEvoExp - (unit.charaData.charaMember?.exp_evo ?? 0));

    public static void Empty(GuageSlider? gauge, Image? maxMark)
    {
        Show(maxMark, false);
        if (gauge == null)
            return;
        gauge.SetMinValue(0);
        gauge.SetValue(0);
    }

    static void Fill(GuageSlider? gauge, Image? maxMark, int min, int max, int value, bool isMax, float seconds)
    {
        // With a gauge, the mark stays hidden until the filling ends; without one, it appears at
        // once.
        Show(maxMark, gauge == null && isMax);
        if (gauge == null)
            return;
        gauge.SetMinValue(min);
        gauge.SetMaxValue(max);
        gauge.SetValue(0);
        gauge.SetValue(value, seconds, () => Show(maxMark, isMax));
    }

    static void Show(Image? mark, bool isShown)
    {
        if (mark != null)
            mark.Enabled = isShown;
    }
}
