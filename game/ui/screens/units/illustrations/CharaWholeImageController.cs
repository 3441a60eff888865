/*
 * Shows one unit on a window of its own: names, description, ground and a large illustration with
 * selectable faces. Create opens the window from its template and hands the unit to setData, while
 * Start wires the buttons and toggles. The illustration is loaded by IllustrationSlot and may
 * arrive after the texts.
 */
using Game.Chara;

namespace Game.UI.Screens.Units;

/// <summary>A unit from head to foot, with its faces. A tap on the picture hides the words, another one brings them back.</summary>
public sealed class CharaWholeImageController : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/CharaWholeImage";

    public IllustrationSlot characterPosObj = null!;
    public Text eName = null!;
    public Text jName = null!;
    public Text description = null!;
    public Button ScreenButton = null!;
    public Button backButton = null!;
    public SceneNode faceToggleGroup = null!;

    /// <summary>The plain face first, then those of the illustration.</summary>
    public List<Toggle> faceToggleList = [];

    /// <summary>The ground behind units of each element.</summary>
    public PictureSlot Ground = null!;

    public static CharaWholeImageController Create(SceneNode? parent, UICharacter unit)
    {
        var viewer = Open<CharaWholeImageController>(TemplatePath, parent);
        viewer.setData(unit);
        return viewer;
    }

    public void setData(UICharacter unit)
    {
        var master = unit.charaData.charaMaster;
        (eName.Value, jName.Value, description.Value) = (master.name_en, unit.StatusData.fullName, master.description);
        Ground.Show(unit.GroundPath);
        characterPosObj.Show(unit, CharaIllustController.PositionType.Detail, isBassImage: true);
        faceToggleList[0].IsOn = true;
    }

    protected override void Start()
    {
        ScreenButton.SetButtonOnClick(ChangeDispType);
        backButton.SetButtonOnClick(Close);
        for (var i = 0; i < faceToggleList.Count; i++)
        {
            // Each pass needs its own copy: closures over i would share one variable, and after
            // the loop each toggle would ask for the face numbered faceToggleList.Count.
            var face = i;
            faceToggleList[i].SetToggleOnClick(() => ChangeFace(face));
        }
    }

    void ChangeDispType()
    {
        // The visibility of the name serves as the state; the other two nodes are set from it, so
        // all three change together.
        var isAlone = jName.Node.Active;
        (jName.Node.Active, backButton.Node.Active, faceToggleGroup.Active) = (!isAlone, !isAlone, !isAlone);
    }

    void ChangeFace(int face)
    {
        // IllustImage is null until the slot has its figure; a face chosen before that changes
        // nothing.
        if (characterPosObj.IllustImage != null)
            characterPosObj.IllustImage.SetFace(face);
    }
}
