namespace Game.UI.Kit;

/// <summary>
/// The square icon that stands for one unit in every list and slot: face, element, stars and a number. Lists fill it for
/// every row that scrolls in, so it keeps what it can and makes no garbage.
/// </summary>
public sealed class UnitIconController : Component
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitIcon";

    public Button BassButton = null!;
    public SceneNode BassObject = null!;
    public PictureSlot IconImage = null!;
    public Image IconFrame = null!;
    public Image RareImage = null!;
    public Image FavoriteImage = null!;
    public Text AwakeCntText = null!;
    public Image TextFrame = null!;
    public Text TextLabel = null!;
    public Text PanelTextLabel = null!;
    public TextBlink InfoTextLabel = null!;

    /// <summary>Lies over a unit that the player doesn't have.</summary>
    public SceneNode Panel = null!;

    UICharacter? charaData;
    int nowNom;
    Vector2? DefaultRectSize;
    Action<UICharacter>? Callback, LongCallback;
    bool? isWiredForLongPress;

    /// <summary>The player's units are shown with the value that they are sorted by.</summary>
    static int ValueOf(UICharacter unit, UnitOrder.SortType sortType) => sortType switch
    {
        UnitOrder.SortType.Hp => unit.StatusDataInEquip.hp,
        UnitOrder.SortType.Atk => unit.StatusDataInEquip.atk,
        UnitOrder.SortType.Def => unit.StatusDataInEquip.def,
        UnitOrder.SortType.Spd => unit.StatusDataInEquip.spd,
        _ => unit.StatusDataInEquip.lv,
    };

    public static UnitIconController Instantiate(SceneNode parent, UICharacter? data)
    {
        var icon = InstantiateEmpty(parent);
        icon.UpdateItem(data);
        return icon;
    }

    public static UnitIconController InstantiateEmpty(SceneNode parent) => Template.Create<UnitIconController>(TemplatePath, parent);

    public UICharacter? GetCharaData() => charaData;

    /// <summary>The place in the list that the icon was last filled for.</summary>
    public int GetIndex() => nowNom;

    public void UpdateItem(UICharacter? charaData) => UpdateItem(0, charaData);

    /// <summary>Shows a unit, or an empty frame for none.</summary>
    /// <param name="summonStoneExCnt">How many stones the player has that help to summon any unit of this rarity.</param>
    public void UpdateItem(
        int itemCount, UICharacter? charaData, bool favoriteFlg = false, int summonStoneExCnt = 0,
        UnitOrder.SortType sortType = UnitOrder.SortType.Rare,
        Action<UICharacter>? callback = null, Action<UICharacter>? longCallback = null)
    {
        SetButtonEvent(callback, longCallback);
        (nowNom, this.charaData) = (itemCount, charaData);
        var status = charaData?.StatusDataInEquip;
        IconImage.Show(charaData?.IconPath ?? "");
        IconFrame.Sprite = ElementSprites.Frames[status?.attribute ?? 0];
        RaritySprites.Rows.Show(RareImage, status?.rare ?? 0);
        var card = charaData?.charaData.charaMember;
        AwakeCntText.Value = NumberText.Gain(card?.limit_break_num ?? 0);
        FavoriteImage.Enabled = card != null && favoriteFlg;
        Panel.Active = charaData != null && card == null;
        InfoTextLabel.Clear();
        TextFrame.Enabled = charaData != null;
        if (charaData == null)
            TextLabel.Value = "";
        else if (card == null)
            ShowStones(charaData, summonStoneExCnt);
        else
            ShowGrowth(charaData, sortType);
    }

    /// <summary>Leaves face and stars, where the unit itself is all that matters. The next unit has everything again.</summary>
    public void HideLabel()
    {
        (Panel.Active, TextFrame.Enabled, TextLabel.Value) = (false, false, "");
        InfoTextLabel.Clear();
    }

    /// <summary>Shows another value of one of the player's units.</summary>
    public void ChangeDispStatus(UnitOrder.SortType sortType)
    {
        if (charaData?.charaData.charaMember != null)
            TextLabel.Value = NumberText.Of(ValueOf(charaData, sortType));
    }

    /// <summary>Both get the unit that is shown at that moment.</summary>
    public void SetButtonEvent(Action<UICharacter>? callback, Action<UICharacter>? longCallback)
    {
        (Callback, LongCallback) = (callback, longCallback);
        var needsLongPress = longCallback != null;
        if (callback == null && !needsLongPress || isWiredForLongPress == needsLongPress)
            return;
        isWiredForLongPress = needsLongPress;
        if (needsLongPress)
            BassButton.SetButtonOnClickAndOnLongClick(OnClick, OnLongClick);
        else
            BassButton.SetButtonOnClick(OnClick);
    }

    public void SetButtonEnabled(bool isEnabled) => BassButton.Interactable = isEnabled;

    /// <summary>Switched off, it leaves taps to what the icon lies on.</summary>
    public void SetButtonActive(bool isActive) => BassButton.Enabled = isActive;

    public void SetEnableRareImage(bool isShown) => RareImage.Enabled = isShown;

    public void SetScale(CommonIcon.ScaleType type) => SetScale(CommonIcon.ScaleOf(type));

    /// <summary>The area to tap grows and shrinks with the icon.</summary>
    public void SetScale(Vector3 scale)
    {
        BassObject.Transform.LocalScale = scale;
        if (BassButton == null)
            return;
        var area = BassButton.Node.AddRect();
        DefaultRectSize ??= area.Size;
        area.Size = DefaultRectSize.Value * new Vector2(scale.X, scale.Y);
    }

    public void SetImageColor(Color color) => (RareImage.Color, IconFrame.Color, IconImage.Image.Color) = (color, color, color);

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;

    void ShowGrowth(UICharacter unit, UnitOrder.SortType sortType)
    {
        ChangeDispStatus(sortType);
        if (unit.IsEvolution)
            InfoTextLabel.AddText(TextManager.Get(TextId.EVOLVABLE), ColorCodeConst.STRING_ORANGE);
        if (unit.IsSummon)
            InfoTextLabel.AddText(TextManager.Get(TextId.AWAKEABLE), ColorCodeConst.STRING_PURPLE);
        InfoTextLabel.StartAnim();
    }

    void ShowStones(UICharacter unit, int summonStoneExCnt)
    {
        var (own, needed) = (unit.GetStoneCnt, unit.GetPieceNum);
        PanelTextLabel.Enabled = own + summonStoneExCnt >= needed;
        var color = !PanelTextLabel.Enabled ? ColorCodeConst.STRING_RED
            : own < needed ? ColorCodeConst.STRING_YELLOW
            : ColorCodeConst.STRING_WHITE;
        TextLabel.Value = TextManager.GetFormat(TextId.SLASH1, TextManager.ColoringText(color, own), needed);
    }

    void OnClick() => Call(Callback);

    void OnLongClick() => Call(LongCallback);

    void Call(Action<UICharacter>? action)
    {
        if (charaData != null)
            action?.Invoke(charaData);
    }
}
