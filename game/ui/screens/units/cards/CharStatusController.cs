namespace Game.UI.Screens.Units;

/// <summary>A unit as a card: portrait, element, stars, level, and its place in the party.</summary>
public class CharStatusController : Component
{
    const string TemplatePath = "UI/Unit/Prefabs/CharStatus";
    const string NoExpTemplatePath = "UI/Unit/Prefabs/CharStatusNoExp";

    public Image Attribute = null!;
    public PictureSlot CharaShort = null!;
    public Text Lv = null!;
    public List<Image> rare_imageList = [];
    public Text? AwakeCntText;

    // What only some cards have.
    public Image? CharaFrame, LvFrame;

    /// <summary>The portrait with its ground: an empty card is only a place.</summary>
    public SceneNode? Cut;

    public Image? FormationNum;
    public Image? LvMaxImage, EvoMaxImage;
    public GuageSlider? ExpSlider, EvoSlider;
    public AttributeDisableObject? AttributeDisableObject;

    /// <summary>Holds one place for each position of equipment, in the order of <see cref="Equip.EquipPositionList"/>.</summary>
    public SceneNode? EquipPosListParent;

    readonly Dictionary<EquipPosition, EquipIcon> EquipIconList = [];

    /// <summary>The card's place in the party, 0 to 4.</summary>
    public int GetDeckMemberNum { get; set; }

    public UICharacter? CharaData { get; private set; }

    public static CharStatusController Create(SceneNode parent, bool NoExp) =>
        Template.Create<CharStatusController>(NoExp ? NoExpTemplatePath : TemplatePath, parent);

    public bool IsCharaData() => CharaData != null;

    /// <summary>The unit's own element; 0 without a unit.</summary>
    public int GetAttribute() => CharaData?.charaData.charaMaster.attribute ?? 0;

    /// <summary>Shows a unit, or an empty card for none.</summary>
    /// <param name="formationData">What gives the card's place its line; null for units outside a party.</param>
    /// <param name="dispFlg">Whether the unit's equipment is shown, on cards that have a place for it.</param>
    public void SetData(int fNum, UICharacter? charData, FormationData? formationData = null, bool dispFlg = false)
    {
        GetDeckMemberNum = fNum;
        SetFormation(formationData);
        CharaData = charData;
        if (AttributeDisableObject != null)
            AttributeDisableObject.Mask.Active = false;
        if (charData == null)
        {
            Hide();
            return;
        }
        ShowBody(true);
        var status = charData.StatusData;
        CharaShort.Show(charData.ShortImagePath);
        Lv.Value = NumberText.Of(status.lv);
        SetAttribute(status.attribute);
        DispRare(status.rare);
        SetLimitBreak(charData.charaData.charaMember?.limit_break_num ?? 0);
        GrowthGauges.ShowLevel(charData, ExpSlider, LvMaxImage);
        GrowthGauges.ShowEvolution(charData, EvoSlider, EvoMaxImage);
        SetEquipList(charData, dispFlg);
    }

    public void SetFormation(FormationData? formationData)
    {
        if (FormationNum == null)
            return;
        FormationNum.Enabled = formationData != null;
        if (formationData != null)
            FormationNum.Sprite = DeckSprites.Places(formationData.formationPositionsToOffset[GetDeckMemberNum].x)[GetDeckMemberNum];
    }

    public void SetAttribute(int element) => ElementSprites.Icons.Show(Attribute, element);

    public void DispRare(int rare) => RaritySprites.Fill(rare_imageList, rare);

    public void SetLimitBreak(int count)
    {
        if (AwakeCntText != null)
            AwakeCntText.Value = NumberText.Gain(count);
    }

    public void SetEquipList(UICharacter unit, bool dispFlg)
    {
        if (EquipPosListParent == null)
            return;
        EquipPosListParent.Active = dispFlg;
        for (var i = 0; dispFlg && i < Equip.EquipPositionList.Length; i++)
        {
            var (position, place) = (Equip.EquipPositionList[i], EquipPosListParent.Children[i]);
            if (!EquipIconList.TryGetValue(position, out var icon))
            {
                EquipIconList[position] = icon = EquipIcon.Create(place);
                icon.SetScale(CommonIcon.ScaleType.E_25PX);
            }
            place.Active = position != EquipPosition.SoulEquip || unit.IsSoulEqSlot;
            icon.SetEquipData(unit.EquipItemList.GetValueOrDefault(position));
        }
    }

    /// <summary>Sets the ace of a party off from the others.</summary>
    public void ChangeFrameForAce(bool changeAceFlg)
    {
        if (CharaFrame == null || LvFrame == null)
            return;
        CharaFrame.Sprite = DeckSprites.Frames[changeAceFlg ? 1 : 0];
        LvFrame.Sprite = DeckSprites.LevelPlates[changeAceFlg ? 1 : 0];
    }

    /// <summary>Empties the card.</summary>
    public void Hide()
    {
        CharaShort.Clear();
        ShowBody(false);
        (Lv.Value, Attribute.Enabled) = ("", false);
        DispRare(0);
        SetLimitBreak(0);
        GrowthGauges.Empty(ExpSlider, LvMaxImage);
        GrowthGauges.Empty(EvoSlider, EvoMaxImage);
        if (EquipPosListParent != null)
            EquipPosListParent.Active = false;
    }

    void ShowBody(bool isShown)
    {
        if (LvFrame != null)
            LvFrame.Node.Active = isShown;
        if (Cut == null || CharaFrame == null)
            return;
        (Cut.Active, CharaFrame.Enabled) = (isShown, isShown);
    }
}
