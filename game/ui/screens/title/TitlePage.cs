namespace Game.UI.Screens.Title;

/// <summary>What the windows over the title picture share: the back key closes them, and they go as softly as they came.</summary>
public abstract class TitlePage : BasePage
{
    protected TitleController Controller => Node.GetUpward<TitleController>()!;

    protected WindowMotion Motion => GetComponent<WindowMotion>()!;

    public virtual void Open()
    {
        // It may be fading away just now.
        Node.Active = false;
        Node.Active = true;
    }

    /// <summary>Fades away; what lies behind can be touched at once.</summary>
    public void Close() => Motion.CloseAndHide();

    protected virtual void OnBack() => Close();

    protected override void OnCreated() => Motion.Back = OnBack;

    protected void SetText(string name, TextId text) => GetText(name)!.Value = TextManager.Get(text);

    /// <summary>Gives a button what it does and, unless it has none, its word.</summary>
    protected Button Bind(string name, Action action, TextId? word = null)
    {
        var button = GetButton(name)!;
        button.SetButtonOnClick(action);
        if (word is { } text)
            button.Node.GetInTree<Text>(includeInactive: true)!.Value = TextManager.Get(text);
        return button;
    }
}
