/*
 * Shows the name, remaining amount, description and icon of a skill or a state in a window. Both
 * public Open overloads turn their argument into plain strings for the private Open, which makes
 * the window and lays it out, and then they set the icon on the window it returns.
 */
using Game.Battle.Scene;
using Game.Data.Battle.Tactical;

namespace Game.Battle.UI;

/// <summary>What a skill or a state does, until the next touch.</summary>
public sealed class BattleStatusDisplayStateDetail : GameWindow
{
    const float WidthBesideRange = 290;

    public Text NameText = null!, Remain = null!, Description = null!;
    public PictureSlot IconImage = null!;
    public UnitSkillDispRange SkillRange = null!;
    public Button AllAreaButton = null!;

    public static void Open(SkillEntry skill)
    {
        var window = Open(skill.Name, skill.Charge, skill.Description, skill.Range);
        window.IconImage.Show(skill.Icon);
    }

    public static void Open(State state)
    {
        var words = new StateDescription(state);
        // A shield's unit goes before its number, like a label; turns and uses put the number
        // first.
        var left = state.GetGroup() == Group.Id.Shield ? $"{words.limitUnit}{words.remain}" : $"{words.remain} {words.limitUnit}";
        Open(words.name, $"剩餘 {left}", words.effect, range: null).IconImage.Show(StateLook.Find(state.GetGroup())!.Icon);
    }

    protected override void Start() => AllAreaButton.SetButtonOnClick(Close);

    static BattleStatusDisplayStateDetail Open(string name, string remain, string description, UISkillRange? range)
    {
        var window = Open<BattleStatusDisplayStateDetail>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayStateDetail");
        (window.NameText.Value, window.Remain.Value, window.Description.Value) = (name, remain, description);
        // A state has no range, and a skill may lack one too; the grid is then hidden and the
        // description keeps the width of the prefab.
        window.SkillRange.Node.Active = range != null;
        if (range == null)
            return window;
        window.SkillRange.SetSquare(range.range);
        var place = window.Description.Node.Rect!;
        // The description is narrowed to leave room for the range grid.
        place.Size = place.Size with { X = WidthBesideRange };
        return window;
    }
}
