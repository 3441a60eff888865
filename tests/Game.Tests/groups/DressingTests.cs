/*
 * Compares what the fitting and change pages promise with what the server makes of it. The
 * constructor creates an account, loads master data and the user's units and equipment, and builds
 * the home storage from them. A test then lets UnitFitting work out a copy of a unit, sends that
 * copy through Send, and compares the values shown before with those held afterwards. Changes live
 * on the server's account and in the shared tables, so the order of asking, reloading and reading
 * matters.
 */
using Game.UI.Screens.Units;
using Tests;

namespace Game.Net.Api;

/// <summary>A unit that is dressed on a real server.</summary>
public sealed class DressingTests : IDisposable
{
    readonly TestGame game = new();
    readonly DataStorageWhenChangeScenePrefab home;

    /// <summary>
    /// The order counts: requests need the account, and Reload needs the master data and both
    /// answers in the tables.
    /// </summary>
    public DressingTests()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        SampleData.LoadMaster();
        game.Ask<MyCardj.Index.Response>(told => MyCardj.Index.Request.Fetch(told, -1));
        game.Ask<Eqj.Index.Response>(Eqj.Index.Request.Fetch);
        home = new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();
        home.Reload();
    }

    /// <summary>
    /// Looked up at each use, so after sending it gives the unit as the storage holds it then, not
    /// an earlier object.
    /// </summary>
    UICharacter Unit => home.HaveUnitList.Values.First(unit => unit.IsSoulEq);

    public void Dispose() => game.Dispose();

    /// <summary>In every place first nothing, then everything that fits, one after the other: sets of stones come to be, too.</summary>
    [Fact]
    public void A_unit_becomes_what_it_was_shown_as()
    {
        var fitting = new UnitFitting(new(Unit));
        foreach (var place in Equip.EquipPositionList)
        {
            fitting.Open(place);
            Assert.NotEmpty(fitting.Pieces);
            // null stands for wearing nothing. It comes first, so each place is emptied before
            // pieces are tried.
            foreach (var piece in fitting.Pieces.Prepend(null))
            {
                fitting.Choose(piece);
                // Noted before sending, because Renew replaces the unit and drops the choice on
                // which After is based.
                var shown = (StatusOf(fitting.After), fitting.After.MakeEquipedIdList());

                Send(fitting.After, place);
                // Takes up the unit as it is after the answer; before this, the fitting still
                // shows the old one.
                fitting.Renew();

                Assert.Equal(shown.Item1, StatusOf(fitting.Unit));
                Assert.Equal(shown.Item2, fitting.Unit.MakeEquipedIdList());
                Assert.Null(fitting.Chosen);
            }
        }
    }

    [Fact]
    public void Nothing_is_offered_that_others_wear_or_that_has_its_place_already()
    {
        var fitting = new UnitFitting(new(Unit, EquipPosition.ManaStone2));

        Assert.All(fitting.Pieces, piece => Assert.False(piece.IsEquipped));
        Assert.All(fitting.Pieces, piece => Assert.True(piece.IsManaStone));
        fitting.Open(EquipPosition.Weapon);
        // Weapon types and attack types are two enums that agree in their numbers, hence the
        // casts.
        Assert.All(fitting.Pieces, piece => Assert.Equal((int)Unit.charaData.charaMaster.AtkType, (int)piece.Type));
    }

    /// <summary>The stone is moved; it isn't in two places, and the first one is empty.</summary>
    [Fact]
    public void A_stone_that_the_unit_wears_can_find_another_place()
    {
        var stone = Unit.EquipItemList[EquipPosition.ManaStone1]!;
        // The stone is handed over as the choice for the third place, though the unit wears it in
        // the first.
        var fitting = new UnitFitting(new(Unit, EquipPosition.ManaStone3, stone));

        // The last three ids belong to the stones, and "0" is an empty place.
        Assert.Equal(["0", "0", stone.MemberId], fitting.After.MakeEquipedIdList()[3..]);
        Send(fitting.After, EquipPosition.ManaStone3);
        Assert.Equal(EquipPosition.ManaStone3, home.Equip.SelectById(stone.MemberId)!.EquipPosition);
    }

    [Fact]
    public void Whoever_loses_a_piece_to_somebody_else_is_weaker_by_it()
    {
        // The giver must be somebody else who wears armor, or nothing would be lost.
        var giver = home.HaveUnitList.Values.First(unit => unit.MemberId != Unit.MemberId && unit.EquipItemList.GetValueOrDefault(EquipPosition.Armor) != null);
        var (piece, bare) = (giver.EquipItemList[EquipPosition.Armor], giver.Clone());
        // Taken off a clone, the armor leaves the giver itself untouched. This is worked out
        // before sending, as the expected result.
        bare.RemoveEquipment(EquipPosition.Armor);
        var fitting = new UnitFitting(new(Unit, EquipPosition.Armor, piece));

        Send(fitting.After, EquipPosition.Armor);

        // Both sides are checked: the receiver gains what was shown, and the giver falls to its
        // values without armor.
        Assert.Equal(StatusOf(fitting.After), StatusOf(Unit));
        Assert.Equal(StatusOf(bare), StatusOf(home.HaveUnitList[giver.MemberId]));
    }

    [Fact]
    public void Nothing_is_offered_for_a_place_that_is_closed()
    {
        var fitting = new UnitFitting(new(home.HaveUnitList.Values.First(unit => !unit.IsSoulEqSlot), EquipPosition.SoulEquip));

        Assert.Equal((false, 0, false), (fitting.IsPlaceOpen, fitting.Pieces.Count, fitting.CanChange));
    }

    [Fact]
    public void A_choice_waits_while_another_place_is_open()
    {
        var fitting = new UnitFitting(new(Unit));
        // No place was given, so the fitting begins with the weapon. The piece has to differ from
        // the worn one to count as a choice.
        var sword = fitting.Pieces.First(piece => piece != fitting.Worn);
        fitting.Choose(sword);

        fitting.Open(EquipPosition.Armor);
        Assert.Null(fitting.Chosen);
        fitting.Open(EquipPosition.Weapon);
        Assert.Equal(sword, fitting.Chosen);

        // Choosing the worn piece takes the choice back, and the mark returns to it.
        fitting.Choose(fitting.Worn);
        Assert.Equal((null, fitting.Worn!.MemberId), (fitting.Chosen, fitting.Marked));
        Assert.True(fitting.CanChange);
    }

    /// <summary>What the change page shows of a unit's soul equipment is what the server makes. What the unit wore is free, and not new.</summary>
    [Fact]
    public void A_unit_becomes_the_soul_equipment_that_was_shown()
    {
        game.Ask<Deckj.Index.Response>(told => Deckj.Index.Request.Fetch(told, -1));
        // The unit is used up by the change, so one without ties is needed.
        var unit = home.HaveUnitList.Values.First(unit => unit.IsTargetChangeSoulEq && unit.FindTie() == UnitTie.None && unit.charaData is { charaMaster.rare: <= 3, charaMember.limit_break_num: 0 });
        // An empty record of new ids, so that at the end only the piece made here counts as new.
        DatabaseUser.CreateAsMyAccount().Register(new EquipNewIdData());
        // Built from master data alone at level 0, before the server has made anything.
        var shown = SoulEquipData.Create(DatabaseUser.CreateAsMyAccount().GetOrNull<Equipment>(unit.GetSoulEquipId)!, 0);

        var worn = home.SoulEquip.All.First(piece => piece.SuitsFamily(unit));
        // The slot has to be open before a soul piece can be put into it, so an error here would
        // spoil the next request.
        Assert.Equal(0, game.Ask<MyCardj.AddSoulEqSlot.Response>(told => MyCardj.AddSoulEqSlot.Request.Fetch(told, unit.MemberId.ToString())).error_cd);
        game.Ask<MyCardj.EqSoulEq.Response>(told => MyCardj.EqSoulEq.Request.Fetch(told, unit.MemberId.ToString(), worn.MemberId));

        var answer = game.Ask<MyCardj.ChangeEq.Response>(told => MyCardj.ChangeEq.Request.Fetch(told, unit.MemberId.ToString(), 2));
        // The made piece and the loss of the unit show only after the storage has read the tables
        // again.
        home.Reload();

        var made = home.SoulEquip.SelectById(answer.FindMade(shown.MasterId).id)!;
        Assert.Equal(
            (shown.MasterId, shown.BuildUpNum, EquipDataComputer.MakeStatusOfInitialPlusBuildUp(shown), shown.GetSkill()!.ActiveParam.lv),
            (made.MasterId, made.BuildUpNum, EquipDataComputer.MakeStatusOfInitialPlusBuildUp(made), made.GetSkill()!.ActiveParam.lv));
        // The piece that the unit wore must outlive it: it is still in the storage and no longer
        // worn.
        Assert.Equal((true, false, false), (made.IsNew, home.SoulEquip.SelectById(worn.MemberId)!.IsNew, home.SoulEquip.SelectById(worn.MemberId)!.IsEquipped));
        Assert.DoesNotContain(unit.MemberId, home.HaveUnitList.Keys);
    }

    /// <summary>
    /// Soul equipment is sent in another way than the rest, so the place decides the flag. The
    /// stage is stepped until the routine ends; reading any sooner would show the old state.
    /// </summary>
    void Send(UICharacter copy, EquipPosition place)
    {
        var sending = game.Stage.Run(Dressing.Send(copy, place == EquipPosition.SoulEquip, () => { }));
        game.Stage.StepUntil(() => sending.IsDone);
    }

    /// <summary>
    /// Turned into a value that compares by its content, since the units compared are different
    /// objects.
    /// </summary>
    static Equip.VariableParameter StatusOf(UICharacter unit) => Equip.VariableParameter.Convert(unit.StatusDataInEquip);
}
