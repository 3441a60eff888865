namespace Game.UI;

/// <summary>
/// Tells that the game talks to the server. There is one at most, and nothing is counted: the first to hide it ends it.
/// Until then nothing can be tapped.
/// </summary>
public sealed class MinimumProgressDisplay : BaseBehaviour
{
    const string TemplatePath = "UI/Progress/Prefabs/MinimumProgressDisplay";

    public Text InformationText = null!;

    public static bool IsRunning => Running is not null;

    static MinimumProgressDisplay? Running => Live.Find(nameof(MinimumProgressDisplay))?.GetComponent<MinimumProgressDisplay>();

    public static MinimumProgressDisplay Show()
    {
        UICamera.setBackGroundColor(Color.Black);
        BackButtonControllerUtility.Disable();
        return Running ?? Template.Create<MinimumProgressDisplay>(TemplatePath);
    }

    /// <summary>Shows it with the words for a request under way.</summary>
    public static void ShowAsConnection() => Show().SetInformationText(TextManager.Get(TextId.NOW_CONNECTING));

    public static void Hide() => Running?.Node.DestroyNow();

    public void SetInformationText(string text) => InformationText.Value = text;

    protected override void OnCreated() => BackButtonControllerUtility.AddAction(Rest);

    protected override void OnDestroyed()
    {
        BackButtonControllerUtility.RemoveAction(Rest);
        BackButtonControllerUtility.Enable();
    }

    /// <summary>A question that closes switches the back key on. It answers the next question then, but doesn't leave what is under way.</summary>
    void Rest()
    {
    }
}
