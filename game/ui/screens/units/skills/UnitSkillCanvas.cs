/*
 * Runs the skill page of a unit: it fills the tabs, the equipment place and the orb counts, and
 * lets the player raise the chosen skill or place the soul equipment's skill. ShowUnit draws
 * everything, while a new choice in the tabs only brings ShowButtons, through Skills.Chosen. Teach
 * and PlaceSoulSkill run as routines, send a request and redraw from the unit's data in its
 * callback. Both go by the skill in the chosen tab.
 */
using Game.Net.Api.Eqj;
using Game.Net.Api.MyCardj;
using Game.UI.Screens.Items;
using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Units;

/// <summary>What a unit can do: its skills, the chosen one in full, and the orbs that teach it more.</summary>
public sealed class UnitSkillCanvas : UnitPage
{
    const string LvupPath = "UI/Unit/Prefabs/SkillLvUp";
    const int Command = 1, Passive = 2;
    const int LearnSound = 7021, ShineSound = 7046;
    const float SoundPitch = 1.25f;

    OneShotBanner? LvupAnim;

    public SkillTabs Skills = null!;
    public Button LvupButton = null!;
    public OrbCnt OrbCntObj = null!;
    public SoulEquipPlace SoulEquip = null!;

    /// <summary>Stands over the skill that the unit has from its soul equipment.</summary>
    public SceneNode SoulEqSkillText = null!;

    public SoulEquipSkillIcon ChangeSkillIcon = null!;

    /// <summary>
    /// Can be read only after Skills.Show has chosen a tab; null when that tab's place is empty.
    /// </summary>
    CommonSkillOfActiveAndPassive? Skill => Skills.TargetSkillTab.SkillData;

    /// <summary>The place, from 1, of the chosen passive skill; 0 for a command.</summary>
    int PassiveSlot => Skill?.passiveSkill is { } passive ? Unit.charaData.GetPassiveSlot(passive) : 0;

    bool IsFromSoul => Skill?.passiveSkill is { } passive && Unit.CheckSoulEqSkill(passive.passiveSkill.id);

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.CharaSkill));
        return null;
    }

    protected override void Start()
    {
        Skills.Chosen.Add(ShowButtons);
        ChangeSkillIcon.SkillIconBtn.SetButtonOnClick(() => StartRoutine(PlaceSoulSkill()));
        LvupButton.SetButtonOnClick(() => StartRoutine(Teach()));
        WhyNot.Explain(LvupButton, () => TextManager.Get(TextId.EQUIPMENT_BUILDUP_NOTICE_LIMIT));
    }

    protected override void ShowUnit()
    {
        unitImage.UpdateCharaImage(Unit, UnitCharacterImage.LoadImageType.Long);
        Skills.Show(Unit);
        SoulEquip.Show(Unit);
        OrbCntObj.Reload();
        ShowSoulSkill();
        // Skills.Show picks its tab without raising Chosen, so the buttons have to be refreshed
        // here, after the tabs.
        ShowButtons();
    }

    void ShowSoulSkill()
    {
        // Searches every tab, not just the chosen one, since the mark stays on the soul skill
        // whatever is selected.
        var learned = Skills.SkillTab.Find(tab => tab.SkillData?.passiveSkill is { } passive && Unit.CheckSoulEqSkill(passive.passiveSkill.id));
        SoulEqSkillText.Active = learned != null;
        if (learned != null)
            SoulEqSkillText.SetParent(learned.Node, keepWorld: false);
    }

    void ShowButtons()
    {
        ChangeSkillIcon.SetData(Unit, PassiveSlot);
        LvupButton.Node.Active = Unit.IsOwnerYourself;
        LvupButton.Interactable = Skill is { } skill && skill.CommonParam.lv < skill.CommonParam.lvMax;
    }

    IEnumerator Teach()
    {
        // Kept from before the request, because ShowGain compares it with the skill read
        // afterwards. The button is interactable only with a skill below its top level, which is
        // why null isn't expected.
        var old = Skill!;
        var soul = IsFromSoul ? Unit.EquipItemList[EquipPosition.SoulEquip] : null;
        // Commands take red orbs, the soul equipment's skill yellow and other passive ones blue.
        var orbs = Home.Item.SelectById(
            old.isActiveSkill ? ServerConst.ITEM_ID_RED_ORB : soul != null ? ServerConst.ITEM_ID_YELLOW_ORB : ServerConst.ITEM_ID_BLUE_ORB)!;
        if (orbs.GetHaveNum() < 1)
        {
            yield return MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.UNIT_SKILL_NOT_HAVE_ORBS, orbs.GetName()));
            yield break;
        }
        var level = old.CommonParam.lv;
        var question = ItemUsageConfirmationWindow.Create();
        // The window gets what will be left: with 5 orbs and a skill at level 3 it is handed 4,
        // and the step from 3 to 4.
        question.Open(
            TextManager.GetFormat(TextId.UNIT_SKILL_LVUP_WINDOW_TEXT, old.CommonParam.name), ButtonMode.DEFAULT,
            new([orbs], [orbs.GetHaveNum() - 1], [[level, level + 1]]));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // A soul skill is raised through the equipment's own id; others are named by unit, kind
        // and place.
        if (soul != null)
            yield return Connection.Change<SoulEqEnhCmd.Response>(answer => SoulEqEnhCmd.Request.Fetch(answer, soul.MemberId), () => ShowGain(old));
        else
            yield return Connection.Change<EnhCmd.Response>(
                answer => EnhCmd.Request.Fetch(answer, Unit.MemberId, old.isActiveSkill ? Command : Passive, PlaceOf(old)), () => ShowGain(old));
    }

    /// <summary>Puts the soul equipment's skill in the place of the chosen one, or takes it off again.</summary>
    IEnumerator PlaceSoulSkill() => Connection.Change<SelectSoulEqSkill.Response>(
        answer => SelectSoulEqSkill.Request.Fetch(answer, Unit.MemberId.ToString(), IsFromSoul ? 0 : PassiveSlot),
        () =>
        {
            Skills.Show(Unit, keepsTab: true);
            SoulEquip.Show(Unit);
            ShowSoulSkill();
            ShowButtons();
        });

    /// <summary>From 1. A skill keeps its place, whether or not those before it are empty.</summary>
    int PlaceOf(CommonSkillOfActiveAndPassive skill)
    {
        // CommandAt counts from 0 and places from 1, so a command at index 2 gives place 3. First
        // throws if the unit's master has no such command.
        var master = Unit.charaData.charaMaster;
        return skill.passiveSkill is { } passive
            ? Unit.charaData.GetPassiveSlot(passive)
            : Enumerable.Range(1, CharaCommand.COMMAND_NUM_MAX).First(place => master.CommandAt(place - 1) == skill.CommonParam.id);
    }

    void ShowGain(CommonSkillOfActiveAndPassive old)
    {
        // Tabs and SkillsOf share one order, so the index finds the same skill again. The unit
        // must already hold the new level by now, or nothing would be marked as gained.
        var place = Skills.SkillTab.IndexOf(Skills.TargetSkillTab);
        Skills.ShowGain(old, SkillTabs.SkillsOf(Unit).ElementAt(place)!);
        OrbCntObj.Reload();
        ShowButtons();
        SoundPlayer.PlaySE(LearnSound, pitch: SoundPitch);
        SoundPlayer.PlaySE(ShineSound, pitch: SoundPitch);
        if (LvupAnim != null)
            LvupAnim.Node.Destroy();
        LvupAnim = OneShotBanner.Create<OneShotBanner>(LvupPath, Skills.TargetSkillTab.Node).Play();
    }
}
