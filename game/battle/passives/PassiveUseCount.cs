namespace Game.Battle;

/// <summary>How often each effect of a unit's passive skills has acted. The battle save keeps it.</summary>
public sealed class PassiveUseCount
{
    const int Skills = 3;
    const int Effects = 5;

    /// <summary>In the whole battle, then in this wave.</summary>
    public int[] countArray = new int[2 * Skills * Effects];

    public int InBattle(int skill, int effect) => IsCounted(skill, effect) ? countArray[skill * Effects + effect] : 0;

    public int InWave(int skill, int effect) => IsCounted(skill, effect) ? countArray[(Skills + skill) * Effects + effect] : 0;

    public void Count(int skill, int effect)
    {
        if (!IsCounted(skill, effect))
            return;
        countArray[skill * Effects + effect]++;
        countArray[(Skills + skill) * Effects + effect]++;
    }

    public void BeginWave() => Array.Clear(countArray, Skills * Effects, Skills * Effects);

    static bool IsCounted(int skill, int effect) => skill is >= 0 and < Skills && effect is >= 0 and < Effects;
}
