using Game.Battle.Scene;
using Game.Chara;

namespace Game.Battle.UI;

/// <summary>What hangs over one head: the gauge, and the sign that tells what the chosen command would do to him.</summary>
sealed class UnitHud
{
    /// <summary>States stand above the gauge.</summary>
    const float RowHeight = 17;

    readonly CharacterView view;
    readonly Bone? head;
    readonly bool hasGauge;
    bool hasFallen;

    public UnitHud(CharacterView view, SceneNode gauges, SceneNode signs)
    {
        this.view = view;
        head = ((SpriteModel)view.Model.GetExt()).GetBone("pos-head-top");
        Gauge = Template.Create<HpGuage>("UI/Battle/Prefabs/GaugeMini/GaugeMini_Base", gauges);
        var colours = view.Unit.IsGimmick ? view.Unit.Battle.GetMapManager().FindGimmick(view.Unit)?.ColoursOfHealth : view.Unit.Faction;
        hasGauge = colours != null;
        Gauge.Show(view.Unit, colours ?? view.Unit.Faction);
        Follow(Gauge.Node, () => head?.Position ?? view.Transform.Position, new Vector2(0, 20));
        States = Template.Create<StateRow>("UI/Prefabs/GridAlign/CharaStateForBattleHUD", Gauge.Node);
        States.Transform.LocalPosition = new Vector3(0, RowHeight, 0);
        ShowStates();
        Icon = Template.Create<CommandIcon>("UI/Battle/Prefabs/CommandTarget/TargetState", signs);
        Follow(Icon.Node, () => view.Transform.Position, new Vector2(0, 8));
    }

    public HpGuage Gauge { get; }

    public StateRow States { get; }

    public CommandIcon Icon { get; }

    public bool IsGone => view == null;

    /// <summary>Productions hide figures; what hangs over them goes with them.</summary>
    public void Step()
    {
        hasFallen &= view.Unit.Status.HP <= 0;
        Gauge.Node.Active = hasGauge && !hasFallen && view.Node.ActiveInHierarchy && view.Model.GetSkeletonAnimation().Enabled;
    }

    /// <summary>The rules know it as soon as he is struck; the gauge stays until he is seen to fall. He may rise again.</summary>
    public void Fall() => hasFallen = true;

    public void ShowStates() => States.Show(view.Unit);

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
