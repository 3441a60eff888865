namespace Game.UI;

/// <summary>A gauge: glides to its values, and knows where it is going.</summary>
public class GuageSlider : BaseBehaviour
{
    Slider? slider;
    Tween? tweener;
    float currentValue;

    /// <summary>The slider on the same node. It holds the gauge's range, and shows the value of the moment.</summary>
    public Slider Slider => slider == null ? slider = GetComponent<Slider>()! : slider;

    /// <summary>The value last asked for, also while the gauge is still on its way there.</summary>
    public float GetValue() => currentValue;

    public void SetMinValue(float value) => Slider.Min = value;

    public void SetMaxValue(float value) => Slider.Max = value;

    public void SetValue(float value) => SetValue(value, duration: 0);

    /// <summary>Sets out from where the gauge was going before.</summary>
    public void SetValue(float value, float duration, Action? onComplete = null)
    {
        Arrive();
        currentValue = Math.Clamp(value, Slider.Min, Slider.Max);
        if (duration <= 0 || Slider.Value == currentValue)
        {
            Slider.Value = currentValue;
            onComplete?.Invoke();
            return;
        }
        tweener = Live.Tweens.To(this, () => Slider.Value, shown => Slider.Value = shown, currentValue, duration);
        tweener.OnComplete(() => onComplete?.Invoke());
    }

    /// <summary>Ends a glide at its goal; it doesn't count as completed.</summary>
    void Arrive()
    {
        if (tweener is not { IsDone: false })
            return;
        tweener.Stop();
        Slider.Value = currentValue;
    }
}
