/*
 * Writes a formation's level, name, line effects and square marks, for one level or for two
 * compared. Each SetData ends in the two-level form, and SetDataList adds price, buttons and mark
 * on top. Colour comes from comparing the raw numbers, not the written text.
 */
using System.Globalization;

namespace Game.UI.Screens.Decks;

/// <summary>A formation: who stands where, and what both lines gain. In lists also what its next level costs.</summary>
public sealed class FormationListItemController : Component
{
    /// <summary>
    /// Effects are stored as whole hundredths: 1250 is written as 12.5.
    /// </summary>
    const float Hundredths = 100;

    public Text Title = null!;
    public Text VanguardValue = null!;
    public Text RearguardValue = null!;
    public PositionMarks Marks = null!;

    // What only lists have.
    public Text? Coin;
    /// <summary>
    /// Null outside lists. SetDataList relies on all three being there, so it may be called only on
    /// list rows.
    /// </summary>
    public Button? GradeUpButton;
    public SceneNode? TargetMark;

    public FormationData? formationData { get; private set; }

    /// <summary>
    /// Compared with itself nothing differs, so nothing is coloured.
    /// </summary>
    public void SetData(FormationData data) => SetData(data, data);

    /// <summary>Compares two levels: what has grown is green.</summary>
    public void SetData(FormationData before, FormationData after)
    {
        formationData = after;
        Title.Value = TextManager.Get(TextId.LV_TEXT) + Compare(before.memberFormation.lv, after.memberFormation.lv, $"{after.memberFormation.lv}") + after.mFormation.name;
        VanguardValue.Value = Write(before.GetVanguard, after.GetVanguard);
        RearguardValue.Value = Write(before.GetRearguard, after.GetRearguard);
        Marks.SetFormation(after);
    }

    /// <summary>As a line of a list.</summary>
    public void SetDataList(FormationData data, bool isChosen, Action<FormationData> choose, Action<FormationData> raise)
    {
        SetData(data);
        var canRise = data.memberFormation.lv < data.MaxLv;
        // The highest level shows a word in place of a price, and its raise button is off.
        Coin!.Value = canRise ? NumberText.Of(data.NextFormationStatus?.exp ?? 0) : TextManager.Get(TextId.MAX);
        GradeUpButton!.Interactable = canRise;
        GradeUpButton.SetButtonOnClick(() => raise(data));
        // The row as a whole chooses, so its own node must carry a button.
        GetComponent<Button>()!.SetButtonOnClick(() => choose(data));
        TargetMark!.Active = isChosen;
    }

    /// <summary>
    /// The effect's name comes from the later level only; a missing one is left blank.
    /// </summary>
    static string Write(FormationData.FormationEffect before, FormationData.FormationEffect after) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(after.type ?? "")
        + Compare(before.value, after.value, $"{after.value / Hundredths:0.0}")
        + TextManager.Get(TextId.FORMATION_VALUE_TEXT);

    /// <summary>
    /// Level 3 to 4 is green, 4 to 3 red, equal ones plain. Raw values of 1251 and 1254 both read
    /// 12.5, yet the text is green.
    /// </summary>
    static string Compare(int before, int after, string text) => before == after
        ? text
        : TextManager.ColoringText(before < after ? ColorCodeConst.STRING_YELLOWISH_GREEN : ColorCodeConst.STRING_RED, text);
}
