namespace Game.Tools;

/// <summary>A letter that the ravens have brought; the page behind it is out of focus.</summary>
public sealed class LetterWindow : GameWindow
{
    const string Letter = "Guild/LetterWindow";

    public Button CloseButton = null!;

    public static LetterWindow Create(SceneNode parent) => Open<LetterWindow>(Letter, parent);

    protected override void Start() => CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
}
