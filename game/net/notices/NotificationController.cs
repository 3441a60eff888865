namespace Game.Net;

/// <summary>Tells a player who has left the game that the action points are full again.</summary>
public sealed class NotificationController : SingletonBehaviour<NotificationController>
{
    static readonly TextId[] Messages =
    [
        TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME_MSG_01,
        TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME_MSG_02,
        TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME_MSG_03,
        TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME_MSG_04,
        TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME_MSG_05,
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        Live.Stage.Paused += OnPaused;
        Live.Stage.Quitting += OnQuitting;
        Live.Device.Notice = null;
    }

    protected override void OnDestroyed()
    {
        Live.Stage.Paused -= OnPaused;
        Live.Stage.Quitting -= OnQuitting;
        base.OnDestroyed();
    }

    /// <summary>Some systems keep a notice for a game that has ended.</summary>
    static void OnQuitting() => OnPaused(isPaused: true);

    static void OnPaused(bool isPaused)
    {
        var isWanted = isPaused && TextManager.Instance is { isSetupEnd: true } && MainLocalSaveData.Instance.option_etc_push_notification_ap;
        Live.Device.Notice = isWanted ? MakeActionPointNotice() : null;
    }

    /// <summary>None when the points are full already, or nobody plays yet.</summary>
    static Notice? MakeActionPointNotice()
    {
        var delay = MemberData.CreateMine().MakeActPointFullChargeTimeSpan(ServerSyncTime.Instance!.DateTimeNow);
        return delay <= TimeSpan.Zero ? null : new Notice(
            TextManager.Get(TextId.NOTIFICATION_ACTION_POINT_FULL_CHARGE_TIME),
            TextManager.Get(Messages[nsRandom.Range(0, Messages.Length)]),
            delay);
    }
}
