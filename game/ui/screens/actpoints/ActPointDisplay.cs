using Game.Data.DataGroup;
using Game.UI.Extensions;

namespace Game.UI;

/// <summary>The player's action points: how many there are, when the next one comes, and the way to more. It follows by itself.</summary>
public sealed class ActPointDisplay : Component
{
    public GuageSlider GuageSlider = null!;
    public Text PointText = null!;
    public Text RemainderText = null!;
    public Button PlusButton = null!;

    MemberData me = new(null);
    (int Now, int Max) shown = (-1, -1);
    long shownSecond;

    /// <summary>Told whenever there are more or fewer than before.</summary>
    public Signal Changed { get; } = new();

    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    /// <summary>Shows at once what an answer has changed; by itself it looks every second.</summary>
    public void Reload()
    {
        me = MemberData.CreateMine();
        me.ReloadActNow();
        shownSecond = Now.Ticks / TimeSpan.TicksPerSecond;
        ShowRemainder(me.MakeNextActPointTimeSpan(Now));
        if (shown == (me.ActNow, me.ActMax))
            return;
        shown = (me.ActNow, me.ActMax);
        ShowPoints();
        Changed.Invoke();
    }

    protected override void Start()
    {
        PlusButton.SetButtonOnClick(() => ActPointChargePage.Open());
        Reload();
    }

    protected override void FrameStep()
    {
        if (shownSecond != Now.Ticks / TimeSpan.TicksPerSecond)
            Reload();
    }

    void ShowPoints()
    {
        GuageSlider.SetMaxValue(me.ActMax);
        GuageSlider.SetValue(me.ActNow);
        PointText.Value = me.IsUsable() ? $"{me.ActNow}/{me.ActMax}" : "";
    }

    void ShowRemainder(TimeSpan left) => RemainderText.Value = left <= TimeSpan.Zero ? ""
        : $"{TextManager.Get(TextId.UNIT_DETAIL_AFTER)} {left.ToString(left.Hours > 0 ? @"hh\:mm\:ss" : @"mm\:ss")}";
}
