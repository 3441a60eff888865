namespace Game.UI;

/// <summary>A row with a title and a count before and after something.</summary>
public sealed class TransitionText : Component
{
    const string TemplatePath = "UI/Common/Prefabs/TransitionText";

    public Text Title = null!;
    public Text ItemCntText = null!;

    public static TransitionText Create(SceneNode parent) => Template.Create<TransitionText>(TemplatePath, parent);

    public void SetData(string title, int nowCnt, int nextCnt) =>
        (Title.Value, ItemCntText.Value) = (title, CountChange.WriteBoth(nowCnt, nextCnt));
}
