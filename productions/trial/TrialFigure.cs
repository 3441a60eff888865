/*
 * Builds a stand-alone figure for the trial stage out of two nodes. The outer one carries this
 * component, the place and the mirroring; its child "charClip" carries the skeleton and plays the
 * idle animation. Productions reach the figure through IStageFigure.
 */
using Game.Data;
using Game.UI;

namespace Productions;

/// <summary>Somebody to try productions with, before there is a battle.</summary>
public sealed class TrialFigure : Component, IStageFigure
{
    public Character_status Status { get; } = new();

    /// <summary>
    /// Drawings look left by themselves, so a negative x scale, as Create sets it, means facing
    /// right.
    /// </summary>
    public bool FacesRight => Transform.LocalScale.X < 0;

    public bool IsShowDisabled { get; set; }

    /// <param name="look">Which drawing: "5001-01-01".</param>
    public static SceneNode Create(string look, Vector3 at, bool facesRight, SceneNode world)
    {
        var node = new SceneNode(look);
        node.SetParent(world);
        node.Transform.LocalPosition = at;
        node.Transform.LocalScale = new Vector3(facesRight ? -IStageFigure.Size : IStageFigure.Size, IStageFigure.Size, IStageFigure.Size);
        // The look gives the status its values: "5001-01-01" has phylon 5001 from its first four
        // characters and attribute type 1 from its last digit. A look that doesn't begin with four
        // digits makes int.Parse throw.
        var status = node.AddComponent<TrialFigure>().Status;
        (status.phylon, status.attribute) = (int.Parse(look[..4]), ElementAttribute.Create((ElementAttribute.Type)(look[^1] - '0')));
        var drawing = new SceneNode("charClip") { Layer = Layers.Number("CharaLayer") };
        // Without keeping its world placement, the drawing takes over the place, size and
        // mirroring of the outer node.
        drawing.SetParent(node, keepWorld: false);
        drawing.AddComponent<CharClip>();
        var skeleton = drawing.AddComponent<SkeletonRenderer>();
        skeleton.Plan = Live.Resources.Load<SkeletonPlan>($"SkelModel/CharaSD-{look}/CharaSD-{look}");
        skeleton.Tracks!.Set(0, "base-idling", loops: true);
        return node;
    }

    /// <summary>
    /// The interface asks for this, but Create makes no shadow that could be shown or hidden.
    /// </summary>
    public void SetShadowVisible(bool visible) { }
}
