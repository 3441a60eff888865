/*
 * Checks the list of equipment a unit can wear: the skill panel that shows while a piece is held,
 * and the scroll position after coming back to the list. The tests register pieces in the user
 * database and reload the home before Open builds the panel, so that the list has what they need.
 */
using Game.UI.Kit;
using Game.UI.Screens.Units;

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
        // The piece must have a skill, hence the search for a command id other than 0.
        mine.Register(new MemberSoulEquip { id = "9", m_eq_id = mine.Find<Equipment>(piece => piece.m_pcommand_id != 0)!.id, command_lv = 1 });
        guild.Home.Reload();
        guild.Units[0].charaData.charaMember!.soul_eq_flg = 1;
        var panel = Open(new UnitFitting(new(guild.Units[0], EquipPosition.SoulEquip)));
        // Press finds its target by node name, so the hold area of the first shown cell gets one.
        panel.Scroll.Shown.First().Cell.GetInTree<HoldInfo>()!.Node.Name = "Skill";

        guild.Press("Skill");
        Assert.True(panel.SkillPanel.Node.Active);
        Assert.NotEqual("", panel.SkillPanel.NameText.Value);
        // Refilling gives the cells their contents anew while the finger is still down, and the
        // skill of the former piece must not stay on the screen.
        panel.Scroll.Refill();
        Assert.False(panel.SkillPanel.Node.Active);
        guild.Release("Skill");

        guild.Press("Skill");
        guild.Release("Skill");
        Assert.False(panel.SkillPanel.Node.Active);
    }

    [Fact]
    public void The_list_stands_where_it_was_unless_another_piece_was_found_meanwhile()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        var armour = mine.Find<Equipment>(piece => piece.eq_category == (int)Equip.CATEGORY.Armor)!.id;
        // Three hundred pieces make the list long enough to be scrolled to 150.
        mine.Register(Enumerable.Range(1000, 300).Select(id => new MemberEquip { id = $"{id}", m_eq_id = armour, enchant_types = [], enchant_values = [] }).ToList());
        guild.Home.Reload();
        var fitting = new UnitFitting(new(guild.Units[0], EquipPosition.Armor));
        var panel = Open(fitting);
        panel.Scroll.ScrollTo(150);
        var place = panel.Scroll.Scroll.Scrolled;

        panel.KeepPlace();
        panel.Return();
        Assert.Equal(place, panel.Scroll.Scroll.Scrolled);

        panel.KeepPlace();
        // A choice made after KeepPlace outweighs the kept place: piece 20 puts the list at 10
        // times Pitch.
        fitting.Choose(fitting.Pieces[20]);
        panel.Return();
        Assert.Equal(10 * panel.Scroll.Pitch, panel.Scroll.Scroll.Scrolled);
    }

    UnitEquipListPanel Open(UnitFitting fitting)
    {
        var panel = Template.Create<UnitEquipListPanel>("UI/Equip/Prefabs/UnitEquipListPanel", guild.Screen);
        panel.Open(fitting);
        guild.Stage.Step();
        return panel;
    }
}
