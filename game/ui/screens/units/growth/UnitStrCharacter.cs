/*
 * Shows the large picture at once and loads the small figure in a routine. SkelPageDeploy chooses
 * the place, and must have done so before a load ends, because Load puts the new figure there.
 */
using Game.Chara;

namespace Game.UI.Screens.Units;

/// <summary>The unit on its circle, small, and behind it again as it is drawn.</summary>
public sealed class UnitStrCharacter : Component
{
    Routine? loading;
    CharaImage? charaSkelModel;
    SceneNode place = null!;

    /// <summary>Where it stands before each board.</summary>
    public List<SceneNode> SkelPosList = [];

    public IllustrationSlot BGCharacterPos = null!;

    public void SetCharacter(UICharacter unit)
    {
        BGCharacterPos.Show(unit, CharaIllustController.PositionType.Strongly, isBassImage: false);
        // Otherwise a load still waiting for the unit before could go on beside the new one.
        loading?.Stop();
        loading = StartRoutine(Load(unit.StatusData.CharId));
    }

    public void SkelPageDeploy(int board)
    {
        place = SkelPosList[board];
        if (charaSkelModel != null)
            charaSkelModel.Node.SetParent(place, keepWorld: false);
    }

    IEnumerator Load(int id)
    {
        if (charaSkelModel != null)
            charaSkelModel.Node.Destroy();
        // Cleared before the wait, so that SkelPageDeploy doesn't move a destroyed figure
        // meanwhile.
        charaSkelModel = null;
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(id);
        yield return Delay.Until(() => figures.IsLoadEnd);
        charaSkelModel = CharaImage.Create(id, place);
        foreach (var motion in new[] { Motion.Id.IDLING, Motion.Id.FLUTTER, Motion.Id.FX_WEAPON })
            charaSkelModel.PlayMotion(motion);
    }
}
