namespace Game.UI.Kit;

/// <summary>Asks a happy player for a word to others. Whoever opened it decides what a yes means.</summary>
public sealed class ReviewWindow : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/ReviewWindow";

    Action? review;

    public Button ReviewBtn = null!;
    public Button CloseBtn = null!;

    public static ReviewWindow Open(Action? review)
    {
        var window = Open<ReviewWindow>(TemplatePath);
        window.review = review;
        return window;
    }

    protected override void Start()
    {
        ReviewBtn.SetButtonOnClick(() =>
        {
            Close();
            review?.Invoke();
        });
        CloseBtn.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
    }
}
