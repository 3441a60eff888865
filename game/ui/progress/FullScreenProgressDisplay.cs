using System.Globalization;

namespace Game.UI;

/// <summary>
/// Covers the screen while the game downloads and sets itself up: how far it is, what it does, and a tip that changes
/// with every touch. There is one at most; it lives through several phases, each with a total of its own.
/// </summary>
public sealed class FullScreenProgressDisplay : BaseBehaviour
{
    const string TemplatePath = "UI/Progress/Prefabs/FullScreenProgressDisplay";
    const string BuiltInTips = "TextData/DB/Master/m_help_tips";

    public Text TipsText = null!;
    public WaitingDots Information = null!;
    public Text PercentageText = null!;
    public Text CountText = null!;
    public Text ConnectCautionText = null!;
    public GuageSlider Gauge = null!;

    Tips[] tips = [];
    float total;
    Action<FullScreenProgressDisplay>? onCompleted;

    public static bool IsRunning => GetRunningDisplay() is not null;

    /// <summary>How far the present phase is.</summary>
    public float GetCurrent { get; private set; }

    /// <summary>A word about the player's connection, to be switched on while much is downloaded.</summary>
    public SceneNode GetConnectCautionText => ConnectCautionText.Node;

    public static FullScreenProgressDisplay? GetRunningDisplay() => Live.Find(nameof(FullScreenProgressDisplay))?.GetComponent<FullScreenProgressDisplay>();

    public static FullScreenProgressDisplay Show()
    {
        UICamera.setBackGroundColor(Color.Black);
        BackButtonControllerUtility.Disable();
        return GetRunningDisplay() ?? Template.Create<FullScreenProgressDisplay>(TemplatePath);
    }

    public static void Hide() => GetRunningDisplay()?.Node.DestroyNow();

    /// <summary>Begins a phase.</summary>
    /// <param name="total">The value that means done.</param>
    /// <param name="info">What the game does meanwhile.</param>
    /// <param name="onCompleted">Runs whenever the value has reached the total.</param>
    public void StartUp(float total, string info, Action<FullScreenProgressDisplay>? onCompleted = null)
    {
        (this.total, this.onCompleted) = (total, onCompleted);
        Gauge.SetMaxValue(total);
        Information.Info = info;
        SetCurrent(0);
    }

    public void SetCurrent(float value)
    {
        GetCurrent = value;
        var percentage = value > 0 && total > 0 ? value / total * 100 : 0;
        PercentageText.Value = string.Create(CultureInfo.InvariantCulture, $"{percentage:0.0}%");
        CountText.Value = $"{(int)value}/{(int)total}";
        Gauge.SetValue(value);
        if (value >= total)
            onCompleted?.Invoke(this);
    }

    /// <summary>Takes the tips of the master data, once there is any; until then those that the game brings along.</summary>
    public void UpdateTipsList()
    {
        tips = [.. DataBaseManagerUtility.GetDBUser().GetAll<Tips>().Values];
        if (tips.Length == 0 && Live.Resources.Load<TextResource>(BuiltInTips) is { } builtIn)
            tips = [.. RecordJson.Read<MasterRows<Tips>>(builtIn.Text).master];
    }

    protected override void OnCreated()
    {
        TipsText.Value = TextManager.Get(TextId.LOADING_INIT_TIPS);
        ConnectCautionText.Value = TextManager.Get(TextId.CONNECTION_CAUTION_INFO);
        UpdateTipsList();
    }

    protected override void FrameStep()
    {
        if (Live.Input.WentDown() && tips.Length > 0)
            TipsText.Value = tips[Live.Stage.Chance.Next(tips.Length)].body;
    }

    protected override void OnDestroyed() => BackButtonControllerUtility.Enable();
}
