/*
 * Draws one command slot of the acting unit and decides whether it can be pressed. BattleCanvas
 * calls Show for each slot with the wait it has noted. It also puts the tap on Button, and listens
 * to Held to explain the command and try its aim.
 */
namespace Game.Battle.UI;

/// <summary>One command of whoever acts. Held down, it tells what it does; released, it is chosen.</summary>
public sealed class BattleCommandButton : Component
{
    static readonly Color Ready = Color.White, Waiting = new(0.5f, 0.5f, 0.5f);

    public Text current_cool_time_num = null!, need_cool_time_num = null!;
    public Text CommandName = null!;
    public SceneNode SkilliconSelect = null!, StateEff_Seal = null!;

    /// <summary>The button is held, or let go.</summary>
    public event Action<bool>? Held;

    public Button Button => GetComponent<Button>()!;

    public static string PictureOf(Character_command command) => PathUtility.GetSkillIconPath(command.GetIconPictureId(), activeFlg: true);

    /// <param name="wait">Turns until it can be used again.</param>
    public void Show(Character unit, int slot, int wait, bool canChoose)
    {
        var command = unit.Commands.getCommand(slot);
        Node.Active = command != null;
        if (command == null)
            return;
        // Refused although no turns are left to wait, so something else blocks it. The live cool
        // time is asked, not wait: after use, wait may still be 0 while the live value is 3, and
        // that is no seal.
        var isSealed = !unit.Commands.IsCommandOK(slot) && command.getCoolTime() == 0;
        GetComponent<PictureSlot>()!.Show(PictureOf(command));
        GetComponent<Image>()!.Color = wait == 0 ? Ready : Waiting;
        CommandName.Value = command.GetName();
        current_cool_time_num.Value = wait > 0 ? wait.ToString() : "";
        // Slot 0 never shows its cool time.
        need_cool_time_num.Value = wait == 0 && slot > 0 ? $"CT {command.GetInitCoolTime()}" : "";
        SkilliconSelect.Active = unit.Commands.getCommandIndex() == slot;
        StateEff_Seal.Active = isSealed;
        Button.Interactable = canChoose && wait == 0 && !isSealed;
    }

    protected override void Start()
    {
        var trigger = Node.AddComponent<EventTrigger>();
        trigger.Add(PointerKind.Down, _ => Held?.Invoke(true));
        trigger.Add(PointerKind.Up, _ => Held?.Invoke(false));
    }
}
