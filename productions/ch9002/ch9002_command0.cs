/// <summary>A wolf bites: two rows of teeth close over its prey.</summary>
public class ch9002_command0 : BeastAttack
{
    /// <summary>
    /// Kept apart from each other because both rows of teeth are on screen together.
    /// </summary>
    protected ObjectListID ef_upper = EFFECT + 60, ef_lower = EFFECT + 61;

    protected override void Preparation_Se() => LoadSE(1006, 1027, 9028);

    /// <summary>
    /// Has no yield of its own, so the growl sounds as soon as Action is called, and the caller
    /// runs the iterator that Strike returns.
    /// </summary>
    protected override IEnumerator Action()
    {
        PlaySE(9028, 0.5f, 1.4f);
        return Strike("attack1", 0.4f, Bite);
    }

    protected void Bite()
    {
        PlaySE(1006, SE_VOLUME_MAX, 1.3f);
        PlaySE(1027, 0.8f);
        CloseJaw(ef_upper, 1);
        CloseJaw(ef_lower, -1);
        Burst("E012_0005", 0.6f, 0.12f);
        ShowDamageTargetAll(100);
    }

    /// <param name="side">1 from above, -1 from below.</param>
    void CloseJaw(ObjectListID jaw, int side)
    {
        // The sign mirrors height and turn: the rows start at 0.55 and -0.55 and stop at 0.08 and
        // -0.08.
        CreateEffect(jaw, oth_hit_rot, "E011_0008", V(0, 0.55f * side, -0.1f), V(0, 0, 90 * side), V(0.45f, 0.6f, 0.45f), speed: 1.6f, isBillboard: true);
        MoveToRelativePos(jaw, oth_hit_rot, V(0, 0.08f * side, -0.1f), F(5), Up30);
        SetEffectZOffset(jaw, 2);
    }
}
