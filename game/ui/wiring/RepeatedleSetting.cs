namespace Game.UI;

/// <summary>How a button that is held repeats its action.</summary>
/// <param name="isLongActionRepeatedly">Whether it does so at all; else it acts once.</param>
/// <param name="ValidTime">Seconds before the first time.</param>
/// <param name="MinValidTime">The shortest interval.</param>
/// <param name="DecreaseTime">How much shorter each interval is than the one before.</param>
public readonly record struct RepeatedleSetting(bool isLongActionRepeatedly, float ValidTime, float MinValidTime, float DecreaseTime);
