using Game.Data;
using Game.Data.Model;
using Game.UI;
using Korvid;

namespace Tests;

public sealed class WearingTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    /// <summary>It goes with the finger, and also when the card under the finger becomes another one.</summary>
    [Fact]
    public void Soul_equipment_tells_of_its_skill_while_that_is_held()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        mine.Register(new MemberSoulEquip { id = "9", m_eq_id = mine.Find<Equipment>(piece => piece.m_pcommand_id != 0)!.id, command_lv = 1 });
        guild.Home.Reload();
        var panel = Open(new(guild.Units[0], EquipPosition.SoulEquip));
        panel.Scroll.Shown.First().Cell.GetInTree<HoldInfo>()!.Node.Name = "Skill";

        guild.Press("Skill");
        Assert.True(panel.SkillPanel.Node.Active);
        Assert.NotEqual("", panel.SkillPanel.NameText.Value);
        panel.Scroll.Refill();
        Assert.False(panel.SkillPanel.Node.Active);
        guild.Release("Skill");

        guild.Press("Skill");
        guild.Release("Skill");
        Assert.False(panel.SkillPanel.Node.Active);
    }

    UnitEquipListPanel Open(UnitToDress start)
    {
        var panel = Template.Create<UnitEquipListPanel>("UI/Equip/Prefabs/UnitEquipListPanel", guild.Screen);
        panel.Open(new UnitFitting(start));
        guild.Stage.Step();
        return panel;
    }
}
