/*
 * Shows one unit or thing in the order of turns, with face, frame, health and an arrow for the
 * command being aimed. Show fills the place and can be called again for another unit; Take, Tell
 * and Mark then update it as hits, state changes and aiming come in. The arrow's resting place is
 * read in OnCreated, before Mark first moves it.
 */
using Game.Battle.Scene;
using Game.Data.Battle.Tactical;

namespace Game.Battle.UI;

/// <summary>One place in the order of turns.</summary>
public sealed class BehaviourOrderItem : Component
{
    /// <summary>Of game time.</summary>
    const float GaugeSeconds = 0.45f, Beat = 0.1f;

    /// <summary>
    /// Kept so that the arrow's movement can be stopped when it is hidden or the item destroyed.
    /// </summary>
    Tween? bob;
    Vector3 arrowPlace;

    public PictureSlot wf_chara_face = null!;
    public Image wf_frame = null!, wf_attribute = null!, target_arrow = null!, GaugeMini = null!;
    public SceneNode boss_icon = null!, ace_icon = null!;
    public List<Sprite> battle_order_cursor_attack = [], battle_order_cursor_cure = [], battle_order_cursor_buff_debuff = [], battle_order_cursor_etc = [];
    public GuageSliderBigValue hp_guage = null!;
    public Sprite player_hp_bar = null!, enemy_hp_bar = null!, battle_order_chara_frame = null!, battle_order_enemy_frame = null!;

    public Character Target { get; private set; } = null!;

    public void Show(Character unit, GimmickBase? gimmick, Action<Character> tapped)
    {
        Target = unit;
        wf_chara_face.Show(gimmick == null ? Faces.Of(unit) : Faces.InOrder(gimmick.Code));
        // Target is read at the tap, so the button reports whoever is shown then.
        wf_chara_face.GetComponent<Button>()!.SetButtonOnClick(() => tapped(Target));
        // Things have neither frame, attribute nor health gauge; a null gimmick means an ordinary
        // unit.
        wf_frame.Enabled = gimmick == null;
        wf_frame.Sprite = unit.IsPlayer ? battle_order_chara_frame : battle_order_enemy_frame;
        wf_attribute.Enabled = gimmick == null;
        wf_attribute.Sprite = ElementStones.Of(unit);
        (boss_icon.Active, ace_icon.Active, hp_guage.Node.Active) = (unit.IsBoss, unit.Status.isAce, gimmick == null);
        GaugeMini.Sprite = unit.IsPlayer ? player_hp_bar : enemy_hp_bar;
        hp_guage.SetMinValue(0);
        hp_guage.SetMaxValue(unit.Enhanced.TotalHpMax());
        hp_guage.SetValue(unit.Status.HP);
    }

    public void Take(Hit hit)
    {
        // Counts from what the gauge shows, not from the unit's health: at 100, a damage of 30
        // leads to 70, while any other kind of hit adds its amount.
        hp_guage.SetValue(hp_guage.GetValue() + (hit.Kind == HitKind.Damage ? -hit.Amount : hit.Amount), GaugeSeconds);
        if (hit.Kind == HitKind.Damage)
            Transform.ScaleTo(1.2f, Beat).OnComplete(() => Transform.ScaleTo(1, Beat));
    }

    /// <summary>Values of his have risen or sunk: their signs rise and sink one after the other.</summary>
    public IEnumerator Tell(IReadOnlyList<Group.Id> changes)
    {
        // Each sign waits for the one before to finish its clip and be destroyed, so they don't
        // overlap.
        foreach (var change in changes)
        {
            var effect = Live.Instantiate(Live.Resources.Load<SceneNode>($"UI/Battle/Prefabs/BehaviourOrderItem/{(Group.DebuffList.Contains(change) ? "debuff" : "buff")}_effect"), Node)!;
            effect.Find("image")!.GetComponent<Image>()!.Sprite = StateLook.Find(change)?.Icon;
            var clip = effect.GetComponent<ClipPlayer>()!;
            clip.Play(Group.DebuffList.Contains(change) ? "behaviour_order_item_debuff" : "behaviour_order_item_buff");
            yield return Delay.Until(() => !clip.IsPlaying);
            effect.Destroy();
        }
    }

    /// <summary>The command would reach him where it is aimed, could be aimed at him, or neither.</summary>
    public void Mark(CommandIcon.State state, Character executor)
    {
        var isShown = state is CommandIcon.State.Selectable or CommandIcon.State.Targeting or CommandIcon.State.Attack;
        // Picture 2 stands for a possible target, 1 for one being aimed at or struck, so each
        // arrow list needs at least three entries. It is set before the early return below because
        // the state can change while the arrow stays visible.
        if (isShown)
            target_arrow.Sprite = ArrowsOf(executor)[state == CommandIcon.State.Selectable ? 2 : 1];
        // An arrow that stays visible keeps bobbing without starting over.
        if (isShown == target_arrow.Node.Active)
            return;
        bob?.Stop();
        target_arrow.Node.Active = isShown;
        // A stopped movement can leave the arrow off its place; without this the next one would
        // begin from there and the arrow would drift.
        target_arrow.Transform.LocalPosition = arrowPlace;
        if (isShown)
            bob = target_arrow.Transform.MoveBy(new Vector3(0, 10, 0), 0.25, Ease.Linear).BackAndForth();
    }

    protected override void OnCreated()
    {
        arrowPlace = target_arrow.Transform.LocalPosition;
        target_arrow.Node.Active = false;
    }

    protected override void OnDestroyed() => bob?.Stop();

    /// <summary>
    /// The acting unit's command picks the list, not the marked target; with no command chosen it
    /// is the last one.
    /// </summary>
    List<Sprite> ArrowsOf(Character executor) => executor.Commands.getCommand()?.getEffectCategory() switch
    {
        CommandEffectTypeCategory.ATTACK => battle_order_cursor_attack,
        CommandEffectTypeCategory.CURE => battle_order_cursor_cure,
        CommandEffectTypeCategory.BUFF_DEBUFF => battle_order_cursor_buff_debuff,
        _ => battle_order_cursor_etc,
    };
}
