/*
 * Lets the player spend keys on further attempts; subclasses supply the counts and the request
 * itself. Show refreshes the window, at the start and again after a purchase, and settles on one
 * of three states: keys are of no use, keys are needed but none is held, or there are keys to
 * spend. In the last two it sets up the number picker, which reports to ShowResult.
 */
namespace Game.UI.Screens.Shops;

/// <summary>Keys bring more attempts at something: how many there are now and will be, and how many keys that takes.</summary>
public abstract class PlayCountIncreaseWindow : GameWindow
{
    const int MostAtOnce = 10;

    public Text Messsage = null!;
    public SceneNode DetailGroup = null!;
    public Text CountResultText = null!;
    public PictureSlot ItemImage = null!;
    public Text ItemResultText = null!;
    public SceneNode AttentionText = null!;
    public SceneNode UseNumGroup = null!;
    public ActPointNumberChanger Number = null!;
    public Text UseLimitText = null!;
    public Text ItemEmptyText = null!;
    public Button OkButton = null!;
    public Button PurchaseButton = null!;
    public Button CancelButton = null!;

    public bool HasIncreased { get; protected set; }

    protected static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>Attempts that are left now.</summary>
    protected abstract int Remaining { get; }

    /// <summary>Attempts for a key; 0 where keys are of no use.</summary>
    protected abstract int Increment { get; }

    static ItemData? Key => Home.Item.SelectById(ServerConst.ITEM_ID_KEY);

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() => StartRoutine(Use(Number.Num)));
        PurchaseButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.QUEST_KEY, Show));
        Show();
    }

    /// <summary>Asks the server to take so many keys.</summary>
    protected abstract IEnumerator Use(int keys);

    /// <summary>Anew whenever there are other attempts, or keys.</summary>
    public void Show()
    {
        // Null where keys bring nothing, and also where the key item isn't found; both count as
        // none held and hide the picker and the buttons for use and purchase.
        var key = Increment > 0 ? Key : null;
        var held = key?.GetHaveNum() ?? 0;
        (DetailGroup.Active, UseNumGroup.Active, AttentionText.Active) = (key != null, key != null, key == null);
        (OkButton.Node.Active, PurchaseButton.Node.Active) = (held > 0, key != null && held == 0);
        Messsage.Value = TextManager.GetFormat(TextId.QUEST_PLAY_COUNT_INC_DESC, TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, key?.GetName() ?? "開放之鑰"));
        if (key == null)
        {
            CancelButton.Node.AddRect().Anchored *= new Vector2(0, 1);
            return;
        }
        ItemImage.Show(key.IconPath);
        var most = Math.Min(MostAtOnce, held);
        UseLimitText.Value = held > 0 ? TextManager.GetFormat(TextId.AP_CHARGE_USE_LIMIT, most) : "";
        ItemEmptyText.Value = held > 0 ? "" : TextManager.GetFormat(TextId.QUEST_PLAY_COUNT_INC_ITEM_EMPTY, key.GetName());
        // With 25 keys the range is 1 to 10, with 3 it is 1 to 3, and with none both ends are 0.
        Number.Setup(1, min: Math.Min(1, most), most, ShowResult);
        ShowResult(Number.Num);
    }

    /// <summary>
    /// Needs the key item, which Show has checked before it sets up the picker. With 2 attempts
    /// left, 3 for a key and 2 of 5 keys chosen, it writes 2 and 8 attempts, 5 and 3 keys.
    /// </summary>
    void ShowResult(int count)
    {
        var held = Key!.GetHaveNum();
        CountResultText.Value = CountChange.WriteBoth(Remaining, Remaining + count * Increment);
        ItemResultText.Value = CountChange.WriteBoth(held, held - count);
    }
}
