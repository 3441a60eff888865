namespace Game.UI.Screens.Units;

/// <summary>A material: how many there are, and what one gives. It is used by a tap or, in rows that go on by themselves, as long as it is held.</summary>
public sealed class UnitStrItemButton : Component, IPointerDown, IPointerUp, IPointerExit
{
    public Button button = null!;
    public PictureSlot Icon = null!;
    public Text UseCntText = null!;
    public Text InfoText = null!;

    /// <summary>Whether a finger is on it, a single one: a second one ends the press.</summary>
    public bool Pressing { get; private set; }

    public bool Interactable
    {
        set
        {
            button.Interactable = value;
            Pressing &= value;
        }
    }

    /// <param name="pieceNum">How many it takes, for what is spent in one go.</param>
    /// <param name="onTap">For what isn't held.</param>
    public void SetButtonDisp(ItemData item, int pieceNum = 0, Action? onTap = null)
    {
        InfoText.Value = item.GetItemType() switch
        {
            ServerConst.ITEM_TYPE_CARD_ENH or ServerConst.ITEM_TYPE_EVO_ENH => TextManager.GetFormat(TextId.UNIT_STRONGLY_EXP, item.GetValue()),
            ServerConst.ITEM_TYPE_REBIRTH_BOOST => TextManager.GetFormat(TextId.ARENA_SCORE_POINT, item.GetValue()),
            _ => "",
        };
        Icon.Show(item.IconPath);
        SetCntText(item, pieceNum);
        Interactable = item.GetHaveNum() > 0;
        button.SetButtonOnClick(onTap, onTap == null ? ButtonExtensions.NoSound : SoundPlayer.SE_ENTER);
    }

    public void SetCntText(ItemData item, int pieceNum = 0) =>
        UseCntText.Value = item.GetItemType() is ServerConst.ITEM_TYPE_SUMMONS_STONE or ServerConst.ITEM_TYPE_SOUL_EQUIP_STONE
            ? HeldAndNeeded(item, pieceNum)
            : TextManager.GetFormat(TextId.COUNT, item.GetHaveNum());

    /// <summary>"3/5", red when it isn't enough.</summary>
    public static string HeldAndNeeded(ItemData item, int needed) => TextManager.GetFormat(
        TextId.SLASH1, item.GetHaveNum() < needed ? TextManager.ColoringText(ColorCodeConst.STRING_RED, item.GetHaveNum()) : item.GetHaveNum(), needed);

    /// <summary>Ends the press, whether or not the finger is still there.</summary>
    public void LetGo() => Pressing = false;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Pressing = !Pressing && button.Interactable && Live.Input.Touches.Count < 2;

    void IPointerUp.OnPointerUp(PointerEvent pointer) => LetGo();

    void IPointerExit.OnPointerExit(PointerEvent pointer) => LetGo();
}
