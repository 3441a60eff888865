/*
 * Puts the damage prefab into a space of the form and plays it with the chosen number, white as
 * damage or green as cure.
 */
namespace Game.Tools;

/// <summary>Lets the first damage number jump.</summary>
public sealed class DamagePage() : ToolPage(ToolGroup.Prototypes, "傷害數字")
{
    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        var damage = Live.Instantiate(Live.Resources.Load<SceneNode>("Prototypes/Damage"), Form.Space(140))!.GetComponent<Damage>()!;
        var value = Form.Amount("數字", 0, 9999, 1284);
        // The number is cut to a whole one; a press while one is still shown starts its two
        // seconds again.
        Form.Actions(("傷害", () => damage.Play((int)value.Value, isCure: false)), ("治療", () => damage.Play((int)value.Value, isCure: true)));
    }
}
