/*
 * Lets the player part with one unit once the server agrees. Open picks one of two faces: a reason
 * why the unit stays, or an offer with what the player would hold afterwards. The toggles release
 * the OK button, which starts Sell. Only a successful answer there sets IsSold, reloads the
 * player's data and closes the window.
 */
using Game.Net.Api.MyCardj;

namespace Game.UI.Screens.Units;

/// <summary>Lets a unit go, for medals or for the stones that it was called with; or says why it stays.</summary>
public sealed class UnitSellWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitSellWindow";
    const int ForMedals = 1, ForStones = 2;

    /// <summary>The guide of the first day stays.</summary>
    const int Guide = 1001011;

    UICharacter unit = null!;

    public Text Title = null!;
    public SceneNode UsageItemPos = null!;
    public Text NotSellText = null!;
    public SceneNode SellObj = null!, NotSellObj = null!;
    public Button okButton = null!, cancelButton1 = null!, cancelButton2 = null!;

    /// <summary>The player has read what is taken and given.</summary>
    public Toggle checkBox = null!;

    public SceneNode CheckBoxGroup = null!;
    public Toggle MedalCheckBox = null!, StoneCheckBox = null!;

    /// <summary>Whether the unit is gone.</summary>
    public bool IsSold { get; private set; }

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public static UnitSellWindow Open(UICharacter unit)
    {
        var window = Open<UnitSellWindow>(TemplatePath);
        window.unit = unit;
        var reason = FindReasonToStay(unit);
        (window.SellObj.Active, window.NotSellObj.Active) = (reason == null, reason != null);
        if (reason is { } text)
            window.NotSellText.Value = TextManager.Get(text);
        else
            window.Offer();
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        okButton.SetButtonOnClick(() => StartRoutine(Sell()));
        cancelButton1.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        cancelButton2.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        foreach (var toggle in new[] { checkBox, MedalCheckBox, StoneCheckBox })
            toggle.SetToggleOnClick(OnValueChangedInCheckBox);
        OnValueChangedInCheckBox();
    }

    /// <summary>
    /// The guide is tested before the ties, so a guide who is also a favorite still gets the
    /// guide's text. Null means that the unit may go.
    /// </summary>
    static TextId? FindReasonToStay(UICharacter unit) => unit.StatusData.CharId == Guide ? TextId.UNIT_SELL_SORREL_TEXT : unit.FindTie() switch
    {
        UnitTie.Favorite => TextId.UNIT_SELL_NOT_SELL_FAVORITE_TEXT,
        UnitTie.Party => TextId.UNIT_SELL_NOT_SELL_TEXT,
        UnitTie.WorldBossParty => TextId.UNIT_SELL_NOT_SELL_WORLDBOSS_TEXT,
        _ => null,
    };

    void Offer()
    {
        var (medals, stones) = (Home.Item.SelectById(ServerConst.ITEM_ID_MEDAL)!, unit.SummonStoneData!);
        // One portion of stones, and one more for each limit break: with 2 limit breaks and 50
        // pieces a portion, (2 + 1) * 50 = 150. Without member data it is one portion.
        var spent = ((unit.charaData.charaMember?.limit_break_num ?? 0) + 1) * unit.GetPieceNum;
        // Without a choice, medals are ticked in advance and their group is hidden, because the OK
        // button needs one of the two ways to be on.
        var isChoice = !SealedData.ShouledSealeSoulEquip();
        Title.Value = TextManager.GetFormat(
            isChoice ? TextId.UNIT_SELL_TITLE_2WAY : TextId.UNIT_SELL_TITLE, TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, unit.StatusData.name));
        // Shows the total after the sale, not the gain alone.
        UsageItem.Create(UsageItemPos).SetItemData(medals, medals.GetHaveNum() + unit.GetPrice);
        if (isChoice)
            UsageItem.Create(UsageItemPos).SetItemData(stones, stones.GetHaveNum() + spent);
        else
            (MedalCheckBox.IsOn, CheckBoxGroup.Active) = (true, false);
    }

    void OnValueChangedInCheckBox() => okButton.Interactable = checkBox.IsOn && (MedalCheckBox.IsOn || StoneCheckBox.IsOn);

    IEnumerator Sell()
    {
        // Medals win when both toggles are on. After a failure the window stays open and IsSold
        // stays false.
        yield return Connection.Ask<Sell.Response>(
            answer => Net.Api.MyCardj.Sell.Request.Fetch(answer, unit.MemberId, MedalCheckBox.IsOn ? ForMedals : ForStones), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        IsSold = true;
        Home.Reload();
        Close();
    }
}
