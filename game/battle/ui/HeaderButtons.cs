/*
 * Lets the player change the running battle's settings and shows their present state. A click
 * writes to the battle's settings and touches no picture; Show reads them back each frame, so
 * changes made elsewhere appear as well. Without a battle, clicks on the settings buttons and Show
 * do nothing.
 */
using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>How a battle runs, to be changed at any moment, also while it rests: again and again, without shows, by itself, faster.</summary>
public sealed class HeaderButtons : Component
{
    const int Repeats = 3;

    public LoopImageButton button_Repeat = null!, button_Skill = null!, button_Auto = null!, button_Speed = null!, button_Menu = null!;

    /// <summary>What the menu's button does.</summary>
    public Action? Menu { get; set; }

    static BattleController? Battle => BattleScene.Instance?.Battle;

    protected override void Start()
    {
        // Goes round 0, 1, 2 and back to 0.
        Wire(button_Repeat, static settings => settings.RepeatType = (settings.RepeatType + 1) % Repeats);
        // Flips the player's own choice, not the value in force, which can differ from it while
        // skipping is forced.
        Wire(button_Skill, static settings => settings.IsSkipProduction = !settings.ChosenSkipProduction);
        Wire(button_Auto, static settings => settings.IsAuto = !settings.IsAuto);
        // Speeds begin at 1: were the maximum 3, 2 would give 2 % 3 + 1 = 3, and 3 would give 1
        // again.
        Wire(button_Speed, static settings => settings.BatleSpeed = settings.BatleSpeed % MainLocalSaveData.BATTLE_SPEED_MAX + 1);
        button_Menu.Button.SetButtonOnClick(() => Menu?.Invoke());
        Show();
    }

    protected override void FrameStep() => Show();

    /// <summary>
    /// The battle is looked up at each click, not when the button is wired.
    /// </summary>
    static void Wire(LoopImageButton button, Action<BattleSettings> change) => button.Button.SetButtonOnClick(() =>
    {
        if (Battle is { } battle)
            change(battle.GetBattleSettings());
    });

    void Show()
    {
        if (Battle is not { } battle)
            return;
        var settings = battle.GetBattleSettings();
        button_Repeat.ChangeImage(settings.RepeatType);
        // Repeating is offered only on a stage already cleared; a battle without a stage hides the
        // button.
        button_Repeat.Node.Active = battle.Data.Stage?.isCleard == true;
        button_Skill.ChangeImage(settings.IsSkipProduction ? 0 : 1);
        button_Skill.Button.Interactable = !settings.IsForcedSkipProduction;
        button_Auto.ChangeImage(settings.IsAuto ? 1 : 0);
        button_Speed.ChangeImage(settings.BatleSpeed - 1);
    }
}
