/*
 * Asks for consent to a rebirth, showing the items left and the points before and after. The
 * caller yields on the window until it is closed and then reads IsAccepted, which only the OK
 * button sets.
 */
namespace Game.UI.Screens.Units;

/// <summary>Asks before a unit is reborn: what it takes, and how many points it will have.</summary>
public sealed class RebirthConfirmationWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitStrongly/RebirthConfirmationWindow";

    public Text MainText = null!;
    public Text PointText = null!;

    /// <summary>Says that there are no more points to be had.</summary>
    public SceneNode AttentionText = null!;
    public List<UsageItem> UsageItems = [];
    public Toggle CheckBox = null!;
    public Button OkButton = null!, CancelButton = null!;

    public bool IsAccepted { get; private set; }

    /// <param name="left">For each item, how many there would be.</param>
    public static RebirthConfirmationWindow Open(UICharacter unit, IReadOnlyList<ItemData> items, IReadOnlyList<int> left, RebirthConfig config)
    {
        var window = Open<RebirthConfirmationWindow>(TemplatePath);
        window.MainText.Value = TextManager.GetFormat(TextId.REBIRTH_CHECK_TEXT, unit.charaData.charaMaster.name);
        // The template has a fixed number of rows; those beyond the items are hidden.
        for (var i = 0; i < window.UsageItems.Count; i++)
        {
            window.UsageItems[i].Node.Active = i < items.Count;
            if (i < items.Count)
                window.UsageItems[i].SetItemData(items[i], left[i]);
        }
        var (points, now) = (unit.GetMaxRebirthPoint, unit.GetTotalMaxRebirthPoint);
        var gain = config.rebirth_points.Find(row => row.lv == unit.StatusData.lv)?.point ?? 0;
        // Only the part from rebirths is capped, and the rest of the total is kept. With 100 from
        // rebirths in a total of 130, a gain of 20 and a limit of 110, it shows 130 and 130 - 100
        // + 110 = 140. A level without a row gains 0.
        window.PointText.Value = CountChange.WriteBoth(now, now - points + Math.Min(points + gain, config.rebirth_point_max));
        window.AttentionText.Active = points >= config.rebirth_point_max;
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OkButton.SetButtonOnClick(() =>
        {
            // Set before Close, so that the waiting caller finds the answer.
            IsAccepted = true;
            Close();
        });
        CancelButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        CheckBox.SetToggleOnClick(() => OkButton.Interactable = CheckBox.IsOn);
        // Stays off until the check box is ticked.
        OkButton.Interactable = false;
    }
}
