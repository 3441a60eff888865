/*
 * Shows at most one current sign over a unit. RequestNext lets the old sign leave and copies the
 * template that TemplateOf gives for the new state; a leaving sign plays to its end by itself, so
 * both can be seen for a moment.
 */
namespace Game.Battle.UI;

/// <summary>What the chosen command would do to somebody. Each sign comes and goes by its own animation.</summary>
public sealed class CommandIcon : Component
{
    State state;
    SceneNode? sign;

    public SceneNode Selectable = null!, Targeting = null!, Attack = null!, Chain = null!;

    public enum State
    {
        Normal = 0,
        Selectable = 1,
        Targeting = 2,
        Attack = 3,
        Chain = 4,
    }

    public void RequestNext(State next)
    {
        if (next == state)
            return;
        state = next;
        // The old sign goes along as an argument, because the field is overwritten while Leave
        // still waits.
        if (sign != null)
            StartRoutine(Leave(sign));
        sign = TemplateOf(next) is { } template ? Live.Instantiate(template, Node) : null;
    }

    static IEnumerator Leave(SceneNode sign)
    {
        if (sign.GetInTree<Animator>() is { } animator)
        {
            animator.Trigger("Hide");
            yield return animator.WaitTillStateIsReached("Destroy");
        }
        sign.Destroy();
    }

    SceneNode? TemplateOf(State of) => of switch
    {
        State.Selectable => Selectable,
        State.Targeting => Targeting,
        State.Attack => Attack,
        State.Chain => Chain,
        _ => null,
    };
}
