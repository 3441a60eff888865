namespace Game.UI.Screens.Units;

/// <summary>A unit's icon with its level, and how far the next level and the next evolution are.</summary>
public sealed class CharStatusIcon : Component
{
    public UnitIconController m_icon = null!;
    public SceneNode LvFrame = null!;
    public Text Lv = null!;
    public Image LvMaxImage = null!, EvoMaxImage = null!;
    public GuageSlider ExpSlider = null!, EvoSlider = null!;

    /// <summary>The card's place in the party, 0 to 4.</summary>
    public int GetDeckMemberNum { get; set; }

    public UICharacter? CharaData { get; private set; }

    public bool IsCharaData() => CharaData != null;

    /// <summary>Shows a unit, or an empty place for none.</summary>
    public void SetData(int fNum, UICharacter? charData, Action<UICharacter>? OnUnitIcon = null)
    {
        (GetDeckMemberNum, CharaData) = (fNum, charData);
        m_icon.UpdateItem(fNum, charData, callback: OnUnitIcon);
        m_icon.HideLabel();
        LvFrame.Active = charData != null;
        if (charData == null)
        {
            GrowthGauges.Empty(ExpSlider, LvMaxImage);
            GrowthGauges.Empty(EvoSlider, EvoMaxImage);
            return;
        }
        Lv.Value = NumberText.Of(charData.StatusData.lv);
        GrowthGauges.ShowLevel(charData, ExpSlider, LvMaxImage);
        GrowthGauges.ShowEvolution(charData, EvoSlider, EvoMaxImage);
    }
}
