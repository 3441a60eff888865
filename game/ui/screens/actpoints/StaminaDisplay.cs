namespace Game.UI.Screens.ActPoints;

/// <summary>Points that come back with time: how many there are, when the next one comes, and the way to more. It follows by itself.</summary>
public abstract class StaminaDisplay : Component
{
    public Text RemainderText = null!;
    public Button PlusButton = null!;

    (int Now, int Max) shown = (-1, -1);
    long shownSecond;

    /// <summary>Told whenever there are more or fewer than before.</summary>
    public Signal Changed { get; } = new();

    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    /// <summary>Shows at once what an answer has changed; by itself it looks every second.</summary>
    public void Reload()
    {
        var (now, max, left) = Read(MemberData.CreateMine(), Now);
        shownSecond = Now.Ticks / TimeSpan.TicksPerSecond;
        RemainderText.Value = left <= TimeSpan.Zero ? ""
            : $"{TextManager.Get(TextId.UNIT_DETAIL_AFTER)} {left.ToString(left.Hours > 0 ? @"hh\:mm\:ss" : @"mm\:ss")}";
        if (shown == (now, max))
            return;
        shown = (now, max);
        Show(now, max);
        Changed.Invoke();
    }

    /// <summary>The points that there are by now, the most that come by waiting, and the time until the next one.</summary>
    protected abstract (int Now, int Max, TimeSpan Next) Read(MemberData me, DateTime time);

    protected abstract void Show(int now, int max);

    protected abstract void OpenCharge();

    protected override void Start()
    {
        PlusButton.SetButtonOnClick(OpenCharge);
        Reload();
    }

    protected override void FrameStep()
    {
        if (shownSecond != Now.Ticks / TimeSpan.TicksPerSecond)
            Reload();
    }
}
