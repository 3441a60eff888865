/*
 * Checks the small parts that show a piece of equipment: the row in a list, the status panel, the
 * button that chooses an enchantment and the skill told while its picture is held. The pieces are
 * made by hand with known enchantments. Most checks fill a part, change or empty it, and see that
 * nothing of the earlier state is left.
 */
using Game.UI.Kit;
using Game.UI.Screens.Equipment;

namespace Tests;

public sealed class EquipmentWidgetTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    /// <summary>
    /// Each read makes a new panel, so a test has to keep it in a local before using it twice.
    /// </summary>
    EquipStatus Panel => Template.Create<EquipStatus>("UI/Equip/Prefabs/Parts/EquipStatus", guild.Screen);

    /// <summary>
    /// Types and values belong together by index, and type 0 is an empty place. The 2 in enh_num is
    /// the "+2" behind the name.
    /// </summary>
    static Equip Piece(int[] enchants, int[] values, int locked = 0) => Equip.Create(
        new Equipment { id = "1", eq_category = 1, eq_type = 5, name = "弓" },
        new MemberEquip { id = "7", rank = 3, rare = 99, enh_num = 2, lock_flg = locked, enchant_types = [.. enchants], enchant_values = [.. values] });

    [Fact]
    public void A_row_names_its_kind_and_shows_the_latest_enchantments_first()
    {
        var row = Template.Create<EquipItem>("UI/Equip/Prefabs/Parts/EquipItem", guild.Screen);

        row.SetEquipData(Piece([4, 0, 8, 0], [5, 0, 3, 0], locked: 1));
        Assert.Equal(("武器：弓", "弓+2", true), (row.ItemBgTypeText.Value, row.NameText.Value, row.LockStatusIcon.Enabled));
        // The types 4, 0, 8, 0 are read from the back without the empty places, which gives 8,
        // then 4. The icons left over have no picture.
        Assert.Equal(["enchant08", "enchant04", null, null], row.EnchantDisplay.EnchantIcons.Select(icon => icon.Icon.Image.Sprite?.Name));

        // The same row is used again, so the lock and the enchantments of the piece before have to
        // disappear.
        row.SetEquipBlankData(Equip.CATEGORY.Armor, 0);
        Assert.Equal(("防具", "未裝備", false, false), (row.ItemBgTypeText.Value, row.NameText.Value, row.typeIcon.ScalingObject.Active, row.LockStatusIcon.Enabled));
        Assert.All(row.EnchantDisplay.EnchantIcons, icon => Assert.Null(icon.Icon.Image.Sprite));
    }

    [Fact]
    public void A_change_colours_values_and_enchantments_until_it_is_taken_back()
    {
        var panel = Panel;
        panel.SetData(Piece([3, 4, 0, 0], [5, 6, 0, 0]));

        // Colours follow the sign of each change: HP -5 is Minus, Atk +3 is Plus, and a value that
        // isn't named stays white. The piece's third and fourth places are empty, so these lines
        // look locked, even where the change names a type.
        panel.LookUpChanging(new Equip.VariableParameter(HP: -5, Atk: 3), [new(3, 3), new(4, -2), new(0, 0), new(5, 1)]);
        Assert.Equal([ChangeColors.Minus, ChangeColors.Plus, Color.White], panel.ValueList.Take(3).Select(text => text.Color));
        Assert.Equal([ChangeColors.Plus, ChangeColors.Minus, ChangeColors.Locked, ChangeColors.Locked], panel.EnchantItemList.Select(line => line.Label.Color));

        // The second enchantment goes from 6 to 9: the label keeps the old value and the new one
        // stands beside it.
        panel.DiffEnchant(Piece([3, 4], [5, 6]).EnchantList, Piece([3, 4], [5, 9]).EnchantList);
        Assert.Equal(("Atk + 6%", "9%"), (panel.EnchantItemList[1].Label.Value, panel.EnchantItemList[1].NewValue.Value));

        panel.ResetChangingLooks();
        // After the reset the label has taken over the 9, not gone back to 6, and the text beside
        // it is hidden.
        Assert.Equal(("Atk + 9%", false), (panel.EnchantItemList[1].Label.Value, panel.EnchantItemList[1].NewValue.Node.Active));
        Assert.Equal(Color.White, panel.ValueList[0].Color);
    }

    [Fact]
    public void Only_a_tap_locks_a_piece()
    {
        var (panel, piece, log) = (Panel, Piece([], [], locked: 1), new List<bool>());
        panel.AssignCallback((_, isLocked) => log.Add(isLocked), null);

        // The switch is set to locked here by the code, which must not be reported as if the
        // player had done it.
        panel.SetData(piece);
        Assert.Empty(log);

        guild.Stage.Step();
        guild.Tap("LockSwitcher");
        guild.Tap("LockSwitcher");
        guild.Tap("LockSwitcher");
        // The piece starts locked, so three taps report unlocked, locked, unlocked, and the piece
        // itself ends up unlocked.
        Assert.Equal([false, true, false], log);
        Assert.Equal(Equip.Unlocked, piece.LockStatus);
    }

    [Fact]
    public void Which_enchantment_is_strengthened_is_chosen_anew_on_every_visit()
    {
        var place = Template.Create<EffectButton>("UI/Equip/Prefabs/BuildUp/EffectButton", guild.Screen);
        place.SetEffect(Piece([3], [5]).EnchantList[0], isOpen: true);
        place.ToggleButton.IsOn = true;
        Assert.True(place.IsChosen && place.Cursor.Enabled);

        // Switching the node off and on stands for leaving the page and coming back. Both the
        // choice and its cursor must be gone.
        place.Node.Active = false;
        place.Node.Active = true;
        Assert.False(place.IsChosen || place.Cursor.Enabled);
    }

    [Fact]
    public void The_skill_of_soul_equipment_is_told_while_its_picture_is_held()
    {
        // Takes whichever skill is found first, since its id and name are all that is needed.
        var skill = DatabaseUser.CreateAsMyAccount().Find<PassiveSkill>(_ => true)!;
        var panel = Panel;
        panel.SetData(SoulEquipData.Create(new Equipment { id = "9", eq_category = 5, m_pcommand_id = skill.id }, level: 3));
        guild.Stage.Step();

        guild.Press("SkillIcon");
        var info = panel.AddSkillObj.SkillIconTrigger.Panel;
        Assert.Equal((true, skill.name), (info.Node.Active, info.NameText.Value));
        // The panel is open just between press and release, and no frame is needed for either.
        guild.Release("SkillIcon");
        Assert.False(info.Node.Active);
    }

    [Fact]
    public void Without_a_piece_the_panel_says_so_and_takes_no_touches()
    {
        var panel = Panel;
        // A piece is shown first so that the null has something to clear.
        panel.SetData(Piece([3], [5]));

        panel.SetData(null);

        Assert.All(panel.ValueList, text => Assert.Equal("-", text.Value));
        Assert.Equal((false, false), (panel.LockSwitcher.Node.Active, panel.UnitIcon.Node.Active));
        Assert.All(panel.EnchantItemList, line => Assert.Equal("", line.Label.Value));
    }
}
