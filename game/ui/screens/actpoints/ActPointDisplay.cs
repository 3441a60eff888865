/*
 * Feeds the base class with the player's action points and draws them on a slider and as text. The
 * base calls Read at each look, but Show only when the current or highest number differs.
 */
namespace Game.UI.Screens.ActPoints;

/// <summary>The player's action points.</summary>
public sealed class ActPointDisplay : StaminaDisplay
{
    public GuageSlider GuageSlider = null!;
    public Text PointText = null!;

    protected override (int Now, int Max, TimeSpan Next) Read(MemberData me, DateTime time)
    {
        me.ReloadActNow();
        return (me.ActNow, me.ActMax, me.MakeNextActPointTimeSpan(time));
    }

    protected override void Show(int now, int max)
    {
        GuageSlider.SetMaxValue(max);
        GuageSlider.SetValue(now);
        PointText.Value = max > 0 ? $"{now}/{max}" : "";
    }

    protected override void OpenCharge() => ActPointChargePage.Open();
}
