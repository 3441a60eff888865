using Game.Chara;
using Game.Chara.Skel;
using Game.Production;
using Korvid;

namespace Game.Battle;

/// <summary>Somebody on the field, as the player sees him. The rules know nothing of it: it takes from them what is to be seen.</summary>
public sealed class CharacterView : BaseBehaviour, IStageFigure
{
    const double SecondsPerSquare = 0.2;

    Tween? run;

    public Character Unit { get; private set; } = null!;

    public bool IsRunning => run is { IsDone: false };

    public CharaSprite Model { get; private set; } = null!;

    public Character_status Status => Unit.Status;

    public bool FacesRight => Transform.LocalScale.X < 0;

    public bool IsShowDisabled => false;

    /// <summary>The unit's look must have loaded.</summary>
    public static CharacterView Create(Character unit, SceneNode parent)
    {
        var model = CharaSprite.CreateWithCharacter(unit.GetID(), parent);
        var view = model.Node.Parent!.AddComponent<CharacterView>();
        (view.Name, view.Unit, view.Model) = ($"{unit.Status.phylon}-{unit.GetCreateIndex()}", unit, model);
        model.GetSkeletonAnimation().SortingOrder = SortingOrderList.SKEL_CHARA;
        GroundShadow.Create(model, view.Node);
        return view;
    }

    /// <summary>Stands where the unit stands, and looks where it looks.</summary>
    public void Place(Vector3 position)
    {
        run?.Stop();
        Transform.LocalPosition = position;
        Face();
        Model.PlayMotion(Motion.Id.IDLING);
    }

    public void Face() => Transform.LocalScale = new Vector3(Unit.FacesRight ? -1 : 1, 1, 1) * IStageFigure.Size;

    /// <summary>Runs straight there, at the battle's speed.</summary>
    public Tween RunTo(Vector3 position)
    {
        run?.Stop();
        Face();
        Model.PlayMotion(Motion.Id.RUN);
        var seconds = Vector3.Distance(Transform.LocalPosition, position) * SecondsPerSquare;
        return run = Transform.MoveLocalTo(position, seconds).OnComplete(() => Model.PlayMotion(Motion.Id.IDLING));
    }

    public void SetShadowVisible(bool visible) => Node.GetInTree<GroundShadow>()?.Enabled = visible;
}
