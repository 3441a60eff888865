using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>The sign of a state, with the turns or uses that are left of it.</summary>
public sealed class StateIcon : Component
{
    const string TemplatePath = "UI/Prefabs/CharaState/StateIcon";

    public Image Icon = null!;
    public Text turnNum = null!;
    public Button Button = null!;

    public static StateIcon Create(SceneNode parent) => Template.Create<StateIcon>(TemplatePath, parent);

    public void Show(StateLook look, string count) => (Icon.Sprite, turnNum.Value) = (look.Icon, count);

    public void Show(State state) => Show(StateLook.Find(state.GetGroup())!, StateLook.CountOf(state));
}
