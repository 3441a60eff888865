namespace Productions;

/// <summary>A wolf bites: two rows of teeth close over its prey.</summary>
public class ch9002_command0 : BeastAttack
{
    readonly ObjectListID ef_jaws = EFFECT + 60;

    protected override void Preparation_Se() => LoadSE(1006, 1027, 9028);

    protected override IEnumerator Action()
    {
        PlaySE(9028, 0.5f, 1.4f);
        return Strike("attack1", 0.4f, Bite, OpenJaws);
    }

    /// <summary>They snap shut when the run-up is over.</summary>
    protected void OpenJaws()
    {
        CreateEffect(ef_jaws, oth_hit_rot, "E092_0009", V(0, -0.1f, -0.1f), scale: S(0.75f), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_jaws, 3);
        Dye(ef_jaws);
    }

    protected void Bite()
    {
        PlaySE(1006, SE_VOLUME_MAX, 1.3f);
        PlaySE(1027, 0.8f);
        Burst("E012_0005", 0.6f, 0.12f);
        ShowDamageTargetAll(100);
    }
}
