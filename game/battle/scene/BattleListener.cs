namespace Game.Battle.Scene;

/// <summary>Somebody who shows a battle, as its scene sees him. No battle hangs on a picture: who fails has only missed something, and who stays busy is left behind.</summary>
sealed class BattleListener(IBattleStage listener, bool waitsForPlayer)
{
    const double LongestShow = 60;

    double busySeconds;

    public bool IsGone => listener is EngineObject { IsDestroyed: true };

    public bool IsBusy => !IsGone && busySeconds < LongestShow && IsShowing;

    bool IsShowing
    {
        get
        {
            try
            {
                return listener.IsBusy;
            }
            catch (Exception error)
            {
                Guard.Report(listener, error);
                return false;
            }
        }
    }

    public void Hear(Action<IBattleStage> call) => Guard.Run(listener, listener, call);

    /// <summary>Counts for how long it keeps the battle waiting; what it shows next is waited for again.</summary>
    public void Watch(double seconds)
    {
        if (waitsForPlayer || IsGone || !IsShowing)
        {
            busySeconds = 0;
            return;
        }
        if (busySeconds < LongestShow && (busySeconds += seconds) >= LongestShow)
            Log.Error($"{listener.GetType().Name} keeps the battle waiting for a minute: it goes on without.");
    }
}
