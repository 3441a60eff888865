using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>
/// Somebody else's unit from near, over whatever page is open: what it is and wears, or what it can do. Of several, arrows
/// lead from one to the next, and one can be chosen.
/// </summary>
public sealed class UnitDetailWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitDetailWindow";
    const int Details = 0, Skills = 1;

    /// <summary>Where the soul equipment stands on each page.</summary>
    static readonly Vector2[] SoulEqIconPos = [new(-157, -190), new(-157, -100)];

    SupportData support = null!;
    Action<SupportData>? select;
    Func<int, bool> isSelectable = _ => true;
    int page;

    public PictureSlot Ground = null!;
    public Text UserName = null!;
    public Button BackButton = null!;
    public TextAndButton ChangeButton = null!;
    public Button SelectButton = null!;
    public WrapPager Arrows = null!;

    /// <summary>The details, and the skills.</summary>
    public List<SceneNode> Pages = [];

    /// <summary>One a page.</summary>
    public List<UnitCharacterImage> Portraits = [];

    public UnitStatusFrame unitStatus = null!;
    public WornPieces Worn = null!;
    public SkillTabs SkillTabs = null!;
    public Button button_expansion = null!;
    public SoulEquipPlace SoulEquip = null!;
    public Button SoulEqBtn = null!;

    /// <param name="supports">Those that the arrows lead to; without them there are no arrows.</param>
    public static UnitDetailWindow Open(SupportData support, IReadOnlyList<SupportData>? supports = null, int sortOrder = TemplateOrder)
    {
        var window = Open<UnitDetailWindow>(TemplatePath, order: sortOrder);
        var others = supports?.ToList() ?? [];
        // A helper lends one unit, but whole parties are looked at, too.
        var place = others.FindIndex(other => other.GetKey == support.GetKey && other.CharacterData.StatusData.CharId == support.CharacterData.StatusData.CharId);
        window.Arrows.Setup(place < 0 ? 1 : others.Count, Math.Max(0, place), next => window.Show(others[next]));
        window.ChangePage(Details);
        window.Show(support);
        return window;
    }

    /// <summary>Lets the player choose the unit that is shown.</summary>
    /// <param name="isSelectable">Whether a unit of this kind can be chosen.</param>
    public void SetSelectButton(Action<SupportData> select, Func<int, bool> isSelectable)
    {
        (this.select, this.isSelectable) = (select, isSelectable);
        ShowSelectButton();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BackButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        ChangeButton.SetButtonOnClick(() => ChangePage(page == Details ? Skills : Details));
        SelectButton.SetButtonOnClick(Select);
        SelectButton.Node.Active = false;
        button_expansion.SetButtonOnClick(() => CharaWholeImageController.Create(null, support.CharacterData));
        SoulEqBtn.SetButtonOnClick(() => ShowPiece(EquipPosition.SoulEquip));
        Worn.Tapped.Add(ShowPiece);
        Worn.PictureTapped.Add(ShowPiece);
    }

    void Show(SupportData next)
    {
        support = next;
        var unit = next.CharacterData;
        UserName.Value = next.MemberData.t_members.name;
        Ground.Show(unit.GroundPath);
        foreach (var portrait in Portraits)
            portrait.UpdateCharaImage(unit, UnitCharacterImage.LoadImageType.Long);
        unitStatus.UpdateUnitStatus(unit, expAnimTime: 1);
        Worn.Show(unit);
        SkillTabs.Show(unit);
        SoulEquip.Show(unit);
        ShowSoulButton();
        ShowSelectButton();
    }

    void ChangePage(int next)
    {
        page = next;
        for (var i = 0; i < Pages.Count; i++)
            Pages[i].Active = i == page;
        ChangeButton.text = TextManager.Get(page == Details ? TextId.SKILL_BUTTON_TITLE : TextId.DETAILS_TEXT);
        SoulEquip.Node.AddRect().Anchored = SoulEqIconPos[page];
        if (support != null)
            ShowSoulButton();
    }

    void ShowSoulButton() => SoulEqBtn.Interactable = page == Details && support.CharacterData is { IsSoulEqSlot: true, IsSoulEq: true };

    void ShowSelectButton()
    {
        SelectButton.Node.Active = select != null;
        SelectButton.Interactable = isSelectable(support.CharacterData.StatusData.CharId);
    }

    void ShowPiece(EquipPosition position)
    {
        if (support.CharacterData.EquipItemList.GetValueOrDefault(position) is { } piece)
            EquipStatusWindow.Create(null, piece);
    }

    void Select()
    {
        Close();
        select?.Invoke(support);
    }
}
