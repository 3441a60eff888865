namespace Game.Battle.UI;

/// <summary>The health of a wave's only boss. What it has just lost stays pale for a moment.</summary>
public sealed class BossHpCanvas : BaseCanvas
{
    /// <summary>Of game time; the pause before what is lost goes is real time.</summary>
    const float Follow = 0.45f, Filling = 1.6f, Fade = 0.4f;
    const double Pale = 0.6;
    const float Room = 44;

    Character? boss;

    public GuageSliderBigValue back_slider = null!, slider = null!;

    public bool IsFilling { get; private set; }

    /// <summary>The room that it takes at the top; 0 while it isn't there.</summary>
    public float Height => IsDisp ? Room : 0;

    /// <param name="isNew">Whether it is seen to fill.</param>
    public void Open(Character unit, bool isNew)
    {
        (boss, IsFilling) = (unit, isNew);
        GetComponent<CanvasGroup>()!.Alpha = 1;
        Disp();
        foreach (var gauge in (GuageSliderBigValue[])[back_slider, slider])
        {
            gauge.SetMinValue(0);
            gauge.SetMaxValue(unit.Enhanced.TotalHpMax());
            gauge.SetValue(isNew ? 0 : unit.Status.HP);
        }
        if (!isNew)
            return;
        PlaySERepeat(3, 20, 0.05);
        slider.SetValue(unit.Status.HP, Filling, () =>
        {
            back_slider.SetValue(slider.GetValue());
            IsFilling = false;
        });
    }

    public void Take(Hit hit)
    {
        if (hit.On == boss && hit.Kind != HitKind.CoolTime)
            Show(slider.GetValue() + (hit.Kind == HitKind.Damage ? -hit.Amount : hit.Amount));
    }

    /// <summary>All has been shown: what is left is the truth.</summary>
    public void Settle()
    {
        if (boss == null)
            return;
        slider.SetMaxValue(boss.Enhanced.TotalHpMax());
        back_slider.SetMaxValue(boss.Enhanced.TotalHpMax());
        if (slider.GetValue() != boss.Status.HP)
            Show(boss.Status.HP);
    }

    void Show(long health)
    {
        slider.SetValue(health);
        StartRoutine(FollowLater());
        var isOver = slider.GetValue() <= 0;
        if (!isOver)
            Disp();
        GetComponent<CanvasGroup>()!.FadeTo(isOver ? 0 : 1, Fade).OnComplete(() =>
        {
            if (isOver)
                Hide();
        });
    }

    IEnumerator FollowLater()
    {
        yield return Delay.RealSeconds(Pale);
        back_slider.SetValue(slider.GetValue(), Follow);
    }
}
