namespace Game.Data;

/// <summary>
/// A player as the header and the stamina displays show them. The server only says when each stamina is full again; what
/// there is now is worked out here, and kept in the record. Without a record everything is 0 or empty.
/// </summary>
public sealed class MemberData(Model.Member? member)
{
    const int SecondsPerAct = 180;
    const int SecondsPerBp = 3600;
    const int BeginnerDays = 21;

    public Model.Member? Member => member;

    public string Id => member?.id ?? "";

    public string Name => member?.name ?? "";

    public int Rank => member?.lv ?? 0;

    public string OSType => member?.os_type.ToString() ?? "";

    /// <summary>The unit that the player is seen with.</summary>
    public int CardId => member?.m_card_id ?? 0;

    public int ActMax => member?.act_max ?? 0;

    public int ActNow => member?.GetActNow() ?? 0;

    public int BpMax => member?.bp_max ?? 0;

    public int BpNow => member?.GetBpNow() ?? 0;

    public int EquipNumMax => member?.eq_max ?? 0;

    public int EquipNum => member?.eq_num ?? 0;

    /// <summary>The player holds more action points than come by waiting.</summary>
    public bool IsOverflowActMax => member?.act_overflow > 0;

    int ActWithOverflow => Math.Max(0, ActMax + (member?.act_overflow ?? 0));

    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    public static MemberData CreateMine()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        return new MemberData(mine.GetOrNull<Model.Member>(mine.GetMemberId()));
    }

    public bool IsUsable() => member != null;

    public bool IsOverLimitNumOfEquipment() => EquipNum > EquipNumMax;

    /// <summary>Whether the player is no beginner any more.</summary>
    public bool Is21DaysSinceTheStart() => member != null && Now > ServerDate.Read(ref member.created).AddDays(BeginnerDays);

    public DateTime MakeActPointFullChargeTime() => member == null ? default : ServerDate.Read(ref member.act_max_date);

    public TimeSpan MakeActPointFullChargeTimeSpan(DateTime now) => MakeActPointFullChargeTime() - now;

    /// <summary>How long it is until the next action point comes, by those that there were at the last <see cref="ReloadActNow"/>.</summary>
    public TimeSpan MakeNextActPointTimeSpan(DateTime now) => IsOverflowActMax || ActNow >= ActMax
        ? TimeSpan.Zero
        : MakeActPointFullChargeTimeSpan(now) - TimeSpan.FromSeconds((ActMax - ActNow - 1) * SecondsPerAct);

    public TimeSpan MakeBpFullChargeTimeSpan(DateTime now) =>
        (member == null ? default : ServerDate.Read(ref member.bp_max_date)) - now;

    /// <summary>The same for battle points, at the last <see cref="ReloadBpNow"/>.</summary>
    public TimeSpan MakeNextBpTimeSpan(DateTime now)
    {
        if (BpNow >= BpMax)
            return TimeSpan.Zero;
        var left = MakeBpFullChargeTimeSpan(now);
        // Who lacks more than all of them waits for the first hour that counts.
        var afterNext = left.TotalSeconds > BpMax * SecondsPerBp ? BpMax : BpMax - BpNow - 1;
        return left - TimeSpan.FromSeconds(afterNext * SecondsPerBp);
    }

    public void SetActNow(int value) => member?.SetActNow(Math.Clamp(value, 0, ActWithOverflow));

    public void SetBpNow(int value) => member?.SetBpNow(Math.Clamp(value, 0, BpMax));

    public void ReloadActNow() =>
        SetActNow(IsOverflowActMax ? ActWithOverflow : CalcActNow(MakeActPointFullChargeTimeSpan(Now).TotalSeconds));

    public void ReloadBpNow() => SetBpNow(BpMax - Missing(MakeBpFullChargeTimeSpan(Now).TotalSeconds, SecondsPerBp));

    /// <summary>The action points that there are so many seconds before they are full.</summary>
    public int CalcActNow(double fullChargeSec) =>
        fullChargeSec <= 0 ? ActWithOverflow : ActMax - Missing(fullChargeSec, SecondsPerAct);

    static int Missing(double seconds, int secondsPerPoint) => (int)Math.Ceiling(Math.Max(0, seconds) / secondsPerPoint);
}
