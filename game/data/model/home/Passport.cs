namespace Game.Data.Model;

/// <summary>A pass that the player holds for some days.</summary>
public abstract class Passport : IModel
{
    public int days = -1;
    public string end_date = "";

    public abstract string GetKey();

    public abstract bool IsValid();

    /// <summary>What its button says of the time left.</summary>
    public virtual string MakeRemainingTimeText() => TextManager.GetFormat(TextId.HOME_BUTTON_PASSPORT_DAYS, GetRemainingDays());

    public int GetRemainingDays() => Math.Max(0, days);

    public DateTime GetEndDate() => end_date == "" ? ServerSyncTime.Instance!.DateTimeNow : end_date.ToFormattedTime();
}

/// <summary>The pass that is counted in days.</summary>
public sealed class MemberPassport : Passport
{
    public const string DataKey = "normal-passport";

    public override string GetKey() => DataKey;

    public override bool IsValid() => GetRemainingDays() > 0;
}

/// <summary>The pass that ends at a certain time of its last day.</summary>
public sealed class MemberPassportPremium : Passport
{
    public const string DataKey = "premium-passport";

    public override string GetKey() => DataKey;

    public override bool IsValid() => !IsEnded();

    public bool IsEnded() => TimeComputer.IsOverTargetNow(GetEndDate());

    public override string MakeRemainingTimeText() => GetRemainingDays() < 1 && IsValid()
        ? TextManager.GetFormat(TextId.PRESENT_PANEL_LIMIT_DATE, GetEndDate().ToString("HH:mm"))
        : base.MakeRemainingTimeText();
}
