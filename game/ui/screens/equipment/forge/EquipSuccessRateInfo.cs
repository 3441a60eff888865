namespace Game.UI.Screens.Equipment;

/// <summary>The chance that a deed of the forge succeeds; golden as long as a pass makes it greater.</summary>
public sealed class EquipSuccessRateInfo : Component
{
    const double SecondsBetweenLooks = 2;

    Routine? watch;

    public Text Title = null!;
    public Text Rate = null!;
    public GradientColor RateGradient = null!;

    /// <param name="fixedRate">For deeds in which chance has no part; null for the piece's own.</param>
    /// <param name="whenOver">Told when the pass has run out.</param>
    public void Show(EquipData piece, string? fixedRate, Action whenOver)
    {
        watch?.Stop();
        var pass = DatabaseUser.CreateAsMyAccount().GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey);
        var isBonus = fixedRate == null && pass != null && pass.IsValid();
        Title.Value = TextManager.Get(isBonus ? TextId.EQUIPMENT_BUILDUP_PREMIUM_RATE : TextId.EQUIPMENT_BUILDUP_SUCCESS_RATE);
        Rate.Value = fixedRate ?? (isBonus ? piece.parameter.BuildUpPremiumRate : piece.parameter.BuildUpSuccessRate);
        RateGradient.Enabled = isBonus;
        watch = isBonus ? StartRoutine(Watch(pass!, whenOver)) : null;
    }

    static IEnumerator Watch(MemberPassportPremium pass, Action whenOver)
    {
        while (pass.IsValid())
            yield return Delay.Seconds(SecondsBetweenLooks);
        whenOver();
    }
}
