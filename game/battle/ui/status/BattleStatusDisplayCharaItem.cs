/*
 * Fills one entry of the status display: name, health, face, skills and states. Create makes the
 * entry under a parent and Show then fills it once; skill and state icons are added to their
 * groups without clearing them, so a second Show would double them. Values are read at that moment
 * and don't follow the unit afterwards.
 */
using static Game.Data.Battle.Tactical.Group;

namespace Game.Battle.UI;

/// <summary>One unit in the status display.</summary>
public sealed class BattleStatusDisplayCharaItem : Component
{
    /// <summary>What is worst first, and what only changes a value last.</summary>
    static readonly Id[] StateSortOrder = [.. ((IEnumerable<Id>)[.. BadStateList, Id.AutoHeal, Id.Immunity, Id.Shield, Id.Barrier, .. BuffList, .. DebuffList]).Distinct()];

    static readonly Color DeadTextColor = Color.FromBytes(255, 68, 68);
    static readonly Color DeadIconColor = Color.FromBytes(128, 128, 128);

    public Text NameText = null!, HpValue = null!;
    public SceneNode DeadMessage = null!, Seam = null!, SkillIconGroup = null!, StateIconGroup = null!;
    public GuageSliderBigValue HpGauge = null!;
    public Image HpGaugeImage = null!, IconFrame = null!;
    public Sprite EnemyHpGaugeSprite = null!;
    public PictureSlot IconFace = null!;
    public Button FaceButton = null!;

    public static BattleStatusDisplayCharaItem Create(SceneNode parent) =>
        Template.Create<BattleStatusDisplayCharaItem>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayCharaItem", parent);

    public void Show(Character unit, bool isLast)
    {
        var isDead = unit.IsDead;
        // The nickname goes before the name in small type, but only if it isn't empty and the
        // master name equals the unit's present name. A unit that goes by another name shows that
        // name alone.
        NameText.Value = unit.Status.characterData?.status is { nickname: not "" } known && known.name == unit.Status.name
            ? $"<size=13><color=#b8c3ea>{known.nickname}</color></size>{known.name}"
            : unit.Status.name;
        HpValue.Value = $"{NumberText.Of(unit.Status.HP)}/{NumberText.Of(unit.Status.maxHp)}";
        HpGauge.SetMaxValue(unit.Status.maxHp);
        HpGauge.SetValue(unit.Status.HP);
        // Only an enemy's gauge is changed; for other units the sprite set in the prefab stays.
        if (unit.IsEnemy)
            HpGaugeImage.Sprite = EnemyHpGaugeSprite;
        IconFace.Show(Faces.Of(unit));
        // A unit without an attribute gets the frame of the default element type.
        ElementSprites.Frames.Show(IconFrame, (int)(unit.Status.attribute?.GetElementAttributeType() ?? default));
        DeadMessage.Active = isDead;
        // Colours are only ever set for the fallen, so the living keep those of the prefab.
        if (isDead)
            (HpValue.Color, IconFace.Image.Color, IconFrame.Color) = (DeadTextColor, DeadIconColor, DeadIconColor);
        // The seam divides this entry from the next, so the last one has none.
        Seam.Active = !isLast;
        // Active skills come before passive ones.
        foreach (var skill in SkillEntry.ActiveOf(unit).Concat(SkillEntry.PassiveOf(unit)))
            BattleStatusDisplaySkillItem.Create(SkillIconGroup).Show(skill);
        foreach (var state in unit.State.GetController().SelectByGroup(StateSortOrder))
            Add(state);
        if (unit.Battle.GetBattleSettings().IsDebugable)
            FaceButton.SetButtonOnClick(() => BattleStatusDisplayCharaDetail.Open(unit));
        // Without debug settings the face can't be tapped, which keeps the developers' detail
        // window closed to players.
        FaceButton.Enabled = unit.Battle.GetBattleSettings().IsDebugable;
    }

    void Add(State state)
    {
        var icon = StateIcon.Create(StateIconGroup);
        icon.Show(state);
        icon.Button.SetButtonOnClick(() => BattleStatusDisplayStateDetail.Open(state));
    }
}
