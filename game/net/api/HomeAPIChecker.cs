namespace Game.Net.Api;

/// <summary>Says when the home screen's data is to be asked for: every few minutes, on every new server day, and when the machine has slept.</summary>
public sealed class HomeAPIChecker : SingletonBehaviour<HomeAPIChecker>
{
    const int AddMinutes = 3;

    DateTime lastAPITime = DateTime.MinValue;

    /// <summary>Whether what is known may be out of date.</summary>
    public bool IsDue => ServerSyncTime.Instance!.HasSlept || lastAPITime.Date < Now.Date || lastAPITime.AddMinutes(AddMinutes) <= Now;

    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    /// <summary>Whether it is time now. A yes counts as having asked.</summary>
    public bool IsRunAPI()
    {
        if (!IsDue)
            return false;
        lastAPITime = Now;
        return true;
    }

    /// <summary>Something has changed that the home screen shows: the next visit asks again.</summary>
    public void InitializeLastAPITime() => lastAPITime = DateTime.MinValue;
}
