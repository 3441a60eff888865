/*
 * Checks the pieces that show a unit: the card with its stars and picture, the mask for refused
 * elements, the row of awakening lanterns and the frame that sets values beside their new ones.
 * Each test creates its piece on the guild's screen, feeds it data and reads the nodes.
 */
using Game.UI.Kit;
using Game.UI.Screens.Units;

namespace Tests;

public sealed class CardTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void A_card_shows_its_unit_and_then_nothing_of_it()
    {
        // The rarest unit lights the most stars, which gives the clearing below the most to undo.
        var unit = guild.Units.MaxBy(unit => unit.StatusData.rare)!;
        var card = CharStatusController.Create(guild.Screen, NoExp: false);

        card.SetData(1, unit);
        guild.Stage.StepUntil(() => card.CharaShort.Image.Sprite != null);
        Assert.Equal(unit.StatusData.lv.ToString(), card.Lv.Value);
        Assert.Equal(unit.StatusData.rare, card.rare_imageList.Count(star => star.Node.Active));

        card.SetData(1, null);
        // No frame is stepped after the null, so the card must be empty at once.
        Assert.Equal(("", false, 0f), (card.Lv.Value, card.Attribute.Enabled, card.ExpSlider!.GetValue()));
        Assert.Null(card.CharaShort.Image.Sprite);
        Assert.All(card.rare_imageList, star => Assert.False(star.Node.Active));
    }

    /// <summary>
    /// The unit's element is 3. It is masked if the list names other elements and leaves 3 out. An
    /// empty list refuses nobody, and a place without a unit stays unmasked even where 3 isn't
    /// admitted.
    /// </summary>
    [Theory]
    [InlineData("1 2", true, true)]
    [InlineData("1 3", true, false)]
    [InlineData("", true, false)]
    [InlineData("1 2", false, false)]
    public void A_quest_masks_units_of_elements_that_it_refuses(string admitted, bool hasUnit, bool isMasked)
    {
        const int Wood = 3;
        var card = CharStatusController.Create(guild.Screen, NoExp: true);

        card.AttributeDisableObject!.ChangeAttribute([.. admitted.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)], Wood, hasUnit);

        Assert.Equal(isMasked, card.AttributeDisableObject.Mask.Active);
    }

    /// <summary>
    /// The digits are the looks of the first three lanterns, from 1, unlit, to 3, lit twice. At 7
    /// the second round has reached the first two, while the third is still in its first. Higher
    /// counts stay at 3.
    /// </summary>
    [Theory]
    [InlineData(0, "111")]
    [InlineData(7, "332")]
    [InlineData(14, "333")]     // more than there are lanterns for
    public void Lanterns_are_lit_one_after_the_other_and_then_once_more(int awakenings, string lamps)
    {
        var row = Template.Create<UnitAwakening>("UI/Unit/Prefabs/UnitAwakening", guild.Screen);

        row.UpdateAwakening(awakenings);

        Assert.Equal(lamps, string.Concat(row.awakening.Take(3).Select(lamp => lamp.Sprite!.Name[^1])));
    }

    [Fact]
    public void Values_stand_beside_what_they_become()
    {
        var unit = guild.Units[0];
        var frame = Template.Create<UnitStatusFrame>("UI/Unit/Prefabs/UnitStatusFrame", guild.Screen);
        // The change is made on a clone, as the unit's own status has to remain the value before.
        var after = unit.StatusDataInEquip.Clone();
        (after.hp, after.spd, after.lv_max) = (after.hp + 1, after.spd - 1, after.lv_max + 20);

        frame.UpdateUnitStatus(unit);
        Assert.False(frame.StatusPage1.BeforeAfterStatusObj!.Active);
        frame.UpdateUnitBeforeAndAfterStatus(unit.StatusDataInEquip, after);
        // Straight after the call the old hp still stands in the place of the new. The new number
        // is there once the frames below have passed.
        Assert.Equal(NumberText.Of(unit.StatusDataInEquip.hp), frame.StatusPage1.AfterList[0].Value);
        guild.Stage.Step(frames: 60);

        var page = frame.StatusPage1;
        // Places 0 and 3 are hp and spd, the values changed above. A changed value is shown by
        // AfterList and an unchanged one by ValueList, so each place has one of the two texts
        // active.
        Assert.Equal([true, false, false, true], page.AfterList.Take(4).Select(text => text.Node.Active));
        Assert.Equal([false, true, true, false], page.ValueList.Take(4).Select(text => text.Node.Active));
        Assert.Equal((NumberText.Of(after.hp), ChangeColors.Of(1)), (page.AfterList[0].Value, page.AfterList[0].Color));
        Assert.Equal(ChangeColors.Of(-1), page.AfterList[3].Color);
        Assert.Equal($"/<color=#1D7A80>{after.lv_max}</color>", frame.max_lv_text.Value);
    }
}
