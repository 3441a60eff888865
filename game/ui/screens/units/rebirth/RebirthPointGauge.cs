namespace Game.UI.Screens.Units;

/// <summary>One value that points can raise: its steps, what the next one costs, and less or more of it.</summary>
public sealed class RebirthPointGauge : Component
{
    const float GlideSeconds = 0.3f;

    static readonly SpriteTable BaseImages = new("UI/Unit/Atlas/GrowthAtlas", "value-0", "value-1", "value-2", "value-3");

    IReadOnlyList<RebirthConfig.Enh> steps = [];
    Action? changed;

    public Text Title = null!;

    /// <summary>What each step makes of the value.</summary>
    public List<Text> UpStatusTexts = [];

    /// <summary>What the next one costs.</summary>
    public Text UsePoint = null!;

    /// <summary>The steps that were taken, and those that are wanted.</summary>
    public GuageSlider FixedGauge = null!, FluctuationGauge = null!;

    public Button PlusButton = null!, MinusButton = null!;
    public Image BaseImage = null!;

    /// <summary>The steps that are taken already.</summary>
    public int Held { get; private set; }

    /// <summary>The steps that the player wants to have, the taken ones included.</summary>
    public int FluctuationCnt { get; private set; }

    /// <summary>What the wanted steps cost.</summary>
    public int Price => steps.Skip(Held).Take(FluctuationCnt - Held).Sum(step => step.point);

    bool IsFull => FluctuationCnt >= steps.Count;

    public void Init(TextId title, IReadOnlyList<RebirthConfig.Enh> steps, Action changed)
    {
        (this.steps, this.changed) = (steps, changed);
        Title.Value = TextManager.Get(title);
        for (var i = 0; i < UpStatusTexts.Count; i++)
            UpStatusTexts[i].Value = steps.ElementAtOrDefault(i)?.enh_str ?? "";
        foreach (var gauge in new[] { FixedGauge, FluctuationGauge })
        {
            gauge.SetMinValue(0);
            gauge.SetMaxValue(steps.Count);
        }
    }

    /// <summary>Shows what the server knows; nothing is wanted.</summary>
    public void Refresh(int held)
    {
        (Held, FluctuationCnt) = (held, held);
        FixedGauge.SetValue(held, GlideSeconds);
        BaseImage.Sprite = BaseImages[held];
        Show();
    }

    /// <param name="pointsLeft">What there is for the next step.</param>
    public void UpdateButtons(int pointsLeft)
    {
        PlusButton.Interactable = !IsFull && pointsLeft >= steps[FluctuationCnt].point;
        MinusButton.Interactable = FluctuationCnt > Held;
    }

    protected override void OnCreated()
    {
        PlusButton.SetButtonOnClick(() => Change(1));
        MinusButton.SetButtonOnClick(() => Change(-1));
    }

    void Change(int way)
    {
        FluctuationCnt = Math.Clamp(FluctuationCnt + way, Held, steps.Count);
        Show();
        changed?.Invoke();
    }

    void Show()
    {
        FluctuationGauge.SetValue(FluctuationCnt, GlideSeconds);
        UsePoint.Value = IsFull
            ? TextManager.ColoringText(ColorCodeConst.STRING_RED, TextManager.Get(TextId.MAX))
            : TextManager.GetFormat(TextId.ARENA_SCORE_POINT, steps[FluctuationCnt].point);
    }
}
