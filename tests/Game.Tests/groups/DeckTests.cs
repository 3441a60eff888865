/*
 * Checks formations, deck copies and saved deck equipment against small hand-made records.
 * Formations and equipment sets are read from the player's tables on the stage, so they are
 * registered before the objects under test are made; the copied deck needs no tables.
 */
namespace Tests;

public sealed class DeckTests : IDisposable
{
    readonly PlayerStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_formation_gives_each_line_its_bonus()
    {
        // The sort values run against the ids. Formation 3 gets no levels below and is therefore
        // missing from the full list.
        stage.Mine.Register([Formation(1, sort: 2), Formation(2, sort: 1), Formation(3, sort: 0)]);
        // The levels are registered out of order, so the result can't depend on the order of the
        // rows.
        stage.Mine.Register(
        [
            new FormationLvs { id = 2, m_formation_id = 1, lv = 2, status2 = "atk_def", value2 = 50, status4 = "spd", value4 = 30 },
            new FormationLvs { id = 1, m_formation_id = 1, lv = 1 }, new FormationLvs { id = 3, m_formation_id = 2, lv = 1 },
        ]);
        // 404 has no master data and is skipped, which leaves a single formation.
        stage.Mine.Register([new MemberFormation { id = 5, m_formation_id = 1, lv = 2 }, new MemberFormation { id = 6, m_formation_id = 404 }]);

        var formation = Assert.Single(FormationData.CreateListFromDB(stage.Mine));
        // The bonus from the second pair goes to the vanguard, the one from the fourth to the
        // rearguard.
        Assert.Equal((50, 0, 30), (formation.GetVanguard.GetStatusParam().atk, formation.GetVanguard.GetStatusParam().def, formation.GetRearguard.GetStatusParam().spd));
        // The highest level has no next one, so it gives its own status instead.
        Assert.Equal((2, formation.formationStatus), (formation.MaxLv, formation.NextFormationStatus));
        Assert.Equal([2, 1], FormationData.CreateAllListFromDB(stage.Mine).Select(one => one.mFormation.id));
    }

    [Fact]
    public void A_copied_deck_can_be_changed_by_itself()
    {
        var deck = new DeckData(new MemberDeck { t_member_card_id = [8, 9, 0, 0, 0] }, []);
        var copy = new DeckData(deck);
        // Positions 0 and 4 change places. The original must keep its members, so the copy can't
        // share the list.
        copy.ChangeDeckMemberPos(0, 4);

        Assert.Equal([0, 9, 0, 0, 8], copy.GetDeckIdList);
        // In spite of its name, GetFreeSpaceNum gives the index of the first free place: 2 in the
        // original, which has three free ones, and 0 in the copy.
        Assert.Equal((2, 0, 4), (deck.GetFreeSpaceNum(), copy.GetFreeSpaceNum(), copy.GetIndex(8)));
        Assert.False(deck.CheckDeckEquals(copy));
    }

    [Theory]
    [InlineData(new[] { 101, 102, 0, 0, 0 }, new[] { 205, 102, 0, 0, 0 }, new[] { 205 })]
    [InlineData(new[] { 205, 102, 0, 0, 0 }, new[] { 205, 102, 0, 0, 0 }, new int[0])]
    [InlineData(new[] { 102 }, new[] { 102 }, new[] { 205 })]       // no room for the other
    public void Saved_equipment_is_laid_over_the_deck(int[] deck, int[] expected, int[] notInDeck)
    {
        stage.Mine.Register(new MemberDeckEquip { t_member_deck_id = 1, EquipSaveParamList = { ["102"] = [], ["205"] = [] } });

        // 101 has no saved equipment, so 205 takes its place. Where each place is held by a unit
        // with a saved set, 205 is only reported among the others.
        Assert.Equal(expected, new DeckEquipSaveData("1").SortEquipSet([.. deck], out var others));
        Assert.Equal(notInDeck, others);
    }

    static Formation Formation(int id, int sort) => new() { id = id, sort = sort, position = "051#052#061#062#073" };
}
