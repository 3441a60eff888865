/*
 * Fills one row of the present list. UpdatePanel looks the present up as equipment or as an item,
 * takes the icon and the name from whichever record it found, and passes a tap on the button back
 * through the given callback. Each call sets the icon, the texts and the button anew, so a row can
 * be given another present at any time.
 */
namespace Game.UI.Screens.Presents;

/// <summary>A present: what it is, who sends it and why, and until when it waits.</summary>
public sealed class PresentPanelController : Component
{
    static readonly Dictionary<int, TextId> Names = new()
    {
        [Item.CATEGORY_SUMMON] = TextId.PRESENT_PANEL_SUMMON_NAME,
        [Item.CATEGORY_OTHER] = TextId.PRESENT_PANEL_OTHER_NAME,
    };

    public ItemIcon ItemIconObj = null!;

    /// <summary>What it is, and how many.</summary>
    public Text presentFrom = null!;

    /// <summary>The sender's words.</summary>
    public Text presentName = null!;

    public Text presentLimitDate = null!;
    public Button ReceiveButton = null!;

    public void UpdatePanel(MemberPresents present, Action<MemberPresents> receive)
    {
        var piece = present.item_type == ServerConst.ITEM_TYPE_EQ ? DataBaseManagerUtility.GetData<Data.Model.Equipment>(present.item_id) : null;
        // At most one of piece and item is set. With neither, the name is null and only the
        // wording and the number remain.
        var item = piece == null ? DataBaseManagerUtility.GetData<Item>(present.item_id) : null;
        ItemIconObj.SetItemData(item == null ? null : new ItemData(item, null));
        if (piece != null)
            ItemIconObj.Icon.Show(PathUtility.GetEquipIconPath(piece.pic_id));
        // Equipment and unknown things count as category 0; a category without an entry in Names
        // gets the general wording.
        var words = Names.GetValueOrDefault(item?.item_category ?? 0, TextId.PRESENT_PANEL_ITEM_NAME);
        presentFrom.Value = TextManager.GetFormat(words, piece?.name ?? item?.name, present.item_num);
        presentName.Value = present.message;
        // The limit arrives in Japanese time and is turned into the player's own before it is
        // written out.
        var limit = TimeComputer.ConvertJSTtoLocal(present.limit_date.ToFormattedTime());
        presentLimitDate.Value = TextManager.GetFormat(TextId.PRESENT_PANEL_LIMIT_DATE, limit.ToString(TextManager.Get(TextId.OUTPUT_LIMIT_DATE_FORMAT)));
        ReceiveButton.SetButtonOnClick(() => receive(present));
    }
}
