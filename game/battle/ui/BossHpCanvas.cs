using Game.UI;

namespace Game.Battle.UI;

/// <summary>The health of a wave's only boss. What it has just lost stays pale for a moment.</summary>
public sealed class BossHpCanvas : BaseCanvas
{
    /// <summary>Of game time; the pause before what is lost goes is real time.</summary>
    const float Follow = 0.45f, Filling = 1.6f, Fade = 0.4f;
    const double Pale = 0.6;

    Character? boss;

    public GuageSliderBigValue back_slider = null!, slider = null!;

    public bool IsFilling { get; private set; }

    public void Open(Character unit)
    {
        (boss, IsFilling) = (unit, true);
        GetComponent<CanvasGroup>()!.Alpha = 1;
        Disp();
        foreach (var gauge in (GuageSliderBigValue[])[back_slider, slider])
        {
            gauge.SetMinValue(0);
            gauge.SetMaxValue(unit.Enhanced.TotalHpMax());
            gauge.SetValue(0);
        }
        PlaySERepeat(3, 20, 0.05);
        slider.SetValue(unit.Status.HP, Filling, () =>
        {
            back_slider.SetValue(slider.GetValue());
            IsFilling = false;
        });
    }

    public void Take(Hit hit)
    {
        if (hit.On != boss || hit.Kind == HitKind.CoolTime)
            return;
        slider.SetValue(slider.GetValue() + (hit.Kind == HitKind.Damage ? -hit.Amount : hit.Amount));
        StartRoutine(FollowLater());
        GetComponent<CanvasGroup>()!.FadeTo(slider.GetValue() > 0 ? 1 : 0, Fade);
    }

    IEnumerator FollowLater()
    {
        yield return Delay.RealSeconds(Pale);
        back_slider.SetValue(slider.GetValue(), Follow);
    }
}
