/*
 * Lays a flat picture on the ground below a figure: Create hangs it on the figure's node and
 * fetches the model's root bone, from whose position LateStep then sets place and size.
 */
using Game.Chara;

namespace Game.Battle.Scene;

/// <summary>The shadow of a figure. It stays on the ground under the figure's root, and shrinks as that rises.</summary>
public sealed class GroundShadow : Component
{
    const float Width = 1.1f;

    static readonly Quaternion Flat = Angles.ToRotation(new Vector3(90, 0, 0));

    Bone? root;
    MeshRenderer sheet = null!;

    public static GroundShadow Create(CharaSprite model, SceneNode figure)
    {
        var node = new SceneNode("Shadow");
        node.SetParent(figure, keepWorld: false);
        var shadow = node.AddComponent<GroundShadow>();
        shadow.root = ((SpriteModel)model.GetExt()).GetBone("root");
        return shadow;
    }

    protected override void OnCreated()
    {
        sheet = Node.AddComponent<MeshRenderer>();
        (sheet.Texture, sheet.Cell, sheet.SortingOrder) = (Live.Resources.Load<Texture>("Map/Textures/range"), SquareMark.Shadow.Cell, SortingOrderList.SKEL_SHADOW);
    }

    /// <summary>
    /// The renderer is a component of its own, so it must be switched along with this one.
    /// </summary>
    protected override void OnEnabled() => sheet.Enabled = true;

    protected override void OnDisabled() => sheet.Enabled = false;

    protected override void LateStep()
    {
        // Without that bone the shadow keeps the place and size it has.
        if (root is null)
            return;
        var place = root.Position;
        Transform.Position = place with { Y = 0 };
        Transform.Rotation = Flat;
        // At height 0 it has full width, at 0.5 it has 0.55, from 1 up nothing. Below ground it is
        // nothing too, as 1 - Y would exceed 1 there.
        Transform.LocalScale = new Vector3(Width * (place.Y < 0 ? 0 : Math.Max(1 - place.Y, 0)));
    }
}
