/*
 * Follows one weapon through being worn, built up and handed to another unit, and compares the
 * values of all units after each change. The starting values are taken with everything removed,
 * and each expectation is those values plus the weapon's on one unit. A unit that keeps or gains
 * something by mistake therefore fails the test as well.
 */
using Tests;

namespace Game.Net.Api;

/// <summary>Equipment from the server's answer to the values that the unit lists show.</summary>
public sealed class EquipmentChangeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_changed_piece_changes_exactly_what_it_should()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        SampleData.LoadMaster();
        game.Ask<MyCardj.Index.Response>(told => MyCardj.Index.Request.Fetch(told, -1));
        game.Ask<Eqj.Index.Response>(Eqj.Index.Request.Fetch);
        // Has to come before the storage is loaded, or the starting values would include worn
        // pieces.
        game.Ask<Eqj.UnsetAll.Response>(Eqj.UnsetAll.Request.Fetch);
        var home = new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();
        home.Reload();
        var bare = StatusOf(home);
        // Not built up yet, so one step must lead to exactly 1.
        var weapon = home.Equip.MakeDataList().Find(piece => piece is { Category: Equip.CATEGORY.Weapon, BuildUpNum: 0 })!;

        Wear(1, weapon);
        // The pieces are read first, since the units' values are computed from them.
        home.Equip.Reload();
        home.ReloadUnitDataEquipOnly();
        Assert.Equal(With(bare, 1, weapon), StatusOf(home));

        // The first step of a build-up never fails.
        game.Ask<Eqj.Enh.Response>(told => Eqj.Enh.Request.Fetch(told, weapon.MemberId));
        // The weapon is taken from card 1 without being removed there first.
        Wear(2, weapon);
        var better = home.Equip.Reload(weapon.MemberId)!;
        // Both cards are named, as the giver's values change along with the receiver's.
        home.UpdateUnitData(["1", "2"]);
        Assert.Equal(1, better.BuildUpNum);
        // Starting from the bare values again demands that card 1 has lost the weapon.
        Assert.Equal(With(bare, 2, better), StatusOf(home));
    }

    /// <summary>
    /// The weapon goes into the first of six places, and "0" leaves the others empty.
    /// </summary>
    void Wear(int card, EquipData piece) => game.Ask<MyCardj.Eq.Response>(told => MyCardj.Eq.Request.Fetch(
        told, new() { t_member_card_id = $"{card}", t_member_eq_id = [piece.MemberId, "0", "0", "0", "0", "0"] }));

    static Dictionary<int, Equip.VariableParameter> StatusOf(DataStorageWhenChangeScenePrefab home) =>
        home.HaveUnitList.ToDictionary(unit => unit.Key, unit => Equip.VariableParameter.Convert(unit.Value.StatusDataInEquip));

    /// <summary>
    /// Works on a copy, because the bare values are needed again for the second comparison.
    /// </summary>
    static Dictionary<int, Equip.VariableParameter> With(Dictionary<int, Equip.VariableParameter> bare, int card, EquipData piece) =>
        new(bare) { [card] = bare[card] + EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece) };
}
