/*
 * Covers what a draw brings and how it is shown. The production script is handed a flat array
 * whose entries mean something by their index, so the first test checks that layout; the second
 * checks which things the present box lists. The last draws twice and checks that borrowed buttons
 * return to the screen they came from.
 */
using Game.Production;
using Game.UI.Screens.Lottery.Show;
using Game.UI.Screens.Presents;

namespace Tests;

public sealed class LotteryTests : IDisposable
{
    const int SummonStone = 27, Equipment = 19;

    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    /// <summary>The script finds everything by its place.</summary>
    [Fact]
    public void The_script_learns_who_has_answered_and_what_comes_instead()
    {
        // Unit and equipment come from the game's own data, so that rarity and picture can be
        // looked up.
        var hero = DataBaseManagerUtility.GetData<Unit>(guild.Units[0].StatusData.CharId)!;
        var piece = DataBaseManagerUtility.GetDBUser().GetAll<Equipment>().Values.First();
        var told = new List<string>();

        GachaProductionManager.Create().PlayProduction(
            [
                new() { m_card_id = hero.id, is_new = 1 },
                new() { m_card_id = hero.id, replace = new() { item_type = SummonStone, item_id = hero.id, item_num = 5 } },
                new() { m_card_id = hero.id, replace = new() { item_type = Equipment, item_id = int.Parse(piece.id), item_num = 1 } },
                new() { m_card_id = 77 },
            ],
            () => told.Add("extra"), () => told.Add("seen"));
        // The manager may not exist yet. Then the comparison with null is false and the wait goes
        // on.
        guild.Stage.StepUntil(() => ProductionObjectManager.getManager()?.OtherDataList.Length > 0);

        var data = ProductionObjectManager.getManager()!.OtherDataList;
        // Four results, but 3 counted: the one with card 77 is left out. The length is 1 count + 3
        // × 2 entries for the guests + 2 events + 3 names = 12.
        Assert.Equal((12, 3), (data.Length, data[0].Integer));
        Assert.Equal((true, hero.rare * 10f, false), (data[1].Bool, data[1].Float, data[2].Bool));
        // Entries 3 and 4 belong to the second result, who isn't new and brings 5 stones instead,
        // hence "×5".
        Assert.Equal((false, "×5", true), (data[3].Bool, data[4].String, data[4].Bool));
        // The events stand at 7 and 8 in the order in which the callbacks were passed.
        data[7].Event!();
        data[8].Event!();
        Assert.Equal(["extra", "seen"], told);
        // One text for each counted result: none for a guest who stays, the word for summon
        // stones, and the path of the icon for equipment.
        Assert.Equal(["", "召喚石", PathUtility.GetEquipIconPath(piece.pic_id)], data[9..].Select(thing => thing.String));
    }

    /// <summary>Two invitations and sweets were taken at once.</summary>
    [Fact]
    public void A_guest_who_is_there_already_is_listed_as_what_they_bring()
    {
        // The two invitations are missing from the expected list because the two drawn results
        // stand in their place. The first is listed as a card, the second as its 10 stones, and
        // the sweets follow unchanged.
        var things = PresentBoxController.FindThings(
            new(),
            [new() { m_card_id = 1, is_new = 1 }, new() { m_card_id = 2, replace = new() { item_type = SummonStone, item_id = 2, item_num = 10 } }],
            [new() { item_type = ServerConst.ITEM_TYPE_TICKET_GACHA, item_id = 7, item_num = 2 }, new() { item_type = ServerConst.ITEM_TYPE_ACTION_POINT, item_id = 8, item_num = 3 }]);

        Assert.Equal(
            [(ServerConst.ITEM_TYPE_CARD, 1, 1), (SummonStone, 2, 10), (ServerConst.ITEM_TYPE_ACTION_POINT, 8, 3)],
            things.Select(thing => (thing.item_type, thing.item_id, thing.item_num)));
    }

    [Fact]
    public void Buttons_for_another_draw_are_back_in_their_place_however_often_one_has_drawn()
    {
        var buttons = new SceneNode("Buttons");
        buttons.SetParent(guild.Screen);
        var show = GachaProductionManager.Create(buttons);
        // The second draw starts without an end to the first, while the buttons are already away
        // from the screen. That borrowed place must not be remembered as their home.
        for (var draw = 0; draw < 2; draw++)
        {
            show.PlayProduction([new() { m_card_id = (int)guild.Units[0].StatusData.CharId }]);
            guild.Stage.Step(frames: 30);
            Assert.NotEqual(guild.Screen, buttons.Parent);
        }

        // Ending twice must do no more than ending once. The buttons are checked after the show
        // reports that it is done.
        show.EndProduction();
        show.EndProduction();
        guild.Stage.StepUntil(() => ((IPending)show).IsDone);

        Assert.Equal((guild.Screen, true), (buttons.Parent, buttons.Active));
    }
}
