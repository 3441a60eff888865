using Game.UI;
using Korvid;

namespace Game.Battle.HUD;

/// <summary>What hangs over one head: the gauge, and the sign that tells what the chosen command would do to him.</summary>
sealed class UnitHud
{
    readonly CharacterView view;
    readonly SkelExt.Bone? head;

    public UnitHud(CharacterView view, SceneNode gauges, SceneNode signs)
    {
        this.view = view;
        head = ((SkelExt.SpriteModel)view.Model.GetExt()).GetBone("pos-head-top");
        Gauge = Template.Create<HpGuage>("UI/Battle/Prefabs/GaugeMini/GaugeMini_Base", gauges);
        Gauge.Show(view.Unit);
        Follow(Gauge.Node, () => head?.Position ?? view.Transform.Position, new Vector2(0, 20));
        Icon = Template.Create<CommandIcon>("UI/Battle/Prefabs/CommandTarget/TargetState", signs);
        Follow(Icon.Node, () => view.Transform.Position, new Vector2(0, 8));
    }

    public HpGuage Gauge { get; }

    public CommandIcon Icon { get; }

    public bool IsGone => view == null;

    /// <summary>Productions hide figures; what hangs over them goes with them.</summary>
    public void Step() => Gauge.Node.Active = view.Node.ActiveInHierarchy && view.Model.GetSkeletonAnimation().Enabled && view.Unit.Status.HP > 0;

    public void Remove()
    {
        Gauge.Node.Destroy();
        Icon.Node.Destroy();
    }

    void Follow(SceneNode node, Func<Vector3> place, Vector2 offset)
    {
        var follower = node.AddComponent<HudFollower>();
        follower.Offset = offset;
        follower.Follow(view.Node, place);
    }
}
