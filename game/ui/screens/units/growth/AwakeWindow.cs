/*
 * Fills a row for each step of awakening when the window opens. Open walks through CntTexts, and
 * Show asks the unit's master data what the step adds and turns the name and value into a line of
 * text. The two lists of texts are paired by index, so EffectTexts must be at least as long as
 * CntTexts.
 */
namespace Game.UI.Screens.Units;

/// <summary>What each step of awakening adds to a unit. The steps that it has taken are bright.</summary>
public sealed class AwakeWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitStrongly/AwakeWindow";

    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Keyed by the names that GetAwakeStatus gives. Apart from "command", a name that is missing
    /// here leaves its effect text empty.
    /// </summary>
    static readonly Dictionary<string, (TextId Label, string Unit)> Gains = new()
    {
        ["hp"] = (TextId.SORT_HP, "%"),
        ["atk"] = (TextId.SORT_ATK, "%"),
        ["def"] = (TextId.SORT_DEF, "%"),
        ["spd"] = (TextId.SORT_SPD, ""),
        ["cri_per"] = (TextId.CRITICAL_RATE, "%"),
        ["cri_damage"] = (TextId.CRITICAL_DMG, "%"),
        ["move"] = (TextId.AWAKE_BONUS_MOVE, ""),
    };

    public Text CharaName = null!;
    public SceneNode CharaStatusPos = null!;
    public Button CloseBtn = null!;

    /// <summary>The steps, and what each adds.</summary>
    public List<Text> CntTexts = [];
    public List<Text> EffectTexts = [];

    public static AwakeWindow Open(UICharacter unit)
    {
        var window = Open<AwakeWindow>(TemplatePath);
        window.CharaName.Value = unit.StatusData.fullName;
        CharStatusController.Create(window.CharaStatusPos, NoExp: false).SetData(0, unit);
        for (var i = 0; i < window.CntTexts.Count; i++)
            window.Show(i, unit);
        return window;
    }

    protected override void Start() => CloseBtn.SetButtonOnClick(Close);

    void Show(int row, UICharacter unit)
    {
        var step = row + 1;
        CntTexts[row].Value = $"+{step}";
        EffectTexts[row].Value = unit.charaData.charaMaster.GetAwakeStatus(step) switch
        {
            // A better command reaches further.
            ("command", _) => TextManager.Get(TextId.AWAKE_BONUS_RANGE) + "+1",
            var (name, value) when Gains.TryGetValue(name, out var gain) => $"{TextManager.Get(gain.Label)}+{value}{gain.Unit}",
            _ => "",
        };
        // With 2 limit breaks, steps 1 and 2 are white and step 3 is grey. Without member data the
        // comparison is false, so the whole list is grey.
        CntTexts[row].Color = EffectTexts[row].Color = unit.charaData.charaMember?.limit_break_num >= step ? Color.White : Grey;
    }
}
