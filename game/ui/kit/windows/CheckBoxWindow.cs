namespace Game.UI.Kit;

/// <summary>Asks for something that can't be taken back: the player has to tick a box before it can be accepted.</summary>
public sealed class CheckBoxWindow : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/CheckBoxWindow";

    public Text Message = null!;
    public TextAndButton OkBtn = null!;
    public TextAndButton CancelBtn = null!;
    public Toggle CheckBox = null!;
    public Text ChackBoxText = null!;

    /// <summary>Whether the player has agreed.</summary>
    public bool IsAccepted { get; private set; }

    public static CheckBoxWindow Ask(string question, string condition)
    {
        var window = Open<CheckBoxWindow>(TemplatePath);
        (window.Message.Value, window.ChackBoxText.Value) = (question, condition);
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (OkBtn.text, CancelBtn.text) = (TextManager.Get(TextId.DIALOG_OK), TextManager.Get(TextId.DIALOG_CANCEL));
        OkBtn.SetButtonOnClick(Accept);
        CancelBtn.SetButtonOnClick(Close);
        CheckBox.SetToggleOnClick(() => OkBtn.interactable = CheckBox.IsOn);
        OkBtn.interactable = false;
    }

    void Accept()
    {
        IsAccepted = true;
        Close();
    }
}
