namespace Game.Production;

// What the battle has decided becomes seen: numbers, and how those who are hit take it.
public partial class SkillProductionBase
{
    /// <summary>Numbers of several hits at once lie so far apart, in units of the canvas.</summary>
    const int Scatter = 20;

    const int FramesUntilFrozen = 15;

    /// <summary>Shows so many percent of one hit. What is left when the shares come to 100 shows, too.</summary>
    /// <param name="index">Place among the hits of who acts.</param>
    public virtual void ShowDamage(int index, int per, Vector3 offset = default) => ShowDamage(attackerID, index, per, offset);

    public virtual void ShowDamage(ObjectListID attacker, int index, int per, Vector3 offset = default) =>
        Manager.ShowHit(attacker, index, per, offset);

    public virtual void ShowDamageTargetAll(int per, bool isRandom = false)
    {
        for (var index = 0; index < ObjectListIDBankMax.TARGET; index++)
            ShowDamage(index, per, isRandom ? new Vector3(Aside(), Aside(), 0) : default);
    }

    /// <summary>Does something whenever an effect strikes. Only the effect knows when that is.</summary>
    public virtual void WhenStrikes(ObjectListID effect, Action strike) =>
        Manager.OnTree<DamageTimeSetter>(effect, setter => setter.onDamageFlame_ += strike);

    // The battle's own dice are not for show: whoever skips this must meet the same luck afterwards.
    static int Aside() => Random.Shared.Next(-Scatter, Scatter);

    /// <summary>Adds to the sum that a great enemy has suffered so far, or sets it.</summary>
    public virtual void ShowWorldBossTotalDamage(int damage, bool isFixed = false) =>
        Live.Find("WorldBossTotalDamageCanvas")?.GetComponent<ITotalDamage>()?.Show(damage, isFixed);

    /// <summary>Lets a target take the hit. It keeps that pose until <see cref="ReturnBlowTarget"/>.</summary>
    public virtual void BlowTarget(int index)
    {
        var target = ObjectListID.TARGET + index;
        if (ObjectIsExist(target))
            StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            PlaySkelAnime(target, "base-damage1", mixDuration: 0.2f);
            yield return WaitFrame(FramesUntilFrozen);
            SetSkelPlaySpeed(target, 0);
        }
    }

    public virtual void BlowTargetAll() => OnTargets(target => BlowTarget(target - ObjectListID.TARGET));

    public virtual void ReturnBlowTarget(int index) => SetSkelPlaySpeed(ObjectListID.TARGET + index, 1);

    public virtual void ReturnBlowTargetAll() => OnTargets(target => ReturnBlowTarget(target - ObjectListID.TARGET));
}
