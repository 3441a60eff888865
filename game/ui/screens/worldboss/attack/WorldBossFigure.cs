/*
 * Builds the figures that stand on the world boss stage. Create makes the sprite under the given
 * world and puts this component on the sprite's parent node, so moving or scaling the figure
 * carries the sprite along.
 */
using Game.Battle.Scene;
using Game.Chara;
using Game.Production;

namespace Game.UI.Screens.WorldBoss;

/// <summary>Somebody in the attack on the world boss, or the boss.</summary>
public sealed class WorldBossFigure : Component, IStageFigure
{
    public Character_status Status { get; } = new();

    /// <summary>
    /// A mirrored figure, with a negative X scale, counts as facing right; unmirrored it faces
    /// left.
    /// </summary>
    public bool FacesRight => Transform.LocalScale.X < 0;

    public bool IsShowDisabled { get; set; }

    /// <param name="size">Beside the usual one; the figure's drawing must have loaded.</param>
    public static SceneNode Create(Unit unit, SceneNode world, float size = 1)
    {
        var sprite = CharaSprite.CreateWithCharacter(unit.id, world);
        var figure = sprite.Node.Parent!.AddComponent<WorldBossFigure>();
        figure.Name = unit.name_en;
        (figure.Status.phylon, figure.Status.atktype) = (unit.phylon, unit.AtkType);
        figure.Status.attribute = ElementAttribute.Create((ElementAttribute.Type)unit.attribute);
        figure.Transform.LocalScale = new Vector3(IStageFigure.Size);
        sprite.GetSkeletonAnimation().SortingOrder = SortingOrderList.SKEL_CHARA;
        // Only the sprite grows here, on top of the usual size its parent has: a boss whose scale
        // is 150 comes in with size 1.5.
        sprite.Transform.LocalScale *= size;
        GroundShadow.Create(sprite, figure.Node);
        sprite.PlayMotion(Motion.Id.FLUTTER);
        sprite.PlayMotion(Motion.Id.FX_WEAPON);
        return figure.Node;
    }

    public void SetShadowVisible(bool visible) => Node.GetInTree<GroundShadow>()?.Enabled = visible;
}
