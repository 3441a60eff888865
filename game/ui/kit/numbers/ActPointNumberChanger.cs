namespace Game.UI.Kit;

/// <summary>
/// Lets the player choose how many: less, the number, more. Held down, the buttons go on by themselves, faster and faster.
/// </summary>
public sealed class ActPointNumberChanger : Component
{
    static readonly RepeatedleSetting Holding = new(isLongActionRepeatedly: true, ValidTime: 0.4f, MinValidTime: 0.04f, DecreaseTime: 0.08f);

    public Text NumText = null!;
    public Button PlusButton = null!;
    public Button MinusButton = null!;

    Action<int>? actionOnChanged;
    int interval = 1;

    public int Num { get; private set; }

    public int Min { get; private set; }

    public int Max { get; private set; }

    public bool IsMax => Num >= Max;

    public bool IsMin => Num <= Min;

    /// <param name="onChanged">Told the number after every change.</param>
    public void Setup(int initialNum, int min, int max, Action<int>? onChanged = null, int interval = 1)
    {
        (Min, Max, this.interval, actionOnChanged) = (min, max, interval, onChanged);
        Num = Limit(initialNum);
        Show();
    }

    public void ChangeNum(int value)
    {
        var before = Num;
        Num = Limit(Num + value);
        Show();
        if (Num != before)
            actionOnChanged?.Invoke(Num);
    }

    protected override void OnCreated()
    {
        PlusButton.SetButtonOnClickAndOnLongClick(Plus, Plus, Holding);
        MinusButton.SetButtonOnClickAndOnLongClick(Minus, Minus, Holding);
    }

    void Plus() => ChangeNum(interval);

    void Minus() => ChangeNum(-interval);

    /// <summary>Where nothing can be chosen, the most is less than the least.</summary>
    int Limit(int number) => Math.Min(Max, Math.Max(Min, number));

    void Show()
    {
        NumText.Value = NumberText.Of(Num);
        (PlusButton.Interactable, MinusButton.Interactable) = (!IsMax, !IsMin);
    }
}
