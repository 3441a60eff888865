namespace Game.UI.Kit;

/// <summary>The guild's raven with something to say, mostly why a list is empty and what to do about it.</summary>
public sealed class MessengerPebbet : BaseBehaviour
{
    const double PopSeconds = 0.3;

    public SceneNode MessageObject = null!;
    public Text MessageText = null!;

    public void SetMessage(TextId text) => SetMessage(TextManager.Get(text));

    public void SetMessage(string text) => MessageText.Value = text;

    /// <summary>When it appears, its words pop up.</summary>
    public void SetVisible(bool isVisible)
    {
        var appears = isVisible && !Node.Active;
        Node.Active = isVisible;
        if (!appears)
            return;
        MessageObject.Transform.LocalScale = new Vector3(0.9f, 0.8f, 1);
        MessageObject.Transform.ScaleTo(1, PopSeconds, Ease.OutBack).InRealTime();
    }
}
