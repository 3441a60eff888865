namespace Game.Production;

/// <summary>How fast game time runs: as fast as the player wants to see battles, times what a production asks for.</summary>
public static class BattleHelper
{
    const float SlowestRate = 1 / 60f;

    // One a thread, as the engine's stage is: tests run side by side.
    [ThreadStatic] static float? speed;
    [ThreadStatic] static float? rate;
    [ThreadStatic] static float? hold;

    /// <summary>1, 2 or 4 during a battle, 1 outside.</summary>
    public static float GetBattleSpeed() => speed ?? 1;

    /// <summary>A faster battle sounds faster, too.</summary>
    public static void UseBattleSpeed(float factor)
    {
        speed = factor;
        AudioManager.Instance?.BattleSpeed = factor;
        UpdateTimeScale();
    }

    public static float GetTimeRate() => rate ?? 1;

    /// <summary>Below 1 the battle goes on in slow motion.</summary>
    public static void SetTimeRate(float newRate)
    {
        rate = newRate;
        UpdateTimeScale();
    }

    /// <summary>A blow may hold everything up for a moment. What takes longer doesn't reckon with that.</summary>
    public static void SetHold(float newHold)
    {
        hold = newHold;
        UpdateTimeScale();
    }

    /// <summary>Game time as real time, for what knows no other.</summary>
    public static float ToRealSeconds(float seconds) => seconds / (GetBattleSpeed() * Math.Max(GetTimeRate(), SlowestRate));

    /// <summary>A pause stays one; who ends it calls this.</summary>
    public static void UpdateTimeScale()
    {
        if (Live.Clock.Scale > 0)
            Live.Clock.Scale = GetBattleSpeed() * GetTimeRate() * (hold ?? 1);
    }

    /// <summary>A battle ends, or none is there: time runs as it does everywhere.</summary>
    public static void ResetTimeScale()
    {
        (rate, hold, Live.Clock.Scale) = (1, 1, 1);
        UseBattleSpeed(1);
    }
}
