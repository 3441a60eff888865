using Game.Chara;
using Game.Production;
using DataSet = Game.Chara.DataSet;

namespace Game.Battle.Scene;

/// <summary>Somebody on the field, or a thing that stands there, as the player sees it. The rules know nothing of it: it takes from them what is to be seen.</summary>
public sealed class CharacterView : BaseBehaviour, IStageFigure
{
    /// <summary>Of game time.</summary>
    const double SecondsPerSquare = 0.2;

    DataSet model = null!;
    Tween? run;
    Motion.Id idling = Motion.Id.IDLING;

    public Character Unit { get; private set; } = null!;

    public CharaSprite Model => (CharaSprite)model.Model;

    public StateSigns Signs { get; private set; } = null!;

    /// <summary>Of the body, in the world.</summary>
    public Vector3 Middle => ((SpriteModel)Model.GetExt()).GetBone("pos-buff")?.Position ?? Transform.Position;

    public bool IsRunning => run is { IsDone: false };

    public Character_status Status => Unit.Status;

    public bool FacesRight => Transform.LocalScale.X < 0;

    public bool IsShowDisabled { get; set; }

    /// <param name="look">Whose figure it is; it must have loaded.</param>
    /// <param name="aside">What doesn't move with the figure stands below it.</param>
    public static CharacterView Create(Character unit, long look, SceneNode parent, SceneNode aside)
    {
        var sprite = CharaSprite.CreateWithCharacter(look, parent);
        var view = sprite.Node.Parent!.AddComponent<CharacterView>();
        (view.Name, view.Unit, view.model) = ($"{look}-{unit.GetCreateIndex()}", unit, new DataSet(sprite));
        sprite.GetSkeletonAnimation().SortingOrder = SortingOrderList.SKEL_CHARA;
        // The node itself belongs to productions, which know it in one size.
        if (unit.Status.scale > 0)
            sprite.Transform.LocalScale *= unit.Status.scale / 100f;
        GroundShadow.Create(sprite, view.Node);
        view.Signs = StateSigns.Create(sprite, aside);
        view.Play(Motion.Id.FLUTTER);
        view.Play(Motion.Id.FX_WEAPON);
        return view;
    }

    /// <summary>Stands where the unit stands, upright, and looks where it looks.</summary>
    public void Place(Vector3 position)
    {
        run?.Stop();
        (Transform.LocalPosition, Transform.LocalAngles) = (position, Vector3.Zero);
        Face();
        Idle();
    }

    public void Face() => Transform.LocalScale = new Vector3(Unit.FacesRight ? -1 : 1, 1, 1) * IStageFigure.Size;

    public void Idle() => Play(idling);

    /// <summary>Takes over the unit's states. What an action changes about them is seen only when it has struck, and on nobody whom it has killed.</summary>
    public void TakeStates()
    {
        idling = Unit.IsDead ? Motion.Id.IDLING : StateLook.IdlingOf(Unit.State);
        Signs.Show(Unit);
    }

    /// <summary>Takes effect at once. Whoever goes round with the motion already just goes on.</summary>
    public void Play(Motion.Id motion) => Command.ExecuteNow(new Play(MotionDataBase.GetData(motion)), model);

    /// <summary>Runs straight there.</summary>
    public Tween RunTo(Vector3 position)
    {
        run?.Stop();
        Face();
        Play(Motion.Id.RUN);
        return run = Transform.MoveLocalTo(position, Vector3.Distance(Transform.LocalPosition, position) * SecondsPerSquare, Ease.InOutSine).OnComplete(Idle);
    }

    public void SetShadowVisible(bool visible) => Node.GetInTree<GroundShadow>()?.Enabled = visible;

    protected override void OnDestroyed()
    {
        if (Signs != null)
            Signs.Node.Destroy();
    }
}
