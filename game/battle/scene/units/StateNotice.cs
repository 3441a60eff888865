using Game.Chara;

namespace Game.Battle.Scene;

/// <summary>A state's sign that rises from a head when the state acts, with the turns that are left after this one.</summary>
public sealed class StateNotice : Component
{
    const string TemplatePath = "UI/Prefabs/CharaState/Effect/StateEffectDisplay";
    const float Rise = 26;

    /// <summary>Of game time.</summary>
    const double Growing = 0.15, Staying = 0.35, Fading = 0.25;

    public Image Icon = null!;
    public Text Turns = null!;
    public CanvasGroup Whole = null!;

    /// <summary>Ends when it has been seen.</summary>
    public static IPending Show(CharacterView view, StateLook look, State state)
    {
        var notice = Live.Instantiate(Live.Resources.Load<SceneNode>(TemplatePath), BattleScene.Instance!.Heads)!.GetComponent<StateNotice>()!;
        (notice.Icon.Sprite, notice.Turns.Value) = (look.Icon, StateLook.CountOf(state, turnsGone: 1));
        var head = ((SpriteModel)view.Model.GetExt()).GetBone("pos-head-top");
        notice.Node.AddComponent<HudFollower>().Follow(view.Node, () => head?.Position ?? view.Transform.Position);
        return notice.Play();
    }

    Sequence Play()
    {
        var sign = Icon.Transform;
        sign.LocalScale = Vector3.Zero;
        return (Sequence)Live.Tweens.Sequence()
            .Then(sign.ScaleTo(1, Growing, Ease.OutBack))
            .Wait(Staying)
            .Then(sign.MoveLocalTo(sign.LocalPosition + new Vector3(0, Rise, 0), Fading, Ease.InQuad))
            .With(Whole.FadeTo(0, Fading))
            .OnComplete(() => Node.Destroy());
    }
}
