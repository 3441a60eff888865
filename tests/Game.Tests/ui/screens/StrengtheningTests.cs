/*
 * Drives the strengthening of units with simulated presses and frames, and checks the shown
 * numbers against those really held. GuildStage supplies the units, the items and the screen; a
 * test changes a draft or presses a button by its node name, steps the stage and then compares
 * points, texts or remaining stones. The frame counts given to Step decide how far a count has got
 * when it is looked at. MakeRow builds the row of material buttons for the tests that need no
 * whole page.
 */
using Game.UI.Screens.Units;

namespace Tests;

public sealed class StrengtheningTests : IDisposable
{
    readonly GuildStage guild = new();

    /// <summary>
    /// xUnit makes a new instance for each test case, so changes to units and items end with the
    /// stage here.
    /// </summary>
    public void Dispose() => guild.Dispose();

    /// <summary>Four uses are on the screen when the server can't be reached; the unit and its materials are what they were.</summary>
    [Fact]
    public void What_the_server_hasnt_heard_of_changes_nothing_but_the_draft()
    {
        var unit = guild.Units[0];
        var (level, coins) = (unit.StatusData.lv, guild.Home.Item.SelectById(ServerConst.ITEM_ID_POINT)!.GetHaveNum());
        var draft = new UnitDraft<int>(unit);

        // The experience has to be there before LvUp. The draft must then differ from the unit, or
        // the comparison after it would also hold for a draft that does nothing.
        draft.Unit.charaData.charaMember!.exp += 1_000_000;
        draft.Unit.LvUp();
        draft.Item(ServerConst.ITEM_ID_POINT).memberItem.item_num = 0;

        Assert.NotEqual(level, draft.Unit.StatusData.lv);
        Assert.Equal((level, coins), (unit.StatusData.lv, guild.Home.Item.SelectById(ServerConst.ITEM_ID_POINT)!.GetHaveNum()));
    }

    /// <summary>The first of a hold takes a second, the second 0.9; a second press joins what is still on its way.</summary>
    [Fact]
    public void Materials_are_counted_faster_and_faster_while_one_is_held()
    {
        var (points, uses) = (0, new List<int>());
        var row = MakeRow((button, soFar) =>
        {
            // soFar is the sum of what earlier uses have brought, not what is shown: the fourth
            // use gets 300 while the third is still being counted.
            uses.Add(soFar);
            return button == 0 ? 100 : 0;
        }, () => points, shown => points = shown);

        guild.Press("Button0");
        // At 60 frames a second, 31 frames are about half of the first 100. After 61 the second
        // use has begun; it takes 54 frames, so by frame 117 the third has begun too.
        guild.Stage.Step(frames: 31);
        Assert.InRange(points, 45, 55);
        guild.Stage.Step(frames: 30);
        Assert.Equal([0, 100], uses);
        guild.Stage.Step(frames: 56);
        Assert.Equal([0, 100, 200], uses);

        guild.Release("Button0");
        guild.Press("Button0");
        Assert.Equal([0, 100, 200, 300], uses);
        guild.Release("Button0");
        // Ends the counting at once: four uses of 100 are shown as 400 and nothing is left
        // working.
        row.ImmediatelyReflect();
        Assert.Equal((400, false), (points, row.NowWorking));
    }

    /// <summary>On a slow machine, press and release come together.</summary>
    [Fact]
    public void A_tap_within_a_single_frame_uses_a_material()
    {
        var points = 0;
        MakeRow((_, _) => 100, () => points, shown => points = shown);
        var button = new ScreenView(guild.Stage).PlaceOf(Live.Find("Button0")!);

        // Both events are queued before the first step, so no frame sees the button held down. The
        // 120 frames then leave time for the full second of counting.
        guild.Stage.Input.Add(new RawInput(RawInputKind.PointerDown) { Position = button });
        guild.Stage.Input.Add(new RawInput(RawInputKind.PointerUp) { Position = button });
        guild.Stage.Step(frames: 120);

        Assert.Equal(100, points);
    }

    /// <summary>The back key can come while a finger is still on the button.</summary>
    [Fact]
    public void Whoever_leaves_in_the_middle_of_a_level_has_paid_nothing()
    {
        var page = Template.Create<UnitStronglyCanvas>("UI/Unit/Prefabs/UnitStrongly/UnitStronglyCanvas", guild.Screen);
        page.Prepare(guild.Units.First(unit => !unit.IsMaxLv));
        guild.Stage.Step(frames: 10);
        var board = (UnitStrongly)page.BoardList[0];
        var coins = board.CoinText.Value;

        guild.Press("StronglyButton");
        // The text has to have moved by now, to show that the leaving below really interrupts
        // something. The button isn't released before Close runs.
        guild.Stage.Step(frames: 50);
        Assert.NotEqual(coins, board.CoinText.Value);
        Assert.False(page.IsChangeScene());

        page.StartRoutine(board.Close());
        guild.Stage.Step(frames: 60);
        Assert.Equal((coins, true), (board.CoinText.Value, page.IsChangeScene()));
    }

    [Fact]
    public void Nobody_is_called_with_the_stones_of_any_unit_as_long_as_there_are_own_ones()
    {
        var unit = guild.Units.First(unit => unit.GetStoneCnt >= unit.GetPieceNum);
        var any = guild.Home.Item.GetSummonStoneExData(unit.charaData.charaMaster.rare)!;

        // With enough stones of its own the list has one entry, what is left of them. One stone
        // short, a stone for any unit fills the gap and both entries are 0; without that one there
        // is no price at all.
        Assert.Equal([unit.SummonStoneData!.GetHaveNum() - unit.GetPieceNum], SummonStones.PriceOf(unit)!.nextCntList);

        unit.SummonStoneData.memberItem.item_num = unit.GetPieceNum - 1;
        any.memberItem.item_num = 1;
        Assert.Equal([0, 0], SummonStones.PriceOf(unit)!.nextCntList);

        any.memberItem.item_num = 0;
        Assert.Null(SummonStones.PriceOf(unit));
    }

    [Fact]
    public void A_skill_that_has_learned_something_shows_what_has_changed()
    {
        var unit = guild.Units.First(unit => unit.charaData.ActiveSkillList.Values.First().ActiveParam.lv == 1);
        var tabs = Template.Create<UnitDetailWindow>("UI/Unit/Prefabs/UnitDetailWindow", guild.Screen).SkillTabs;
        tabs.Show(unit);
        // Taken before the level is changed, since ShowGain compares the old skill with the new
        // one. SetActiveSkills then rebuilds the skills from the changed acommands.
        var old = tabs.TargetSkillTab.SkillData!;
        unit.charaData.charaMember!.acommands[0] = 2;
        unit.charaData.SetActiveSkills(unit.charaData.charaMaster.GetActiveCommandIdList());

        tabs.ShowGain(old, SkillTabs.SkillsOf(unit).First()!);

        Assert.Contains("<color=#9BFF30>2</color>/", tabs.TargetSkillTab.LvText.Value);
        var rows = tabs.SkillStatus.Conent.Children;
        Assert.Equal([Color.White, new Color(0.5f, 0.5f, 0.5f)], rows.Take(2).Select(row => row.GetComponent<UnitSkillLvItem>()!.LvText.Color));
    }

    UnitStrItemButtonsController MakeRow(Func<int, int, int> use, Func<int> read, Action<int> write)
    {
        // The row stays inactive until its buttons and callbacks are in place; the one step before
        // returning is its first as an active node.
        var row = new SceneNode("row") { Active = false };
        row.SetParent(guild.Screen, keepWorld: false);
        var controller = row.AddComponent<UnitStrItemButtonsController>();
        controller.PushHoldAnim = row.AddComponent<Animator>();
        for (var i = 0; i < 2; i++)
        {
            var button = Live.Instantiate(Live.Resources.Load<SceneNode>("UI/Unit/Parts/MaterialButton"), row)!;
            // The tests press the buttons by these names, and the index is what use receives as
            // its first argument.
            button.Name = $"Button{i}";
            button.AddRect().Anchored = new(100 * i, 0);
            controller.ButtonList.Add(button.GetComponent<UnitStrItemButton>()!);
        }
        controller.Setup(use, read, write);
        row.Active = true;
        guild.Stage.Step();
        return controller;
    }
}
