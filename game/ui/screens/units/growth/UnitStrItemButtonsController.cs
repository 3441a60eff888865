namespace Game.UI.Screens.Units;

/// <summary>
/// Materials side by side. What one gives is counted up before the next is used, faster and faster while it is held; another
/// press joins what is still on its way.
/// </summary>
public sealed class UnitStrItemButtonsController : Component
{
    Func<int, int, int>? use;
    Func<int> read = null!;
    Action<int> write = null!;
    int from, goal, times;
    float elapsed, seconds;
    bool isShining;

    public List<UnitStrItemButton> ButtonList = [];
    public Animator PushHoldAnim = null!;

    /// <summary>Whether something is being counted.</summary>
    public bool NowWorking { get; private set; }

    /// <summary>Told when the player begins to use something.</summary>
    public Signal Began { get; } = new();

    /// <param name="use">Uses the material of a button, when there are so many points already, and returns how many it gives; 0 when it can't be used.</param>
    /// <param name="read">The points as they are shown.</param>
    /// <param name="write">Shows that there are more.</param>
    public void Setup(Func<int, int, int>? use, Func<int> read, Action<int> write) => (this.use, this.read, this.write) = (use, read, write);

    /// <summary>Ends hold and count at once.</summary>
    public void ImmediatelyReflect()
    {
        foreach (var button in ButtonList)
            button.LetGo();
        if (NowWorking)
            Finish();
        Rest();
    }

    /// <summary>Takes one of what lies on a button.</summary>
    public void Spend(int button, ItemData item)
    {
        item.memberItem.item_num--;
        ButtonList[button].SetCntText(item);
        if (item.GetHaveNum() == 0)
            ButtonList[button].Interactable = false;
    }

    public void SetInteractableOfAllItemButton(bool isOn)
    {
        foreach (var button in ButtonList)
            button.Interactable = isOn;
    }

    protected override void OnCreated()
    {
        foreach (var button in ButtonList)
            button.Node.AddComponentWithCheck<EventTrigger>().Add(PointerKind.Down, _ => Begin(button));
    }

    protected override void FrameStep()
    {
        if (NowWorking)
            Count();
        if (NowWorking || use == null)
            return;
        if (ButtonList.Find(button => button.Pressing) is { } held)
            Use(held);
        else
            Rest();
    }

    /// <summary>Whoever taps quickly waits for nothing, and a tap that is over within a frame counts, too.</summary>
    void Begin(UnitStrItemButton button)
    {
        if (use != null && button.Pressing)
            Use(button);
    }

    void Use(UnitStrItemButton button)
    {
        var points = NowWorking ? goal : read();
        var gain = use!(ButtonList.IndexOf(button), points);
        if (gain <= 0)
            return;
        if (times == 0)
            Began.Invoke();
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        Shine(true);
        (from, goal, elapsed, seconds, NowWorking) = (read(), points + gain, 0, HoldPace.Seconds(times++), true);
    }

    void Count()
    {
        elapsed += Live.Clock.Delta;
        if (elapsed >= seconds)
            Finish();
        else if (from + (int)((goal - from) * (elapsed / seconds)) is var points && points != read())
            write(points);
    }

    void Finish()
    {
        NowWorking = false;
        write(goal);
    }

    void Rest()
    {
        times = 0;
        Shine(false);
    }

    void Shine(bool isOn)
    {
        if (isShining == isOn)
            return;
        isShining = isOn;
        PushHoldAnim.Trigger(isOn ? "BtnStart" : "BtnEnd");
    }
}
