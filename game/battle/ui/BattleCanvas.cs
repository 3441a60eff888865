using Game.Battle.Scene;
using Game.Data.Battle.Tactical;

namespace Game.Battle.UI;

/// <summary>The battle's own screen: what can be switched, how many moves are left, and whoever acts with his commands.</summary>
public sealed class BattleCanvas : BaseCanvas
{
    const int CommandsBesideHealth = 3, FewMoves = 10;

    static readonly Color Alarm = new(1, 0.3f, 0.25f);

    /// <summary>Of game time.</summary>
    const float Slide = 0.4f, GaugeSeconds = 0.2f, Retreat = 0.15f;

    /// <summary>Turns that each command has to wait, as this turn has found them: while it is carried out, nobody reads that it waits.</summary>
    readonly List<int> coolTimes = [];

    Character? unit;
    long health;
    int? chosen;
    int shown;
    public HeaderButtons Buttons = null!;
    public CanvasGroup footer = null!;
    public Text gameover_count_text = null!;
    public Image battle_status_base = null!, HpGuageAttribute = null!, Portrait = null!;
    public Sprite battle_status_base_player = null!, battle_status_base_enemy = null!;
    public Sprite player_hp_bar = null!, enemy_hp_bar = null!;
    public GuageSliderBigValue HpGuage = null!;
    public Image HpFill = null!;
    public DigitRow hpNumSprite = null!;
    public SceneNode status_group = null!, AceIcon = null!, command_info = null!, battle_skill_description02 = null!;
    public List<BattleCommandButton> commandlButtonList = [];
    public StateRow States = null!;
    public Button waitButton = null!, statusDisplayButton = null!;
    public Text command_name = null!, command_description = null!;

    static BattleController Battle => BattleScene.Instance!.Battle!;

    /// <summary>Whether the player may lead whoever acts.</summary>
    static bool CanLead => Battle.Asks == Question.Turn;

    /// <summary>All that is shown of somebody while he acts or waits.</summary>
    public static IEnumerable<string> PicturesOf(Character unit) =>
        [Faces.Of(unit), Faces.Portrait(unit), .. Enumerable.Range(0, unit.Commands.getCommandNum()).Select(slot => BattleCommandButton.PictureOf(unit.Commands.getCommand(slot)!))];

    /// <summary>Somebody's turn begins.</summary>
    public void Turn(Character newUnit)
    {
        (unit, health, shown) = (newUnit, newUnit.Status.HP, 0);
        ReadCoolTimes();
        Show();
        HpGuage.SetValue(unit.Status.HP);
        Portrait.GetComponent<PictureSlot>()!.Show(Faces.Portrait(unit));
        var fade = Portrait.GetComponent<CanvasGroup>()!;
        fade.Alpha = 0;
        fade.FadeTo(1, Slide);
    }

    /// <summary>Health goes with the numbers that jump out, not with the rules, which are ahead.</summary>
    public void Take(Hit hit)
    {
        if (hit.On == unit)
            health = Math.Clamp(health + (hit.Kind == HitKind.Damage ? -hit.Amount : hit.Amount), 0, unit.Enhanced.TotalHpMax());
    }

    /// <summary>All has been shown: what is left is the truth.</summary>
    public void Settle()
    {
        if (unit != null)
            health = unit.Status.HP;
    }

    public void ShowStates()
    {
        if (unit != null)
            States.Show(unit);
    }

    /// <summary>Whoever acts makes room for what he does. There may be nobody yet: a battle can go on with the turn of a thing.</summary>
    public void ShowWhoActs(bool isShown)
    {
        isShown &= unit != null;
        if (footer.TakesTouches == isShown)
            return;
        footer.TakesTouches = isShown;
        footer.FadeTo(isShown ? 1 : 0, Retreat);
    }

    protected override void Start()
    {
        Buttons.Menu = OpenMenu;
        BackButtonControllerUtility.AddAction(OpenMenu);
        waitButton.SetButtonOnClick(() => Battle.Give(new Order.Wait()));
        statusDisplayButton.SetButtonOnClick(() => StartRoutine(BattleStatusDisplayCanvas.Show(Battle)));
        foreach (var (slot, button) in commandlButtonList.Index())
        {
            button.Button.SetButtonOnClick(() => Battle.Give(new Order.Choose(slot)));
            button.Held += isHeld => Explain(slot, isHeld);
        }
    }

    protected override void FrameStep()
    {
        if (BattleScene.Instance?.Battle == null)
            return;
        var left = Battle.GetBehaviourCountController().GetRemainingCount();
        gameover_count_text.Color = left < FewMoves ? Color.Lerp(Color.White, Alarm, MathF.Abs((float)(Live.Clock.UnscaledTime % 1) * 2 - 1)) : Color.White;
        var now = unit == null ? HashCode.Combine(left) : WhatShows(unit, left);
        if (now == shown)
            return;
        shown = now;
        gameover_count_text.Value = left.ToString();
        if (unit != null)
            Show();
    }

    protected override void OnDestroyed() => BackButtonControllerUtility.RemoveAction(OpenMenu);

    /// <summary>Tells whether anything has changed that this screen shows.</summary>
    int WhatShows(Character unit, int movesLeft)
    {
        var what = HashCode.Combine(unit.GetCreateIndex(), health, unit.Commands.getCommandIndex(), CanLead, unit.State.CanAction(), movesLeft);
        foreach (var command in unit.Commands.getCommandList())
            what = HashCode.Combine(what, command.getCoolTime(), unit.State.HasState(Group.Id.Seal));
        return what;
    }

    /// <summary>The back key, too, opens it only while its button can be seen.</summary>
    void OpenMenu()
    {
        if (IsDisp && Live.Find(nameof(BattlePauseMenuCanvas)) == null)
            BattlePauseMenuCanvas.Open();
    }

    void Show()
    {
        var (actor, count) = (unit!, unit!.Commands.getCommandNum());
        var (canLead, hasRoom) = (CanLead && actor.IsPlayer && actor.State.CanAction(), count <= CommandsBesideHealth);
        battle_status_base.Sprite = actor.IsPlayer ? battle_status_base_player : battle_status_base_enemy;
        status_group.Active = hasRoom;
        AceIcon.Active = actor.Status.isAce;
        HpGuageAttribute.Sprite = ElementStones.Of(actor);
        HpFill.Sprite = actor.IsPlayer ? player_hp_bar : enemy_hp_bar;
        HpGuage.SetMaxValue(actor.Enhanced.TotalHpMax());
        if (HpGuage.GetValue() != health)
            HpGuage.SetValue(health, GaugeSeconds);
        if (hpNumSprite.Value != health)
            hpNumSprite.Value = health;
        if (canLead)
            ReadCoolTimes();
        for (var slot = 0; slot < commandlButtonList.Count; slot++)
            commandlButtonList[slot].Show(actor, slot, coolTimes.ElementAtOrDefault(slot), canLead);
        waitButton.Node.Active = statusDisplayButton.Node.Active = canLead;
    }

    void ReadCoolTimes()
    {
        coolTimes.Clear();
        foreach (var command in unit!.Commands.getCommandList())
            coolTimes.Add(command.getCoolTime());
    }

    void Explain(int slot, bool isHeld)
    {
        var command = unit?.Commands.getCommand(slot);
        command_info.Active = isHeld && command != null;
        if (!isHeld && chosen is { } before)
            Battle.Give(new Order.Choose(before));
        chosen = null;
        if (!command_info.Active)
            return;
        battle_skill_description02.Transform.Position = battle_skill_description02.Transform.Position with { X = commandlButtonList[slot].Transform.Position.X };
        if (CanLead && commandlButtonList[slot].Button.Interactable)
        {
            // Whom it would reach is seen for as long as the button is held. Only a tap chooses it.
            chosen = unit!.Commands.getCommandIndex();
            Battle.Give(new Order.Choose(slot));
        }
        command_name.Value = command!.GetName();
        command_description.Value = command.GetDescription();
    }
}
