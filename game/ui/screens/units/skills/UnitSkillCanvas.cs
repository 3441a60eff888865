using Game.Data;
using Game.Data.Model;
using Game.Network.Api.MyCardj;
using Game.UI.Extensions;
using Korvid;
using static Game.UI.ItemUsageConfirmationWindow;

namespace Game.UI;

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

    /// <summary>The choice of that skill's place is to come.</summary>
    public SceneNode ChangeSkillIcon = null!;

    CommonSkillOfActiveAndPassive? Skill => Skills.TargetSkillTab.SkillData;

    bool IsFromSoul => Skill?.passiveSkill is { } passive && Unit.CheckSoulEqSkill(passive.passiveSkill.id);

    public override IEnumerator? DidShow()
    {
        StartRoutine(SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.CharaSkill));
        return null;
    }

    protected override void Start()
    {
        Skills.Chosen.Add(ShowButton);
        LvupButton.SetButtonOnClick(() => StartRoutine(Teach()));
    }

    protected override void ShowUnit()
    {
        unitImage.UpdateCharaImage(Unit, UnitCharacterImage.LoadImageType.Long);
        Skills.Show(Unit);
        SoulEquip.Show(Unit);
        ChangeSkillIcon.Active = false;
        OrbCntObj.Reload();
        ShowSoulSkill();
        ShowButton();
    }

    void ShowSoulSkill()
    {
        var learned = Skills.SkillTab.Find(tab => tab.SkillData?.passiveSkill is { } passive && Unit.CheckSoulEqSkill(passive.passiveSkill.id));
        SoulEqSkillText.Active = learned != null;
        if (learned != null)
            SoulEqSkillText.SetParent(learned.Node, keepWorld: false);
    }

    void ShowButton()
    {
        LvupButton.Node.Active = Unit.IsOwnerYourself;
        LvupButton.Interactable = Skill is { } skill && skill.CommonParam.lv < skill.CommonParam.lvMax;
    }

    IEnumerator Teach()
    {
        // Soul equipment is taught where it is strengthened.
        if (IsFromSoul)
        {
            ComingSoon.Tell();
            yield break;
        }
        var old = Skill!;
        var orbs = Home.Item.SelectById(old.isActiveSkill ? ServerConst.ITEM_ID_RED_ORB : ServerConst.ITEM_ID_BLUE_ORB)!;
        if (orbs.GetHaveNum() < 1)
        {
            yield return MessageDialogCanvas.Tell(TextManager.GetFormat(TextId.UNIT_SKILL_NOT_HAVE_ORBS, orbs.GetName()));
            yield break;
        }
        var level = old.CommonParam.lv;
        var question = ItemUsageConfirmationWindow.Create();
        question.Open(
            TextManager.GetFormat(TextId.UNIT_SKILL_LVUP_WINDOW_TEXT, old.CommonParam.name), ButtonMode.DEFAULT,
            new([orbs], [orbs.GetHaveNum() - 1], [[level, level + 1]]));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        var (category, places) = old.isActiveSkill
            ? (Command, Slots(Unit.charaData.charaMaster))
            : (Passive, Unit.charaData.charaMaster.GetPassiveSkillIDList());
        yield return Connection.Ask<EnhCmd.Response>(
            answer => EnhCmd.Request.Fetch(answer, Unit.MemberId, category, places.IndexOf(old.CommonParam.id) + 1), out var asked);
        if (asked.HasSucceeded)
        {
            Home.Follow(asked.Response!);
            ShowGain(old);
        }
    }

    /// <summary>A command keeps its place, whether or not those before it are empty.</summary>
    static List<int> Slots(Unit master) => [.. Enumerable.Range(0, CharaCommand.COMMAND_NUM_MAX).Select(slot => master.CommandAt(slot))];

    void ShowGain(CommonSkillOfActiveAndPassive old)
    {
        var place = Skills.SkillTab.IndexOf(Skills.TargetSkillTab);
        Skills.ShowGain(old, SkillTabs.SkillsOf(Unit).ElementAt(place)!);
        OrbCntObj.Reload();
        ShowButton();
        SoundPlayer.PlaySE(LearnSound, pitch: SoundPitch);
        SoundPlayer.PlaySE(ShineSound, pitch: SoundPitch);
        if (LvupAnim != null)
            LvupAnim.Node.Destroy();
        LvupAnim = OneShotBanner.Create<OneShotBanner>(LvupPath, Skills.TargetSkillTab.Node).Play();
    }
}
