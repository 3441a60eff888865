/*
 * Lets the player choose a count and shows what it would bring. Open creates the window and fills
 * it for one item; from then on the number changer calls ShowResult with the count. The caller
 * waits until the window has closed, then reads IsAccepted and UseNum.
 */
namespace Game.UI.Screens.ActPoints;

/// <summary>Asks how many of a thing are to be used for action points. These may rise above the most that come by waiting.</summary>
public sealed class ActPointChargeConfirmationByItem : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeConfirmationByItem";
    const int MostAtOnce = 10;

    public Text Messsage = null!;
    public Text APNumText = null!;
    public PictureSlot ItemImage = null!;
    public Text ItemResultText = null!;
    public ActPointNumberChanger Number = null!;
    public Text UseLimitText = null!;
    public Button OkButton = null!;
    public Button CancelButton = null!;

    ItemData item = null!;

    /// <summary>
    /// Stays false unless OK is tapped, so closing in another way counts as a refusal.
    /// </summary>
    public bool IsAccepted { get; private set; }

    public int UseNum => Number.Num;

    public static ActPointChargeConfirmationByItem Open(ItemData item)
    {
        var window = Open<ActPointChargeConfirmationByItem>(TemplatePath);
        window.Show(item);
        return window;
    }

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() =>
        {
            // Set before closing, because the waiting caller reads it afterwards.
            IsAccepted = true;
            Close();
        });
    }

    void Show(ItemData item)
    {
        // Must come before the number is set up, as ShowResult reads this field.
        this.item = item;
        ItemImage.Show(item.IconPath);
        // With 3 held the limit is 3; with 25 it is 10.
        var most = Math.Min(MostAtOnce, item.GetHaveNum());
        UseLimitText.Value = TextManager.GetFormat(TextId.AP_CHARGE_USE_LIMIT, most);
        Number.Setup(1, min: 1, most, ShowResult);
        ShowResult(UseNum);
    }

    void ShowResult(int count)
    {
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        // Nothing is capped here: 3 items worth 50 each bring 20 points to 170.
        var (points, now) = (item.GetValue() * count, me.ActNow);
        Messsage.Value = TextManager.GetFormat(TextId.ITEMLIST_ITEM_USE_RECOVERY_CONFIRMATION, item.GetName(), points);
        APNumText.Value = CountChange.WriteBoth(now, now + points);
        ItemResultText.Value = CountChange.WriteBoth(item.GetHaveNum(), item.GetHaveNum() - count);
    }
}
